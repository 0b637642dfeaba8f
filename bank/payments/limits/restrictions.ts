import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { unlockingFactors } from '../../identity/stepUp.ts';
import { capLimit, type Limits, MAX_LIMITS } from './limits.ts';

/** For how many days the cap holds. */
export const NEW_CUSTOMER = { days: 90, localTransfer: '200000' };

const LOCAL_TRANSFER_CAPS = {
  qaNotCompletedRestriction: '50000',
  qaNotCompletedRestrictionCnid: '100000',
  ntbTransferLimitRestriction: NEW_CUSTOMER.localTransfer,
};

type Restriction = keyof typeof LOCAL_TRANSFER_CAPS;

interface LimitControls {
  readonly restrictions: readonly Restriction[];
  /** The customer has locked their transfer limits. */
  readonly isLocked: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Without the cap of a new customer, which comes and ends by itself. */
    limitControls: Record<string, LimitControls>;
  }
}

function isNewToBank(bank: Bank, customerId: string): boolean {
  const joinedAt = bank.state.customers[customerId]?.onboardedAt;
  return joinedAt != null && bank.clock.now().toISOString() < later(joinedAt, NEW_CUSTOMER.days * DAY);
}

const storedControlsOf = (bank: Bank, customerId: string): LimitControls =>
  bank.state.limitControls[customerId] ?? { restrictions: [], isLocked: false };

export function controlsOf(bank: Bank, customerId: string): LimitControls {
  const controls = storedControlsOf(bank, customerId);
  if (!isNewToBank(bank, customerId)) return controls;
  return { ...controls, restrictions: [...controls.restrictions, 'ntbTransferLimitRestriction'] };
}

export function setLimitLock(bank: Bank, customerId: string, isLocked: boolean): void {
  bank.state.limitControls[customerId] = { ...storedControlsOf(bank, customerId), isLocked };
}

/**
 * The lock leaves the card's limits, supplementary cards, direct debits and shares to the customer, and not to whoever
 * reads the SMS codes on their phone.
 */
export const lockedLimitFactors = (bank: Bank, customerId: string) =>
  controlsOf(bank, customerId).isLocked ? unlockingFactors(bank, customerId) : undefined;

export function maxLimitsOf(bank: Bank, customerId: string): Limits {
  const caps = controlsOf(bank, customerId).restrictions.map((restriction) => LOCAL_TRANSFER_CAPS[restriction]);
  const localTransfer = Decimal.min(MAX_LIMITS.localTransfer, ...caps).toFixed();
  // Both count against the local limit too.
  const within = (category: 'nonRegisteredPayee' | 'overseasTransfer') =>
    Decimal.min(MAX_LIMITS[category], localTransfer).toFixed();
  return {
    ...MAX_LIMITS,
    localTransfer,
    nonRegisteredPayee: within('nonRegisteredPayee'),
    overseasTransfer: within('overseasTransfer'),
  };
}

/** The limit stays as it is, and the customer may raise it again. */
export function endQuestionnaire(bank: Bank, customerId: string): void {
  bank.state.limitControls[customerId] = { ...storedControlsOf(bank, customerId), restrictions: [] };
}

export function restrict(bank: Bank, customerId: string, restriction: Restriction): void {
  const controls = storedControlsOf(bank, customerId);
  bank.state.limitControls[customerId] = { ...controls, restrictions: [...controls.restrictions, restriction] };
  const max = maxLimitsOf(bank, customerId);
  for (const category of ['localTransfer', 'nonRegisteredPayee', 'overseasTransfer'] as const) {
    capLimit(bank, customerId, category, max[category]);
  }
}
