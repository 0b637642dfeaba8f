/*
 * Prepares a stock plan for its confirmation sheet and sends it off. The entries of the plan
 * become key-value rows, followed by the cost rows from usePurchaseCost, and confirm passes the
 * same entries to submitStockPlan through useSubmission. On success the sheet closes and the
 * success screen takes over with rows built anew for the account that the bank names. On a refusal
 * the sheet closes and an alert shows the error code.
 */
import '#/domain/investments/orders/orderTexts';
import './texts';
import '../confirmation/texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import { setStartsPlans } from '../../state/investmentsSlice';
import { submitStockPlan } from './submitStockPlan';
import type { StockPlanEntries } from './useStockPlan';

/** The review of a plan on its sheet, and its way to the bank. */
export function useStockPlanSubmission(plan: StockPlanEntries, stockName: string) {
  const { ric, editedRule, amount, currency, frequency, picker, settlement } = plan;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const sheet = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The whole amount goes into one stock, so its single allocation is 100 percent. The sheet's
  // visibility is passed on as isOnScreen.
  const cost = usePurchaseCost({
    amount,
    allocations: [{ ric, percentage: 100 }],
    isOnScreen: sheet.isVisible,
  });
  // The sheet uses the default payer, which is the label of the chosen account. After submission
  // onDone passes the label of the account in the answer; if that label is undefined, the default
  // applies again.
  const getTerms = (payer = settlement.settlementAccountLabel): KeyValueItemType[] => [
    {
      keyTitle: t('investments.order.confirmation.fields.instruction'),
      value: t('investments.stockRecurringOrder.confirm.instruction'),
    },
    { keyTitle: t('investments.order.confirmation.fields.stock'), value: stockName, multipleLines: true },
    { keyTitle: t('investments.stockRecurringOrder.confirm.amount'), value: amountWithCurrency(amount, currency) },
    { keyTitle: t('investments.order.confirmation.fields.frequency'), value: frequency, multipleLines: true },
    {
      keyTitle: t('investments.stockRecurringOrder.paidFrom'),
      value: payer,
      multipleLines: true,
    },
  ];

  const submission = useSubmission(submitStockPlan, {
    onDone({ tmAccountId }) {
      sheet.hide();
      dispatch(setStartsPlans(false));
      // Replacing the form, rather than opening a screen above it, keeps the customer from going
      // back to a plan that is already submitted.
      NavigationService.replace(Routes.InvestmentsStockRecurringOrderSuccess, {
        keyValues: getTerms(settlement.getPayerLabel(tmAccountId)),
        isEditMode: Boolean(editedRule),
      });
    },
    onRefused({ errorCode }) {
      // The sheet goes first, so that the alert does not have to open above it.
      sheet.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  return {
    sheet,
    submission,
    errorAlert,
    keyValueItems: [...getTerms(), ...cost.rows],
    /** Nobody confirms a plan before its fees are known. */
    isComplete: cost.total !== undefined,
    // An id of an existing rule marks a change; for a new plan it is undefined. isComplete is not
    // looked at here, so the sheet has to hold back its button until the cost is known.
    confirm: () =>
      submission.submit({
        existingRuleId: editedRule?.id,
        ric,
        amount,
        currency,
        days: picker.days,
        tmAccountId: settlement.settlementAccountTmId,
      }),
  };
}
