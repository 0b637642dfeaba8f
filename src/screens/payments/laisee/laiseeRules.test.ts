/*
 * Checks that switching a planned transfer to a laisee clears its plan, and that switching back
 * restores it.
 */
import { initialData } from '#/domain/payments/transfers/PaymentData';
import { asLaisee, asTransfer } from './laiseeRules';

test('a planned transfer is what it was after a look at the laisee', () => {
  const planned = { ...initialData, description: 'Rent', dateToTransfer: '2027-01-21', frequency: 'MONTHLY' } as const;
  const laisee = { ...planned, ...asLaisee(planned) };
  expect(laisee).toMatchObject({ description: '', dateToTransfer: undefined, frequency: undefined });
  // `toEqual` ignores undefined keys, so the `laisee` and `beforeLaisee` that `asTransfer` sets to
  // undefined do not count as a difference.
  expect({ ...laisee, ...asTransfer(laisee) }).toEqual(planned);
});
