/*
 * Changes the amount and days of an existing plan by its rule id, or logs a warning and sends
 * nothing when both are as before.
 */
import { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { patchInvestmentRule } from '../../common/rules/investmentRules';
import type { SubmitOrderParams } from './SubmitOrderParams';

type Edit = Pick<
  SubmitOrderParams,
  'fiatAmount' | 'days' | 'symbol' | 'asset' | 'currency' | 'keyValueItems' | 'recurringEditModeParams'
>;

/** Gives nothing when there is nothing to change. Money goes out, so the amount of the result is negative. */
export async function editRecurringOrder({ fiatAmount, days = [], recurringEditModeParams: old, ...result }: Edit) {
  // The days are compared as joined text: [1, 15] becomes "1,15". Both lists therefore need the
  // same order to count as equal, and a new amount alone is enough to go on.
  if (fiatAmount === old?.amount && days.join() === old?.daysOfMonth.join()) {
    const tags = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_CRYPTO };
    Logger.warn('An unchanged plan was sent to be changed', { ruleId: old?.ruleId }, tags);
    return undefined;
  }
  const terms = { id: old?.ruleId, amount: fiatAmount, daysOfMonth: [...days] };
  // Awaited, so that a failed change rejects here and no result is built.
  await patchInvestmentRule(terms, InvestmentRuleProductType.DigitalAsset);
  return { ...result, amount: -(fiatAmount ?? 0) };
}
