/*
 * Sells a virtual asset in two steps: a preview of the order, then a confirmation that submits
 * what was previewed. useVirtualAssetOrder holds the size, price and order type, the selling power
 * query adds what is available, and useSellInputError turns both into the messages that block
 * review. A successful preview opens the sheet, and confirming passes the preview and its id to
 * submitOrder. The result then closes the sheet and leads to the success screen, to an alert, or
 * back to the submission frame.
 */
import '../../investmentErrorTexts';
import './texts';
import '../confirmation/texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { getEarlierOrderWording, openEndedOrder } from '../../common/placedOrder';
import { InvestmentGqlErrorCodes } from '../../InvestmentErrors';
import { ConfirmationSheet } from '../confirmation/ConfirmationSheet';
import { submitOrder } from '../confirmation/submitOrder';
import { BalanceInsight } from './BalanceInsight';
import { useSellingPower } from './balances';
import { DEFAULT_DENOMINATION, InputMode } from './constants';
import { EnteredAmount } from './EnteredAmount';
import { NavBar } from './NavBar';
import { OrderFormLoader } from './OrderFormLoader';
import { OrderSizeFields } from './OrderSizeFields';
import { OrderTypeFields } from './OrderTypeFields';
import { useSellInputError } from './useSellInputError';
import { type OrderFormProps, useVirtualAssetOrder } from './useVirtualAssetOrder';

export function InvestmentsVASellScreen({ route }: ScreenProps<'InvestmentsVASellScreen'>) {
  return <OrderFormLoader symbol={route.params.symbol}>{(form) => <SellForm {...form} />}</OrderFormLoader>;
}

