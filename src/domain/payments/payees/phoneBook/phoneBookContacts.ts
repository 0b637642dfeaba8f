import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { DeviceContact } from '#/platform/contacts/types';
import { COUNTRY, type Country, readPhoneNumber } from '../identifier/adHocIdentifier';
import type { PhoneBookContact } from '../model/contacts';
import type { PayeeIdentifier } from '../model/Payee';

const IDEOGRAPH = /[\u3400-\u9fbf]/;
/** A phone book does not say when an entry was made. */
const CREATED = '2025-02-22';

export function formatName({ givenName, middleName, familyName, company }: Partial<DeviceContact>): string | undefined {
  const parts = [givenName, middleName, familyName].filter(Boolean);
  if (parts.length === 0) return company || undefined;
  return IDEOGRAPH.test(`${givenName ?? ''}${familyName ?? ''}`) ? parts.reverse().join('') : parts.join(' ');
}

/** One entry for each e-mail address and each phone number, by name. */
export function mapPhoneBookContacts(
  contacts: readonly DeviceContact[],
  country: Country = COUNTRY,
): PhoneBookContact[] {
  const entries = new Map<string, PhoneBookContact>();
  for (const contact of contacts) {
    const name = formatName(contact);
    if (!name) continue;

    const add = (address: string, identifier: PayeeIdentifier) => {
      const id = `${address}|${name}`;
      if (entries.has(id)) return;
      entries.set(id, {
        __typename: 'PhoneBookContact',
        id,
        name,
        ...identifier,
        isFromPhoneBook: true,
        currency: PaymentCurrency.Hkd,
        createdTimestamp: CREATED,
      });
    };
    for (const { email } of contact.emailAddresses) add(email, { email });
    for (const { number } of contact.phoneNumbers) {
      add(number.replace(/\s/g, ''), { phoneNumber: readPhoneNumber(number, country) });
    }
  }
  const { compare } = new Intl.Collator();
  return [...entries.values()].sort((a, b) => compare(a.name, b.name));
}
