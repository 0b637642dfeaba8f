import { InvestmentExchangeCountryCode, InvestmentProductType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useBuyingBarrier } from '../../common/permissions/useBuyingBarrier';
import { useIsEligibleToInvestmentProduct } from './useIsEligibleToInvestmentProduct';

export function useUsTradeActivation(exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined) {
  const usTrading = useTypedSelector(({ investments }) => investments.usTrading);
  const { isLoading, isEligible, isIneligible } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);
  const hasBuyingBarrier = useBuyingBarrier() !== undefined;
  const isMissing = exchangeCountryCode === InvestmentExchangeCountryCode.Us && !usTrading && !hasBuyingBarrier;

  return {
    /** Whether to offer it: to nobody of whom the bank has not said that they may trade. */
    isVisible: isEligible && isMissing,
    /** The bank is about to say whether to offer it. */
    isAwaited: isLoading && isMissing,
    /** What a purchase asks. While eligibility is not known, the account alone decides. */
    isNeeded: !isIneligible && isMissing,
    hasActivated: !isIneligible && usTrading,
    onPress: () => NavigationService.navigateIfNecessary(Routes.InvestmentsActivateUsTrading),
  };
}
