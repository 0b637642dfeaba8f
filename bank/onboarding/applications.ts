import { openMainAccount } from '../accounts/accounts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';

interface IdvRetry {
  id: string;
  identityVerificationId: string;
  rejectionReasons: string[];
  status: 'PENDING' | 'COMPLETED' | 'CANCELLED';
  createdAt: string;
  updatedAt: string;
}

/** What is not part of the customer's own record. Each group of steps adds its answers with `declare module`. */
export interface Application {
  journeyType: 'DEFAULT' | 'LOAN';
  creditConsent: boolean;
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

export const newApplication = (journeyType: Application['journeyType']): Application => ({
  journeyType,
  creditConsent: journeyType === 'LOAN',
  submittedAt: null,
  idvRetries: [],
  loan: null,
});

/** The application of the token's customer, for as long as its answers may change. */
export function openApplication(context: Context) {
  const customer = currentCustomer(context);
  const application = findApplication(context.bank, customer);
  if (customer.extendedStatus !== 'CREATED' || !application) {
    throw new BankError('ERR_ONB_103', 'The application has been submitted.');
  }
  return { customer, application };
}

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
