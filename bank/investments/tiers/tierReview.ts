import type { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addMonths, DAY, firstOfMonth, later, startOfDay } from '../../frame/time.ts';
import { worthInHkd } from '../../fx/market.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import { portfolioWorthInHkd } from '../portfolio/holdingValues.ts';
import { investmentCashInHkd } from '../portfolio/totalAssets.ts';
import { TIERS, type Tier } from './tierFees.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** When all tiers are worked out again. */
    nextTierReview: string;
  }
}

/** In Hong Kong dollars. Either figure is enough. */
export const REQUIREMENTS: Record<Tier, { volume: number; holdings: number }> = {
  TIER_1: { volume: 0, holdings: 0 },
  TIER_2: { volume: 100_000, holdings: 100_000 },
  TIER_3: { volume: 1_000_000, holdings: 800_000 },
  TIER_4: { volume: 3_000_000, holdings: 2_000_000 },
};

const VOLUME_DAYS = 90;

export function progressOf(bank: Bank, customerId: string): { volume: Decimal; holdings: Decimal } {
  const from = later(bank.clock.now(), -VOLUME_DAYS * DAY);
  const trades = bank.state.trades.filter((trade) => trade.customerId === customerId && trade.at >= from);
  const account = findCashAccount(bank, customerId);
  const cash = account ? investmentCashInHkd(bank, account) : 0;
  return {
    volume: sum(trades.map(({ amount, currency }) => worthInHkd(bank, amount, currency))),
    holdings: portfolioWorthInHkd(bank, customerId).plus(cash),
  };
}

function reviewTier(bank: Bank, customerId: string): Tier {
  const { volume, holdings } = progressOf(bank, customerId);
  const isReached = (tier: Tier) => volume.gte(REQUIREMENTS[tier].volume) || holdings.gte(REQUIREMENTS[tier].holdings);
  return TIERS.findLast(isReached) ?? 'TIER_1';
}

/** Tiers hold for a month. */
export function reviewTiers(bank: Bank): void {
  const investors = bank.state.accounts.filter(({ kind }) => kind === 'investmentCash');
  bank.state.feeTiers = Object.fromEntries(
    investors.map(({ customerId }) => [customerId, reviewTier(bank, customerId)]),
  );
  bank.state.nextTierReview = startOfDay(addMonths(firstOfMonth(bank.clock.today()), 1));
}

export function* dueTierReview(bank: Bank): Iterable<DueWork> {
  yield { at: bank.state.nextTierReview, run: () => reviewTiers(bank) };
}
