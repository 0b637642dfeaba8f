import { CurrencyCode } from '#/core/graphql/schema.generated';
import { convertCurrencyCode } from './currencies';
import { areIdentifiersEqual, payeeToIdentifier } from './identifiers';
import type { Payee, PayeeIdentifier } from './Payee';

function matches(payee: PayeeIdentifier, { email, phoneNumber, account, fpsId }: PayeeIdentifier): boolean {
  if (payee.email && email) return payee.email === email;
  if (payee.phoneNumber && phoneNumber) {
    const isSameCountry = payee.phoneNumber.countryCode.replace('+', '') === phoneNumber.countryCode.replace('+', '');
    return isSameCountry && payee.phoneNumber.number === phoneNumber.number;
  }
  if (payee.account && account)
    return payee.account.accountNumber === account.accountNumber && payee.account.bankCode === account.bankCode;
  return Boolean(fpsId) && payee.fpsId === fpsId;
}

/** Compares texts as they are. For what was typed or comes from an activity, use `findSavedPayee`. */
export function getExistingPayee<Saved extends Payee>(
  identifier: PayeeIdentifier,
  payees: readonly Saved[] | undefined,
  currency: string = CurrencyCode.HKD,
) {
  return payees?.find((payee) => payee.currency === convertCurrencyCode(currency) && matches(payee, identifier));
}

/** Whatever the letter case, the blanks and the branch code. */
export function findSavedPayee<Saved extends Payee>(
  identifier: PayeeIdentifier,
  payees: readonly Saved[] | undefined,
  currency: string = CurrencyCode.HKD,
) {
  return (
    getExistingPayee(identifier, payees, currency) ??
    payees?.find((payee) => payee.currency === convertCurrencyCode(currency) && areIdentifiersEqual(payee, identifier))
  );
}

/** The payee whom a record is about, wherever they are paid by now. */
export const findPaidPayee = <Saved extends Payee>(
  payeeId: string | null | undefined,
  identifier: PayeeIdentifier,
  payees: readonly Saved[] | undefined,
  currency?: string,
) => (payeeId && payees?.find(({ id }) => id === payeeId)) || findSavedPayee(identifier, payees, currency);

/** A customer of this bank whom a record names by account may be saved under a phone number. */
export const isPersonSaved = (person: Payee, payees: readonly Payee[] | undefined, currency: string): boolean =>
  Boolean(
    findSavedPayee(payeeToIdentifier(person), payees, currency) ??
      payees?.find(
        (payee) =>
          payee.customerId &&
          payee.customerId === person.customerId &&
          payee.currency === convertCurrencyCode(currency),
      ),
  );

/** Does not compare bank codes: whoever pays the result must. Nothing uses it yet. */
export function getExistingRtgsPayee<Saved extends Payee>(
  { account, fpsId }: Pick<PayeeIdentifier, 'account' | 'fpsId'>,
  payees: readonly Saved[] | undefined,
  currency: string = CurrencyCode.HKD,
) {
  return payees?.find((payee) => {
    if (payee.currency !== convertCurrencyCode(currency)) return false;
    if (payee.account && account) return payee.account.accountNumber === account.accountNumber;
    return Boolean(fpsId) && payee.fpsId === fpsId;
  });
}

/** An account can be saved once for each currency, a proxy once. */
export function isIdentifierInContacts(
  { email, fpsId, phoneNumber, account }: PayeeIdentifier,
  payees: readonly Payee[],
  currency: string = CurrencyCode.HKD,
): boolean {
  if (email) return payees.some((payee) => areIdentifiersEqual({ email: payee.email }, { email }));
  if (fpsId) return payees.some((payee) => payee.fpsId === fpsId);
  if (phoneNumber)
    return payees.some((payee) => areIdentifiersEqual({ phoneNumber: payee.phoneNumber }, { phoneNumber }));
  return payees.some(
    (payee) =>
      payee.currency === convertCurrencyCode(currency) && areIdentifiersEqual({ account: payee.account }, { account }),
  );
}
