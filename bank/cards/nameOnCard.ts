import type { Activity } from '../activities/activities.ts';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';

/** What fits on one line of a card. */
const MAX_LENGTH = 26;

/** Given names that are too long for the card shrink to initials, and then go, from the last to the first. */
function shorten(givenNames: readonly string[], room: number): string {
  const names = [...givenNames];
  const isTooLong = () => names.join(' ').length > room;
  for (let index = names.length - 1; index >= 0 && isTooLong(); index--) names[index] = names[index]?.[0] ?? '';
  while (names.length > 1 && isTooLong()) names.pop();
  return names.join(' ');
}

const wordsOf = (name: string) => name.toUpperCase().trim().split(/\s+/);

/** The customer's name as it is printed, in either order. */
export function namesOnCard({ firstName, lastName }: Pick<Customer, 'firstName' | 'lastName'>) {
  const surname = wordsOf(lastName).join(' ');
  const given = shorten(wordsOf(firstName), MAX_LENGTH - surname.length - 1);
  const print = (...names: string[]) => names.join(' ').trim().slice(0, MAX_LENGTH).trim();
  return { surnameFirst: print(surname, given), givenNameFirst: print(given, surname) };
}

export function nameOnCard(customer: Customer): string {
  const { surnameFirst, givenNameFirst } = namesOnCard(customer);
  return customer.preferences.cardNamePreference === 'GIVEN_NAME_FIRST' ? givenNameFirst : surnameFirst;
}

/** Whoever paid with a supplementary card: the account holder may have given several. */
export function cardholderNameOf({ state }: Bank, activity: Activity): string | undefined {
  const cardholder = 'cardholderId' in activity && state.customers[activity.cardholderId ?? ''];
  return cardholder ? nameOnCard(cardholder) : undefined;
}
