/*
 * Lays out the order screen that the market forms share: quotes, order type, limit price, size,
 * notes, and a footer with the estimate and the review button. useStockOrderForm holds the order
 * and its checks. What is typed goes into order through its setters, and comes back as an
 * estimate, a note or an error that decides whether review can be pressed. Callers vary the screen
 * through the method, a fixed size and optional slots.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { TapToggle } from '#/components/toggle/TapToggle';
import { type CurrencyCode, InvestmentOrderDirection } from '#/core/graphql/schema.generated';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useStockName } from '../../product/quotes/useStockName';
import { Quotes } from '../quotes/Quotes';
import { AmountShortfallInsightBox } from '../shortfall/AmountShortfallInsightBox';
import { getAmountShortFallInsightBoxParams } from '../shortfall/getAmountShortFallInsightBoxParams';
import { TradingSizeIndicator } from '../TradingSizeIndicator';
import { EstimateErrorNote } from './EstimateErrorNote';
import { LimitPriceInput } from './LimitPriceInput';
import type { OrderFormProps } from './OrderFormProps';
import { RoundUpInsightBox } from './RoundUpInsightBox';
import { StockOrderMethodInput } from './StockOrderMethodInput';
import { TradeFooter } from './TradeFooter';
import type { EnteredOrder } from './useEnteredOrder';
import { useFocusOrderInput } from './useFocusOrderInput';
import { useStockOrderForm } from './useStockOrderForm';
import type { StockOrderMethod } from './useStockOrderMethodSelector';

type Props = OrderFormProps & {
  /**
   * The form doesn't keep the method itself, so a methodToggle has to change the same state that
   * this value is read from.
   */
  method: StockOrderMethod;
  /** Chooses between shares and money. */
  methodToggle?: ReactNode;
  /** The size is set from outside, as for an odd lot. */
  fixedQuantity?: number;
  /** Where it outlives this form. */
  entry?: EnteredOrder;
  /**
   * Not enough by itself: the box also needs tmAccountId, accounts and a known buyingPower. It
   * stays out of a change that raises the order too, for instance from 100 open shares to 150. An
   * empty size counts as 0 there, so it isn't a raise.
   */
  hasShortfallOffer?: boolean;
  /**
   * Sits inside the trade footer, after the estimate error, and so is part of what
   * renderFooterWrapper wraps.
   */
  footerChildren?: ReactNode;
  /**
   * Wraps the whole footer from outside, for example to add a toolbar above the keyboard.
   */
  renderFooterWrapper?: UserInputTemplateProps['renderFooterWrapper'];
  /**
   * Comes last in the body, below the round-up note and the shortfall box.
   */
  children?: ReactNode;
};

/** The order form that the markets share; each adds what is its own. */
export function StockOrderForm({ method, fixedQuantity, ...props }: Props) {
  const { info, orderDirection, editModeParams, buyingPower, stockSellingPower } = props;
  const t = useTranslation();
  const refresh = usePullToRefresh(props.onPullToRefresh);
  const name = useStockName(info);
  // The single source for the screen. Inputs, footer and review button read from this one result,
  // so they speak of the same order.
  const form = useStockOrderForm({ ...props, method, fixedQuantity });
  const { order, gtd, sizeErrorKey } = form;
  const { estimate } = order;
  // The input shows one message at a time, and a part that is too small goes before the general
  // size error. With neither, the value is undefined and no error is shown.
  const sizeError = order.isPartTooSmall ? 'investments.order.orderMethodInput.error.partTooSmall' : sizeErrorKey;
  // A change can't add shares, and more cash wouldn't help.
  const isRaised = editModeParams !== undefined && (order.sharesQuantity ?? 0) > editModeParams.unexecutedQuantity;
  // Picks the input to focus from the order types and from what there is to buy with or to sell,
  // and hands each input a flag of its own.
  const focus = useFocusOrderInput({ orderTypeOptions: props.orderTypeOptions, buyingPower, stockSellingPower });

  // The footer gets the entry as JSON text, which compares equal between renders while size and
  // limit are unchanged; an array would be new each time. For an order without a limit its second
  // item is false, so a leftover limit price makes no difference. The estimate error is left out
  // while the form has errors of its own, so the customer sees those first. An unknown buying or
  // selling power shows as a dash rather than 0, and a change of a sale shows the open order's
  // untraded shares instead.
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} />
      <PullToRefresh {...refresh}>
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
              entry={JSON.stringify([order.entered, form.isLimit && order.limitPrice])}
              estimate={estimate?.totalEstimatedCost}
              isEstimating={order.isEstimating}
              gtd={gtd}
            >
              {!form.hasErrors && (
                <EstimateErrorNote errorCode={order.estimateErrorCode} onRetry={order.estimateAgain} />
              )}
              {props.footerChildren}
            </TradeFooter>
          }
          renderFooterWrapper={props.renderFooterWrapper}
          primaryBtn={{
            label: t('investments.order.review'),
            isDisabled: !form.isReady,
            isLoading: props.isPreviewing,
            // The promise is dropped on purpose: the button's busy state comes from the
            // isPreviewing prop, and isReady keeps an unfinished order from getting here.
            onPress: () => void form.review(),
          }}
        >
          <View style={styles.form}>
            <Quotes quotes={props.quotes} info={info} onRefresh={props.onRefresh} />
            <TapToggle {...form.orderTypeToggleProps} />
            {form.isLimit && (
              <LimitPriceInput
                info={info}
                price={order.limitPrice}
                onChangePrice={order.setLimitPrice}
                note={form.limitNote}
                spreadTables={props.spreadTables}
                focus={focus.focusLimitPrice}
              />
            )}
            {props.methodToggle}
            <View style={styles.field}>
              <StockOrderMethodInput
                order={order}
                info={info}
                method={method}
                errorMessage={sizeError && t(sizeError)}
                isDisabled={fixedQuantity !== undefined}
                focus={focus.focusOrderMethod}
              />
              <Text type="Label1LightGrey700" textAlign="center">
                {orderDirection === InvestmentOrderDirection.Buy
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
          {props.hasShortfallOffer && !isRaised && props.tmAccountId && props.accounts && buyingPower !== undefined && (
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
    </View>
  );
}

/**
 * The side padding belongs to the form block alone. Children rendered after it don't inherit it
 * and need a margin of their own, as the odd lot switch in SellHK has.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: Spacings.L, paddingHorizontal: Spacings.L },
  field: { gap: Spacings.S, alignItems: 'stretch' },
});
