import '../../common/permissions/texts';
import '#/core/errors/texts';
import './texts';
import { useRef, useState } from 'react';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  InvestmentAccountProfileQuestion,
  type InvestmentEtfTypeByKiv,
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
  InvestmentProductType,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIsAway } from '#/core/navigation/useIsAway';
import { useTranslation } from '#/core/texts/useTranslation';
import { mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { InvestorEmailDocument } from '../../common/permissions/investorChecks.generated';
import { openForceEmailVerification } from '../../common/permissions/openForceEmailVerification';
import { describeBuyingBarrier, useBuyingBarrier } from '../../common/permissions/useBuyingBarrier';
import { stockTradingTaggings } from '../../stockOrders/stockTradingTaggings';
import { judgePurchase, type RecordedEnablement } from './enablement';
import type { PermissionEnablementModalProps } from './PermissionEnablementModal';
import { useIsEligibleToInvestmentProduct } from './useIsEligibleToInvestmentProduct';
import { useIsIneligibleForAllInvestmentProducts } from './useIsIneligibleForAllInvestmentProducts';
import type { ProductPermission } from './useProductPermissionsLazy';

const BLOCKED_TITLES = {
  [InvestmentOrderDirection.Buy]: 'investments.stockDetails.error.noUserBuyPermission.title',
  [InvestmentOrderDirection.Sell]: 'investments.stockDetails.error.noUserSellPermission.title',
} as const;

const BLOCKED_MESSAGES = {
  [InvestmentOrderDirection.Buy]: 'investments.stockDetails.error.noUserBuyPermission.description',
  [InvestmentOrderDirection.Sell]: 'investments.stockDetails.error.noUserSellPermission.description',
} as const;

/** What the gate learns of an instrument when it is pressed. */
type StockTradeProductParams = {
  exchangeCountryCode?: InvestmentExchangeCountryCode;
  etfTypeByKiv?: InvestmentEtfTypeByKiv | null;
  isRightsIssue?: boolean;
  buyProductPermission?: ProductPermission | null;
  sellProductPermission?: ProductPermission | null;
};

export type ProfileAnswers = Partial<Record<InvestmentAccountProfileQuestion, { answer?: unknown } | null>>;

type StockTradeLazyOptions = {
  hasActivatedUSTrade: boolean;
  onPressActivateUsTrading: () => void;
  hasRevokedHKIDRConsent: boolean;
  questionAnswers?: ProfileAnswers | null;
  getProductParams: (ric: string) => Promise<StockTradeProductParams>;
};

type Gate = {
  ric: string;
  tradeDirection: InvestmentOrderDirection;
  orderSideBlockedMessageKey: (typeof BLOCKED_MESSAGES)[InvestmentOrderDirection];
};

/**
 * The gate before every order, whether it starts from a stock's page or from a row of a list. The customer's
 * permissions are read at each press, and the bank checks them again.
 */
export function useStockTradeLazyActions({
  hasActivatedUSTrade,
  onPressActivateUsTrading,
  hasRevokedHKIDRConsent,
  questionAnswers,
  getProductParams,
}: StockTradeLazyOptions) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { isIneligible: isIneligibleToStockTrading } = useIsEligibleToInvestmentProduct(
    InvestmentProductType.StockTrading,
  );
  const isIneligibleForAllInvestmentProducts = useIsIneligibleForAllInvestmentProducts();
  const hasBuyingBarrier = useBuyingBarrier() !== undefined;
  const isRunning = useRef(false);
  const isAway = useIsAway();
  const [running, setRunning] = useState<{ ric: string; side: InvestmentOrderDirection }>();
  const [enablement, setEnablement] = useState<RecordedEnablement>();
  const [isModalVisible, setIsModalVisible] = useState(false);

  async function passGate({ ric, tradeDirection, orderSideBlockedMessageKey }: Gate) {
    const params = await getProductParams(ric);
    // A later return would meet what nobody remembers having asked for.
    if (isAway()) return;
    const { exchangeCountryCode } = params;
    if (!exchangeCountryCode) throw new Error(`The market of ${ric} is not known.`);

    const refuse = () =>
      openErrorAlert({ title: t(BLOCKED_TITLES[tradeDirection]), description: t(orderSideBlockedMessageKey) });
    const order = { ric, tradeDirection, exchangeCountryCode };
    const openOrder = () => NavigationService.navigateWithParams(Routes.InvestmentsTradeScreen, order);

    if (tradeDirection === InvestmentOrderDirection.Sell) {
      const { sellProductPermission } = params;
      return sellProductPermission?.blocks.length === 0 ? openOrder() : refuse();
    }
    if (exchangeCountryCode === InvestmentExchangeCountryCode.Us && !hasActivatedUSTrade)
      return onPressActivateUsTrading();

    const barrier = params.buyProductPermission?.blocks
      .map(({ reasonCode }) => describeBuyingBarrier(reasonCode, t))
      .find(Boolean);
    if (barrier) return openErrorAlert(barrier);

    /** A foreign home or an e-mail to be verified is no matter of the profile, to which the common message leads. */
    const refusePurchase = async () => {
      const reasons = params.buyProductPermission?.blocks.map(({ reasonCode }) => reasonCode) ?? [];
      // First what a verified e-mail would not change.
      if (reasons.includes(Reason.CustomerHasNonHkResidentialAddress)) {
        return openErrorAlert({
          title: t(BLOCKED_TITLES[tradeDirection]),
          description: t('investments.stockDetails.error.noCryptoDerivativesPermission.hasNonHkResidentialAddress'),
        });
      }
      if (reasons.includes(Reason.UnverifiedEmail)) {
        const { data } = await apolloClient.query({ query: InvestorEmailDocument, fetchPolicy: 'network-only' });
        if (isAway()) return;
        if (!data?.customer.emailVerified) return openForceEmailVerification(Routes.InvestmentsStack);
        // The bank lifts its block a little later, but no other that the customer cannot lift.
        if (reasons.every((reason) => reason === Reason.UnverifiedEmail || reason === Reason.NoActivePermission)) {
          return openErrorAlert({
            title: t('investments.stockDetails.error.emailVerifying.title'),
            description: t('investments.stockDetails.error.emailVerifying.description'),
          });
        }
      }
      refuse();
    };

    const isBarred = hasRevokedHKIDRConsent || isIneligibleToStockTrading || isIneligibleForAllInvestmentProducts;
    if (isBarred || params.isRightsIssue) return refuse();
    const verdict = judgePurchase(
      params.buyProductPermission,
      questionAnswers?.[InvestmentAccountProfileQuestion.Liquidity]?.answer,
    );
    if (verdict === 'blocked') return refusePurchase();
    if (verdict === 'allowed') return openOrder();
    setEnablement({ ...verdict, ric, exchangeCountryCode });
    setIsModalVisible(true);
  }

  async function press(ric: string, tradeDirection: InvestmentOrderDirection) {
    if (isRunning.current) return;
    Tagger.track(stockTradingTaggings.invest_stock_trading_click_buy_or_sell, {
      [EventTaggingAttributeName.Direction]: tradeDirection,
      [EventTaggingAttributeName.Market]: mapRicToExchangeCountryCode(ric),
      [EventTaggingAttributeName.Ric]: ric,
    });
    isRunning.current = true;
    setRunning({ ric, side: tradeDirection });
    try {
      await passGate({ ric, tradeDirection, orderSideBlockedMessageKey: BLOCKED_MESSAGES[tradeDirection] });
    } catch {
      if (!isAway()) openErrorAlert();
    } finally {
      isRunning.current = false;
      setRunning(undefined);
    }
  }

  function onPressCta() {
    const { ric, exchangeCountryCode } = enablement ?? {};
    if (!ric || !exchangeCountryCode || !enablement) {
      Logger.warn(
        'Invalid exchange country code or RIC for buy/sell stock',
        { _exchangeCountryCode: exchangeCountryCode, _ric: ric },
        { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_TRADING },
      );
      return openErrorAlert();
    }
    setIsModalVisible(false);
    NavigationService.navigateWithParams(Routes.InvestmentsCryptoDerivativesEnablementFlow, {
      requireCryptoEtfPermission: enablement.requireCryptoEtfPermission,
      requireDerivativesEtfPermission: enablement.requireDerivativesEtfPermission,
      requireSufficientLiquidityQuestion: enablement.requireSufficientLiquidityQuestion,
      requireTradingExperienceQuestion: enablement.requireTradingExperienceQuestion,
      ric,
      tradeDirection: InvestmentOrderDirection.Buy,
      exchangeCountryCode,
    });
  }

  const permissionEnablementModalProps: PermissionEnablementModalProps = {
    isVisible: isModalVisible,
    onDismiss: () => setIsModalVisible(false),
    onPressCta,
    requirements: enablement,
  };

  return {
    onPressBuy: (ric: string) => press(ric, InvestmentOrderDirection.Buy),
    onPressSell: (ric: string) => press(ric, InvestmentOrderDirection.Sell),
    isBuyLoading: running?.side === InvestmentOrderDirection.Buy,
    isSellLoading: running?.side === InvestmentOrderDirection.Sell,
    /** Of the instrument whose press is running. */
    loadingRic: running?.ric,
    isIneligibleToStockTrading,
    isIneligibleForAllInvestmentProducts,
    /** Of all buying, whatever the product. */
    hasBuyingBarrier,
    permissionEnablementModalProps,
    onPressCta,
    /** To be placed once, beside the modal. */
    errorAlert,
  };
}
