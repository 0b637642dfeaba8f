import type { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addMonths, DAY, firstOfMonth, later, startOfDay } from '../../frame/time.ts';
import { worthInHkd } from '../../fx/market.ts';
import { notify } from '../../notifications/notify.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import { portfolioWorthInHkd } from '../portfolio/holdingValues.ts';
import { investmentCashInHkd } from '../portfolio/totalAssets.ts';
import { TIERS, type Tier, tierOf } from './tierFees.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** When all tiers are worked out again. */
    nextTierReview: string;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_FEE_TIER_CHANGED: Record<string, never>;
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

function tellOfTier(bank: Bank, customerId: string, isHigher: boolean) {
  notify(bank, customerId, 'INVEST_FEE_TIER_CHANGED', {
    title: { en: 'Your fee tier has changed', zh: '你的收費級別已更新' },
    body: isHigher
      ? { en: 'You pay lower fees on investments this month.', zh: '本月起，你的投資交易收費將會調低。' }
      : {
          en: 'You pay higher fees on investments this month: you’ve traded and hold less than your last tier asks for.',
          zh: '由於交易額及投資總值均未達原有級別要求，本月起你的投資交易收費將會調高。',
        },
    data: {},
  });
}

/** Tiers hold for a month. */
export function reviewTiers(bank: Bank): void {
  const before = bank.state.feeTiers;
  const investors = bank.state.investmentAccounts.filter(({ status }) => status === 'ACTIVE');
  const tiers = investors.map(({ customerId }) => [customerId, reviewTier(bank, customerId)] as const);
  for (const [customerId, tier] of tiers) {
    const change = TIERS.indexOf(tier) - TIERS.indexOf(tierOf(bank, customerId));
    // The bank's first review finds the tiers of those who have traded before.
    if (change !== 0 && Object.keys(before).length > 0) tellOfTier(bank, customerId, change > 0);
  }
  bank.state.feeTiers = Object.fromEntries(tiers);
  bank.state.nextTierReview = startOfDay(addMonths(firstOfMonth(bank.clock.today()), 1));
}

export function* dueTierReview(bank: Bank): Iterable<DueWork> {
  yield { at: bank.state.nextTierReview, run: () => reviewTiers(bank) };
}
