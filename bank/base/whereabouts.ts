/*
 * Tells which country a customer logs in from, which is Hong Kong until a scenario puts another
 * one into the bank's state.
 */
import type { Bank } from '../frame/bank.ts';
import type { Scenario } from '../frame/domain.ts';

export const HOME_COUNTRY = 'HK';

declare module '../frame/domain.ts' {
  interface BankState {
    /** Where customers who are away log in from, by their id. */
    whereabouts?: Record<string, string>;
  }
}

export const countryOf = (bank: Bank, customerId: string | null | undefined): string =>
  bank.state.whereabouts?.[customerId ?? ''] ?? HOME_COUNTRY;

const place = (name: string, country: string, description: string): Scenario => ({
  name,
  group: 'Place',
  description,
  apply({ state }, customer) {
    // Other customers keep their entries. The record may not exist yet, and spreading undefined
    // adds nothing.
    state.whereabouts = { ...state.whereabouts, [customer.id]: country };
  },
});

export const whereaboutsScenarios = [
  place('in-japan', 'JP', 'Logs in from Japan, and is greeted by a notice'),
  place('in-hong-kong', HOME_COUNTRY, 'Is back home'),
];
