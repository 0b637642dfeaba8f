/*
 * Keeps the app up to date while an application is being decided. Two polls, active while the
 * stored status is Submitted, fetch the customer's status and the ID check retries and pass them
 * to the store; a separate timer decides when the wait has become long enough for the holding
 * screen.
 */
import { useEffect, useState } from 'react';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { GetIdvRetriesDocument } from '#/domain/onboarding/onboarding.generated';
import { setIdvRetry, waitingSinceSelector } from '#/domain/onboarding/onboardingSlice';
import { GetApplicationStatusDocument } from '../confirmation/confirmation.generated';
import { customerStatusChanged } from './applicationOutcome';

const POLL_INTERVAL = 10_000;
const TIME_BEFORE_HOLDING = 90_000;

const useIsSubmitted = () => useTypedSelector(({ auth }) => auth.extendedStatus === CustomerExtendedStatus.Submitted);

export function useCustomerStatusPolling(): void {
  const dispatch = useTypedDispatch();

  async function poll() {
    const { data } = await apolloClient.query({ query: GetApplicationStatusDocument, fetchPolicy: 'network-only' });
    if (data) await dispatch(customerStatusChanged(data.customer.extendedStatus));
  }

  usePollWhileShown(poll, POLL_INTERVAL, { skip: !useIsSubmitted(), startsAtOnce: true });
}

/** Events tell only of a retry that the app knows already. */
export function useIdvRetriesPolling(): void {
  const dispatch = useTypedDispatch();
  usePollWhileShown(() => dispatch(refreshIdvRetry()), POLL_INTERVAL, { skip: !useIsSubmitted(), startsAtOnce: true });
}

/**
 * With errorPolicy none a failed query rejects, so the lines after it can rely on data. An empty
 * list yields null, which clears an earlier retry.
 */
export const refreshIdvRetry = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { data } = await apolloClient.query({
    query: GetIdvRetriesDocument,
    fetchPolicy: 'network-only',
    errorPolicy: 'none',
  });
  dispatch(setIdvRetry(data.getIdvRetries.at(-1) ?? null));
  // The status is read again after the request, because it may have changed in the meantime.
  if (getState().auth.extendedStatus === CustomerExtendedStatus.Submitted) dispatch(checkAuthRoutes());
};

/** Once the applicant is accepted, the wait is nearly over. */
export function useOnboardingPostSubmittingWaitingTime() {
  const since = useTypedSelector(waitingSinceSelector);
  const isSubmitted = useIsSubmitted();
  const [overdueWait, setOverdueWait] = useState<string>();
  // Names the current wait. When since or the status changes, the old overdue mark no longer
  // matches, so the holding screen disappears without a reset.
  const wait = `${since} ${isSubmitted}`;

  useEffect(() => {
    const waited = since && isSubmitted ? Math.max(0, Date.now() - Date.parse(since)) : 0;
    // Submitted 60 seconds ago leaves 30 seconds; after 120 seconds the delay is 0. Once accepted,
    // a full 90 seconds start anew.
    const timer = setTimeout(() => setOverdueWait(wait), Math.max(0, TIME_BEFORE_HOLDING - waited));
    return () => clearTimeout(timer);
  }, [since, isSubmitted, wait]);

  return { showHoldingScreen: overdueWait === wait };
}
