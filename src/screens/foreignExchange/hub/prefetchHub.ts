import { prefetch } from '#/core/graphql/prefetch';
import { RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { ZuzuvOvuvAccountsDocument } from '#/domain/accounts/data/accountData.generated';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { GetRecurringOrdersDocument } from '#/domain/fx/recurringOrders/recurringOrders.generated';
import { GetLimitOrdersDocument } from '../limitOrders/limitOrders.generated';
import { OPEN_STATUSES } from '../limitOrders/useGetFxLimitOrders';

export function prefetchHub() {
  prefetch(
    { query: AccountsDocument, variables: ACCOUNTS_VARIABLES },
    { query: ZuzuvOvuvAccountsDocument, variables: { filter: { statuses: STATUSES_FOR_LISTING } } },
    // Their cards have no room kept for them, so they should come with the rest.
    { query: GetRecurringOrdersDocument, variables: { input: { status: RecurringFxOrderStatus.Open } } },
    { query: GetLimitOrdersDocument, variables: { input: { statuses: OPEN_STATUSES } } },
  );
}
