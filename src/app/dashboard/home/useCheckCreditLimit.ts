/*
 * Reads the credit account on demand and copies its id and balances into the Redux store. The read
 * is lazy: checkCreditLimit starts it, and an effect writes to the store when the account arrives.
 * The second hook makes that call itself as soon as the dashboard has loaded.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import { useCreditAccountScreenLazyQuery } from '#/domain/credit/credit.generated';
import { setBalance, setCreditId } from '#/domain/credit/creditSlice';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';

export function useCheckCreditLimit() {
  const dispatch = useTypedDispatch();
  const isDashboardLoading = useIsLoadingDashboardData();
  const [readAccount, { data: creditData }] = useCreditAccountScreenLazyQuery();
  const account = creditData?.creditAccount;

  useEffect(() => {
    // Without an account the store keeps what it had.
    if (!account) return;
    const { availableBalance, outstandingBalance, creditSpentBalance } = account.balances;
    dispatch(setCreditId(account.id));
    dispatch(
      setBalance({
        availableBalance: availableBalance.amount,
        outstandingBalance: outstandingBalance.amount,
        creditSpentBalance: creditSpentBalance.amount,
        creditLimit: account.creditLimit,
      }),
    );
  }, [account, dispatch]);

  async function checkCreditLimit() {
    // A call made while the dashboard is loading ends without a read and is not repeated later. A
    // failed read is swallowed, so callers can await this without a catch.
    if (!isDashboardLoading) await readAccount().catch(() => undefined);
  }

  return { checkCreditLimit, creditData };
}

/** Reads the account once the home screen has its own data, for the prompts and stories that depend on it. */
export function useCreditLimitCheckAfterLoad() {
  const isDashboardLoading = useIsLoadingDashboardData();
  // As an effect event the check is always the latest one, yet does not make the effect below run
  // again.
  const check = useEffectEvent(useCheckCreditLimit().checkCreditLimit);
  useEffect(() => {
    if (!isDashboardLoading) void check();
  }, [isDashboardLoading]);
}
