import type { Bank } from '../frame/bank.ts';
import { notifyLapsed } from '../payments/fps/notifications.ts';
import { endLapsedRegistrations } from '../payments/fps/registrations.ts';
import { tellOfNewHolder } from '../payments/payees/holders.ts';
import { type Identifier, keyOf } from '../payments/payees/identifiers.ts';
import { unregisterAddress } from '../payments/payees/payees.ts';
import { type Customer, findEmailSharer, payableEmailOf } from './customer.ts';
import { tellOfLostNumber, tellOfRegainedEmail, tellOfSharedEmail } from './notifications.ts';

type Contact = Pick<Identifier, 'phoneNumber' | 'email'>;

/** A contact that was found invalid, or was never proved, leads to nobody. */
export const contactsOf = (customer: Customer): Contact[] => [
  { phoneNumber: customer.phoneNumberInvalid ? null : customer.phoneNumber },
  { email: payableEmailOf(customer) },
];

/**
 * Who has this phone number or e-mail address: one customer, whoever proved it last. Whatever looks for somebody by a
 * contact asks here. An application holds its number from its submission on.
 */
export function findHolder(bank: Bank, contact: Contact): Customer | undefined {
  const key = keyOf(contact);
  const isHolder = (customer: Customer) =>
    (customer.extendedStatus === 'ACTIVE' || customer.extendedStatus === 'SUBMITTED') &&
    contactsOf(customer).some((own) => keyOf(own) === key);
  return key ? Object.values(bank.state.customers).find(isHolder) : undefined;
}

/** Only somebody with an account can be paid or invited. */
export function findCustomerAt(bank: Bank, contact: Contact): Customer | undefined {
  const holder = findHolder(bank, contact);
  return holder?.extendedStatus === 'ACTIVE' ? holder : undefined;
}

/** Also somebody who has left, or could no longer be reached there. */
const hadOtherHolder = (bank: Bank, customer: Customer, contact: Contact) =>
  Object.values(bank.state.customers).some(
    (other) =>
      other !== customer &&
      other.onboardedAt !== null &&
      [{ phoneNumber: other.phoneNumber }, { email: other.email }].some((own) => keyOf(own) === keyOf(contact)),
  );

/** Whoever shares an address is paid there again once the other has given it up, or has left. */
export function giveUpEmail(bank: Bank, customer: Customer): void {
  const address = { email: customer.email };
  if (findHolder(bank, address) !== customer) return;
  const sharer = findEmailSharer(bank, customer);
  if (!sharer) return;
  unregisterAddress(bank, address);
  sharer.isEmailPaidToOther = false;
  tellOfRegainedEmail(bank, sharer);
  tellOfNewHolder(bank, sharer, address, customer);
}

function takeFromHolder(bank: Bank, holder: Customer, contact: Contact) {
  if (contact.phoneNumber) holder.phoneNumberInvalid = true;
  else holder.isEmailPaidToOther = true;
  const wasRegistered = endLapsedRegistrations(bank, holder).length > 0;
  if (contact.phoneNumber) tellOfLostNumber(bank, holder, wasRegistered);
  else tellOfSharedEmail(bank, holder, wasRegistered);
}

function takeContact(bank: Bank, customer: Customer, contact: Contact, before: Contact) {
  const holder = findHolder(bank, contact);
  if (holder && holder !== customer) takeFromHolder(bank, holder, contact);
  const changesHands = holder !== customer && hadOtherHolder(bank, customer, contact);
  if (changesHands || keyOf(contact) !== keyOf(before)) {
    for (const address of [contact, before]) unregisterAddress(bank, address);
    // An applicant can't be paid yet.
    if (customer.extendedStatus === 'ACTIVE') tellOfNewHolder(bank, customer, contact, holder);
  }
}

/**
 * Records a profile whose new contacts the customer has proved. The former holder of a phone number can no longer be
 * reached there, and is asked for another at the next login. What rested on a contact that has changed hands ends.
 */
export function takeContacts(bank: Bank, customer: Customer, change: Partial<Customer>): void {
  const { phoneNumber, email } = change;
  if (email && keyOf({ email }) !== keyOf({ email: customer.email })) giveUpEmail(bank, customer);
  if (phoneNumber) takeContact(bank, customer, { phoneNumber }, { phoneNumber: customer.phoneNumber });
  if (email) takeContact(bank, customer, { email }, { email: customer.email });
  for (const type of endLapsedRegistrations(bank, Object.assign(customer, change)))
    notifyLapsed(bank, customer.id, type);
}
