import type { PayeeType, PaymentCurrency } from '#/core/graphql/schema.generated';

export interface PhoneNumber {
  readonly countryCode: string;
  readonly number: string;
}

export interface BankAccount {
  readonly accountNumber: string;
  readonly bankCode: string;
  readonly accountHolderName?: string | null;
}

/** Where a payment goes. The flows fill exactly one field; an empty `email` or `fpsId` already tells the kind. */
export interface PayeeIdentifier {
  readonly phoneNumber?: PhoneNumber | null;
  readonly email?: string | null;
  readonly fpsId?: string | null;
  readonly account?: BankAccount | null;
}

export interface Payee extends PayeeIdentifier {
  /** Empty unless the payee is saved. */
  readonly id?: string | null;
  /** Set when the payee is a customer of this bank, and no shared account. */
  readonly customerId?: string | null;
  readonly name: string;
  readonly currency: PaymentCurrency;
  readonly createdTimestamp?: string;
  readonly isRegisteredPayee?: boolean;
  readonly payeeType?: PayeeType;
  readonly isFromPhoneBook?: boolean;
  readonly frequentPayeeId?: string;
}

export interface Requestee {
  readonly id?: string;
  readonly name: string;
  /** Tells the people of one request apart. */
  readonly key: string;
  /** The bank's, equal for every address of one person. */
  readonly payeeKey?: string;
  readonly email?: string;
  readonly phoneNumber?: PhoneNumber;
  readonly currency: PaymentCurrency;
  readonly amount: number;
  readonly amountCustomized: boolean;
  readonly bankAccountTarget?: { bankAccount: { bankCode: string; accountNumber: string }; payeeId?: string };
  readonly createdTimestamp?: string;
  readonly frequentPayeeId?: string;
  readonly ranking?: string;
}
