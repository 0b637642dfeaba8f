import { InvestmentExchangeCountryCode, InvestmentProductType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useIsEligibleToInvestmentProduct } from './useIsEligibleToInvestmentProduct';

/** While the customer's eligibility is not known, the account alone says whether they trade in the US. */
export function useUsTradeActivation(exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined) {
  const usTrading = useTypedSelector(({ investments }) => investments.usTrading);
  const { isIneligible } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);

  return {
    isVisible: !isIneligible && exchangeCountryCode === InvestmentExchangeCountryCode.Us && !usTrading,
    hasActivated: !isIneligible && usTrading,
    onPress: () => NavigationService.navigateIfNecessary(Routes.InvestmentsActivateUsTrading),
  };
}
