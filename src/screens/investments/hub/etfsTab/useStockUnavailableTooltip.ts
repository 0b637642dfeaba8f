import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { useIsEligibleToInvestmentProduct } from '../../lists/trade/useIsEligibleToInvestmentProduct';

export function useStockUnavailableTooltip() {
  const { isIneligible } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);
  return { isVisible: isIneligible };
}
