import { randomUUID } from 'node:crypto';
import { CAST } from '../../customer/cast.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InsuredSavedPersonInput } from '../../frame/schema.generated.ts';
import { addMonths } from '../../frame/time.ts';
import type { InsuredTraveller } from '../productDetails.ts';
import { refusal } from '../refusal.ts';
import { documentOf, parseTraveller } from './travellers.ts';

type SavedPerson = InsuredTraveller & { readonly personId: string };

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer. */
    savedTravellers: Record<string, SavedPerson[]>;
  }
}

export const savedPersonsOf = (bank: Bank, customerId: string) => bank.state.savedTravellers[customerId] ?? [];

function ownPerson(bank: Bank, customerId: string, id: string): SavedPerson {
  const person = savedPersonsOf(bank, customerId).find(({ personId }) => personId === id);
  if (!person) throw forbidden('person');
  return person;
}

export function savePerson(bank: Bank, customerId: string, { personId, ...input }: InsuredSavedPersonInput) {
  const named = personId ? ownPerson(bank, customerId, personId) : undefined;
  const details = parseTraveller(
    { ...input, idType: input.idNumber.endsWith(')') ? 'HKID' : 'PASSPORT' },
    bank.clock.today(),
  );
  const saved = savedPersonsOf(bank, customerId);
  const holder = saved.find((person) => documentOf(person) === documentOf(details));
  if (named && holder && holder !== named) throw refusal('TRAVELLER_TWICE');

  const known = named ?? holder;
  if (known) return Object.assign(known, details);
  const person = { ...details, personId: randomUUID() };
  bank.state.savedTravellers[customerId] = [...saved, person];
  return person;
}

export function deletePerson(bank: Bank, customerId: string, personId: string): void {
  const person = ownPerson(bank, customerId, personId);
  bank.state.savedTravellers[customerId] = savedPersonsOf(bank, customerId).filter((other) => other !== person);
}

export function seedSavedPersons(bank: Bank): void {
  const monthsAgo = (months: number) => addMonths(bank.clock.today(), -months);
  bank.state.savedTravellers = {};
  for (const person of [
    { fullName: 'Marcus Lam', dateOfBirth: '1988-04-19', idNumber: 'Z683365(A)' },
    { fullName: 'Margaret Wong', dateOfBirth: monthsAgo(72 * 12 + 3), idNumber: 'K08215547' },
    { fullName: 'Chloe Lam', dateOfBirth: monthsAgo(18 * 12 - 1), idNumber: 'Y123456(9)' },
  ]) {
    savePerson(bank, CAST.ada.id, person);
  }
}
