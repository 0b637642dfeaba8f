/*
 * Chooses the status titles and descriptions of a detail from a record's status, and in some cases
 * from its error codes or loan data. Functions with a fixed set of texts return a key for the
 * caller to translate; those that assemble the key from the status are hooks that return a lookup
 * function. The bare imports at the top are there for their side effects and bind no names, so
 * they look unused but must stay.
 */
import '../records/loanTexts';
import './texts';
import '../statuses/activityStatusTexts';
import '../records/texts';
import '../statuses/fundStatusTexts';
import '../statuses/fxOrderStatusTexts';
import '../statuses/tradingStatusTexts';
import '../statuses/transferStatusTexts';
import type { ActivityLoanType, LoCEligibility } from '#/core/graphql/schema.generated';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { isPaidByBalanceTransfer } from '../records/eligibility';
import { useFindTranslation } from '../records/findTranslation';
import { getActivityStatusText } from '../statuses/activityStatuses';
import {
  getOutgoingPaymentStatusDescription,
  getPaymentTransactionStatusDescription,
} from '../statuses/transferStatuses';

/**
 * Returns a function, so that a component can call the hook once and decide later, or
 * conditionally, what to append to.
 */
export function useAppendErrorCodeToMessage() {
  const t = useTranslation();
  return ({ message, errorCodes }: { message: string; errorCodes?: readonly string[] | null }): string => {
    // Only the first code is shown. A missing, null or empty list leaves the message unchanged.
    const errorCode = errorCodes?.[0];
    return errorCode ? `${message}\n\n${t('accounts.manualTransfer.errorCode.description', { errorCode })}` : message;
  };
}

/**
 * The specific error code is checked before the status and wins over it. Any other code falls back
 * to the general text of the status, with the code still appended.
 */
export function useDepositTransactionStatusDescription(status: ActivityStatus, errorCodes?: readonly string[] | null) {
  const t = useTranslation();
  const appendErrorCode = useAppendErrorCodeToMessage();
  const key =
    errorCodes?.[0] === 'ERR_DEP_TRANS_001'
      ? 'transactions.activityDetail.statusDescription.ownAccountTransaction.failed.ERR_DEP_TRANS_001'
      : getPaymentTransactionStatusDescription(status);
  // Without a key there is no description at all: the error code is not shown on its own.
  return key && appendErrorCode({ message: t(key), errorCodes });
}

/**
 * A named tuple lets the functions below share one argument list and pass it on whole, which keeps
 * the order of the three values in one place.
 */
type Bill = [status: ActivityStatus, loanType: ActivityLoanType | null, locEligibility: LoCEligibility | null];

/**
 * Both conditions are needed, so a payment that failed or is pending does not read as split even
 * if its loan data would qualify.
 */
const isSplitCardPayment = (...[status, loanType, locEligibility]: Bill) =>
  status === ActivityStatus.Completed && isPaidByBalanceTransfer(loanType, locEligibility);

/**
 * A completed balance transfer reads as split when its eligibility is `Used`, but as sent when it
 * is `Eligible`. Statuses other than completed get the general activity text.
 */
export function getBillPaymentTransactionStatusText(...bill: Bill): TextKey {
  const [status] = bill;
  if (isSplitCardPayment(...bill)) return 'transactions.actvityStatus.splitCardPayment';
  return status === ActivityStatus.Completed ? 'transactions.activityStatus.sent' : getActivityStatusText(status);
}

/**
 * Uses the same test as the title above, so title and description agree on whether a payment was
 * split. Unlike the title, it may be undefined.
 */
export const getBillPaymentStatusDescription = (...bill: Bill): TextKey | undefined =>
  isSplitCardPayment(...bill)
    ? 'transactions.activityDetail.billPaymentTransactionStatusDescription.splitCardPayment'
    : getOutgoingPaymentStatusDescription(bill[0]);

/**
 * The caller names the part of the key that belongs to its kind of fee. The compiler cannot check
 * a key assembled like this, so a new status or namespace needs its text added by hand.
 */
export function useGetFeeTransactionStatusDescription() {
  const find = useFindTranslation('getFeeTransactionStatusDescription');
  return (namespace: string, status: ActivityStatus) =>
    find(`transactions.activityDetail.${namespace}.statusDescription.${status}`);
}

export function useGetLoCInstalmentChargingTransactionStatusDescription() {
  const find = useFindTranslation('getLoCInstalmentChargingTransactionStatusDescription');
  return (status: ActivityStatus) =>
    find(`transactions.activityDetail.loCInstalmentChargingTransaction.statusDescription.${status}`);
}

/**
 * The empty fallback is turned into undefined, so a status without a text looks to callers like an
 * absent description.
 */
export function useGetFxActivityStatusDescription() {
  const translate = useDynamicTranslation();
  return (status: ActivityStatus) =>
    translate(`transactions.activityDetail.fx.statusDescription.${status}`, {
      fallback: '',
      squad: Squad.FX_AND_DEPOSITS,
      journey: Journey.TRANSACTION_DETAILS,
      logNamespace: 'useGetFxActivityStatusDescription',
    }) || undefined;
}
