import { Decimal } from 'decimal.js';
import { decimalPlacesOf, type Unit } from '../activities/ledger.ts';
import type { Customer } from '../customer/customer.ts';

export const printedAmount = (amount: Decimal.Value, unit: Unit): string =>
  new Decimal(amount).toFixed(decimalPlacesOf(unit)).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

export const printedMoney = (amount: Decimal.Value, unit: Unit) => `${printedAmount(amount, unit)} ${unit}`;

export const holderFact = ({ firstName, lastName, chineseName }: Customer) =>
  ['Account holder 戶口持有人', [firstName, lastName, chineseName].filter(Boolean).join(' ')] as const;
