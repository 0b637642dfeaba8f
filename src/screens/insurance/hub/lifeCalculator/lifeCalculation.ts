import { Decimal } from 'decimal.js';

export type LifeOffer = { planId: string; sumInsured: number; quote: number; termYears: number };

/** The middle of the band to which the Hong Kong dollar is linked. */
export const HKD_PER_USD = '7.8';
export const NEED_IN_USD = { min: 10_000, max: 2_000_000 };

export const isValidNeed = (amount: number) => amount >= NEED_IN_USD.min && amount <= NEED_IN_USD.max;

/** In whole per cent, rounded down so that a shortfall never reads as 100. */
export const getShareOfNeed = ({ sumInsured }: LifeOffer, needInUsd: number): number =>
  Math.min(100, Decimal.mul(sumInsured, 100).div(Decimal.mul(needInUsd, HKD_PER_USD)).floor().toNumber());

/** After the first year, half the term and the whole term. */
export const getMilestones = ({ quote, sumInsured, termYears }: LifeOffer) =>
  [...new Set([1, Math.ceil(termYears / 2), termYears])].map((year) => ({
    year,
    paid: Decimal.mul(quote, 12 * year),
    benefit: sumInsured,
  }));
