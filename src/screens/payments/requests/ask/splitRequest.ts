import { Decimal } from 'decimal.js';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import type { RequestPaymentData } from '#/domain/payments/requests/requestPaymentFlow';

export type Split = {
  requestees: Requestee[];
  myShare: number;
  /** What nobody's share covers; below zero when the typed amounts exceed the total. */
  leftOver: number;
};

const toCents = (amount: number) => Decimal.mul(amount, 100).round().toNumber();
const fromCents = (cents: number) => Decimal.div(cents, 100).toNumber();

export const getSumRequestAmount = (requestees: readonly Requestee[]): number =>
  Decimal.sum(0, ...requestees.map(({ amount }) => amount)).toNumber();

const byPerson = (a: Requestee, b: Requestee) => ((a.payeeKey ?? a.key) < (b.payeeKey ?? b.key) ? -1 : 1);

/**
 * Typed amounts stand, and the others share the rest equally. Cents that do not divide are the customer's own, or
 * else go one each to the same people, in whatever order they were chosen: the same request must have the same shares.
 */
export function splitRequest(data: Pick<RequestPaymentData, 'totalAmount' | 'requestees' | 'includeMyShare'>): Split {
  const { totalAmount, requestees, includeMyShare } = data;
  const sharing = requestees.filter(({ amountCustomized }) => !amountCustomized);
  const rest =
    toCents(totalAmount) - toCents(getSumRequestAmount(requestees.filter((entry) => entry.amountCustomized)));
  const heads = sharing.length + Number(includeMyShare);
  const toShare = heads > 0 ? Math.max(rest, 0) : 0;
  const each = Math.floor(toShare / Math.max(heads, 1));
  const odd = toShare - each * heads;
  const withOddCent = includeMyShare ? [] : [...sharing].sort(byPerson).slice(0, odd);

  return {
    requestees: requestees.map((requestee) => {
      if (requestee.amountCustomized) return requestee;
      return { ...requestee, amount: fromCents(each + Number(withOddCent.includes(requestee))) };
    }),
    myShare: includeMyShare ? fromCents(each + odd) : 0,
    leftOver: fromCents(rest - toShare),
  };
}

export function getSplitError({ requestees, leftOver }: Split, requestLimit: number) {
  if (leftOver !== 0) return 'unbalanced';
  if (requestees.some(({ amount }) => amount > requestLimit)) return 'aboveLimit';
  const isLeftOut = ({ amount, amountCustomized }: Requestee) => amount === 0 && !amountCustomized;
  return requestees.some(isLeftOut) || getSumRequestAmount(requestees) === 0 ? 'tooSmall' : undefined;
}
