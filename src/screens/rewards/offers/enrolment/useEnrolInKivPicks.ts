/*
 * Enrols the customer in KivPicks under a given version of the terms. The submission sends the
 * request and can ask the server whether the membership exists, and the hook carries out what
 * follows: local state, welcome and navigation on success, an alert on refusal.
 */
import '#/domain/orders/texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTypedDispatch } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { setIsPCLOEnrolled } from '#/domain/customer/customerSlice';
import { GetPcloEnrollmentStatusDuringLoginDocument } from '#/domain/rewards/kivPicks/kivPicks.generated';
import { useIsKivPicksWelcomeModalVisible } from '../kivPicks/useIsKivPicksWelcomeModalVisible';
import { EnrolKivPicksDocument } from '../offers.generated';
import { popToRewardsHubKivPicksTab } from './popToRewardsHubKivPicksTab';

type Agreement = { termsVersion: string };

const enrolKivPicks: Submission<Agreement, true> = {
  name: 'EnrolKivPicks',
  // There is one membership, whichever version of the terms it began with.
  title: 'order.membership',
  tellsApart: { termsVersion: false },
  async send({ termsVersion }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: EnrolKivPicksDocument,
      variables: { termsVersion },
      context: { requestId },
    });
    return data?.enrolKivPicks && done(true);
  },
  // Needs no terms version, since it asks only whether the customer is enrolled. "network-only"
  // avoids a cached answer from before the enrolment.
  async find() {
    const { data } = await apolloClient.query({
      query: GetPcloEnrollmentStatusDuringLoginDocument,
      fetchPolicy: 'network-only',
    });
    return data?.customer.isPCLOEnrolled ? done(true) : undefined;
  },
};

export function useEnrolInKivPicks() {
  const dispatch = useTypedDispatch();
  const { show } = useIsKivPicksWelcomeModalVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // On success the membership is marked and the welcome modal requested before the navigation, so
  // both are already set when the hub comes into view.
  const submission = useSubmission(enrolKivPicks, {
    onDone() {
      dispatch(setIsPCLOEnrolled(true));
      show();
      popToRewardsHubKivPicksTab();
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });
  return { submission, errorAlert };
}
