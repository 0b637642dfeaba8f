import { Contact, ContactField } from 'expo-contacts';
import type { DeviceContact } from './types';

/** Needs the `Contacts` permission. */
export async function readContacts(): Promise<DeviceContact[]> {
  const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, COMPANY, EMAILS, PHONES } = ContactField;
  const contacts = await Contact.getAllDetails([
    GIVEN_NAME,
    MIDDLE_NAME,
    FAMILY_NAME,
    COMPANY,
    EMAILS,
    PHONES,
  ] as const);
  return contacts.map(({ givenName, middleName, familyName, company, emails, phones }) => ({
    givenName,
    middleName,
    familyName,
    company,
    emailAddresses: (emails ?? []).flatMap(({ address }) => (address ? [{ email: address }] : [])),
    phoneNumbers: (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}
