/*
 * Publishes the fee tiers through GraphQL: a customer's own progress, what each tier requires, and
 * what trades and funds cost in it. The figures come from the tables in tierFees.ts and
 * tierReview.ts, where amounts are turned into Decimal with a currency. It also sets up the tier
 * state at seeding and hands the regular review to the frame as due work.
 */
import { Decimal } from 'decimal.js';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import { type FeeMarket, FUND_FEE_RATES, TIERS, type Tier, TRADING_FEES, tierOf } from './tierFees.ts';
import { dueTierReview, progressOf, REQUIREMENTS } from './tierReview.ts';

const hkd = (amount: Decimal.Value) => ({ amount: new Decimal(amount), currency: 'HKD' }) as const;

/**
 * The scheme tells how to read the fee. For TIER_1, HK is 0.0008 of the amount with a minimum of
 * 18 HKD, while US is 0.01 per share with a minimum of 1.5 USD. Virtual assets, too, have their
 * minimum in USD.
 */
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
  // Fees are charged from here on; the tiers follow when all seeds have traded.
  seed({ state, clock }) {
    // With no entries, tierOf gives TIER_1 to everybody until a review stores something else.
    state.feeTiers = {};
    state.nextTierReview = clock.now().toISOString();
  },
  dueWork: dueTierReview,
  resolvers: {
    Query: {
      getInvestmentAccountTierProgress(_, __, context) {
        const { bank } = context;
        const { id } = currentCustomer(context);
        // Without an investment cash account there is no progress to show, so the answer is null
        // and not a row of zeros.
        if (!findCashAccount(bank, id)) return null;
        // These figures are fetched for the request, while tierId is the one stored by the last
        // review. They may therefore already reach a higher tier than the one shown.
        const { volume, holdings } = progressOf(bank, id);
        return {
          tierId: tierOf(bank, id),
          transactionVolume: hkd(volume),
          aumHoldings: hkd(holdings),
          updatedAt: bank.clock.now().toISOString(),
        };
      },
      getInvestmentTierRequirements: () =>
        TIERS.map((tierId) => ({
          tierId,
          transactionVolume: hkd(REQUIREMENTS[tierId].volume),
          aumHoldings: hkd(REQUIREMENTS[tierId].holdings),
        })),
      // Built from the same table that tradingFeeOf charges from, so a changed rate shows up in
      // both.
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
