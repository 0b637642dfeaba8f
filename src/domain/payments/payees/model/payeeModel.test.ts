/*
 * Pins down the rules of the payee model with tables of input and expected result: finding saved
 * payees, naming them, checking formats, reading typed addresses, and taking payees from the phone
 * book or an activity. The cases share three saved payees and a translation stub. The last test
 * covers the merging of two bank lists and the lookup by BIC.
 */
import { getIdentifierFromActivity, newPayeeFromActivity } from '#/screens/activity/detail/payments/activityPayees';
import { getBankFromBic, mergeBanks } from '../banks/paymentBanks';
import { readAdHocIdentifier } from '../identifier/adHocIdentifier';
import {
  validateAccountHolderNameFormat,
  validateAccountNumberFormat,
  validateCrossBorderAccountHolderNameFormat,
  validateCrossBorderAccountNumberFormat,
} from '../identifier/validators';
import { searchContacts } from '../lists/contactSearch';
import { mapPhoneBookContacts } from '../phoneBook/phoneBookContacts';
import { convertGQLPayeeWithAccount } from './contacts';
import { findSavedPayee, getExistingPayee, isIdentifierInContacts, isPersonSaved } from './findPayee';
import type { Payee } from './Payee';
import { getPayeeName, validateContactName } from './payeeNames';

/**
 * Returns the last part of the key, so the expectations name an error without depending on its
 * wording.
 */
const t = (key: string) => key.split('.').at(-1) ?? '';
const phone = (countryCode: string, number: string) => ({ phoneNumber: { countryCode, number } });
const account = (bankCode: string, accountNumber: string) => ({ account: { bankCode, accountNumber } });

/**
 * Chosen to differ: Mum has two addresses, Peter is the one in USD, and Daniel's number includes
 * the branch code.
 */
const PAYEES: Payee[] = [
  { name: 'Mum', currency: 'HKD', email: 'mum@example.com', ...phone('+852', '55500201') },
  { name: 'Peter', currency: 'USD', ...account('801', '418662310') },
  { name: 'Daniel', currency: 'HKD', ...account('999', '001204818364') },
];

// Each row gives the exact match, the loose match and the duplicate check. Mum's email in USD
// finds nobody, as currencies must agree, yet is a duplicate, since a proxy is saved once. Peter's
// account in HKD is no duplicate, since accounts are saved per currency. Daniel's number without
// its branch code is found by the loose search alone.
test.each([
  [phone('852', '55500201'), 'HKD', 'Mum', 'Mum', true],
  [phone('+852', '5550 0201'), 'HKD', undefined, 'Mum', true],
  [phone('+853', '55500201'), 'HKD', undefined, undefined, false],
  [{ email: 'mum@example.com' }, 'USD', undefined, undefined, true],
  [account('801', '418662310'), 'HKD', undefined, undefined, false],
  [account('801', '418662310'), 'USD', 'Peter', 'Peter', true],
  [account('803', '418662310'), 'USD', undefined, undefined, false],
  [account('999', '204818364'), 'HKD', undefined, 'Daniel', true],
  [{ fpsId: '' }, 'HKD', undefined, undefined, false],
])(
  '%j in %s is %s by its text, %s however written, and a duplicate: %s',
  (identifier, currency, exact, loose, isDuplicate) => {
    expect(getExistingPayee(identifier, PAYEES, currency)?.name).toBe(exact);
    expect(findSavedPayee(identifier, PAYEES, currency)?.name).toBe(loose);
    expect(isIdentifierInContacts(identifier, PAYEES, currency)).toBe(isDuplicate);
  },
);

test.each([
  ['the account of someone saved under a phone number', 'ben', 'HKD', true],
  ['that account in another currency', 'ben', 'USD', false],
  ['somebody else', 'carmen', 'HKD', false],
  ['someone of another bank', null, 'HKD', false],
] as const)('%s (%s, %s) is saved: %s', (_, customerId, currency, isSaved) => {
  const payees: Payee[] = [
    { name: 'Ben', customerId: 'ben', currency: 'HKD', ...phone('+852', '55500102') },
    ...PAYEES,
  ];
  // The number ends in 365 and Daniel's in 364, so the account matches nobody and the result
  // depends on `customerId` and currency. A null `customerId` must not match the payees that have
  // none.
  const person: Payee = { name: 'CHAN', customerId, currency, ...account('999', '001204818365') };
  expect(isPersonSaved(person, payees, currency)).toBe(isSaved);
});

