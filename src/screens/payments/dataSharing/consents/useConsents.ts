/*
 * Loads the consents over GraphQL, copies each answer into the iads slice and returns the slice's
 * lists along with the query's status. Callers read the store and not the query, so lists from an
 * earlier visit can be shown while a new answer is awaited.
 */
import { useLayoutEffect } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { toBankLocale } from '../bankLocale';
import { useConsentsQuery } from '../consents.generated';
import { setAccountConsents, setConsumerAccountConsents, setOAuthClients } from '../iadsSlice';

/** Reads both lists afresh whenever the screen comes to the front. Meanwhile it gives those last read. */
export function useConsents() {
  const dispatch = useTypedDispatch();
  const query = useConsentsQuery({ variables: { locale: toBankLocale(useLocale()) }, fetchPolicy: 'no-cache' });
  const { data, ...status } = useQueryState(query, (answer) => answer);
  const { accountConsents, consumerAccountConsents, oAuthClients } = useTypedSelector((state) => state.iads);
  useRefetchOnReturn(status.refetch);

  // When data first arrives, isFresh is already true while the lists still hold the old entries. A
  // layout effect stores the answer before that render is painted.
  useLayoutEffect(() => {
    if (!data) return;
    // Keyed by clientId for direct lookup. If a client were listed twice, the later entry would
    // win.
    dispatch(setOAuthClients(Object.fromEntries(data.oAuthClients.map((client) => [client.clientId, client]))));
    dispatch(setAccountConsents(data.accountConsents));
    dispatch(setConsumerAccountConsents(data.consumerAccountConsents));
  }, [data, dispatch]);

  return { accountConsents, consumerAccountConsents, oAuthClients, isFresh: Boolean(data), ...status };
}
