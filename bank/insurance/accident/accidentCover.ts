/*
 * Prices the monthly personal accident plans and sells them. Quote and application both build
 * their terms from one plan table, so they agree as long as the customer's right to the welcome
 * offer stays the same. That right is worked out afresh each time from the policies on record.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { ApplyForPersonalAccidentInput } from '../../frame/schema.generated.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { type PolicyTerms, policiesOf } from '../policies.ts';
import { buyPolicy } from '../purchase.ts';
import { refusal } from '../refusal.ts';
import { WELCOME_OFFER } from './welcomeOffer.ts';

type Promotion = Pick<PolicyTerms, 'openingPremiums' | 'rebate'>;

const VALUE_PREMIUM = '48';

const FREE_START: Promotion = { openingPremiums: Array(WELCOME_OFFER.freeMonths).fill('0') };
/**
 * Follows the Value premium, so a new price moves the rebate too: 48 × 2 months gives '96', tied
 * to 4 premiums.
 */
const MONEY_BACK: Promotion = {
  rebate: {
    amount: Decimal.mul(VALUE_PREMIUM, WELCOME_OFFER.rebateMonths).toFixed(),
    afterPremiums: WELCOME_OFFER.rebateAfter,
  },
};

const PLANS = new Map<string, { premium: string; sumInsured: string; promotion?: Promotion }>([
  ['B1', { premium: '20', sumInsured: '300000', promotion: FREE_START }],
  ['B2', { premium: VALUE_PREMIUM, sumInsured: '800000', promotion: MONEY_BACK }],
  ['B3', { premium: '88.5', sumInsured: '1500000' }],
]);

/**
 * Refuses an id that is not in the table. With the offer, B1 gains three opening premiums of '0'
 * and B2 the rebate; B3 has no promotion, so the spread adds nothing.
 */
export function accidentTerms(planId: string, startDay: string, usePromotion: boolean): PolicyTerms {
  const plan = PLANS.get(planId);
  if (!plan) throw refusal('UNKNOWN_PLAN');
  return {
    productId: 'PERSONAL_ACCIDENT',
    details: { sumInsured: plan.sumInsured },
    planId,
    startDay,
    endDay: lastDayOfYearFrom(startDay),
    frequency: 'MONTHLY',
    premium: plan.premium,
    renews: true,
    ...(usePromotion ? plan.promotion : {}),
  };
}

/** Promotions are for a customer's first accident policy. */
const isNewToCover = (bank: Bank, customerId: string) =>
  policiesOf(bank, customerId, 'PERSONAL_ACCIDENT').every(({ status }) => status === 'REJECTED' || status === 'FAILED');

const hasPromotion = ({ openingPremiums, rebate }: PolicyTerms) => Boolean(openingPremiums ?? rebate);

/**
 * promotionQuote is the first premium under the offer: '0' for B1, the regular '48' for B2, whose
 * rebate comes later, and null without a promotion.
 */
export function quoteAccidentCover(bank: Bank, customerId: string, planId: string, usePromotion: boolean) {
  const terms = accidentTerms(planId, bank.clock.today(), usePromotion && isNewToCover(bank, customerId));
  return {
    planId,
    quote: terms.premium,
    promotionQuote: hasPromotion(terms) ? (terms.openingPremiums?.[0] ?? terms.premium) : null,
    hasPromotion: hasPromotion(terms),
    totalRebateAmount: terms.rebate?.amount ?? null,
  };
}

export const applyForPersonalAccident = (context: Context, input: ApplyForPersonalAccidentInput) =>
  buyPolicy(context, {
    operation: 'applyForPersonalAccident',
    requestId: input.requestId,
    productId: 'PERSONAL_ACCIDENT',
    confirmedAmount: input.quote,
    confirmedMethod: input.paymentMethod,
    underwrite(bank, customer) {
      const terms = accidentTerms(input.planId, bank.clock.today(), isNewToCover(bank, customer.id));
      // The right to the offer may have changed since the quote, for example through a policy
      // bought in between.
      if (hasPromotion(terms) !== input.hasPromotion) throw refusal('PRICE_CHANGED');
      return terms;
    },
  });
