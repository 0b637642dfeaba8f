import { openMainAccount } from '../accounts/accounts.ts';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';

interface IdvRetry {
  id: string;
  identityVerificationId: string;
  rejectionReasons: string[];
  status: 'PENDING' | 'COMPLETED' | 'CANCELLED';
  createdAt: string;
  updatedAt: string;
}

export interface Application {
  submittedAt: string | null;
  idvRetries: IdvRetry[];
  /** The cash loan that the applicant asked for along with the account. */
  loan: { status: 'PENDING' | 'APPROVED' | 'REJECTED'; tenor: number; principalAmount: string } | null;
}

declare module '../frame/domain.ts' {
  interface BankState {
    applications: Record<string, Application>;
  }
}

declare module '../frame/events.ts' {
  interface EventPayloads {
    CustomerProfileUpdatedEvent: Pick<Customer, 'extendedStatus'>;
    DepositMainAccountCreatedEvent: { id: string };
  }
}

export const findApplication = (bank: Bank, customer: Customer) => bank.state.applications[customer.id];

/** Does nothing to a customer who is not under review. */
export function decideApplication(bank: Bank, customer: Customer, outcome: 'ACTIVE' | 'DENIED') {
  if (customer.extendedStatus !== 'SUBMITTED') return;
  const now = bank.clock.now().toISOString();
  for (const retry of findApplication(bank, customer)?.idvRetries ?? []) {
    if (retry.status === 'PENDING') Object.assign(retry, { status: 'CANCELLED', updatedAt: now });
  }
  customer.extendedStatus = outcome;
  bank.publish(customer.id, 'CustomerProfileUpdatedEvent', { extendedStatus: outcome });
  if (outcome === 'DENIED') return;

  customer.onboardedAt = now;
  const { id } = openMainAccount(bank, customer.id);
  bank.publish(customer.id, 'DepositMainAccountCreatedEvent', { id });
}
