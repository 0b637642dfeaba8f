import { useLiveBalanceQuery } from '#/store/deposits/accounts.generated';

/** The customer's deposits (`balance`) and all that they own with us (`assets`), in Hong Kong dollars. */
export function useLiveBalance() {
  const { data, loading, error, refetch } = useLiveBalanceQuery();

  return {
    balance: data?.customer.balance,
    assets: data?.customer.assets,
    timestamp: data?.customer.balanceTimestamp,
    isLoading: loading,
    hasError: Boolean(error),
    refetch,
  };
}
