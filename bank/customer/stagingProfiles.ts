import { randomUUID } from 'node:crypto';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { later } from '../frame/time.ts';
import { LONGEST_CHECK } from '../identity/stepUp.ts';
import type { Customer } from './customer.ts';

/** Only the change is held, so that committing it cannot undo what happened in between. */
interface StagingProfile {
  readonly id: string;
  readonly customerId: string;
  readonly expiresAt: string;
  change: Partial<Customer>;
  isCommitted: boolean;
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

const liveProfiles = (bank: Bank) =>
  bank.state.profileEdits.staged.filter(({ expiresAt }) => new Date(expiresAt) > bank.clock.now());

export function stageChange(bank: Bank, customer: Customer, change: Partial<Customer>) {
  const profile: StagingProfile = {
    id: randomUUID(),
    customerId: customer.id,
    expiresAt: later(bank.clock.now(), LONGEST_CHECK),
    change,
    isCommitted: false,
  };
  bank.state.profileEdits.staged = [...liveProfiles(bank), profile];
  return profile;
}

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
