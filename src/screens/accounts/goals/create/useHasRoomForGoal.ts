import { useState } from 'react';
import { MAX_GOALS } from '#/domain/accounts/accountRules';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';

/** Decided once, when the accounts are known: the last goal that fits must not end the flow that makes it. */
export function useHasRoomForGoal(customer: DepositCustomer | undefined): boolean {
  const [hasRoom, setHasRoom] = useState<boolean>();
  if (customer && hasRoom === undefined) setHasRoom(customer.subAccounts.length < MAX_GOALS);
  return hasRoom ?? true;
}
