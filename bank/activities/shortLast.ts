import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { canAfford, type Transfer } from './ledger.ts';

export type Payment = DueWork & { debit: Omit<Transfer, 'to'> };

/** A payment that lacks its money waits for the others of the same instant, which may still bring it. */
export function shortLast(bank: Bank, payments: readonly Payment[]): Payment[] {
  const now = bank.clock.now().toISOString();
  function isShort(payment: Payment): boolean {
    if (payment.at > now) return false;
    const { from, unit, amount } = payment.debit;
    return !canAfford(bank, from, unit, amount);
  }
  const groups = Map.groupBy(payments, isShort);
  return [...(groups.get(false) ?? []), ...(groups.get(true) ?? [])];
}
