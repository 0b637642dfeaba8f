/*
 * Decides whether a customer may send money abroad at this moment and from which account. The
 * checks return nothing on success and throw a refusal otherwise, so callers run them before
 * acting.
 */
import { AccountStatus, ownAccount } from '../accounts/accounts.ts';
import { customerFlags } from '../base/flags.ts';
import type { Bank } from '../frame/bank.ts';
import { refusal } from '../payments/refusal.ts';
import { unlockedBy } from '../payments/sameName/sameNameLimit.ts';
import { remitRefusal } from './refusal.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    remitMaintenance: { startAt: string; endAt: string; whitelistedCustomerIds: string[] } | null;
  }
}

/**
 * Narrows the whitelist to the asking customer: the list holds that one id or is empty. No
 * schedule gives null.
 */
export function maintenanceFor(bank: Bank, customerId: string) {
  const schedule = bank.state.remitMaintenance;
  return (
    schedule && {
      ...schedule,
      whitelistedCustomerIds: schedule.whitelistedCustomerIds.filter((id) => id === customerId),
    }
  );
}

export function checkUnrestricted(bank: Bank, customerId: string): void {
  // Only an explicit false restricts; an undefined result passes.
  if (unlockedBy(bank, customerId)?.basic === false) throw remitRefusal('Restricted');
}

export function checkMayRemit(bank: Bank, customerId: string): void {
  const now = bank.clock.now().toISOString();
  const schedule = maintenanceFor(bank, customerId);
  // ISO strings in UTC sort in time order, so plain comparison works, with both ends inclusive.
  // Without a schedule the first test is false.
  const isInWindow = schedule?.whitelistedCustomerIds.length === 0 && schedule.startAt <= now && now <= schedule.endAt;
  if (isInWindow || customerFlags(bank, customerId).disable_remit) throw remitRefusal('Unavailable');
  checkUnrestricted(bank, customerId);
}

/** Money goes abroad from the main account only. A currency that it has never held may be bought before a later day. */
export function checkPayingAccount(bank: Bank, customerId: string, accountId: string): void {
  const { kind, status } = ownAccount(bank, customerId, accountId);
  if (kind !== 'main' || status !== AccountStatus.Open) throw refusal('Invalid');
}
