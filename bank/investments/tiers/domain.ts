import { Decimal } from 'decimal.js';
import { CAST } from '../../customer/cast.ts';
import type { Domain } from '../../frame/domain.ts';
import { type FeeMarket, FUND_FEE_RATES, TIERS, type Tier, TRADING_FEES } from './tierFees.ts';

/** In Hong Kong dollars. Either figure is enough. */
const REQUIREMENTS: Record<Tier, { volume: string; holdings: string }> = {
  TIER_1: { volume: '0', holdings: '0' },
  TIER_2: { volume: '100000', holdings: '100000' },
  TIER_3: { volume: '1000000', holdings: '800000' },
  TIER_4: { volume: '3000000', holdings: '2000000' },
};

const hkd = (amount: Decimal.Value) => ({ amount: new Decimal(amount), currency: 'HKD' }) as const;

function tradingFee(tier: Tier, market: FeeMarket) {
  const { scheme, fee, minimum } = TRADING_FEES[tier][market];
  const currency = market === 'HK' ? 'HKD' : 'USD';
  return { scheme, fee: new Decimal(fee), minimumAmount: { amount: new Decimal(minimum), currency } } as const;
}

function fundPricing(tier: Tier) {
  const { subscription, plan, redemption } = FUND_FEE_RATES[tier];
  return {
    subscriptionFee: new Decimal(subscription),
    recurringSubscriptionFee: new Decimal(plan),
    redemptionFee: new Decimal(redemption),
  };
}

export const feeTiers: Domain = {
  name: 'feeTiers',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.feeTiers = { [CAST.ada.id]: 'TIER_2', [CAST.carmen.id]: 'TIER_4' };
  },
  resolvers: {
    Query: {
      getInvestmentTierRequirements: () =>
        TIERS.map((tierId) => ({
          tierId,
          transactionVolume: hkd(REQUIREMENTS[tierId].volume),
          aumHoldings: hkd(REQUIREMENTS[tierId].holdings),
        })),
      getInvestmentStaticConfiguration: () => ({
        tierConfigs: TIERS.map((tierId) => ({
          tierId,
          hkStocks: tradingFee(tierId, 'HK'),
          usStocks: tradingFee(tierId, 'US'),
          virtualAssets: tradingFee(tierId, 'DA'),
        })),
      }),
      getMutualFundsTierPricingConfiguration: () => ({
        TIER_1: fundPricing('TIER_1'),
        TIER_2: fundPricing('TIER_2'),
        TIER_3: fundPricing('TIER_3'),
        TIER_4: fundPricing('TIER_4'),
      }),
    },
  },
};
