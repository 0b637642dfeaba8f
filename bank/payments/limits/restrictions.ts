import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { type Limits, MAX_LIMITS, setLimits, usualLimitsOf } from './limits.ts';

const LOCAL_TRANSFER_CAPS = {
  qaNotCompletedRestriction: '50000',
  qaNotCompletedRestrictionCnid: '100000',
  ntbTransferLimitRestriction: '200000',
};

export type Restriction = keyof typeof LOCAL_TRANSFER_CAPS;

interface LimitControls {
  readonly restrictions: readonly Restriction[];
  /** The customer has locked their transfer limits. */
  readonly isLocked: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    limitControls: Record<string, LimitControls>;
  }
}

export const controlsOf = (bank: Bank, customerId: string): LimitControls =>
  bank.state.limitControls[customerId] ?? { restrictions: [], isLocked: false };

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
