/*
 * Gathers what the basket order form needs and shows the form once it is complete. The route's
 * parameters decide the mode: with an investmentRuleId the rule and its basket are loaded as well,
 * without one both queries are skipped. Until then it shows a loading wheel, an error with a
 * retry, or the notice that the basket is gone.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useInvestmentRuleQuery } from '../../common/rules/investmentRules.generated';
import { useInvestmentSettlementAccount } from '../../stockOrders/settlement/useInvestmentSettlementAccount';
import { BasketGone } from '../common/BasketGone';
import { useInvestmentBasketByRuleQuery } from '../common/baskets.generated';
import { useBasketTemplate } from '../common/useBasketTemplates';
import { getValidAllocatedAssets, parseBasketAllocatedAssets } from './allocations';
import { InvestmentsAssetBasketOrderScreenBody } from './InvestmentsAssetBasketOrderScreenBody';

/** A new order from a template, or the change of a plan. */
export function InvestmentsAssetBasketOrderScreen({ route }: ScreenProps<'InvestmentsAssetBasketOrderScreen'>) {
  // What remains after taking out the rule id identifies the template. The empty default lets the
  // id serve as a query variable even when the queries are skipped.
  const { investmentRuleId = '', ...identifier } = route.params;
  const skip = !investmentRuleId;
  const { template, isListed, ...templateStatus } = useBasketTemplate(identifier);
  // Both plan queries go to the network, so that the form doesn't start from cached values of a
  // plan that has since changed.
  const rule = useQueryState(
    useInvestmentRuleQuery({ variables: { id: investmentRuleId }, skip, fetchPolicy: 'network-only' }),
    ({ investmentRule }) => investmentRule,
  );
  const basket = useQueryState(
    useInvestmentBasketByRuleQuery({ variables: { input: { investmentRuleId } }, skip, fetchPolicy: 'network-only' }),
    ({ investmentBasketByRule }) => investmentBasketByRule,
  );
  // For a new order, and until the rule has arrived, the account id passed here is undefined.
  const settlement = useInvestmentSettlementAccount(CurrencyCode.USD, undefined, 'ICA', rule.data?.tmAccountId);
  const cash = settlement.investmentBuyingPowerData;
  // Renames the fields to the shape that the other query states have, so that they can be
  // combined.
  const cashStatus = {
    isLoading: cash.investmentBalanceLoading,
    hasError: cash.hasInvestmentBalanceError,
    refetch: cash.refetchInvestmentBalance,
  };

  // The deposit accounts are not among these four: they don't hold the form back, and their
  // refetch is added separately for the form's refresh.
  const { hasError, refetch } = combineQueries(cashStatus, templateStatus, rule, basket);
  if (isListed && !template) return <BasketGone template={identifier} />;
  // A plan needs both rule and basket; with one of them the form would open as a new order. Errors
  // are looked at only while something is missing, so a failed refetch doesn't take away a form
  // that still has its data.
  const isReady = cash.tmAccountId && template && (skip || (rule.data && basket.data));
  if (!isReady)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;

  // Holdings without a ric are dropped; the others lend their prices to the plan's stocks.
  const priced = template.holdings.flatMap(({ ric, price }) => (ric ? [{ ric, price }] : []));
  const plan = rule.data && basket.data && { ...rule.data, allocations: basket.data.allocations };

  return (
    <InvestmentsAssetBasketOrderScreenBody
      template={identifier}
      settlement={settlement}
      refetch={() => Promise.all([refetch(), settlement.depositAccountsData.refetch()])}
      templateHoldings={template.holdings}
      offeredAssets={getValidAllocatedAssets(template.holdings)}
      plan={plan && { ...plan, assets: parseBasketAllocatedAssets(plan.allocations, priced) }}
    />
  );
}