// The bank's name comes first with the nickname in brackets, unless the nickname already contains
// it. The name of a customer of this bank is used when bank 999 is chosen, and then goes before
// the FPS name.
test.each([
  ['Mum', { fpsCustomerName: 'CHAN TAI MAN' }, 'CHAN TAI MAN (Mum)'],
  ['Mr CHAN TAI MAN', { fpsCustomerName: 'CHAN TAI MAN' }, 'Mr CHAN TAI MAN'],
  ['', { fpsCustomerName: 'CHAN TAI MAN' }, 'CHAN TAI MAN'],
  ['Carmen', { chosenBankCode: '999', kivCustomerName: 'LEE C', fpsCustomerName: 'OTHER' }, 'LEE C (Carmen)'],
  ['Carmen', { chosenBankCode: '801', kivCustomerName: 'LEE C' }, 'Carmen'],
  ['', {}, ''],
])('the payee "%s" with %j is called "%s"', (name, names, expected) => {
  expect(getPayeeName({ payee: { name }, ...names })).toBe(expected);
});

// A taken nickname is refused unless it is the entry's own `originalName`, so a payee can be
// edited without being renamed. The limit lies between 35 and 36 characters.
test.each([
  [{ name: 'Mum' }, 'alreadyExists'],
  [{ name: 'Mum', originalName: 'Mum' }, undefined],
  [{ name: 'a'.repeat(35) }, undefined],
  [{ name: 'a'.repeat(36) }, 'maxCharacters'],
  [{ name: '{name}' }, 'curlyBrace'],
])('the nickname %j: %s', (entry, error) => {
  expect(validateContactName({ ...entry, payeeList: PAYEES }, t)).toBe(error);
});

// Some texts break a limit by one character, such as 35 letters against 34, or four characters
// against a minimum of five. The 143-character name shows that length is reported before content.
test.each([
  [validateAccountNumberFormat, '12-34', 'invalidFormat'],
  [validateAccountNumberFormat, 'a'.repeat(34), undefined],
  [validateAccountNumberFormat, 'a'.repeat(35), 'maxCharacters'],
  [validateAccountHolderNameFormat, `<b>${'a'.repeat(140)}`, 'maxCharacters'],
  [validateAccountHolderNameFormat, 'Lo <b>', 'invalid'],
  [validateAccountHolderNameFormat, 'Lo & Sons', undefined],
  [validateCrossBorderAccountNumberFormat, '1357', 'minCharacters'],
  [validateCrossBorderAccountHolderNameFormat, 'Stuart Hurst', undefined],
  [validateCrossBorderAccountHolderNameFormat, '李娜', undefined],
  [validateCrossBorderAccountHolderNameFormat, '李', 'minCharacters'],
  [validateCrossBorderAccountHolderNameFormat, 'Wang 123', 'consecutiveness'],
])('%p of "%s": %s', (validate, text, error) => {
  expect(validate(text, t)).toBe(error);
});

// Covers local numbers, a country code with "+", with "00" or without either, and the leading 0
// that is dropped from a mainland number. One row wraps the number in invisible direction marks
// and uses a non-breaking hyphen, as pasted text may. Seven digits are too few to give an
// identifier.
test.each([
  ['5550 0103', phone('+852', '55500103')],
  ['85255500103', phone('+852', '55500103')],
  ['138 0013 8000', phone('+86', '13800138000')],
  ['0138 0013 8000', phone('+86', '13800138000')],
  ['+86 0138 0013 8000', phone('+86', '13800138000')],
  ['+13012345678', phone('+1', '3012345678')],
  ['1 (301) 234-5678', phone('+1', '3012345678')],
  ['0013012345678', phone('+1', '3012345678')],
  ['+44 7700-900123', phone('+44', '7700900123')],
  ['\u202d+852 5550\u20110103\u202c', phone('+852', '55500103')],
  [' Mum@Example.com ', { email: 'mum@example.com' }],
  ['5550010', undefined],
  ['+852 5550', undefined],
  ['Carmen', undefined],
])('typing "%s" gives %j', (text, identifier) => {
  expect(readAdHocIdentifier(text)).toEqual(identifier);
});

