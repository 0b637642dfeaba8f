import './texts';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useInvestmentBalances } from '../../account/useInvestmentBalances';
import { useInvestmentRuleQuery } from '../../common/rules/investmentRules.generated';
import { BasketGone } from '../common/BasketGone';
import { useInvestmentBasketByRuleQuery } from '../common/baskets.generated';
import { useBasketTemplate } from '../common/useBasketTemplates';
import { getValidAllocatedAssets, parseBasketAllocatedAssets } from './allocations';
import { InvestmentsAssetBasketOrderScreenBody } from './InvestmentsAssetBasketOrderScreenBody';

/** A new order from a template, or the change of a plan. */
export function InvestmentsAssetBasketOrderScreen({ route }: ScreenProps<'InvestmentsAssetBasketOrderScreen'>) {
  const { investmentRuleId = '', ...identifier } = route.params;
  const skip = !investmentRuleId;
  const balances = useInvestmentBalances({ fetchPolicy: 'network-only' });
  const { template, isListed, ...templateStatus } = useBasketTemplate(identifier);
  const rule = useQueryState(
    useInvestmentRuleQuery({ variables: { id: investmentRuleId }, skip, fetchPolicy: 'network-only' }),
    ({ investmentRule }) => investmentRule,
  );
  const basket = useQueryState(
    useInvestmentBasketByRuleQuery({ variables: { input: { investmentRuleId } }, skip, fetchPolicy: 'network-only' }),
    ({ investmentBasketByRule }) => investmentBasketByRule,
  );

  const { hasError, refetch } = combineQueries(balances, templateStatus, rule, basket);
  const account = balances.data?.investmentBalance;
  if (isListed && !template) return <BasketGone template={identifier} />;
  const isReady = account && template && (skip || (rule.data && basket.data));
  if (!isReady)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;

  const priced = template.holdings.flatMap(({ ric, price }) => (ric ? [{ ric, price }] : []));
  const plan = rule.data && basket.data && { ...rule.data, allocations: basket.data.allocations };

  return (
    <InvestmentsAssetBasketOrderScreenBody
      template={identifier}
      account={account}
      refetch={refetch}
      offeredAssets={getValidAllocatedAssets(template.holdings)}
      plan={plan && { ...plan, assets: parseBasketAllocatedAssets(plan.allocations, priced) }}
    />
  );
}
