/*
 * Runs a purchase from the form to the bank, either once or as a monthly plan. The switch and the
 * picked days feed the order hook, whose amount is then checked against the range, the cash and an
 * existing plan. Only a purchase that passes can be reviewed; a one-time order gets a preview
 * first, a plan goes straight to the sheet. Submitting sends what the sheet shows, and the outcome
 * closes the sheet or raises an alert through the functions the caller passes in.
 */
import './texts';
import { useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import type { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { openEndedOrder } from '../../common/placedOrder';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import { Frequency } from '../../plans/controls/Frequency';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import type { RecurringEditModeParams } from '../confirmation/SubmitOrderParams';
import { submitOrder } from '../confirmation/submitOrder';
import { useSubmitOrderErrorHandler } from '../confirmation/useSubmitOrderErrorHandler';
import { useBuyingPower } from './balances';
import { DEFAULT_DENOMINATION, InputMode } from './constants';
import { useOutOfRangeInsightMessage } from './useOutOfRangeInsightMessage';
import { useSipRecurringRuleData } from './useSipRecurringRuleData';
import { type OrderFormProps, useVirtualAssetOrder } from './useVirtualAssetOrder';

export type PurchaseStart = { defaultIsRecurring?: boolean; recurringEditModeParams?: RecurringEditModeParams };

/**
 * The alert comes from the caller, so this hook can open and dismiss it but does not return it.
 */
type Options = OrderFormProps & PurchaseStart & { alerts: ReturnType<typeof useErrorAlert> };

/** A purchase as it stands in the form, once or as a plan: what keeps it back, its review and its order. */
export function useVirtualAssetPurchase({
  defaultIsRecurring = false,
  recurringEditModeParams,
  alerts: { openErrorAlert, dismissErrorAlert },
  ...form
}: Options) {
  const { ric: symbol, baseAsset } = form.asset;
  const t = useTranslation();
  const sheet = useIsVisible();
  const isEditMode = recurringEditModeParams !== undefined;
  const [isRecurring, setIsRecurring] = useState(defaultIsRecurring);
  // Editing makes this a plan even with the switch off, and the plan branches below test this
  // value rather than `isRecurring`.
  const isRecurringOrderActive = isRecurring || isEditMode;
  const picker = useInvestmentFrequencyPicker({
    defaultDays: recurringEditModeParams?.daysOfMonth,
    frequency: Frequency.MONTHLY_MULTIPLE,
  });
  const { existingRule, sipMinAmount, sipMaxAmount, isLoading } = useSipRecurringRuleData({
    symbol,
    isSipEnabled: isRecurringOrderActive,
  });
  // While a plan is being edited, the rule found for the asset may be that same plan, so it must
  // not count as an obstacle.
  const otherPlan = isRecurring && !isEditMode ? existingRule : undefined;

  const order = useVirtualAssetOrder({
    ...form,
    direction: OrderDirection.Buy,
    plan: {
      isActive: isRecurringOrderActive,
      frequencyLabel: t('investments.va.buy.recurringOrder.frequency.value', {
        days: picker.recurringOrderRunDayLabel,
      }),
      initialAmount: recurringEditModeParams?.amount,
    },
  });
  const { mode, size } = order;
  // In units mode the money amount can be undefined for want of a price. It then counts as 0,
  // which blocks a plan and raises no range error.
  const amount = size.fiatAmount ?? 0;
  // Asks for the fees only while a plan's sheet is open. `isReviewComplete` waits for their total.
  const planCost = usePurchaseCost({
    amount,
    allocations: [{ ric: symbol, percentage: 100 }],
    isOnScreen: isRecurringOrderActive && sheet.isVisible,
  });

  const { buyingPower, buyingPowerFormatted, ...cash } = useBuyingPower();
  const tmAccountId = useInvestmentBalances().data?.investmentBalance?.tmAccountId;
  // An empty amount is not reported as out of range; `isComplete` holds it back without a message.
  // Amounts equal to either bound pass.
  const isPlanOutOfRange = isRecurringOrderActive && amount > 0 && (amount < sipMinAmount || amount > sipMaxAmount);
  const planRange = { minOrderAmount: sipMinAmount, maxOrderAmount: sipMaxAmount };
  // Plan limits replace the order's own limits instead of adding to them. The value is `false` for
  // a plan within range, hence the `Boolean` and `|| undefined` where it is passed on.
  const fiatRangeError = isRecurringOrderActive ? isPlanOutOfRange && planRange : size.fiatRangeError;
  const vaRangeError = isRecurringOrderActive ? undefined : size.vaRangeError;
  const rangeMessage = useOutOfRangeInsightMessage({
    isFiatOutOfRange: Boolean(fiatRangeError),
    fiatDenomination: DEFAULT_DENOMINATION,
    isVaOutOfRange: vaRangeError !== undefined,
    asset: baseAsset,
    inputMode: mode.inputMode,
    fiatRangeError: fiatRangeError || undefined,
    vaRangeError,
  });
  // A plan is paid on its days, so today's cash does not limit it. Cash that is unknown is not too low: the bank checks.
  const isCashKnown = !cash.isLoading && !cash.hasError;
  // Spending exactly the buying power is allowed: with 300 available, 300 passes and 300.01 does
  // not.
  const isCashTooLow = !isRecurringOrderActive && isCashKnown && amount > buyingPower;
  // An edit has to change the amount or the days before it can be reviewed. The days are compared
  // as joined text, such as "1,15", so their order matters too.
  const isUnchanged =
    isEditMode &&
    amount === recurringEditModeParams.amount &&
    picker.days.join() === recurringEditModeParams.daysOfMonth.join();
  // A plan waits for its rules and for the account id. A one-time order needs a price and a
  // quantity above zero: at 30,000 with two decimal places, 100 dollars round down to 0.00 units
  // and are held back.
  const isComplete = isRecurringOrderActive
    ? amount > 0 && !isLoading && !otherPlan && !isUnchanged && tmAccountId !== undefined
    : Boolean(order.price && size.vaAmount) && !(order.isLimit && order.selector.hasExceedRange);

  const { handleSubmitOrderError } = useSubmitOrderErrorHandler({
    openErrorAlert,
    dismissErrorAlert,
    closeConfirmModal: sheet.hide,
  });
  // `submitOrder` gets the object built in `submitOrderWithParams`, and one of the two callbacks
  // below deals with the result.
  const submission = useSubmission(submitOrder, {
    onDone(submitted) {
      sheet.hide();
      if (openEndedOrder(submitted.earlierOrder)) return;
      // The rows come from the booked order if there is one, and otherwise from those that were
      // submitted.
      NavigationService.replace(Routes.InvestmentsVAOrderSuccessScreen, {
        kind: isEditMode ? 'planChanged' : isRecurring ? 'plan' : 'buy',
        isLimitOrder: order.isLimit,
        keyValueItems: order.getSubmittedRows(submitted),
      });
    },
    onRefused(error) {
      // Errors the handler throws on still reach the customer: the sheet is closed here and the
      // alert opens with the error code.
      try {
        handleSubmitOrderError(error);
      } catch {
        sheet.hide();
        openErrorAlert({ errorCodeToTranslate: error.errorCode });
      }
    },
  });

  return {
    order,
    /** What the customer confirms, with the fees of a plan too. */
    review: isRecurringOrderActive
      ? { keyValueItems: [...order.details.keyValueItems, ...planCost.rows] }
      : order.details,
    isReviewComplete: !isRecurringOrderActive || planCost.total !== undefined,
    amount,
    isEditMode,
    isRecurring,
    isRecurringOrderActive,
    picker,
    /** The plan for this asset that stands in the way of another one. */
    otherPlan,
    minimumAmount: isRecurringOrderActive ? sipMinAmount : form.rules.minOrderValue,
    buyingPowerFormatted,
    isCashTooLow,
    rangeMessage,
    canReview: isComplete && !isCashTooLow && !fiatRangeError && !vaRangeError,
    sheet,
    submission,

    toggleRecurring(isOn: boolean) {
      // Plans are sized in money. Both calls are needed: 0.01 units at 30,000 turn into 300 before
      // the mode reads the number as dollars. Switching a plan off leaves the mode and the amount
      // as they are.
      if (isOn && mode.inputMode === InputMode.ASSET) {
        size.convert();
        mode.setInputMode(InputMode.FIAT);
      }
      setIsRecurring(isOn);
    },

    // Only the one-time path talks to the bank here. A preview that yields no order leaves the
    // sheet closed, and a rejected one opens the alert.
    async onPreviewOrderPress() {
      if (isRecurringOrderActive) return sheet.show();
      try {
        if (await order.preview()) sheet.show();
      } catch (error) {
        openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
      }
    },

    submitOrderWithParams() {
      // The order keeps its last preview when the customer turns to a plan, so a plan must not
      // pick it up. For a one-time order the preview also gives the `orderId`, which ties the
      // confirmation to the order on the sheet.
      const preview = isRecurringOrderActive ? undefined : order.previewed;
      submission.submit({
        isRecurringEdit: isEditMode,
        isRecurringOrderActive,
        symbol,
        asset: baseAsset,
        fiatAmount: amount,
        currency: DEFAULT_DENOMINATION,
        days: isRecurringOrderActive ? picker.days : undefined,
        entered: order.entered,
        keyValueItems: order.details.keyValueItems,
        recurringEditModeParams,
        tmAccountId,
        unconfirmedOrderData: preview,
        orderDirection: OrderDirection.Buy,
        orderId: preview?.id,
      });
    },
  };
}
