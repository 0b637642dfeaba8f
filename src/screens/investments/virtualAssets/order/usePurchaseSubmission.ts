/*
 * Takes a purchase from review to confirmation and handles the bank's answer. A one-time order
 * needs a preview before its sheet opens, while a plan opens the sheet directly and loads its cost
 * there. Confirming submits the previewed order or the plan's days and amount; success leads away
 * from the form, and a refusal ends in an alert.
 */
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { openEndedOrder } from '../../common/placedOrder';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import { setStartsPlans } from '../../state/investmentsSlice';
import { submitOrder } from '../confirmation/submitOrder';
import { useSubmitOrderErrorHandler } from '../confirmation/useSubmitOrderErrorHandler';
import { DEFAULT_DENOMINATION } from './constants';
import type { PurchaseForm } from './usePurchaseForm';

/** The review of a purchase on its sheet, and its way to the bank. */
export function usePurchaseSubmission({ asset, order, amount, picker, isPlan, editedPlan }: PurchaseForm) {
  const dispatch = useTypedDispatch();
  const sheet = useIsVisible();
  const { errorAlert, openErrorAlert, dismissErrorAlert } = useErrorAlert();
  const tmAccountId = useInvestmentBalances().data?.investmentBalance?.tmAccountId;
  // The cost of a plan is wanted only while its sheet is open. Until a total is there,
  // `isComplete` stays false.
  const planCost = usePurchaseCost({
    amount,
    allocations: [{ ric: asset.ric, percentage: 100 }],
    isOnScreen: isPlan && sheet.isVisible,
  });

  const { handleSubmitOrderError } = useSubmitOrderErrorHandler({
    openErrorAlert,
    dismissErrorAlert,
    closeConfirmModal: sheet.hide,
  });
  const submission = useSubmission(submitOrder, {
    onDone(submitted) {
      sheet.hide();
      // Comes before the early return below, so the flag is cleared whichever way the submission
      // ends up being shown.
      if (isPlan) dispatch(setStartsPlans(false));
      if (openEndedOrder(submitted.booked)) return;
      // `editedPlan` is tested first because `isPlan` is true for an edited plan as well.
      NavigationService.replace(Routes.InvestmentsVAOrderSuccessScreen, {
        kind: editedPlan ? 'planChanged' : isPlan ? 'plan' : 'buy',
        isLimitOrder: order.isLimit,
        keyValueItems: order.getSubmittedRows(submitted),
      });
    },
    onRefused(error) {
      void order.refetchQuote();
      // The handler may throw instead of dealing with an error. The fallback then closes the sheet
      // itself and shows an alert for the error code.
      try {
        handleSubmitOrderError(error);
      } catch {
        sheet.hide();
        openErrorAlert({ errorCodeToTranslate: error.errorCode });
      }
    },
  });

  return {
    sheet,
    submission,
    errorAlert,
    /** What the customer confirms, with the fees of a plan too. */
    details: isPlan ? { keyValueItems: [...order.details.keyValueItems, ...planCost.rows] } : order.details,
    isComplete: !isPlan || planCost.total !== undefined,
    /** A plan has to name the account that pays. */
    isReady: !isPlan || tmAccountId !== undefined,

    async review() {
      if (isPlan) return sheet.show();
      try {
        // `preview` resolves to false when no order came back, and the sheet then stays closed. A
        // rejection goes to the alert instead.
        if (await order.preview()) sheet.show();
      } catch (error) {
        openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
      }
    },

    confirm() {
      // A preview made before the customer switched to a plan is still in the order's state, so it
      // must be left out here, and its id with it.
      const preview = isPlan ? undefined : order.previewed;
      submission.submit({
        isRecurringEdit: editedPlan !== undefined,
        isRecurringOrderActive: isPlan,
        symbol: asset.ric,
        asset: asset.baseAsset,
        fiatAmount: amount,
        currency: DEFAULT_DENOMINATION,
        days: isPlan ? picker.days : undefined,
        entered: order.entered,
        keyValueItems: order.details.keyValueItems,
        recurringEditModeParams: editedPlan,
        tmAccountId,
        unconfirmedOrderData: preview,
        orderDirection: OrderDirection.Buy,
        orderId: preview?.id,
      });
    },
  };
}
