import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { checkReviewed, versionOf } from '../frame/reviewedVersion.ts';
import { later } from '../frame/time.ts';
import { LONGEST_CHECK } from '../identity/stepUp.ts';
import type { Customer } from './customer.ts';

/** Only the change is held, so that committing it cannot undo what happened in between. */
interface StagingProfile {
  readonly id: string;
  readonly customerId: string;
  readonly expiresAt: string;
  change: Partial<Customer>;
  /** Of the answers that are replaced as a whole, as they were then. */
  readonly replacedVersion: string;
  isCommitted: boolean;
  readonly proof?: ContactProof;
}

/** The code that went to this contact, as the customer entered it. */
interface ContactProof {
  readonly contact: Contact;
  readonly code: string;
}

export type Contact = { phoneNumber: NonNullable<Customer['phoneNumber']> } | { email: string };

declare module '../frame/domain.ts' {
  interface BankState {
    profileEdits: {
      /** Where each customer's latest contact code went. */
      contacts: Record<string, Contact>;
      staged: StagingProfile[];
    };
  }
}

/** What forms send back as a whole, and another phone or window may have changed since one was opened. */
export const replacedAnswers = ({ nationalities, taxInfo, placeOfBirth, occupation }: Partial<Customer>) => [
  nationalities,
  taxInfo,
  placeOfBirth,
  occupation,
];

/** Another window may have corrected them while the customer was asked whether this is right. */
export function checkReplaced(customer: Customer, { change, replacedVersion }: StagingProfile): void {
  if (replacedAnswers(change).some(Boolean)) checkReviewed(replacedVersion, replacedAnswers(customer));
}

const liveProfiles = (bank: Bank) =>
  bank.state.profileEdits.staged.filter(({ expiresAt }) => new Date(expiresAt) > bank.clock.now());

export function stageChange(bank: Bank, customer: Customer, change: Partial<Customer>, proof?: ContactProof) {
  const profile: StagingProfile = {
    id: randomUUID(),
    customerId: customer.id,
    expiresAt: later(bank.clock.now(), LONGEST_CHECK),
    change,
    replacedVersion: versionOf(replacedAnswers(customer)),
    isCommitted: false,
    proof,
  };
  bank.state.profileEdits.staged = [...liveProfiles(bank), profile];
  return profile;
}

/** What this code has staged and the customer has yet to confirm. */
export const findStagedBy = (bank: Bank, customer: Customer, proof: ContactProof) =>
  liveProfiles(bank).find(
    (staged) => staged.customerId === customer.id && !staged.isCommitted && isDeepStrictEqual(staged.proof, proof),
  );

export function ownStagingProfile(bank: Bank, customer: Customer, id: string): StagingProfile {
  const profile = liveProfiles(bank).find((staged) => staged.id === id && staged.customerId === customer.id);
  if (!profile) throw forbidden('staging profile');
  return profile;
}

export const preview = (customer: Customer, { id, change }: StagingProfile) => ({
  ...customer,
  ...change,
  id,
});
