/*
 * Describes to the submission flow how a stock plan is sent, recognised and found again. An
 * existing rule id turns the order into a change; without one a new plan is made. Both ways end in
 * the same small result, the plan's id and paying account.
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
  refreshInvestmentRules,
} from '../../common/rules/investmentRules';

type StockPlan = {
  /** Of the plan that changes. */
  existingRuleId?: string;
  ric: string;
  amount: number;
  currency: CurrencyCode;
  days: readonly number[];
  tmAccountId?: string;
};

/** An earlier go at the same plan may be paid from another account. */
type MadePlan = { id: string; tmAccountId?: string };

/**
 * The server may give null for the account, while the result knows only a missing one.
 */
const toMadePlan = ({ id, tmAccountId }: { id: string; tmAccountId?: string | null }): MadePlan => ({
  id,
  tmAccountId: tmAccountId ?? undefined,
});

/** A new monthly plan for a US stock, or the change of one. */
export const submitStockPlan: Submission<StockPlan, MadePlan> = {
  name: 'CreateStockRule',
  title: 'order.plan',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  tellsApart: {
    existingRuleId: true,
    ric: true,
    amount: true,
    currency: true,
    days: true,
    // It is missing while the cash is unknown.
    tmAccountId: false,
  },

  changes: ({ existingRuleId }) => existingRuleId,

  async send({ existingRuleId, ric, days, ...plan }, requestId) {
    if (existingRuleId) {
      // Just the amount and days can change; the stock, currency and account of the order are not
      // sent. The days are copied because the order's own list is read-only.
      const { data } = await editInvestmentRule({ id: existingRuleId, amount: plan.amount, daysOfMonth: [...days] });
      return data && done(toMadePlan(data.editInvestmentRule));
    }
    // The rest of the order brings the amount, currency and account. The request id goes along so
    // that find can look up this very plan later.
    const { data } = await createInvestmentRule({
      ...plan,
      requestId,
      productType: InvestmentRuleProductType.SecuritiesUs,
      productCode: ric,
      orderSide: InvestmentOrderSide.Buy,
      frequency: InvestmentRuleFrequency.Monthly,
      daysOfMonth: [...days],
    });
    return data && done(toMadePlan(data.createInvestmentRule));
  },

  // A change has none.
  hasNoRequestId: true,
  // A new plan is found by its request id. A change carries none, so it is recognised by the
  // plan's id together with the new amount and days.
  async find({ order: { existingRuleId, amount, days }, requestId }) {
    if (!existingRuleId) return findInvestmentRuleOfRequest(requestId, toMadePlan);
    const changed = await findChangedInvestmentRule({ id: existingRuleId, amount, daysOfMonth: days });
    return changed && done(toMadePlan(changed));
  },

  refresh: refreshInvestmentRules,
};
