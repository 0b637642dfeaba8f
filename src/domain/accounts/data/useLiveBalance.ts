import { useQueryState } from '#/core/graphql/useQueryState';
import { useLiveBalanceQuery } from '../accounts.generated';

/** What the customer owns with us, in Hong Kong dollars, without their investments (`balance`) and with them (`assets`). */
export function useLiveBalance(options?: { skip: boolean }) {
  const { data: customer, ...status } = useQueryState(useLiveBalanceQuery(options), (data) => data.customer);

  return {
    balance: customer?.balance,
    assets: customer?.assets,
    /** For orders that wait for the market. */
    orderedFromDeposits: customer?.orderedFromDeposits ?? 0,
    moneyOnCredit: customer?.creditAccount?.balances.positiveBalance.amount ?? 0,
    timestamp: customer?.balanceTimestamp,
    ...status,
  };
}
