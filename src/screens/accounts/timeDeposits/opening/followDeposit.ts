import type { AppThunk } from '#/core/state/types';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import type { TimeDepositAccount } from '../useTimeDepositAccounts';
import { findDeposit, isDecided } from './openTimeDeposit';

const POLL_INTERVAL = 3000;
const FOLLOW_ON = 5 * 60_000;

/**
 * Asks about a request until the bank has decided, since its event is missed while the connection is down.
 * Returns the function that stops the reports. The asking goes on for a while after that, so that the
 * home screen learns the outcome too.
 */
export const followDeposit =
  (requestId: string, report: (deposit: TimeDepositAccount) => void): AppThunk<() => void> =>
  (_, getState) => {
    const { logoutCount } = getState().auth;
    let leftAt: number | undefined;

    async function ask() {
      if (getState().auth.logoutCount !== logoutCount || (leftAt && Date.now() - leftAt > FOLLOW_ON)) return;
      const deposit = await findDeposit(requestId);
      if (deposit && !leftAt) report(deposit);
      if (!deposit || !isDecided(deposit)) setTimeout(ask, POLL_INTERVAL);
      else if (leftAt) await refetchActivitiesAndBalances();
    }

    setTimeout(ask, POLL_INTERVAL);
    return () => {
      leftAt = Date.now();
    };
  };
