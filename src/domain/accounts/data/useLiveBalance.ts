import { useQueryState } from '#/core/graphql/useQueryState';
import { useLiveBalanceQuery } from '../accounts.generated';

/** The customer's deposits (`balance`) and all that they own with us (`assets`), in Hong Kong dollars. */
export function useLiveBalance(options?: { skip: boolean }) {
  const { data: customer, ...status } = useQueryState(useLiveBalanceQuery(options), (data) => data.customer);

  return {
    balance: customer?.balance,
    assets: customer?.assets,
    timestamp: customer?.balanceTimestamp,
    ...status,
  };
}
