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

/** How companies with such statements earn, and what that is worth. */
export const getBusinessModel = ({ fsTableType }: Company): BusinessModel => MODELS[fsTableType] ?? USUAL;
