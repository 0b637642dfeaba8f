import type { Decimal } from 'decimal.js';
import { parseAddress } from '../../customer/answers/parseAddress.ts';
import type { Address } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type {
  MaritalStatus,
  ResidentialType,
  UpdatePersonalLoanApplicationCustomerDataInput,
} from '../../frame/schema.generated.ts';

export interface Applicant {
  officeAddress?: Address;
  officePhoneNumber?: string;
  officePhoneCountryCode?: string;
  maritalStatus?: MaritalStatus;
  numberOfDependents?: number;
  residentialType?: ResidentialType;
  monthlySecuredDebt?: string;
  monthlyUnsecuredDebt?: string;
  totalUnsecuredDebt?: string;
  monthlyRentalExpenses?: string;
}

const MOST_DEPENDENTS = 20;

function amount(value: Decimal | null | undefined) {
  if (value && (value.isNegative() || value.decimalPlaces() > 2)) throw invalidInput('This is not an amount.');
  return value?.toFixed();
}

function digits(text: string | null | undefined, form: RegExp) {
  if (typeof text === 'string' && !form.test(text)) throw invalidInput('This is not a phone number.');
  return text ?? undefined;
}

export function withAnswers(known: Applicant, input: UpdatePersonalLoanApplicationCustomerDataInput): Applicant {
  const numberOfDependents = input.numberOfDependents ?? known.numberOfDependents;
  if (numberOfDependents && (numberOfDependents < 0 || numberOfDependents > MOST_DEPENDENTS)) {
    throw invalidInput('This is not a number of dependants.');
  }
  const residentialType = input.residentialType ?? known.residentialType;
  const rent = amount(input.monthlyRentalExpenses) ?? known.monthlyRentalExpenses;
  return {
    officeAddress: input.officeAddress ? parseAddress(input.officeAddress) : known.officeAddress,
    officePhoneNumber: digits(input.officePhoneNumber, /^\d{4,14}$/) ?? known.officePhoneNumber,
    officePhoneCountryCode: digits(input.officePhoneCountryCode, /^\d{1,4}$/) ?? known.officePhoneCountryCode,
    maritalStatus: input.maritalStatus ?? known.maritalStatus,
    numberOfDependents,
    residentialType,
    monthlySecuredDebt: amount(input.monthlySecuredDebt) ?? known.monthlySecuredDebt,
    monthlyUnsecuredDebt: amount(input.monthlyUnsecuredDebt) ?? known.monthlyUnsecuredDebt,
    totalUnsecuredDebt: amount(input.totalUnsecuredDebt) ?? known.totalUnsecuredDebt,
    monthlyRentalExpenses: residentialType === 'RENTED' ? rent : undefined,
  };
}

const REQUIRED = [
  'officeAddress',
  'officePhoneNumber',
  'officePhoneCountryCode',
  'maritalStatus',
  'numberOfDependents',
  'residentialType',
  'monthlySecuredDebt',
  'monthlyUnsecuredDebt',
  'totalUnsecuredDebt',
] as const;

export const isComplete = (applicant: Applicant) =>
  REQUIRED.every((field) => applicant[field] !== undefined) &&
  (applicant.residentialType !== 'RENTED' || applicant.monthlyRentalExpenses !== undefined);
