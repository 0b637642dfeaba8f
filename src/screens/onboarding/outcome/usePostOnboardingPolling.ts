/*
 * Asks the server for the main account while the customer is accepted but the store has no account
 * yet, and dispatches accountCreated once one is found.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { MainAccountDocument } from '#/domain/accounts/accounts.generated';
import { accountCreated } from './postOnboarding';

const POLL_INTERVAL = 30_000;

/** Notices the accepted customer's main account also when the event that announces it is lost. */
export function usePostOnboardingPolling(): void {
  const dispatch = useTypedDispatch();
  const isPending = useTypedSelector(
    ({ auth, deposits }) => auth.extendedStatus === CustomerExtendedStatus.Active && !deposits.mainAccountCreated,
  );

  async function poll() {
    // A cached answer from before the account existed could repeat itself, so each reading goes to
    // the network. Without a main account nothing is dispatched.
    const { data } = await apolloClient.query({ query: MainAccountDocument, fetchPolicy: 'network-only' });
    if (data?.customer.mainAccount) await dispatch(accountCreated());
  }

  usePollWhileShown(poll, POLL_INTERVAL, { skip: !isPending, startsAtOnce: true });
}
