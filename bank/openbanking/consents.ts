/*
 * Keeps the consents under which this bank reads a customer's accounts at other banks, and moves
 * them through their states in bank.state.consumerConsents. startConsent stores one that awaits an
 * answer, decideConsent rejects it or approves it with a short-lived code, and redeemCode trades
 * the code for the AUTHORISED status. Redeeming also revokes the customer's earlier consent for
 * the same bank, so that one replaces the other. Rejected and revoked consents stay in the list.
 */
import { randomUUID } from 'node:crypto';
import { BankError, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { PermissionCode } from '../frame/schema.generated.ts';
import { dayOf, endOfDay, later, MINUTE } from '../frame/time.ts';

const CODE_LIFETIME = 10 * MINUTE;

export const OTHER_BANKS = [
  { code: 'HARBOUR', bankCode: '801', bankId: 'harbour-bank', en: 'Harbour Bank', zh: '海港銀行', motif: 'anchor' },
  {
    code: 'PEAK',
    bankCode: '802',
    bankId: 'peak-savings',
    en: 'Peak Savings Bank',
    zh: '山頂儲蓄銀行',
    motif: 'mountain',
  },
  {
    code: 'LOTUS',
    bankCode: '803',
    bankId: 'lotus-commercial',
    en: 'Lotus Commercial Bank',
    zh: '蓮花商業銀行',
    motif: 'lotus',
  },
];

interface ConsentInput {
  bankId: string;
  permissions: PermissionCode[];
  expirationDate: string;
}

/** A customer's leave for this bank to read their accounts at another. */
interface ConsumerConsent extends ConsentInput {
  consentId: string;
  customerId: string;
  status: 'AWAITING_AUTHORISATION' | 'APPROVED' | 'REJECTED' | 'AUTHORISED' | 'REVOKED';
  /** Travels to the other bank and back, and tells the app that the answer is to its own question. */
  state: string;
  /**
   * Set on approval and deleted on redemption or revocation; the deletion is what makes a code
   * work once.
   */
  grant?: { code: string; expiresAt: string };
}

declare module '../frame/domain.ts' {
  interface BankState {
    consumerConsents: ConsumerConsent[];
  }
}

/** One for each linked bank, also when it has run out. */
export const consumerConsentsOf = (bank: Bank, customerId: string) =>
  bank.state.consumerConsents.filter((held) => held.customerId === customerId && held.status === 'AUTHORISED');

/**
 * Checks come before the push, so a refused input leaves nothing behind. The date is tested as
 * given, before it is stretched to the end of its day: a moment earlier today is refused although
 * the day is not over.
 */
export function startConsent(bank: Bank, customerId: string, input: ConsentInput): ConsumerConsent {
  if (!OTHER_BANKS.some(({ bankId }) => bankId === input.bankId)) throw invalidInput('There is no such bank.');
  if (input.permissions.length === 0) throw invalidInput('A consent needs a permission.');
  if (new Date(input.expirationDate) <= bank.clock.now()) throw invalidInput('The consent would already have ended.');

  const consent: ConsumerConsent = {
    ...input,
    // It holds until the day that the app names is over.
    expirationDate: endOfDay(dayOf(input.expirationDate)),
    consentId: randomUUID(),
    customerId,
    status: 'AWAITING_AUTHORISATION',
    state: randomUUID(),
  };
  bank.state.consumerConsents.push(consent);
  return consent;
}

/**
 * Does not look at the present status, so the caller must pass a consent that still awaits its
 * answer, as findOpenConsent does.
 */
export function decideConsent(bank: Bank, consent: ConsumerConsent, isApproved: boolean): void {
  consent.status = isApproved ? 'APPROVED' : 'REJECTED';
  if (isApproved) consent.grant = { code: randomUUID(), expiresAt: later(bank.clock.now(), CODE_LIFETIME) };
}

export function endConsumerConsent(consent: ConsumerConsent): void {
  consent.status = 'REVOKED';
  delete consent.grant;
}

export function redeemCode(bank: Bank, customerId: string, { code, bankId }: { code: string; bankId: string }) {
  const consent = bank.state.consumerConsents.find(
    (held) => held.customerId === customerId && held.bankId === bankId && held.grant?.code === code,
  );
  // The moment of expiry already counts as too late: a code given at 12:00 fails from 12:10 on. A
  // wrong customer, bank or code ends in the same error.
  if (!consent?.grant || new Date(consent.grant.expiresAt) <= bank.clock.now()) {
    throw new BankError('FORBIDDEN', 'The code is not this customer’s, has been used or has run out.');
  }
  // Must be looked up before the new consent becomes AUTHORISED, or the search could return the
  // new one and revoke the wrong record.
  const renewed = consumerConsentsOf(bank, customerId).find((held) => held.bankId === bankId);
  if (renewed) renewed.status = 'REVOKED';
  consent.status = 'AUTHORISED';
  delete consent.grant;
  return consent;
}
