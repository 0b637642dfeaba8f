/*
 * Looks up a running plan for one asset and the bounds for a plan's amount, using two queries that
 * are both skipped when no plan is being entered.
 */
import { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useDigitalAssetTradingRulesQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';
import { findRunningPlan, getProductInvestmentRuleListQueryVariables } from '../../common/rules/investmentRules';
import { useInvestmentRuleListQuery } from '../../common/rules/investmentRules.generated';

/** The customer's plan for an asset, if there is one, and how much a plan may buy. */
export function useSipRecurringRuleData({ symbol, isSipEnabled }: { symbol: string; isSipEnabled: boolean }) {
  const list = useInvestmentRuleListQuery({
    variables: getProductInvestmentRuleListQueryVariables(InvestmentRuleProductType.DigitalAsset),
    skip: !isSipEnabled,
  });
  const rules = useDigitalAssetTradingRulesQuery({ variables: { input: { ric: symbol } }, skip: !isSipEnabled });
  const limits = rules.data?.investmentDigitalAssetTradingRules;

  // Without limits, 0 and infinity keep an amount from counting as out of range. `isLoading`
  // covers both queries, so callers can hold a plan back until they have settled.
  return {
    existingRule: findRunningPlan(list.data?.investmentRuleList, symbol),
    sipMinAmount: limits?.minSipOrderValue ?? 0,
    sipMaxAmount: limits?.maxOrderValueMarketOrder ?? Number.POSITIVE_INFINITY,
    isLoading: list.loading || rules.loading,
  };
}
