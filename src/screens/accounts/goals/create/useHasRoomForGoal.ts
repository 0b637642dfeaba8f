import { useState } from 'react';
import type { DepositCustomer } from '#/screens/accounts/data/useDepositAccounts';
import { MAX_GOALS } from '#/store/deposits/accountRules';

/** Decided once, when the accounts are known: the last goal that fits must not end the flow that makes it. */
export function useHasRoomForGoal(customer: DepositCustomer | undefined): boolean {
  const [hasRoom, setHasRoom] = useState<boolean>();
  if (customer && hasRoom === undefined) setHasRoom(customer.subAccounts.length < MAX_GOALS);
  return hasRoom ?? true;
}
