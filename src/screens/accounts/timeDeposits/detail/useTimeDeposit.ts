import { useEffect, useEffectEvent, useState } from 'react';
import { useTimeDepositAccounts } from '#/domain/deposits/useTimeDepositAccounts';

/** Nothing for a deposit that has ended. */
export function useTimeDeposit(id: string) {
  const { accounts, isLoading, refetch, ...status } = useTimeDepositAccounts({ includeHkdEquivalent: true });
  const [isMissed, setIsMissed] = useState(false);
  const deposit = accounts?.find((account) => account.id === id);

  // The list in the cache may be older than a deposit that a push tells of.
  const isUncertain = accounts !== undefined && !deposit && !isMissed;
  const readAgain = useEffectEvent(() => {
    const finish = () => setIsMissed(true);
    refetch().then(finish, finish);
  });
  useEffect(() => {
    if (isUncertain) readAgain();
  }, [isUncertain]);

  return { deposit, isLoading: isLoading || isUncertain, refetch, ...status };
}
