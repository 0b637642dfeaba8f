import { Decimal } from 'decimal.js';
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { findFund } from '../../funds/catalogue.ts';
import { purchase } from '../../investments/permissions/endOfBuying.ts';
import { splitAmount } from '../baskets/baskets.ts';
import { orderRefusal } from '../orders/orders.ts';
import { cancelPlan, changePlan, createPlan, duePlans, ownPlan, type Plan, plansOf } from './plans.ts';
import { feesOnParts, nameOf } from './products.ts';
import { seedPlans } from './seed.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    InvestmentRule: Plan;
  }
}

export const investmentPlans: Domain = {
  name: 'investmentPlans',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedPlans,
  dueWork: duePlans,
  investmentsOf: (bank, customerId) => ({
    isInvested: false,
    hasOpenOrders: plansOf(bank, customerId).some(
      ({ status, frequency }) => status === 'ACTIVE' && frequency !== 'MONTHLY',
    ),
  }),
  dependents: (bank, { kind, customerId }) =>
    plansOf(bank, customerId)
      .filter(({ status }) => kind === 'buying' && status === 'ACTIVE')
      .map((plan) => {
        const { en, zh } = nameOf(bank, plan);
        const title =
          plan.frequency === 'MONTHLY'
            ? { en: `Plan for ${en}`, zh: `${zh}的投資計劃` }
            : { en: `Basket order for ${en}`, zh: `「${zh}」組合的買入指示` };
        return purchase(customerId, title.en, title.zh, () => void cancelPlan(bank, plan));
      }),
  resolvers: {
    Query: {
      investmentPurchaseFees(_, { input: { amount, allocations } }, context) {
        const parts = splitAmount(
          { allocations: allocations.map(({ ric, percentage }) => ({ ric, percentage: percentage.toFixed() })) },
          amount,
        );
        return feesOnParts(context.bank, currentCustomer(context), parts);
      },
      investmentRuleList: (_, { input }, context) =>
        plansOf(context.bank, currentCustomer(context).id).filter(
          ({ productType, status }) =>
            (input?.productTypes?.includes(productType) ?? true) && (input?.statuses?.includes(status) ?? true),
        ),
      investmentRule: (_, { id }, context) =>
        plansOf(context.bank, currentCustomer(context).id).find((plan) => plan.id === id),
      investmentRuleOfRequest: (_, { requestId }, context) =>
        plansOf(context.bank, currentCustomer(context).id).find((plan) => plan.requestId === requestId),
    },
    Mutation: {
      async createInvestmentRule(_, { input }, context) {
        const { id } = await executePayment(context, {
          operation: 'createInvestmentRule',
          requestId: input.requestId,
          amount: input.amount,
          knownRefusal: () => orderRefusal('DECLINED'),
          execute: ({ bank, customer }) => createPlan(bank, customer, input),
        });
        return ownPlan(context.bank, currentCustomer(context).id, id);
      },
      editInvestmentRule(_, { input }, context) {
        const plan = ownPlan(context.bank, currentCustomer(context).id, input.id);
        changePlan(context.bank, currentCustomer(context), plan, input);
        return plan;
      },
      patchInvestmentRule(_, { input }, context) {
        const plan = ownPlan(context.bank, currentCustomer(context).id, input.id);
        changePlan(context.bank, currentCustomer(context), plan, input);
        return plan;
      },
      cancelInvestmentRule: (_, { id }, context) =>
        cancelPlan(context.bank, ownPlan(context.bank, currentCustomer(context).id, id)),
    },
    InvestmentRule: {
      shareClass: ({ productType, productCode }) =>
        productType === 'FUND_EXCLUSIVE' ? findFund(productCode).shareClass : null,
      orderSide: () => 'BUY',
      amount: ({ amount }) => new Decimal(amount),
      runDate: ({ runsAt }) => runsAt,
      tmAccountId: ({ accountId }) => accountId,
      heldAmount: ({ hold }) => (hold ? new Decimal(hold.amount) : null),
    },
  },
};
