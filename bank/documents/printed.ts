import { Decimal } from 'decimal.js';
import { decimalPlacesOf, type Unit } from '../activities/ledger.ts';
import type { Customer } from '../customer/customer.ts';

export const printedAmount = (amount: Decimal.Value, unit: Unit): string =>
  new Decimal(amount).toFixed(decimalPlacesOf(unit)).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

export const printedMoney = (amount: Decimal.Value, unit: Unit) => `${printedAmount(amount, unit)} ${unit}`;

/** Of shares or units, with whatever part of one there is. */
export const printedCount = (count: Decimal.Value): string =>
  new Decimal(count).toNumber().toLocaleString('en', { maximumFractionDigits: 10 });

export const holderFact = ({
  firstName,
  lastName,
  chineseName,
}: Pick<Customer, 'firstName' | 'lastName' | 'chineseName'>) =>
  ['Account holder 戶口持有人', [firstName, lastName, chineseName].filter(Boolean).join(' ')] as const;

const dayIn = (locale: string, day: string) =>
  new Date(day).toLocaleDateString(locale, { year: 'numeric', month: 'long', day: 'numeric', timeZone: 'UTC' });

/** For a message: "5 January 2027". */
export const printedDay = (day: string) => ({ en: dayIn('en-GB', day), zh: dayIn('zh-HK', day) });
