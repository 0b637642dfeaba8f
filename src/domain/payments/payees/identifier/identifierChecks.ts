import { apolloClient } from '#/core/graphql/apolloClient';
import type { CustomerIdentifierInput, PaymentCurrency } from '#/core/graphql/schema.generated';
import { isIdentifierInContacts } from '../model/findPayee';
import { areIdentifiersEqual, injectKivBranchCodeToAccountIdentifier } from '../model/identifiers';
import type { BankAccount, PayeeIdentifier, PhoneNumber } from '../model/Payee';
import { GetPayeesDocument, SearchCustomersByIdentifierDocument } from '../payees.generated';

/** A copy in which every text has lost the white space around it. */
export function trimObjectValues<Value extends object>(value: Value): Value {
  return JSON.parse(JSON.stringify(value), (_, field) => (typeof field === 'string' ? field.trim() : field));
}

export function getIdentifierInput(identifier: PayeeIdentifier): PayeeIdentifier {
  const { account } = identifier;
  return { ...identifier, ...(account?.accountNumber && { account: injectKivBranchCodeToAccountIdentifier(account) }) };
}

/** `current` is the identifier of the payee that is being edited, which does not count against itself. */
export async function checkIsDuplicateIdentifier(
  identifier: PayeeIdentifier,
  currency: PaymentCurrency,
  current?: PayeeIdentifier,
): Promise<boolean> {
  const { data } = await apolloClient.query({ query: GetPayeesDocument });
  const others = (data?.payees ?? []).filter((payee) => !current || !areIdentifiersEqual(payee, current));
  return isIdentifierInContacts(identifier, others, currency);
}

async function searchCustomers(entry: CustomerIdentifierInput) {
  const { data } = await apolloClient.query({
    query: SearchCustomersByIdentifierDocument,
    variables: { input: [entry] },
    fetchPolicy: 'no-cache',
  });
  return data?.searchCustomersByIdentifier ?? [];
}

export async function searchCustomerByAccount({ accountNumber, bankCode }: BankAccount) {
  const found = await searchCustomers({ bankAccount: { accountNumber, bankCode } });
  return found.find(
    ({ identifier: { bankAccount } }) =>
      bankAccount?.accountNumber === accountNumber && bankAccount.bankCode === bankCode,
  );
}

export async function searchCustomerByPhone({ countryCode, number }: PhoneNumber) {
  const phoneNumber = { countryCode, number };
  const found = await searchCustomers({ phoneNumber });
  return found.find(({ identifier }) => areIdentifiersEqual({ phoneNumber: identifier.phoneNumber }, { phoneNumber }));
}

/** The customer of this bank behind a phone number or an account. */
export async function searchCustomer({ account, phoneNumber }: PayeeIdentifier) {
  if (phoneNumber) return searchCustomerByPhone(phoneNumber);
  return account ? searchCustomerByAccount(account) : undefined;
}
