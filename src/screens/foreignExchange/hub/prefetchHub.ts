import { apolloClient } from '#/core/graphql/apolloClient';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { ZuzuvOvuvAccountsDocument } from '#/domain/accounts/data/accountData.generated';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { GetRecurringOrdersDocument } from '#/domain/fx/recurringOrders/recurringOrders.generated';
import { GetLimitOrdersDocument } from '../limitOrders/limitOrders.generated';
import { OPEN_STATUSES } from '../limitOrders/useGetFxLimitOrders';

/** The hub joins these requests while they are on their way, and otherwise sends its own. */
export function prefetchHub() {
  void Promise.allSettled([
    apolloClient.query({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES, fetchPolicy: 'network-only' }),
    apolloClient.query({
      query: ZuzuvOvuvAccountsDocument,
      variables: { filter: { statuses: STATUSES_FOR_LISTING } },
      fetchPolicy: 'network-only',
    }),
    // Their cards have no room kept for them, so they should come with the rest.
    apolloClient.query({
      query: GetRecurringOrdersDocument,
      variables: { input: { status: RecurringFxOrderStatus.Open } },
      fetchPolicy: 'network-only',
    }),
    apolloClient.query({
      query: GetLimitOrdersDocument,
      variables: { input: { statuses: OPEN_STATUSES } },
      fetchPolicy: 'network-only',
    }),
  ]);
}
