import { SHARDED_ACCOUNT_NAME_MAX_INVITEES } from '#/domain/accounts/accountRules';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';

type Phone = { countryCode: string; number: string };

export type PhoneBookEntry = { key: string; name: string; phoneNumber: Phone };

/** One without `customerId` is not a customer. */
export type InviteeContact = {
  phoneNumber: Phone;
  customerId?: string;
  lastName?: string;
  firstName?: string;
  phoneBookName?: string;
  prospectName?: string;
};

/** The same for "+852" and "852". */
export const getPhoneKey = ({ countryCode, number }: Phone) => (countryCode + number).replace(/\D/g, '');

const removeWhiteSpaceDashChars = (text: string) => text.replace(/[\s-]/g, '').toLowerCase();

export function searchPhoneBook(
  phoneBook: readonly PhoneBookEntry[],
  invitees: readonly PhoneBookEntry[],
  searchInput: string,
) {
  const wanted = removeWhiteSpaceDashChars(searchInput);
  return phoneBook
    .filter(
      ({ name, phoneNumber: { countryCode, number } }) =>
        removeWhiteSpaceDashChars(name).includes(wanted) || (countryCode + number).includes(wanted),
    )
    .map((entry) => ({ ...entry, selected: invitees.some(({ key }) => key === entry.key) }));
}

export function findInviteeRefusal(
  invitees: readonly PhoneBookEntry[],
  { phoneNumber }: PhoneBookEntry,
  ownNumber?: Phone | null,
) {
  const key = getPhoneKey(phoneNumber);
  if (invitees.length >= SHARDED_ACCOUNT_NAME_MAX_INVITEES) return SharedAccountErrorCodes.maxCountExceeded;
  if (invitees.some((chosen) => getPhoneKey(chosen.phoneNumber) === key))
    return SharedAccountErrorCodes.duplicatePhoneNumber;
  return ownNumber && getPhoneKey(ownNumber) === key ? SharedAccountErrorCodes.ownNumber : undefined;
}

/** Those who are not customers come first. An answer about a number that nobody asked for is dropped. */
export function mergeInviteesAndResponse(invitees: readonly PhoneBookEntry[], customers: readonly InviteeContact[]) {
  const contacts = new Map<string, InviteeContact>(
    invitees.map(({ phoneNumber, name }) => [getPhoneKey(phoneNumber), { phoneNumber, phoneBookName: name }]),
  );
  for (const customer of customers) {
    const key = getPhoneKey(customer.phoneNumber);
    if (contacts.has(key)) contacts.set(key, customer);
  }
  return [...contacts.values()].sort((a, b) => Number(!!a.customerId) - Number(!!b.customerId));
}
