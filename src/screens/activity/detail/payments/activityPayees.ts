/*
 * Builds payees out of what a transfer's activity says about the other side, so that they can be
 * paid or saved like stored ones. The exported builders differ in which fields they trust for the
 * account, the bank code and the name, and in what they require before giving a payee at all. They
 * share getProxy for phone, email or FPS id, and unsavedPayee to fill in the full shape. Nothing
 * here is fetched: a bank code that the activity lacks has to come from the caller.
 */
import { splitFormattedPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { CurrencyCode, PayeeType } from '#/core/graphql/schema.generated';
import { KORVEL_BANK_CODE } from '#/domain/payments/payees/banks/bankCodes';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { convertCurrencyCode } from '#/domain/payments/payees/model/currencies';
import type { Payee, PayeeIdentifier, PhoneNumber } from '#/domain/payments/payees/model/Payee';

/** What a transfer's activity says about the other side. */
interface CounterParty {
  readonly currencyCode: string;
  readonly counterPartyIdentifier?: {
    readonly identifierType?: string | null;
    readonly identifierValue?: string | null;
  } | null;
  readonly counterPartyBankAccountNumber?: string | null;
  readonly counterPartyBankName?: string | null;
  readonly counterPartyBankCode?: string | null;
  readonly counterPartyAccountNumber?: string | null;
  readonly counterPartyCustomerId?: string | null;
  readonly counterPartyName?: string | null;
  readonly counterPartyDisplayName?: string | null;
}

/** In the shape of a saved payee, with an empty id. */
function unsavedPayee({ currencyCode }: CounterParty, details: Partial<Payee>): SavedPayee {
  // An empty account holder name is turned into null as well as a missing one. The payee type
  // follows the currency, cross-border for CNY and domestic otherwise, unless the builder names
  // one.
  const { phoneNumber, account } = details;
  return {
    __typename: 'Payee',
    id: '',
    customerId: details.customerId ?? null,
    name: details.name ?? '',
    email: details.email ?? null,
    fpsId: details.fpsId ?? null,
    phoneNumber: phoneNumber ? { __typename: 'PhoneNumber', ...phoneNumber } : null,
    account: account
      ? { __typename: 'BankAccount', ...account, accountHolderName: account.accountHolderName || null }
      : null,
    currency: convertCurrencyCode(currencyCode),
    payeeType:
      details.payeeType ??
      (currencyCode === CurrencyCode.CNY ? PayeeType.CrossBorderPayment : PayeeType.DomesticPayment),
    isRegisteredPayee: false,
    createdTimestamp: details.createdTimestamp ?? '',
  };
}

/**
 * Gives at most one kind of address, and an empty object when the value is missing or the type is
 * not one of the three. The phone reader is a parameter because the callers split numbers in
 * different ways.
 */
function getProxy({ counterPartyIdentifier }: CounterParty, readPhone: (text: string) => PhoneNumber): PayeeIdentifier {
  const { identifierType, identifierValue } = counterPartyIdentifier ?? {};
  if (!identifierValue) return {};
  if (identifierType === 'PHONE') return { phoneNumber: readPhone(identifierValue) };
  if (identifierType === 'EMAIL') return { email: identifierValue };
  return identifierType === 'FPS_ID' ? { fpsId: identifierValue } : {};
}

/**
 * An account counts only if both its number and its bank's name are there. The code is passed in
 * and may be empty.
 */
function getAccount(activity: CounterParty, bankCode: string) {
  const { counterPartyBankAccountNumber: accountNumber, counterPartyBankName, counterPartyName } = activity;
  return accountNumber && counterPartyBankName
    ? { accountNumber, bankCode, accountHolderName: counterPartyName }
    : undefined;
}

function splitAtFirstBlank(text: string): PhoneNumber {
  // The first blank ends the country code and later ones are kept: "+852 5550 0202" gives "+852"
  // and "5550 0202". Text without a blank lands whole in the country code, with an empty number.
  const [countryCode = '', ...number] = text.split(' ');
  return { countryCode, number: number.join(' ') };
}

/** May carry a proxy and an account together. */
export const newPayeeFromActivity = (activity: CounterParty): SavedPayee =>
  unsavedPayee(activity, {
    ...getProxy(activity, splitAtFirstBlank),
    account: getAccount(activity, activity.counterPartyBankCode ?? ''),
    name: activity.counterPartyDisplayName ?? '',
    createdTimestamp: new Date().toISOString(),
  });

/** An account comes without its bank code: look that up before paying. */
export function getIdentifierFromActivity(activity: CounterParty): PayeeIdentifier {
  // The account wins, and the proxy is read just when there is none. With neither, the result is
  // an empty object and not undefined.
  const account = getAccount(activity, '');
  return account ? { account } : getProxy(activity, splitFormattedPhoneNumber);
}

/** At the address by which the customer knows them. The bank gives the account number of nobody who was paid without. */
export function getNewKivPayee(activity: CounterParty): SavedPayee | undefined {
  const { counterPartyAccountNumber: accountNumber, counterPartyDisplayName: accountHolderName } = activity;
  // Kept apart from the account because either is enough, and both go into the payee when both are
  // present.
  const proxy = getProxy(activity, splitAtFirstBlank);
  // A display name is required in any case. Beyond that there must be somewhere to send the money,
  // and an empty proxy object stands for no address.
  if (!accountHolderName || (!accountNumber && Object.keys(proxy).length === 0)) return undefined;
  // The bank code is a constant here, since this builder reads no bank from the activity.
  return unsavedPayee(activity, {
    ...proxy,
    account: accountNumber ? { accountHolderName, accountNumber, bankCode: KORVEL_BANK_CODE } : undefined,
    customerId: activity.counterPartyCustomerId,
    name: activity.counterPartyName ?? '',
  });
}

export function getNewRtgsPayee(activity: CounterParty, { bankCode }: { bankCode: string }): SavedPayee | undefined {
  const { counterPartyBankAccountNumber: accountNumber, counterPartyName } = activity;
  // The number alone is enough here: unlike getAccount, no bank name is needed, because the caller
  // already supplies the bank code.
  if (!accountNumber) return undefined;
  // Naming the type overrides the default by currency, so a CNY payment made this way stays
  // domestic.
  return unsavedPayee(activity, {
    account: { accountHolderName: counterPartyName, accountNumber, bankCode },
    name: counterPartyName ?? '',
    payeeType: PayeeType.DomesticPayment,
  });
}
