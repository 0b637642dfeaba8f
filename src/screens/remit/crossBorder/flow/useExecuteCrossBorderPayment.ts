/*
 * Sends a cross-border payment and turns the outcome into state for the flow. `submitPayment`
 * builds an order from the slice and hands it to `useSubmission`, which works from
 * `crossBorderSubmission` plus a device profiling step. The outcome comes back through `onDone` or
 * `onRefused`, which write to the slice and either move the flow on or open an error popup. An
 * effect copies the submission's progress into the slice.
 */
import '#/domain/orders/texts';
import { useEffect } from 'react';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { CrossBorderPaymentInput } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useOrderedAlready } from '#/domain/payments/errors/useOrderedAlready';
import { getIdentifierKey, payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { refetchPayees } from '#/domain/payments/payees/usePayeeMutations';
import { hasDayCome } from '#/domain/payments/transfers/errors/hasDayCome';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { PaymentStatus } from '#/domain/payments/transfers/paymentsSlice';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import { getSchedule } from '#/domain/payments/transfers/submission/paymentOrder';
import { wasBookedBack } from '#/domain/payments/transfers/submission/paymentVerdicts';
import { TransitionTypes } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { ExecuteCrossBorderPaymentDocument } from '#/domain/remit/crossBorder/crossBorder.generated';
import {
  goBack,
  moveToNextStep,
  resetStatus,
  selectCrossBorder,
  setData,
  setErrorCode,
  setIsConfirming,
  setIsLoading,
  setStatus,
  setTimeoutError,
} from '#/domain/remit/crossBorder/crossBorderSlice';
import { refetchInstructions } from '../../instructions/instructionData';
import { FOLLOW_REMIT_ORDER, type RemitResult, readRemitPosting } from '../../transfer/remitSubmission';

/**
 * The two omitted fields belong to one attempt at sending, not to what the customer ordered.
 * `send` adds them.
 */
type CrossBorderOrder = Omit<CrossBorderPaymentInput, 'requestId' | 'isAnother'>;

/**
 * The shared remittance behaviour is spread first, so the fields below win over any of the same
 * name.
 */
export const crossBorderSubmission: Submission<CrossBorderOrder, RemitResult> = {
  ...FOLLOW_REMIT_ORDER,
  name: 'ExecuteCrossBorderPayment',
  title: 'order.transfer',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  // A customer who starts over gets a new look-up, and may word the message and the payee's name anew.
  tellsApart: {
    fromAccountId: true,
    payee: getIdentifierKey,
    payeeId: false,
    amount: true,
    currency: true,
    description: false,
    proxyLookupId: false,
    schedule: { startDate: asFirstDay(), frequency: true, endDate: true, numberOfTransactions: true },
  },
  // The request ID goes both into the input and into the request's context, so the two must stay
  // the same value. `isAnother` is false unless the caller says otherwise.
  async send(order, requestId, isAnother = false) {
    const { data } = await apolloClient.mutate({
      mutation: ExecuteCrossBorderPaymentDocument,
      variables: { input: { ...order, isAnother, requestId } },
      context: { requestId },
    });
    // A response without data passes undefined on, so `readRemitPosting` has to cope with that.
    return readRemitPosting(data?.executeCrossBorderPayment);
  },
  // Both refetches start together, and the result rejects if either fails.
  refresh: () => Promise.all([refetchActivitiesAndBalances(), refetchInstructions()]),
};

/** Sends the flow's payment. The last step follows once the bank has made it; a refusal leaves the form as it is. */
export function useExecuteCrossBorderPayment(fromAccountId: string) {
  const dispatch = useTypedDispatch();
  const { data } = useTypedSelector(selectCrossBorder);
  const { handleError, errorPopup } = usePaymentErrors();
  const orderedAlready = useOrderedAlready<CrossBorderOrder>();

  // `prepare` waits for the profiling and then resolves to the very order it was given.
  const submission = useSubmission(
    { ...crossBorderSubmission, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      // The step change comes last, so the step it opens finds the transaction ID, the wording and
      // the status already in the store.
      onDone({ transactionId, description }) {
        dispatch(setIsConfirming(false));
        // An earlier go at this payment may have been worded otherwise.
        dispatch(setData('description', description ?? ''));
        orderedAlready.forget();
        dispatch(setData('transactionId', transactionId));
        dispatch(setStatus(PaymentStatus.Success));
        dispatch(moveToNextStep(TransitionTypes.SUCCESS));
      },
      onRefused(error, order) {
        dispatch(setIsConfirming(false));
        // When `ask` takes the refusal on, nothing below runs: the status and error code stay
        // unset and no error popup opens from here.
        if (orderedAlready.ask(error, order)) return;
        dispatch(setErrorCode(error.errorCode));
        dispatch(setStatus(PaymentStatus.Fail));
        // Without the day, the form offers the payment for now. The popup below then shows
        // `DayHasCome`, while the slice keeps the error code that the bank gave.
        if (hasDayCome(error)) dispatch(setData('dateToTransfer', undefined));
        const isCorrected = error.errorCode === TransferErrorCodes.PayeeCorrected;
        // This is not awaited, so the popup does not wait for the fresh payee list.
        if (isCorrected) void refetchPayees();
        // A look-up is good for one payment, so after these the number must be looked up again.
        const needsLookUp =
          error.errorCode === TransferErrorCodes.LookupExpired || (wasBookedBack(error) && Boolean(data.proxyLookupId));
        // A corrected payee leaves the screen on closing, a spent look-up goes back one step
        // within the flow, and otherwise the customer stays. A payment that was booked back counts
        // as needing a look-up just where it used one: with `proxyLookupId` at '' the test is
        // false and the form stays put.
        handleError({
          error: hasDayCome(error) ? new AppError(TransferErrorCodes.DayHasCome) : error,
          identifier: data.payee,
          actionOnClose: isCorrected ? NavigationService.goBack : needsLookUp ? () => dispatch(goBack()) : undefined,
        });
      },
    },
  );

  const { isSubmitting, page } = submission;
  // Copies progress into the slice, where the flow keeps its loading and error state. It runs
  // again when `isSubmitting` or `page` changes, not on each render.
  useEffect(() => {
    dispatch(setIsLoading(isSubmitting));
    if (page === 'processing') dispatch(setTimeoutError());
  }, [dispatch, isSubmitting, page]);

  // An amount of 0 or undefined returns before anything is touched. Otherwise the last attempt's
  // status and transaction ID are cleared first, so they cannot pass for the outcome of this one.
  function submitPayment() {
    const { amount, currency, description, proxyLookupId, payee } = data;
    if (!amount) return;
    dispatch(resetStatus());
    dispatch(setData('transactionId', undefined));
    dispatch(setData('searchInput', undefined));
    // The slice may hold '' for a missing payee ID or look-up, and `|| undefined` turns that into
    // an absent field. The schedule is worked out from the day in Hong Kong, which can differ from
    // the day on the device.
    submission.submit({
      fromAccountId,
      payee: payeeToIdentifier(payee),
      payeeId: payee.id || undefined,
      amount,
      currency,
      description,
      proxyLookupId: proxyLookupId || undefined,
      schedule: getSchedule(data, toHongKongDay()),
    });
  }
  return { submission, submitPayment, errorPopup, orderedAlready: orderedAlready.popupOf(submission) };
}
