import { useEffect } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { MainAccountDocument } from '#/store/deposits/accounts.generated';
import { accountCreated } from './postOnboarding';

const POLL_INTERVAL = 30_000;

/** Notices the accepted customer's main account also when the event that announces it is lost. */
export function usePostOnboardingPolling(): void {
  const dispatch = useTypedDispatch();
  const isPending = useTypedSelector(
    ({ auth, deposits }) => auth.extendedStatus === CustomerExtendedStatus.Active && !deposits.mainAccountCreated,
  );

  useEffect(() => {
    if (!isPending) return;
    async function poll() {
      // A failed reading waits for the next.
      const answer = await apolloClient
        .query({ query: MainAccountDocument, fetchPolicy: 'network-only' })
        .catch(() => null);
      if (answer?.data?.customer.mainAccount) await dispatch(accountCreated());
    }

    void poll();
    const timer = setInterval(poll, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [isPending, dispatch]);
}
