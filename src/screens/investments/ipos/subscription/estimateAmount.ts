import { Decimal } from 'decimal.js';
import type { IpoItem } from '../ipoStatuses';

/** An application and what comes on top of it. Fees in another currency are paid apart. */
export function estimateAmount({ ipo, estimatedFees }: IpoItem, applicationAmount: number): number {
  const fees = estimatedFees.filter(({ amount }) => amount.currency === ipo.currency);
  return fees.reduce((total, { amount }) => total.plus(amount.amount), new Decimal(applicationAmount)).toNumber();
}
