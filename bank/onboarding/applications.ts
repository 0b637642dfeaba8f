import { type Customer, currentCustomer, type PhoneNumber } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { refusal } from './refusal.ts';

export interface IdvRetry {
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
  /** The versions of the documents that the applicant accepted. */
  accepted: { terms?: string; privacy?: string; pipl?: string; creditTerms?: string };
  /** Becomes the customer's once its code has come back. */
  unverifiedPhoneNumber?: PhoneNumber;
  /** A proved number that stands on a customer's record. Operators give numbers out again. */
  contestedNumber?: {
    readonly phoneNumber: PhoneNumber;
    /** The code that proved it. */
    readonly code: string;
    readonly holderId: string;
    isClaimed: boolean;
  };
  additionalAnswers?: Record<string, boolean>;
  submittedAt: string | null;
  idvRetries: IdvRetry[];
  /** The cash loan that the applicant asked for along with the account. */
  loan: {
    status: 'PENDING' | 'APPROVED' | 'REJECTED' | 'POSTPONED';
    tenor: number;
    principalAmount: string;
    /** The applicant's other debts have ended it, as they were declared. */
    hasNoRoom?: boolean;
  } | null;
}

declare module '../frame/domain.ts' {
  interface BankState {
    applications: Record<string, Application>;
  }
}

export const findApplication = (bank: Bank, customer: Customer) => bank.state.applications[customer.id];

export const newApplication = (journeyType: Application['journeyType']): Application => ({
  journeyType,
  creditConsent: journeyType === 'LOAN',
  accepted: {},
  submittedAt: null,
  idvRetries: [],
  loan: null,
});

/** The application of the token's customer, for as long as its answers may change. */
export function openApplication(context: Context) {
  const customer = currentCustomer(context);
  const application = findApplication(context.bank, customer);
  if (customer.extendedStatus !== 'CREATED' || !application) {
    throw refusal('alreadySubmitted');
  }
  return { customer, application };
}

/** The last two digits of the phone number choose what becomes of an application. */
export const storyOf = (customer: Customer) => customer.phoneNumber?.number.slice(-2);
