import { customerFlags, globalFlags, NEWER_SCREEN_FLAGS, turnFlagOver } from '../../bank/base/flags.ts';
import type { Setting } from './Stop.ts';

/** Of the screens. Beside each, the other flags are turned around. */
export const GENERATIONS = ['newer', 'older'] as const;
export type Generation = (typeof GENERATIONS)[number];

/** What each of them hides is changed by other flags, so it is turned beside the newer screens alone. */
const HIDING: Record<string, string> = {
  cash_loan_top_up: 'the top-up on the loan card',
  fx_maintenance: 'the older exchange hub',
  lending_kiv_credit_boost_v2: 'the credit boost of one product',
  lending_personal_loan: 'debt relief plans',
  loan_offer_v2: 'the offer that is asked for by itself',
};

/** A new flag is turned around too. The scenario `new-terms` turns the one that locks the investment hub. */
export async function turnFlags({ bank, practice, customer, customerId }: Setting, generation: Generation) {
  const isOlder = generation === 'older';
  if (isOlder) await practice.scenario(customer, 'classic');
  const names = Object.keys({ ...globalFlags(bank), ...customerFlags(bank, customerId) });
  for (const name of names) {
    const stays = NEWER_SCREEN_FLAGS.includes(name) || (isOlder && name in HIDING);
    if (!stays) turnFlagOver(bank, customerId, name);
  }
}
