/** Shares of one holder that may be sold from a day on. */
export interface RestrictedSharesRecord {
  date: Date;
  declarationDate?: Date;
  shareholderName: string;
  liftingShares: number;
  /** Of the total capital. */
  liftingRatio: number;
  saleRestrictionReason: string;
}
