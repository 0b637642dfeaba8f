/*
 * Names, keys, searches and sorts contacts for the lists. The title falls back to the address when
 * the name is empty, and sorting uses that same title, so the order matches what is shown.
 */
import { searchByText } from '#/components/strings/searchByText';
import { PHONE_FORMAT } from '../identifier/adHocIdentifier';
import type { Contact } from '../model/contacts';
import { convertIdentifierToString } from '../model/identifiers';
import { getPayeeName } from '../model/payeeNames';

export const getContactTitle = (contact: Contact) =>
  getPayeeName({ payee: contact }) || convertIdentifierToString(contact);

/**
 * Ids of different kinds of contact could coincide, so the kind is part of the key.
 */
export const getContactKey = (contact: Contact) =>
  `${contact.__typename} ${contact.__typename === 'FrequentPayee' ? contact.frequentPayeeId : contact.id}`;

/**
 * Country code and number are joined without a blank, to match a query stripped of its grouping.
 */
const searchTextOf = ({ name, email, fpsId, phoneNumber, account }: Contact) =>
  [
    name,
    email,
    fpsId,
    phoneNumber && phoneNumber.countryCode + phoneNumber.number,
    account?.accountNumber,
    account?.accountHolderName,
  ].join(' ');

/** By name or address; a number is found however it is grouped. */
export function searchContacts<Entry extends Contact>(contacts: readonly Entry[], query: string) {
  // "+852 9123 45" becomes "+852912345", which is found in "+85291234567". If no digit or plus
  // sign is left, the query is searched as typed.
  const digits = PHONE_FORMAT.test(query) ? query.replace(/[^\d+]/g, '') : '';
  return searchByText(contacts, digits || query, searchTextOf);
}

export function sortByTitle<Entry extends Contact>(contacts: readonly Entry[]): Entry[] {
  // One collator serves the whole sort, and the copy below leaves the caller's array untouched.
  const { compare } = new Intl.Collator();
  return [...contacts].sort((a, b) => compare(getContactTitle(a), getContactTitle(b)));
}
