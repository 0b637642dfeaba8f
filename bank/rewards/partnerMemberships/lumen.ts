/*
 * Keeps Lumen's members in the bank's state, links or creates memberships, and turns purchases
 * into points. `linkedAt` decides everything about earning: a purchase counts only if the
 * membership was linked by the time it was made. Creating ends in `linkLumen`, so a new member is
 * linked at once.
 */
import { Decimal } from 'decimal.js';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { payEarning } from '../earnings.ts';

interface LumenMembership {
  readonly membershipId: string;
  linkedAt?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Whom Lumen knows, by customer. Most of them have not linked their membership. */
    lumenMembers: Record<string, LumenMembership>;
    /** Customers whom Lumen refuses. */
    lumenRefuses: string[];
  }
}

export const HKD_PER_POINT = 5;
const FIRST_NEW_ID = 880_100_400;

export function linkedLumenMembershipOf(bank: Bank, customerId: string, at = bank.clock.now().toISOString()) {
  const member = bank.state.lumenMembers[customerId];
  // The moment of linking itself counts. A purchase from before it earns nothing, even if it is
  // booked later.
  return member?.linkedAt && member.linkedAt <= at ? { membershipId: member.membershipId } : null;
}

/** Lumen is asked with the data that the bank has verified, never with what the app sends. */
export function findLumenMember(bank: Bank, customerId: string) {
  const { firstName, lastName, phoneNumber } = bank.state.customers[customerId] ?? {};
  const member = bank.state.lumenMembers[customerId];
  // Undefined for a customer whom Lumen doesn't know. Otherwise 880100127 shows as •••• 0127, and
  // Ada Chan as A••• Chan; a missing name is dropped without leaving a space.
  return (
    member && {
      maskedMembershipId: `•••• ${member.membershipId.slice(-4)}`,
      maskedName: [firstName && `${firstName[0]}•••`, lastName].filter(Boolean).join(' '),
      maskedPhoneNumber: phoneNumber ? `${phoneNumber.countryCode} •••• ${phoneNumber.number.slice(-4)}` : null,
    }
  );
}

function checkIsWelcome(bank: Bank, customerId: string): void {
  if (bank.state.lumenRefuses.includes(customerId)) throw new BankError('LUMEN_REFUSED', 'Lumen refuses the request.');
}

export function linkLumen(bank: Bank, customerId: string) {
  checkIsWelcome(bank, customerId);
  const member = bank.state.lumenMembers[customerId];
  if (!member) throw new BankError('LUMEN_NOT_FOUND', 'Lumen does not know the customer.');
  // Linking again keeps the first moment, so a repeat doesn't move the start of earning.
  member.linkedAt ??= bank.clock.now().toISOString();
  return { membershipId: member.membershipId };
}

/** Nobody gets a second membership. */
export function createLumen(bank: Bank, customerId: string) {
  checkIsWelcome(bank, customerId);
  // Counted before the new record is added: with three members the id is 880100400 + 3 =
  // 880100403. An existing member keeps the old id, and this one is discarded.
  const membershipId = String(FIRST_NEW_ID + Object.keys(bank.state.lumenMembers).length);
  bank.state.lumenMembers[customerId] ??= { membershipId };
  return linkLumen(bank, customerId);
}

type Bought = { id: string; customerId: string; amount: Decimal.Value; timestamp?: string };

/** Nothing when the customer earned no points as they bought it. */
export const creditPoints = (bank: Bank, purchase: Bought) =>
  linkedLumenMembershipOf(bank, purchase.customerId, purchase.timestamp)
    ? payEarning(bank, purchase, 'points', new Decimal(purchase.amount).dividedBy(HKD_PER_POINT))
    : undefined;
