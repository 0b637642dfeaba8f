import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { type Limits, MAX_LIMITS, setLimits, usualLimitsOf } from './limits.ts';

const LOCAL_TRANSFER_CAPS = {
  qaNotCompletedRestriction: '50000',
  qaNotCompletedRestrictionCnid: '100000',
  ntbTransferLimitRestriction: '200000',
};

export type Restriction = keyof typeof LOCAL_TRANSFER_CAPS;

interface LimitControls {
  readonly restrictions: readonly Restriction[];
  /** When the cap of a new customer ends. */
  readonly newToBankUntil?: string;
  /** The customer has locked their transfer limits. */
  readonly isLocked: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    limitControls: Record<string, LimitControls>;
  }
}

const NEW_TO_BANK = 90 * DAY;

export function controlsOf(bank: Bank, customerId: string): LimitControls {
  const controls = bank.state.limitControls[customerId] ?? { restrictions: [], isLocked: false };
  if (!controls.newToBankUntil || bank.clock.now().toISOString() < controls.newToBankUntil) return controls;
  return { ...controls, restrictions: controls.restrictions.filter((name) => name !== 'ntbTransferLimitRestriction') };
}

export function setLimitLock(bank: Bank, customerId: string, isLocked: boolean): void {
  bank.state.limitControls[customerId] = { ...controlsOf(bank, customerId), isLocked };
}

export function maxLimitsOf(bank: Bank, customerId: string): Limits {
  const caps = controlsOf(bank, customerId).restrictions.map((restriction) => LOCAL_TRANSFER_CAPS[restriction]);
  return { ...MAX_LIMITS, localTransfer: Decimal.min(MAX_LIMITS.localTransfer, ...caps).toFixed() };
}

export function restrict(bank: Bank, customerId: string, restriction: Restriction): void {
  const controls = controlsOf(bank, customerId);
  bank.state.limitControls[customerId] = { ...controls, restrictions: [...controls.restrictions, restriction] };
  const capped = Decimal.min(usualLimitsOf(bank, customerId).localTransfer, LOCAL_TRANSFER_CAPS[restriction]);
  setLimits(bank, customerId, { localTransfer: capped.toFixed() });
}

export function restrictAsNew(bank: Bank, customerId: string, since = bank.clock.now().toISOString()): void {
  bank.state.limitControls[customerId] = { ...controlsOf(bank, customerId), newToBankUntil: later(since, NEW_TO_BANK) };
  restrict(bank, customerId, 'ntbTransferLimitRestriction');
}
