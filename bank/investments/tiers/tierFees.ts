import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { charged } from '../../frame/rounding.ts';

export const TIERS = ['TIER_1', 'TIER_2', 'TIER_3', 'TIER_4'] as const;
export type Tier = (typeof TIERS)[number];

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer, as the last review found it. Nobody's is the lowest. */
    feeTiers: Record<string, Tier>;
  }
}

export type FeeMarket = 'HK' | 'US' | 'DA';

interface TradingFee {
  scheme: 'PER_SHARE' | 'PERCENTAGE';
  fee: string;
  /** For each order, in the market's currency. */
  minimum: string;
}

const share = (fee: string, minimum: string): TradingFee => ({ scheme: 'PERCENTAGE', fee, minimum });
const perShare = (fee: string, minimum: string): TradingFee => ({ scheme: 'PER_SHARE', fee, minimum });

export const TRADING_FEES: Record<Tier, Record<FeeMarket, TradingFee>> = {
  TIER_1: { HK: share('0.0008', '18'), US: perShare('0.01', '1.5'), DA: share('0.004', '1') },
  TIER_2: { HK: share('0.0006', '15'), US: perShare('0.008', '1'), DA: share('0.003', '1') },
  TIER_3: { HK: share('0.0004', '10'), US: perShare('0.006', '0.8'), DA: share('0.002', '0.5') },
  TIER_4: { HK: share('0.0003', '8'), US: perShare('0.005', '0.5'), DA: share('0.0015', '0.5') },
};

export const FUND_FEE_RATES = {
  TIER_1: { subscription: '0.01', plan: '0.005', redemption: '0' },
  TIER_2: { subscription: '0.008', plan: '0.004', redemption: '0' },
  TIER_3: { subscription: '0.005', plan: '0.0025', redemption: '0' },
  TIER_4: { subscription: '0.003', plan: '0', redemption: '0' },
} as const satisfies Record<Tier, Record<string, string>>;

export const tierOf = ({ state }: Bank, customerId: string): Tier => state.feeTiers[customerId] ?? 'TIER_1';

interface Order {
  market: FeeMarket;
  quantity: Decimal.Value;
  /** What the units cost or bring, in the market's currency. */
  amount: Decimal.Value;
  /** That of an order's confirmation, which holds unless the customer has reached a higher one since. */
  agreedTier?: Tier;
}

/** The bank's own fee for one order. Duties and levies come on top. */
export function tradingFeeOf(bank: Bank, customerId: string, { market, quantity, amount, agreedTier }: Order): Decimal {
  const current = tierOf(bank, customerId);
  const tier = TIERS.findLast((each) => each === current || each === agreedTier) ?? current;
  const { scheme, fee, minimum } = TRADING_FEES[tier][market];
  const share = Decimal.mul(fee, scheme === 'PER_SHARE' ? quantity : amount);
  return Decimal.max(charged(share), minimum);
}

/** A fraction of what is subscribed, invested by a plan, or redeemed. */
export const fundFeeRateOf = (bank: Bank, customerId: string, kind: keyof (typeof FUND_FEE_RATES)[Tier]): Decimal =>
  new Decimal(FUND_FEE_RATES[tierOf(bank, customerId)][kind]);
