import './texts';
import type { ComponentType } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useInvestmentRuleQuery } from '../../common/rules/investmentRules.generated';
import { isSingleOrder } from '../list/investmentRules';
import { BasketInvestmentRuleContainer } from './BasketInvestmentRuleContainer';
import { DigitalAssetInvestmentRuleContainer } from './DigitalAssetInvestmentRuleContainer';
import { FundInvestmentRuleContainer } from './FundInvestmentRuleContainer';
import type { RuleContainerProps } from './InvestmentRuleScreenView';
import { StockInvestmentRuleContainer } from './StockInvestmentRuleContainer';

const CONTAINERS: Record<ProductType, ComponentType<RuleContainerProps>> = {
  [ProductType.SecuritiesUs]: StockInvestmentRuleContainer,
  [ProductType.Basket]: BasketInvestmentRuleContainer,
  [ProductType.DigitalAsset]: DigitalAssetInvestmentRuleContainer,
  [ProductType.FundExclusive]: FundInvestmentRuleContainer,
  [ProductType.ModelPortfolio]: FundInvestmentRuleContainer,
};

export function InvestmentRuleScreen({ route }: ScreenProps<'InvestmentRule'>) {
  const t = useTranslation();
  const {
    data: rule,
    isLoading,
    hasError,
    refetch,
  } = useQueryState(
    useInvestmentRuleQuery({ variables: { id: route.params.id }, fetchPolicy: 'cache-and-network' }),
    ({ investmentRule }) => investmentRule,
  );
  useRefetchOnReturn(refetch);
  const Container = rule && CONTAINERS[rule.productType];

  function drawPage() {
    if (Container) return <Container investmentRule={rule} />;
    if (isLoading) return <FullscreenLoadingWheel />;
    return (
      <ErrorBlock
        titleWhenOnline={hasError ? undefined : t('investments.recurringRule.detail.notFound')}
        onRetryPress={refetch}
      />
    );
  }

  const once = rule && isSingleOrder(rule) ? '.oneTime' : '';
  // Until it is known, it may be either.
  const title = rule || !isLoading ? t(`investments.recurringRule.detail.title${once}`) : undefined;
  return <GroundPage title={title}>{drawPage()}</GroundPage>;
}
