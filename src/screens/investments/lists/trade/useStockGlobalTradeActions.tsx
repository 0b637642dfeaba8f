import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import { PermissionEnablementModal } from './PermissionEnablementModal';
import { GetInstrumentForTradeDocument } from './tradeGate.generated';
import { useProductPermissionsLazy } from './useProductPermissionsLazy';
import { useStockTradeLazyActions } from './useStockTradeLazyActions';
import { useUsTradeActivation } from './useUsTradeActivation';

/** Buy and Sell for all rows of a list: one gate, one modal, and one press at a time. */
export function useStockGlobalTradeActions() {
  const { fetchData } = useProductPermissionsLazy();
  const { questionAnswerMap } = useInvestmentProfileQuestionAnswers();
  const usTrading = useUsTradeActivation(InvestmentExchangeCountryCode.Us);
  const { data } = useGetCustomerInvestmentAccountQuery();
  const hasRevokedHKIDRConsent = data?.customer.investmentAccount?.hkidrConsentRevoked ?? false;

  const getProductParams = async (ric: string) => {
    const exchangeCountryCode = mapRicToExchangeCountryCode(ric);
    const [permissions, instrument] = await Promise.all([
      fetchData({ ric, exchangeCountryCode, isUsTradingActivated: !usTrading.isNeeded }),
      apolloClient.query({ query: GetInstrumentForTradeDocument, variables: { ric } }),
    ]);
    const info = instrument.data?.stockInfo;
    return {
      exchangeCountryCode: info?.exchangeCountryCode,
      etfTypeByKiv: info?.etfTypeByKiv,
      isRightsIssue: info?.isRightsIssue,
      buyProductPermission: permissions?.BUY,
      sellProductPermission: permissions?.SELL,
    };
  };

  const { permissionEnablementModalProps, errorAlert, loadingRic, ...actions } = useStockTradeLazyActions({
    hasActivatedUSTrade: !usTrading.isNeeded,
    onPressActivateUsTrading: usTrading.onPress,
    hasRevokedHKIDRConsent,
    questionAnswers: questionAnswerMap,
    getProductParams,
  });

  const isBuyDisabled =
    hasRevokedHKIDRConsent ||
    actions.hasBuyingBarrier ||
    actions.isIneligibleToStockTrading ||
    actions.isIneligibleForAllInvestmentProducts;

  return {
    onPressBuy: actions.onPressBuy,
    onPressSell: actions.onPressSell,
    /** While a press on another row is running. */
    isItemDisabled: (ric: string) => loadingRic !== undefined && loadingRic !== ric,
    /** Of every row. What is held can still be sold. */
    isBuyDisabled,
    isItemBuyLoading: (ric: string) => loadingRic === ric && actions.isBuyLoading,
    isItemSellLoading: (ric: string) => loadingRic === ric && actions.isSellLoading,
    /** To be placed once in the list's screen. */
    tradeElements: (
      <>
        <PermissionEnablementModal {...permissionEnablementModalProps} />
        {errorAlert}
      </>
    ),
  };
}
