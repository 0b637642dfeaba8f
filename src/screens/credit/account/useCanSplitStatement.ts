import { isCreditAccountOpen } from './useCreditAccount';
import { useCreditDue } from './useCreditDue';

export function useCanSplitStatement(): boolean {
  const { creditAccount, due } = useCreditDue();
  const isOpenToPay = due?.state === 'DUE' || due?.state === 'DUE_SOON';
  return isOpenToPay && isCreditAccountOpen(creditAccount) && !creditAccount?.isDrp;
}
