interface PurchaseDay {
  /** Shares bought back that day. */
  num?: number | null;
  /** Of the shares in issue, since the shareholders allowed it. */
  ratioPurchasedSinceResolution: number;
}

/**
 * The part of the capital that was bought back between the first and the last day, oldest first. The ratio starts
 * again with each plan. What the first day itself added is unknown and estimated from the day after it.
 */
export function sumPurchasedRatioAcrossPlans(days: readonly PurchaseDay[]): number {
  const getRatio = (index: number): number => days[index]?.ratioPurchasedSinceResolution ?? NaN;
  if (days.length < 2) return 0;
  let sum = 0;
  let isFirstPlan = true;
  for (let index = 0; index < days.length; index++) {
    const isLastDay = index === days.length - 1 || getRatio(index + 1) < getRatio(index);
    if (!isLastDay) continue;
    if (!isFirstPlan) sum += getRatio(index);
    else if (index) sum += getRatio(index) - getRatio(0) + (days[0]?.num ? getRatio(1) - getRatio(0) : NaN);
    isFirstPlan = false;
  }
  return sum;
}
