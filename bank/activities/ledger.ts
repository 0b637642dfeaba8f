import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { Currency } from '../fx/rates.ts';
import { movementsSince, runningBalance } from './runningBalances.ts';

export type Unit = Currency | 'ZEPHYR' | 'LUMEN_POINTS';

/** The other side of what customers hold. These accounts may go below zero. */
export const BankAccounts = {
  otherBanks: 'bank:other-banks',
  merchants: 'bank:merchants',
  interest: 'bank:interest',
  fees: 'bank:fees',
  rewards: 'bank:rewards',
  exchange: 'bank:exchange',
  /** Exchanges, fund houses and whoever else is on the other side of an investment. */
  markets: 'bank:markets',
} as const;

/** A credit account is in debt by nature; its own domain holds it to its limit. */
export const CREDIT_ACCOUNT_PREFIX = 'credit:';

export interface Entry {
  readonly accountId: string;
  readonly unit: Unit;
  /** A decimal as text; negative takes money out of the account. */
  readonly amount: string;
}

export interface Posting {
  readonly at: string;
  /** The record that it stands behind, if there is just one. */
  readonly activityId?: string;
  readonly entries: readonly Entry[];
}

export interface Transfer {
  readonly from: string;
  readonly to: string;
  readonly unit: Unit;
  readonly amount: Decimal.Value;
}

interface Hold extends Entry {
  readonly id: string;
  /** The account that it waits for, if that is known. */
  readonly to?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    ledger: { postings: Posting[]; holds: Hold[] };
  }
}

export const sum = (amounts: readonly Decimal.Value[]): Decimal =>
  amounts.reduce<Decimal>((total, amount) => total.plus(amount), new Decimal(0));

export const decimalPlacesOf = (unit: Unit) => (unit === 'JPY' || unit === 'ZEPHYR' || unit === 'LUMEN_POINTS' ? 0 : 2);

const totalOf = (entries: readonly Entry[]) => sum(entries.map(({ amount }) => amount));

/** What each posting did to an account, the oldest first. */
export const movementsOf = (bank: Bank, accountId: string, unit: Unit, from = '') =>
  movementsSince(bank.state.ledger.postings, accountId, unit, from);

/** What could only be booked once an account had the money is booked right after this, never before. */
export const lastMovementAt = (bank: Bank, accountId: string, unit: Unit) =>
  runningBalance(bank.state.ledger.postings, accountId, unit).movements.at(-1)?.at;

/** Of the payments that make up an account's balance, the first, and who outside has made it. */
export function firstArrivalIn(bank: Bank, accountId: string, unit: Unit) {
  const { postings } = bank.state.ledger;
  let rest = balanceOf(bank, accountId, unit);
  for (let index = postings.length - 1; index >= 0; index -= 1) {
    const entries = postings[index]?.entries ?? [];
    const arrival = entries.find((entry) => entry.accountId === accountId && entry.unit === unit);
    if (!arrival || arrival.amount.startsWith('-')) continue;
    if (rest.gt(arrival.amount)) rest = rest.minus(arrival.amount);
    else return { amount: rest, sender: entries.find((entry) => entry.accountId.startsWith('bank:'))?.accountId };
  }
  return undefined;
}

/** All that is set aside, or only what waits for another account. */
export const heldOn = (bank: Bank, accountId: string, unit: Unit, to?: string): Decimal =>
  totalOf(
    bank.state.ledger.holds.filter(
      (hold) => hold.accountId === accountId && hold.unit === unit && (!to || hold.to === to),
    ),
  );

/** What all postings together have made of an account. */
export const totalOn = (bank: Bank, accountId: string, unit: Unit): Decimal =>
  runningBalance(bank.state.ledger.postings, accountId, unit).total;

/** Postings less holds. */
export const balanceOf = (bank: Bank, accountId: string, unit: Unit): Decimal =>
  runningBalance(bank.state.ledger.postings, accountId, unit).total.minus(heldOn(bank, accountId, unit));

export const canAfford = (bank: Bank, accountId: string, unit: Unit, amount: Decimal.Value) =>
  accountId.startsWith('bank:') ||
  accountId.startsWith(CREDIT_ACCOUNT_PREFIX) ||
  balanceOf(bank, accountId, unit).gte(amount);

// Callers refuse with their own codes first; this is the last line of defence.
function checkDebit(bank: Bank, { from, unit, amount }: Omit<Transfer, 'to'>): Decimal {
  const value = new Decimal(amount);
  if (!value.isFinite() || value.lte(0) || value.decimalPlaces() > decimalPlacesOf(unit)) {
    throw new Error(`The ledger cannot book ${unit} ${value}.`);
  }
  if (!canAfford(bank, from, unit, value)) throw new Error(`${from} lacks ${unit} ${value}.`);
  return value;
}

/** The only way to write the ledger: two entries that sum to zero. Nothing is ever edited. */
export function post(bank: Bank, transfer: Transfer, activityId?: string): void {
  const { from, to, unit } = transfer;
  const amount = checkDebit(bank, transfer);
  bank.state.ledger.postings.push({
    at: bank.clock.now().toISOString(),
    activityId,
    entries: [
      { accountId: from, unit, amount: amount.negated().toFixed() },
      { accountId: to, unit, amount: amount.toFixed() },
    ],
  });
}

/** Sets money aside for a payment that is not booked yet, and gives the hold's id. */
export function placeHold(bank: Bank, debit: Omit<Transfer, 'to'> & Partial<Transfer>): string {
  const amount = checkDebit(bank, debit).toFixed();
  const id = randomUUID();
  bank.state.ledger.holds.push({ id, accountId: debit.from, unit: debit.unit, amount, to: debit.to });
  return id;
}

export function releaseHold(bank: Bank, holdId: string): void {
  const { ledger } = bank.state;
  ledger.holds = ledger.holds.filter(({ id }) => id !== holdId);
}
