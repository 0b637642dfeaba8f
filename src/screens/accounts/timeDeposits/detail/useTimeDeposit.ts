import { useTimeDepositAccounts } from '../useTimeDepositAccounts';

export function useTimeDeposit(id: string) {
  const { accounts, ...status } = useTimeDepositAccounts({ includeHkdEquivalent: true });
  return { deposit: accounts?.find((account) => account.id === id), ...status };
}
