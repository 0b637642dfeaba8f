/*
 * Looks up the running plan for a product and derives what a form needs to prefill and compare.
 * useInvestmentRuleEditing builds on useInvestmentRulePreview, and both pass on the status of the
 * query, so that a caller can tell having no plan from not knowing yet.
 */
import type { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { findRunningPlan, getProductInvestmentRuleListQueryVariables } from '../../../common/rules/investmentRules';
import { useInvestmentRuleListQuery } from '../../../common/rules/investmentRules.generated';

/** The plan that the customer already has for a product. */
export function useInvestmentRulePreview(
  _isRecurring: boolean,
  productType: InvestmentRuleProductType,
  productCode: string,
) {
  const { data, ...status } = useQueryState(
    useInvestmentRuleListQuery({
      variables: getProductInvestmentRuleListQueryVariables(productType),
      fetchPolicy: 'network-only',
    }),
    (answer) => answer.investmentRuleList,
  );
  // The lookup says something about the customer's plans only once the query has answered, so read
  // hasExistingRule together with the status.
  const existingRule = findRunningPlan(data, productCode);
  return { ...status, hasExistingRule: existingRule !== undefined, existingRule };
}

/** The same, with what an order form needs to change that plan. */
export function useInvestmentRuleEditing(
  isRecurring: boolean,
  productType: InvestmentRuleProductType,
  productCode: string,
) {
  const preview = useInvestmentRulePreview(isRecurring, productType, productCode);
  const { existingRule } = preview;
  // Days are compared by position, so [1, 15] and [15, 1] count as a change. For a single purchase
  // nothing is prefilled and the check is false, whatever plan exists.
  return {
    ...preview,
    defaultFrequencyPickerDays: existingRule?.daysOfMonth,
    preFilledAmount: (isRecurring && existingRule?.amount) || undefined,
    /** True while the form holds the plan as it is. */
    checkIsRuleEditingDisabled: (amount: number | undefined, days: readonly number[]) =>
      isRecurring &&
      existingRule !== undefined &&
      existingRule.amount === amount &&
      existingRule.daysOfMonth.length === days.length &&
      existingRule.daysOfMonth.every((day, index) => day === days[index]),
  };
}
