import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';

export type PhoneNumber = { countryCode: string; number: string };

/** Where a code goes. */
export type Contact = { phoneNumber: PhoneNumber } | { email: string };

/** A code on its way. `sentAt` is an instant, and `wait` the time from then until the next may be sent, in ms. */
export type SentCode = { contact: Contact; sentAt: number; wait: number };

export const formatPhone = ({ countryCode, number }: PhoneNumber) => formatPhoneNumber(countryCode, number);

export const formatContact = (contact: Contact) =>
  'email' in contact ? contact.email : formatPhone(contact.phoneNumber);

export const isSameContact = (a: Contact, b: Contact) =>
  formatContact(a).toLowerCase() === formatContact(b).toLowerCase();

const MAX_EMAIL_LENGTH = 254;

export const isEmailAddress = (text: string) =>
  text.length <= MAX_EMAIL_LENGTH && /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);
