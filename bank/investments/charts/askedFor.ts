/*
 * Turns a requested `ric` into its instrument for the chart resolvers, resolving the current
 * customer first and refusing an unknown code as invalid input.
 */
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context } from '../../frame/domain.ts';
import { findInstrument, type Instrument } from '../instruments/catalogue.ts';

/** Any customer may look any instrument up. */
export function askedFor(context: Context, ric: string): Instrument {
  currentCustomer(context);
  const instrument = findInstrument(ric);
  if (!instrument) throw invalidInput(`There is no instrument ${ric}.`);
  return instrument;
}
