import { Decimal } from 'decimal.js';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import type { BancassurancePaymentMethodsInput } from '../frame/schema.generated.ts';
import { addDays } from '../frame/time.ts';
import { applyForPersonalAccident, quoteAccidentCover } from './accident/accidentCover.ts';
import { findIneligibility } from './eligibility.ts';
import { applyForLife, quoteLifeCover } from './life/lifeCover.ts';
import { collectNextPremium } from './lifecycle.ts';
import {
  type CustomerPlan,
  checkPaymentMethod,
  offeredPaymentMethods,
  paymentMethodOf,
  setPaymentMethod,
} from './paymentMethods.ts';
import { parsePlan, parseProductId } from './plans.ts';
import { isActive, isHeld, nextPremiumOf, ownPolicy, type Policy, policiesOf } from './policies.ts';
import { refusal } from './refusal.ts';

/** A policy of the customer, or the plan that they may buy. */
function insuredOf(context: Context, input: BancassurancePaymentMethodsInput) {
  const { id: customerId } = currentCustomer(context);
  const policy = input.policyId ? ownPolicy(context.bank, customerId, input.policyId) : undefined;
  return { policy, plan: policy ?? { ...parsePlan(input), customerId } };
}

const paymentMethodsOf = (bank: Bank, plan: CustomerPlan) => ({
  paymentMethods: offeredPaymentMethods(bank, plan),
  defaultPaymentMethod: paymentMethodOf(bank, plan),
});

export function upcomingPaymentOf(policy: Policy) {
  const renewal = policy.renews ? { day: addDays(policy.endDay, 1), amount: policy.premium } : undefined;
  const next = nextPremiumOf(policy) ?? renewal;
  return next ? [{ date: next.day, policyId: policy.id, premium: next.amount }] : [];
}

function highestSumInsured(policies: readonly Policy[]): Decimal | undefined {
  const sums = policies.flatMap(({ details }) => ('sumInsured' in details ? [details.sumInsured] : []));
  return sums.length > 0 ? Decimal.max(...sums) : undefined;
}

export const resolvers: Resolvers = {
  Customer: {
    bancassurancePolicies({ id }, _, { bank }) {
      const policies = policiesOf(bank, id);
      return { policies, hub: { maxSumInsured: highestSumInsured(policies.filter(isActive)) } };
    },
    bancassuranceUpcomingPayments: ({ id }, _, { bank }) =>
      policiesOf(bank, id).filter(isActive).flatMap(upcomingPaymentOf),
  },

  InsurancePolicy: {
    policyId: ({ id }) => id,
    policyStatus: ({ status }) => status,
    creationDate: ({ createdAt }) => createdAt,
    coverageStartDate: ({ startDay }) => startDay,
    coverageEndDate: ({ endDay }) => endDay,
    paymentFrequency: ({ frequency }) => frequency,
    paymentMethod: (policy, _, { bank }) => paymentMethodOf(bank, policy),
    isAutoRenew: ({ renews }) => renews,
  },

  Query: {
    bancassuranceCustomerEligibility(_, { input }, context) {
      const reason = findIneligibility(context.bank, currentCustomer(context), parseProductId(input.productId));
      return { isEligible: reason === null, reason };
    },
    bancassurancePaymentMethods: (_, { input }, context) =>
      paymentMethodsOf(context.bank, insuredOf(context, input).plan),
    bancassuranceQuote(_, { input }, context) {
      if (input.productId !== 'PERSONAL_ACCIDENT') throw refusal('UNKNOWN_PRODUCT');
      return quoteAccidentCover(context.bank, currentCustomer(context).id, input.planId, input.usePromotion);
    },
    insurancePolicyOfRequest: (_, { requestId }, context) =>
      policiesOf(context.bank, currentCustomer(context).id).find((policy) => policy.requestId === requestId) ?? null,
    lifeQuotes: (_, { input }, context) => quoteLifeCover(context.bank, currentCustomer(context), input.isSmoker),
  },

  Mutation: {
    applyForLife: (_, { input }, context) => applyForLife(context, input),
    applyForPersonalAccident: (_, { input }, context) => applyForPersonalAccident(context, input),
    bancassuranceChangePaymentMethod(_, { input }, context) {
      const { bank } = context;
      const { policy, plan } = insuredOf(context, input);
      if (policy) {
        if (!isHeld(policy)) throw forbidden('policy');
        checkPaymentMethod(bank, policy.customerId, input.paymentMethod);
        policy.paymentMethod = input.paymentMethod;
        if (policy.status === 'IN_GRACE') collectNextPremium(bank, policy);
      } else {
        setPaymentMethod(bank, plan, input.paymentMethod);
      }
      return paymentMethodsOf(bank, plan);
    },
  },
};
