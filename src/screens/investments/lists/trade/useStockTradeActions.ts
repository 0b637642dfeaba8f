import type { InvestmentEtfTypeByKiv, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { useProductPermissionsLazy } from './useProductPermissionsLazy';
import { type ProfileAnswers, useStockTradeLazyActions } from './useStockTradeLazyActions';
import type { useUsTradeActivation } from './useUsTradeActivation';

type Options = {
  ric: string;
  usTrading: ReturnType<typeof useUsTradeActivation>;
  isOwning: boolean;
  exchangeCountryCode?: InvestmentExchangeCountryCode;
  etfTypeByKiv?: InvestmentEtfTypeByKiv | null;
  isRightsIssue: boolean;
  hasRevokedHKIDRConsent: boolean;
  questionAnswers?: ProfileAnswers | null;
};

/** The Buy and Sell buttons of one instrument's page. Whoever may no longer buy can still sell what they hold. */
export function useStockTradeActions({
  ric,
  usTrading,
  isOwning,
  exchangeCountryCode,
  etfTypeByKiv,
  isRightsIssue,
  ...customer
}: Options) {
  const { fetchData } = useProductPermissionsLazy();

  const getProductParams = async () => {
    const permissions = await fetchData({
      ric,
      exchangeCountryCode: mapRicToExchangeCountryCode(ric),
      isUsTradingActivated: !usTrading.isNeeded,
    });
    return {
      exchangeCountryCode,
      etfTypeByKiv,
      isRightsIssue,
      buyProductPermission: permissions?.BUY,
      sellProductPermission: permissions?.SELL,
    };
  };

  const { onPressBuy, onPressSell, ...actions } = useStockTradeLazyActions({
    ...customer,
    hasActivatedUSTrade: !usTrading.isNeeded,
    onPressActivateUsTrading: usTrading.onPress,
    getProductParams,
  });

  return {
    ...actions,
    onPressBuy: () => onPressBuy(ric),
    onPressSell: () => onPressSell(ric),
    // The prompt to activate US trading stands in place of Buy. Shares can be held without it, once the tax form has ended.
    isBuyDisplayed: !usTrading.isVisible && !usTrading.isAwaited && !isRightsIssue,
    isBuyDisabled:
      actions.isSellLoading ||
      !exchangeCountryCode ||
      actions.isIneligibleToStockTrading ||
      customer.hasRevokedHKIDRConsent ||
      actions.hasBuyingBarrier ||
      actions.isIneligibleForAllInvestmentProducts,
    isSellDisplayed: isOwning && !usTrading.isAwaited,
    isSellDisabled: actions.isBuyLoading || !exchangeCountryCode,
  };
}
