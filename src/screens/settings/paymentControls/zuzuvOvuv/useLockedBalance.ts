import { useState } from 'react';
import type { ZuzuvOvuvBalance } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';

/** One currency of the locked account. It stays known when a later reading fails. */
export function useLockedBalance(denomination: string) {
  const { zuzuvOvuvAccountId, accounts, isLoading, refetch } = useZuzuvOvuvAccounts();
  const latest = Object.values(accounts).find((entry) => entry.denomination === denomination);
  const [known, setKnown] = useState<ZuzuvOvuvBalance & { accountId: string }>();
  if (latest && latest.balance !== known?.balance) setKnown({ ...latest, accountId: zuzuvOvuvAccountId });

  return { locked: known, isLoading, refetch };
}
