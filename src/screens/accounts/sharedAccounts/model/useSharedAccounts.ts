import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { SharedAccountsDocument, useSharedAccountsQuery } from '../sharedAccounts.generated';
import { withRoles } from './roles';

/** The other members change them too, and not every phone is told. */
export function useSharedAccounts() {
  const query = useSharedAccountsQuery({ fetchPolicy: 'cache-and-network' });
  useRefetchOnReturn(refreshSharedAccounts);
  const { data: customer, ...status } = useQueryState(query, (data) => data.customer);
  const sharedAccounts = customer?.sharedAccounts?.map((account) => withRoles(account, customer.id)) ?? [];
  return { sharedAccounts, ...status, isLoading: status.isLoading && !customer };
}

export function useSharedAccount(sharedAccountId: string) {
  const { sharedAccounts, ...status } = useSharedAccounts();
  return { sharedAccount: sharedAccounts.find(({ id }) => id === sharedAccountId), sharedAccounts, ...status };
}

/** Into the cache, for every screen that shows them. */
export const readSharedAccounts = () =>
  apolloClient.query({ query: SharedAccountsDocument, fetchPolicy: 'network-only' });

export const refreshSharedAccounts = () =>
  readSharedAccounts().catch((error: unknown) =>
    Logger.warn(error, {}, { squad: Squad.FX_AND_DEPOSITS, journey: Journey.SHARED }),
  );
