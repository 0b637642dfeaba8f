/*
 * Sends the final request to close the account and decides where the customer goes next. The hook
 * takes the current offboarding and the reviewed cashback from the store, and hands them to
 * useSubmission together with the closeAccount description. Success shows the closed account,
 * while a refusal may move the flow back to the step that needs attention.
 */
import '#/domain/orders/texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { OffboardingStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingErrorCodes } from './OffboardingAppErrors';
import { SubmitOffboardingDocument } from './offboarding.generated';
import { forgetOffboarding, readStatus, showAccountClosed } from './serverActions';

/**
 * The cashback amount travels with the request, so a refusal for more cashback can send the
 * customer back to review it.
 */
type Closure = { offboardingId: string; reviewedCashback: number };

/**
 * The offboarding id alone identifies a closure; the amount is marked as not telling two apart,
 * and find doesn't look at it either.
 */
export const closeAccount: Submission<Closure, string> = {
  name: 'SubmitOffboarding',
  title: 'order.closeAccount',
  tellsApart: { offboardingId: true, reviewedCashback: false },
  hasNoRequestId: true,
  async send(variables) {
    // A reply without data yields no done result, so success is reported only with an id from the
    // server.
    const { data } = await apolloClient.mutate({ mutation: SubmitOffboardingDocument, variables });
    return data && done(data.submitOffboarding.id);
  },
  async find({ order: { offboardingId } }) {
    // Only the Submitted status counts as found; with any other status the outcome stays
    // undefined.
    return (await readStatus(offboardingId)) === OffboardingStatus.Submitted ? done(offboardingId) : undefined;
  },
};

export function useCloseAccount() {
  const dispatch = useTypedDispatch();
  const { currentOffboarding, reviewedCashback } = useTypedSelector((state) => state.offboarding);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const submission = useSubmission(closeAccount, {
    onDone: () => dispatch(showAccountClosed),
    onRefused({ errorCode }) {
      // A cancelled offboarding has no step to return to, so it is forgotten and no alert opens.
      if (errorCode === OffboardingErrorCodes.cancelled) return void dispatch(forgetOffboarding);
      if (errorCode === OffboardingErrorCodes.requirementOpen) {
        dispatch(setNextOffboardingStep(OffboardingStep.REQUIREMENTS));
      } else if (errorCode === OffboardingErrorCodes.moreCashback) {
        dispatch(setNextOffboardingStep(OffboardingStep.INELIGIBLE_CASHBACK));
      }
      // Reached for every other code. The step, if one applies, is set before the alert opens; an
      // unlisted code leaves the step alone.
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  function close() {
    // Does nothing while there is no current offboarding.
    if (currentOffboarding) submission.submit({ offboardingId: currentOffboarding.id, reviewedCashback });
  }

  return { submission, errorAlert, close };
}

/** What the flow hands to its steps. */
export type ClosingProps = { closing: ReturnType<typeof useCloseAccount> };
