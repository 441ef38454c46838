import type { Company } from './companies';

interface BusinessModel {
  /** What investors pay for each yuan that it earns in a year. */
  multiple: number;
  /** Profit of a year for each yuan of its holders. */
  returnOnEquity: number;
  /** What it owns for each yuan of its holders. */
  leverage: number;
  /** Parts of the revenue. */
  margin: number;
  cost: number;
  /** The part of the profit that it pays out. */
  payout: number;
  /** How far a company is from these means. */
  spread: number;
}

const USUAL: BusinessModel = {
  multiple: 24,
  returnOnEquity: 0.11,
  leverage: 1.9,
  margin: 0.14,
  cost: 0.645,
  payout: 0.4,
  spread: 0.4,
};

const MODELS: Partial<Record<string, BusinessModel>> = {
  bank: { multiple: 6, returnOnEquity: 0.1, leverage: 12, margin: 0.38, cost: 0.3, payout: 0.35, spread: 0.1 },
  insurance: { multiple: 9, returnOnEquity: 0.12, leverage: 8, margin: 0.09, cost: 0.8, payout: 0.32, spread: 0.1 },
  security: { multiple: 19, returnOnEquity: 0.07, leverage: 4, margin: 0.32, cost: 0.35, payout: 0.35, spread: 0.1 },
};

/** The part of their revenue that companies earn abroad, by the first two digits of their industry. */
const EXPORTS: Partial<Record<number, number>> = { 22: 0.25, 23: 0.5, 27: 0.5, 35: 0.5, 37: 0.15, 64: 0.45, 70: 0.4 };

/** How companies of a kind earn, and what that is worth. */
export const getBusinessModel = ({ fsTableType, industryCode }: Company) => ({
  ...(MODELS[fsTableType] ?? USUAL),
  exports: EXPORTS[Math.floor(industryCode / 10_000)] ?? 0,
});
