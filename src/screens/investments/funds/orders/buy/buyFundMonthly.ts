/*
 * Describes the two ways of submitting a monthly fund plan: creating one and changing the one that
 * exists. Each has a send that runs the mutation and a find that looks for the result afterwards.
 * They differ in how find recognises the plan: a creation by its request id, a change by its
 * contents.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import {
  type CurrencyCode,
  InvestmentOrderSide,
  InvestmentRuleFrequency,
  InvestmentRuleProductType,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import {
  createInvestmentRule,
  editInvestmentRule,
  findChangedInvestmentRule,
  findInvestmentRuleOfRequest,
} from '../../../common/rules/investmentRules';
import type { InvestmentPlanFragment } from '../../../common/rules/investmentRules.generated';

type MonthlyOrder = {
  isin: string;
  amount: number;
  currency: CurrencyCode;
  tmAccountId: string;
  daysOfMonth: number[];
};

/**
 * An answer without a plan gives undefined and not a finished result, so it is not taken for
 * success.
 */
const verdictOf = (plan: InvestmentPlanFragment | null | undefined) => (plan ? done(plan) : undefined);

/** A fund has one plan at most. */
export const createRecurringRule: Submission<MonthlyOrder, InvestmentPlanFragment> = {
  name: 'CreateInvestmentRule',
  title: 'order.plan',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  tellsApart: { isin: true, amount: true, currency: true, tmAccountId: true, daysOfMonth: true },
  // The isin is split off because the rule carries it as productCode; the other fields go in under
  // their own names.
  async send({ isin, ...order }, requestId) {
    const { data } = await createInvestmentRule({
      ...order,
      requestId,
      productType: InvestmentRuleProductType.FundExclusive,
      productCode: isin,
      orderSide: InvestmentOrderSide.Buy,
      frequency: InvestmentRuleFrequency.Monthly,
    });
    return verdictOf(data?.createInvestmentRule);
  },
  find: ({ requestId }) => findInvestmentRuleOfRequest(requestId, (plan) => plan),
};

type PlanChange = { id: string; amount: number; daysOfMonth: number[] };

/**
 * An edit sends no request id, so find has to compare the plan with the wanted id, amount and
 * days.
 */
export const changeFundPlan: Submission<PlanChange, InvestmentPlanFragment> = {
  name: 'EditInvestmentRule',
  title: 'order.plan',
  tellsApart: { id: true, amount: true, daysOfMonth: true },
  hasNoRequestId: true,
  async send(change) {
    const { data } = await editInvestmentRule(change);
    return verdictOf(data?.editInvestmentRule);
  },
  find: async ({ order }) => verdictOf(await findChangedInvestmentRule(order)),
};