function SellForm(props: OrderFormProps) {
  const { asset, lastTradePrice, rules } = props;
  // The ric identifies the asset in the balance query and in the submitted order, while baseAsset
  // is the unit shown to the customer.
  const { ric: symbol, baseAsset } = asset;
  const t = useTranslation();
  const sheet = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const order = useVirtualAssetOrder({ ...props, direction: OrderDirection.Sell });
  const { mode, size, price } = order;

  // The query's status lands in holding. It is needed because sellingPower is 0 both for an empty
  // holding and for one that has not been read.
  const { sellingPower, sellingPowerFormatted, ...holding } = useSellingPower({
    ric: symbol,
    decimalPlaces: size.vaDecimalPlaces,
  });
  // The balance is withheld while it is loading or has failed. Otherwise an entry of 0.5 units
  // would be checked against a placeholder 0, as if the customer held nothing.
  const input = useSellInputError({
    asset: baseAsset,
    vaAmount: size.vaAmount,
    fiatAmount: size.fiatAmount,
    price,
    vaBalance: holding.isLoading || holding.hasError ? undefined : sellingPower,
    fiatDenomination: DEFAULT_DENOMINATION,
    inputMode: mode.inputMode,
    fiatRangeError: size.fiatRangeError,
    vaRangeError: size.vaRangeError,
  });

  // The sheet closes on either outcome. An order that openEndedOrder picks out stops there,
  // without moving to the success screen. Any other takes the form's place in navigation rather
  // than being stacked on top of it.
  const submission = useSubmission(submitOrder, {
    onDone(submitted) {
      sheet.hide();
      if (openEndedOrder(submitted.booked)) return;
      NavigationService.replace(Routes.InvestmentsVAOrderSuccessScreen, {
        kind: 'sell',
        isLimitOrder: order.isLimit,
        keyValueItems: order.getSubmittedRows(submitted),
      });
    },
    // A refusal also asks for a new quote, so that the next attempt need not rest on the old
    // price. The refetch is not awaited, and the alert opens without waiting for it.
    onRefused({ errorCode }) {
      sheet.hide();
      void order.refetchQuote();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  // The sheet opens only on a truthy preview. A falsy one leaves the form as it is, with no alert,
  // and only a thrown error reaches the catch block.
  async function onPreviewOrderPress() {
    try {
      if (await order.preview()) sheet.show();
    } catch (error) {
      const errorCode = ErrorService.getErrorCode(error);
      // This yields the minimum quantity itself rather than true, so a missing or zero minimum
      // counts as false. The description is then left undefined, because the special text needs a
      // quantity to fill in.
      const isTooLittleLeft =
        errorCode === InvestmentGqlErrorCodes.remainingQuantityBelowMinimumSellableQuantity && rules.minOrderQuantity;
      openErrorAlert({
        errorCodeToTranslate: errorCode,
        description: isTooLittleLeft
          ? t('investments.errors.ERR_INVEST_OMS_078.description', {
              minOrderQuantity: `${formatDecimal(rules.minOrderQuantity)} ${baseAsset}`,
            })
          : undefined,
      });
    }
  }

  function submitOrderWithParams() {
    // The order id comes from the preview, so without one there is nothing to confirm and the
    // press does nothing.
    if (!order.previewed) return;
    // A sale here is never a plan, hence the two fixed false flags. The size goes along as it was
    // entered, next to the previewed order, so both the customer's figure and the preview's are
    // available to submitOrder.
    submission.submit({
      isRecurringEdit: false,
      isRecurringOrderActive: false,
      symbol,
      asset: baseAsset,
      entered: order.entered,
      keyValueItems: order.details.keyValueItems,
      unconfirmedOrderData: order.previewed,
      orderDirection: OrderDirection.Sell,
      orderId: order.previewed.id,
    });
  }

  // An input error blocks review for either order type. The limit price range counts only while a
  // limit order is selected, so a limit price left over from before cannot block a market order.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<EnteredAmount entered={order.entered} asset={baseAsset} />}
      wording={getEarlierOrderWording(t)}
    >
      <NavBar baseAsset={baseAsset} direction={OrderDirection.Sell} />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        primaryBtn={{
          label: t('investments.va.order.review'),
          isDisabled: input.hasError || (order.isLimit && order.selector.hasExceedRange),
          isLoading: order.isPreviewing,
          // The promise can be dropped because a failed preview is caught inside the handler and
          // shown as an alert.
          onPress: () => void onPreviewOrderPress(),
        }}
        secondaryBtn={
          sellingPower > 0 || holding.isLoading
            ? {
                label: t('investments.va.order.sellAll'),
                isDisabled: sellingPower === 0,
                // The button shows but is disabled while the holding loads, and disappears if the
                // holding turns out to be 0.
                onPress() {
                  // The selling power is in units, so the mode has to be units too: 1.25 entered
                  // in dollar mode would mean 1.25 dollars. No conversion is needed, because the
                  // entry is overwritten on the next line.
                  mode.setInputMode(InputMode.ASSET);
                  size.setEntered(sellingPower);
                },
              }
            : undefined
        }
      >
        <BalanceInsight
          rows={[
            {
              label: t('investments.va.order.price'),
              value: amountWithCurrency(
                lastTradePrice,
                DEFAULT_DENOMINATION,
                getNonStockPriceSupportedDecimalPlaces(lastTradePrice),
              ),
            },
            { label: t('investments.va.order.holding'), value: `${sellingPowerFormatted} ${baseAsset}` },
          ]}
        />
        <OrderSizeFields
          mode={mode}
          size={size}
          rules={rules}
          asset={baseAsset}
          errorMessage={input.amountInputErrorMessage}
          rangeMessage={input.outOfRangeInsightMessage}
        />
        <OrderTypeFields selector={order.selector} price={lastTradePrice} />
      </UserInputTemplate>
      <ConfirmationSheet
        isVisible={sheet.isVisible && !submission.page}
        isSubmitting={submission.isSubmitting}
        details={order.details}
        isRecurringOrder={false}
        isLimitOrder={order.isLimit}
        onClose={sheet.hide}
        onConfirm={submitOrderWithParams}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
