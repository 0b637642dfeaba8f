import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { TapToggle } from '#/components/toggle/TapToggle';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import {
  type CurrencyCode,
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { type PullToRefreshQuery, usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useOrderModificationFeatureFlag } from '#/screens/activity/orders/useOrderModificationFeatureFlag';
import { formatStockPriceAmount } from '../../common/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '../../common/priceDecimalPlaces';
import { formatStockTitle } from '../../common/stockTitles';
import { useStockName } from '../../product/quotes/useStockName';
import { StockCompanyLogo } from '../logo/StockCompanyLogo';
import { Quotes } from '../quotes/Quotes';
import { AmountShortfallInsightBox } from '../shortfall/AmountShortfallInsightBox';
import { getAmountShortFallInsightBoxParams } from '../shortfall/getAmountShortFallInsightBoxParams';
import type { ShortfallAccounts } from '../shortfall/useAmountShortfallInsight';
import { getLimitPriceSpreadInterval, type SpreadTables } from '../steps/orderSteps';
import { stockTradingTaggings } from '../stockTradingTaggings';
import { TradingSizeIndicator } from '../TradingSizeIndicator';
import { EstimateErrorNote } from './EstimateErrorNote';
import { getBuyStockOrderMethodInputError, getLimitPriceNote, getSellStockOrderMethodInputError } from './orderErrors';
import { type OrderTypeOptions, useStockOrderTypeSelector } from './orderTypeOptions';
import type { ReviewPayload } from './ReviewPayload';
import { RoundUpInsightBox } from './RoundUpInsightBox';
import { StockOrderMethodInput } from './StockOrderMethodInput';
import { TradeFooter } from './TradeFooter';
import { useFocusOrderInput } from './useFocusOrderInput';
import { useGTDOrder } from './useGTDOrder';
import { type StockOrderMarket, useStockOrder } from './useStockOrder';
import type { StockOrderMethod } from './useStockOrderMethodSelector';

/** What every order screen is given. */
export type OrderFormProps = StockOrderMarket & {
  orderTypeOptions: OrderTypeOptions;
  spreadTables?: SpreadTables;
  tmAccountId?: string;
  accounts?: ShortfallAccounts;
  buyingPower?: number;
  stockSellingPower?: number;
  isPreviewing: boolean;
  onRefresh: () => void;
  /** The price, and what there is to buy with or to sell. */
  onPullToRefresh: readonly PullToRefreshQuery[];
  onPressReview: (payload: ReviewPayload) => Promise<void>;
};

type Props = OrderFormProps & {
  method: StockOrderMethod;
  /** Chooses between shares and money. */
  methodToggle?: ReactNode;
  /** The size is set from outside, as for an odd lot. */
  fixedQuantity?: number;
  hasShortfallOffer?: boolean;
  footerChildren?: ReactNode;
  renderFooterWrapper?: UserInputTemplateProps['renderFooterWrapper'];
  children?: ReactNode;
};

/** The order form that the markets share; each adds what is its own. */
export function StockOrderForm({ method, fixedQuantity, ...props }: Props) {
  const { info, quotes, orderDirection, editModeParams, spreadTables, buyingPower, stockSellingPower } = props;
  const t = useTranslation();
  const { isPullToRefreshing, pullToRefresh, errorAlert } = usePullToRefresh(props.onPullToRefresh);
  const canChangeOrders = useOrderModificationFeatureFlag();
  const name = useStockName(info);
  const isPurchase = orderDirection === InvestmentOrderDirection.Buy;
  const { selectedOrderType, orderTypeToggleProps } = useStockOrderTypeSelector(props.orderTypeOptions);
  const isLimit = selectedOrderType === InvestmentOrderType.Limit;
  const isOddLotOrder = fixedQuantity !== undefined;
  const order = useStockOrder({
    ...props,
    selectedOrderType,
    selectedStockOrderMethod: method,
    isOddLotOrder,
    fixedQuantity,
    available: isPurchase ? buyingPower : stockSellingPower,
  });
  const gtd = useGTDOrder({
    exchangeCountryCode: info.exchangeCountryCode,
    editModeParams,
    selectedOrderType,
    isEnabled: true,
  });
  const focus = useFocusOrderInput({ orderTypeOptions: props.orderTypeOptions, buyingPower, stockSellingPower });

  const { estimate, sharesQuantity } = order;
  const size = { ...order, numberOfShares: sharesQuantity, selectedStockOrderMethod: method, lotSize: info.lotSize };
  const errorKey = isPurchase
    ? getBuyStockOrderMethodInputError({
        ...size,
        editModeParams,
        exchangeCountryCode: info.exchangeCountryCode,
        totalEstimatedCost: estimate?.totalEstimatedCost.amount,
        totalDeltaCost: estimate?.totalDeltaCost?.amount,
        totalAvailableBalanceToBuy: buyingPower,
      })
    : getSellStockOrderMethodInputError({ ...size, stockSellingPower, isOddLotOrder, editModeParams });
  const limitNote = isLimit ? getLimitPriceNote({ ...props, limitPrice: order.limitPrice }) : undefined;
  const limitNoteText =
    limitNote &&
    t(limitNote.key, {
      price: limitNote.price
        ? formatStockPriceAmount({ exchangeCountryCode: info.exchangeCountryCode, amount: limitNote.price })
        : '',
    });
  const limitStep = getLimitPriceSpreadInterval({
    price: order.limitPrice,
    etfData: info.etfData,
    exchangeCountryCode: info.exchangeCountryCode,
    spreadTables,
  });

  async function review() {
    const { key: orderTerm } = gtd.selectedTimeInForceMethod ?? {};
    Tagger.track(stockTradingTaggings.invest_stock_trading_order_previewed, {
      [EventTaggingAttributeName.Direction]: orderDirection,
      [EventTaggingAttributeName.Market]: info.exchangeCountryCode ?? info.tradingCurrency,
      [EventTaggingAttributeName.OrderType]: selectedOrderType,
      [EventTaggingAttributeName.Price]: order.price ?? 0,
      [EventTaggingAttributeName.Ric]: info.ric,
      [EventTaggingAttributeName.Shares]: sharesQuantity ?? 0,
      [EventTaggingAttributeName.TimeInForce]: orderTerm ?? '',
    });
    await props.onPressReview({
      orderId: editModeParams?.orderId,
      sharesQuantity: sharesQuantity ?? 0,
      priceLimit: isLimit ? order.limitPrice : undefined,
      orderType: selectedOrderType,
      isOddLotOrder,
      // A day order keeps the date that was chosen before, for when the customer comes back to it.
      expiryDate: orderTerm === InvestmentOrderTerm.Gtd ? gtd.selectedTimeInForceDate?.toISOString() : undefined,
      orderTerm,
      estimatedFees: editModeParams ? estimate?.estimatedFees : undefined,
      estimatedCost: estimate?.estimatedCost,
    });
  }

  const term = gtd.selectedTimeInForceMethod?.key;
  const hasChanged =
    order.limitPrice !== editModeParams?.priceLimit ||
    sharesQuantity !== editModeParams.unexecutedQuantity ||
    term !== editModeParams.orderTerm ||
    (term === InvestmentOrderTerm.Gtd && toHongKongDay(gtd.selectedTimeInForceDate) !== editModeParams.expiryDate);
  const isAllowed = !editModeParams || (canChangeOrders && hasChanged);
  const hasErrors = Boolean(errorKey || limitNote?.isError);
  const isReady = Boolean(sharesQuantity && estimate) && !order.isEstimating && !hasErrors && isAllowed;

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} />
      <PullToRefresh refetchQueries={pullToRefresh} isRefetching={isPullToRefreshing}>
        <UserInputTemplate
          imageComponent={<StockCompanyLogo ticker={info.ticker} size="MD" />}
          title={
            editModeParams
              ? t('investments.order.title.edit')
              : t(`investments.order.title.${orderDirection}`, { stock: name })
          }
          description={`${formatStockTitle(info.ric)}`}
          keyboardShouldPersistTaps="handled"
          keyboardAwareScrollViewEnabled
          footerChildren={
            <TradeFooter
              orderDirection={orderDirection}
              estimate={estimate?.totalEstimatedCost}
              isEstimating={order.isEstimating}
              gtd={gtd}
            >
              {!hasErrors && <EstimateErrorNote errorCode={order.estimateErrorCode} onRetry={order.estimateAgain} />}
              {props.footerChildren}
            </TradeFooter>
          }
          renderFooterWrapper={props.renderFooterWrapper}
          primaryBtn={{
            label: t('investments.order.review'),
            isDisabled: !isReady,
            isLoading: props.isPreviewing,
            onPress: () => void review(),
          }}
        >
          <View style={styles.form}>
            <Quotes quotes={quotes} info={info} onRefresh={props.onRefresh} />
            <TapToggle {...orderTypeToggleProps} />
            {isLimit && (
              <View style={styles.field}>
                <PlusMinusNumericInput
                  value={order.limitPrice}
                  onChangeValue={order.setLimitPrice}
                  interval={limitStep.intervalIncrement}
                  intervalDown={limitStep.intervalDecrement}
                  decimalPlace={getInvestmentPriceSupportedDecimalPlaces(info.exchangeCountryCode, order.limitPrice)}
                  placeholder={t('investments.order.limitPriceInput.placeholder', { currency: info.tradingCurrency })}
                  errorMessage={limitNote?.isError ? limitNoteText : undefined}
                  focus={focus.focusLimitPrice}
                  testID="stock-order-limit"
                />
                {limitNote && !limitNote.isError ? (
                  <Text type="Label1LightGrey700" textAlign="center" aria-live="polite">
                    {limitNoteText}
                  </Text>
                ) : null}
              </View>
            )}
            {props.methodToggle}
            <View style={styles.field}>
              <StockOrderMethodInput
                order={order}
                info={info}
                method={method}
                errorMessage={errorKey && t(errorKey)}
                isDisabled={isOddLotOrder}
                focus={focus.focusOrderMethod}
              />
              <Text type="Label1LightGrey700" textAlign="center">
                {isPurchase
                  ? `${t('investments.order.buyingPower')} ${buyingPower === undefined ? '–' : amountWithCurrency(buyingPower, info.tradingCurrency)}`
                  : `${t('investments.order.sellingPower')} ${addCommas(String(editModeParams?.unexecutedQuantity ?? stockSellingPower ?? '–'))}`}
              </Text>
              <TradingSizeIndicator lotSize={info.lotSize} supportFractionalTrading={info.supportFractionalTrading} />
            </View>
          </View>
          <RoundUpInsightBox
            selectedStockOrderMethod={method}
            supportFractionalTrading={info.supportFractionalTrading}
          />
          {props.hasShortfallOffer && props.tmAccountId && props.accounts && buyingPower !== undefined && (
            <AmountShortfallInsightBox
              currencyCode={info.tradingCurrency satisfies string as CurrencyCode}
              tmAccountId={props.tmAccountId}
              accounts={props.accounts}
              totalAvailableBalanceToBuy={buyingPower}
              {...getAmountShortFallInsightBoxParams({
                editModeParams,
                totalEstimatedCost: estimate?.totalEstimatedCost.amount,
                totalDeltaCost: estimate?.totalDeltaCost?.amount,
              })}
            />
          )}
          {props.children}
        </UserInputTemplate>
      </PullToRefresh>
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: Spacings.L, paddingHorizontal: Spacings.L },
  field: { gap: Spacings.S, alignItems: 'stretch' },
});
