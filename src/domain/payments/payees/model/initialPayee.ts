/*
 * Supplies blank identifiers and a blank payee. Each identifier contains a single field, because
 * its presence tells the kind even while it is empty.
 */
import { HONG_KONG_DIAL_CODE } from '#/components/phoneNumberInput/formatPhoneNumber';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { BankAccount, Payee, PayeeIdentifier } from './Payee';

export const INITIAL_EMAIL = { email: '' } satisfies PayeeIdentifier;
export const INITIAL_FPS_ID = { fpsId: '' } satisfies PayeeIdentifier;
export const INITIAL_PHONE_NUMBER = {
  phoneNumber: { number: '', countryCode: HONG_KONG_DIAL_CODE },
} satisfies PayeeIdentifier;
export const INITIAL_ACCOUNT = {
  account: { accountNumber: '', accountHolderName: '', bankCode: '' },
} satisfies PayeeIdentifier;

/** The customer's own account at another bank, whose holder need not be typed. */
export const INITIAL_BANK_ACCOUNT: BankAccount = {
  accountNumber: '',
  bankCode: '',
  accountHolderName: 'externalMyself',
};

/**
 * Starts as a bank account in HKD. The null id and empty `customerId` are both falsy, so it counts
 * neither as saved nor as a customer.
 */
export const INITIAL_PAYEE: Payee = {
  id: null,
  customerId: '',
  name: '',
  currency: PaymentCurrency.Hkd,
  ...INITIAL_ACCOUNT,
};