test('the phone book gives one entry for each address, none of which passes for a saved payee', () => {
  const entry = (names: object, ...numbers: string[]) => ({
    ...names,
    emailAddresses: [],
    phoneNumbers: numbers.map((number) => ({ number })),
  });
  // Of six numbers four entries remain: Tai's two spellings of one number become one, and the
  // entry without any name is left out. 陳大文 has the same number as Tai but keeps a separate entry.
  const contacts = mapPhoneBookContacts([
    entry({ givenName: '大文', familyName: '陳' }, '(852) 9123-4567'),
    entry({ givenName: 'Tai', middleName: 'Man', familyName: 'Chan' }, '9123 4567', '91234567'),
    entry({ company: 'Acme' }, '138-0013-8000'),
    entry({ company: 'Globe' }, '+1 301-234-5678'),
    entry({}, '55500101'),
  ]);

  // The order is part of the expectation, with Latin names before Chinese ones. The family name
  // leads in 陳大文 and ends "Tai Man Chan".
  expect(contacts).toMatchObject([
    { name: 'Acme', ...phone('+86', '13800138000') },
    { name: 'Globe', ...phone('+1', '3012345678') },
    { name: 'Tai Man Chan', ...phone('+852', '91234567') },
    { name: '陳大文', ...phone('+852', '91234567') },
  ]);
  // The contacts do have ids for list keys, but none may survive the conversion to a payee.
  expect(contacts.map((contact) => convertGQLPayeeWithAccount(contact).id).filter(Boolean)).toEqual([]);
  // Both entries with 91234567 are found although the query is grouped differently. A lone dash
  // must not match everybody.
  expect(searchContacts(contacts, '+852 9123 45')).toHaveLength(2);
  expect(searchContacts(contacts, '-')).toEqual([]);
});

test('an activity gives a payee with both addresses, and the account alone as its identifier', () => {
  // Carries a phone number and an account together, which lets the two functions be compared on
  // the same record.
  const activity = {
    currencyCode: 'CNY',
    counterPartyIdentifier: { identifierType: 'PHONE', identifierValue: '+852 5550 0201' },
    counterPartyBankAccountNumber: '412907753',
    counterPartyBankCode: '801',
    counterPartyBankName: 'Harbour Bank',
  };
  // The phone number keeps its blank here, while `getIdentifierFromActivity` below returns it
  // without one.
  expect(newPayeeFromActivity(activity)).toMatchObject({
    id: '',
    payeeType: 'CROSS_BORDER_PAYMENT',
    ...phone('+852', '5550 0201'),
    ...account('801', '412907753'),
  });
  // The account comes without its bank code while the activity has a bank name. With that name set
  // to null, the phone number is returned instead.
  expect(getIdentifierFromActivity(activity)).toEqual(account('', '412907753'));
  expect(getIdentifierFromActivity({ ...activity, counterPartyBankName: null })).toEqual(phone('+852', '55500201'));
});

test('the FPS list decides which banks exist, and RTGS adds its currencies and codes', () => {
  const fps = (bankCode: string, bankName = bankCode) => ({
    bankCode,
    bankName,
    supportedCurrencies: ['HKD' as const],
  });
  const rtgs = (bankCode: string, institutionCode: string) => ({
    bankCode,
    bankBic: { institutionCode, countryCode: 'HK', locationCode: 'HH' },
    supportedCurrencies: ['USD' as const],
  });
  // Bank 024 is listed twice and the later name wins, with USD added from RTGS. Bank 812 is in the
  // RTGS list alone, so it does not appear.
  const banks = mergeBanks([fps('024'), fps('003'), fps('024', 'Later')], [rtgs('024', 'HRBR'), rtgs('812', 'MRDN')]);

  expect(banks).toMatchObject([fps('003'), { bankName: 'Later', supportedCurrencies: ['HKD', 'USD'] }]);
  // The first code has eleven characters and is still matched by institution, country and
  // location. The second lacks the location, and the third belongs to the bank that was left out.
  expect(['HRBRHKHHXXX', 'HRBRHK', 'MRDNHKHH'].map((bic) => getBankFromBic(bic, banks)?.bankCode)).toEqual([
    '024',
    undefined,
    undefined,
  ]);
});
