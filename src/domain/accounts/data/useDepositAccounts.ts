import type * as Options from '#/core/graphql/hookOptions';
import { STATUSES_FOR_LISTING } from '../accountRules';
import {
  type AccountsQuery,
  type AccountsQueryVariables,
  type MainAccountSummaryFragment,
  type SubAccountSummaryFragment,
  useAccountsQuery,
} from '../accounts.generated';
import { getMainAccountWithBalances, getSubAccountsWithBalances } from './accountBalances';

export type DepositAccount = MainAccountSummaryFragment | SubAccountSummaryFragment;

export type DepositCustomer = {
  id: string;
  aggregatedBalanceInHKD: number;
  mainAccount: MainAccountSummaryFragment;
  subAccounts: SubAccountSummaryFragment[];
};

/** Every reader and writer of the accounts query uses these, and so shares one cached answer. */
export const ACCOUNTS_VARIABLES = { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } };

function toWholeCustomer(customer: AccountsQuery['customer'] | undefined): DepositCustomer | undefined {
  const mainAccount = getMainAccountWithBalances(customer?.mainAccount);
  const subAccounts = getSubAccountsWithBalances(customer?.subAccounts);
  if (!customer?.id || typeof customer.aggregatedBalanceInHKD !== 'number' || !mainAccount || !subAccounts) {
    return undefined;
  }
  return { id: customer.id, aggregatedBalanceInHKD: customer.aggregatedBalanceInHKD, mainAccount, subAccounts };
}

/** The main account and the savings goals. `customer` is whole or absent. */
export function useDepositAccounts(options?: Options.Query<AccountsQuery, AccountsQueryVariables>) {
  const { data, loading, error, refetch } = useAccountsQuery({ variables: ACCOUNTS_VARIABLES, ...options });

  const isSettled = !options?.skip && (!loading || Boolean(error));
  const customer = isSettled && !error ? toWholeCustomer(data?.customer) : undefined;

  return { customer, isLoading: loading, hasError: isSettled && !customer, refetch };
}
