/*
 * Carries a quoted order from the confirmation to its outcome. Success fills the remit slice and
 * opens the completion screen; a refusal renews the quote, then goes either to the popup for an
 * order made already or to the general error popup. First sends and repeats from that popup share
 * one submission, but a repeat takes the live quote in place of the one it was refused with.
 */
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import type { Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useOrderedAlready } from '#/domain/payments/errors/useOrderedAlready';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { type RemitQuote, type RemitRecipient, setData } from '#/domain/remit/remitSlice';
import { RemitErrorCodes } from '../RemitErrors';
import { refetchRecipients } from '../recipients/useRemitRecipients';
import type { QuotedOrder, RemitResult } from './remitSubmission';
import type { RemitForm } from './useRemitForm';

/** Sends what an input holds, and replaces it with the completion screen. After a refusal it gets a fresh quote. */
export function useSubmitQuotedOrder<Input extends { quoteId: string }>(
  form: RemitForm,
  kind: Submission<QuotedOrder<Input>, RemitResult>,
  describe: (input: QuotedOrder<Input>['input']) => ParamsOf<'RemitComplete'>,
) {
  const dispatch = useTypedDispatch();
  const { handleError, errorPopup } = usePaymentErrors();
  const orderedAlready = useOrderedAlready<QuotedOrder<Input>>();

  // Resolves to the same order once the profiling dispatch has settled, so a rejected dispatch
  // rejects `prepare` too.
  const submission = useSubmission(
    { ...kind, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      onDone({ transactionId, instructionId }, { input, quote, recipient }) {
        form.confirmation.hide();
        orderedAlready.forget();
        // `instructionId` wins when there is one; with null there and "T1" as `transactionId`,
        // "T1" is stored. All three values are dispatched before the navigation, so the slice is
        // up to date when the next screen opens.
        dispatch(setData('transactionId', instructionId ?? transactionId));
        dispatch(setData('lastQuote', quote));
        dispatch(setData('selectedRecipient', recipient));
        NavigationService.replace(Routes.RemitComplete, describe(input));
      },
      onRefused(error, order) {
        form.confirmation.hide();
        // Stands before the branches below, so that every refusal leads to a new quote, whichever
        // popup follows.
        form.money.live.renew();
        // The form then shows who they are by now.
        if (error.errorCode === RemitErrorCodes.RecipientChanged) void refetchRecipients();
        // A true answer means that popup has taken the error over; going on would raise a second
        // one for the same refusal.
        if (orderedAlready.ask(error, order)) return;
        // No rate is held for a later day.
        const isEstimate = form.isRecurring && error.errorCode === RemitErrorCodes.QuoteExpired;
        handleError({ error: isEstimate ? new AppError(RemitErrorCodes.EstimateExpired) : error });
      },
    },
  );

  const { sourceCurrency, side, amount, live } = form.money;

  /** The customer may have thought about it for longer than a quote lives. */
  function submitAnew(order: QuotedOrder<Input>, isAnother?: boolean) {
    const { quote } = live;
    // Without a quote nothing is sent: the press just asks for one, and the customer has to press
    // again.
    if (!quote) return live.renew();
    // The quote stands in the order and its id in the input. Both change together, or the input
    // would name another quote than the one stored as `lastQuote`.
    submission.submit({ ...order, quote, input: { ...order.input, quoteId: quote.quoteId } }, isAnother);
  }

  // The popup counts as busy while a quote is on its way. Once fetching has failed it is free
  // again, so that a press can reach `submitAnew` and start a renewal.
  return {
    submission,
    submit: (input: QuotedOrder<Input>['input'], quote: RemitQuote, recipient: RemitRecipient) =>
      submission.submit({ input, quote, recipient, terms: { sourceCurrency, side, amount } }),
    errorPopup,
    orderedAlready: orderedAlready.popupOf({
      ...submission,
      isSubmitting: submission.isSubmitting || (!live.quote && !live.hasFailed),
      submit: submitAnew,
    }),
  };
}
