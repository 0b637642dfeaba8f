import { Decimal } from 'decimal.js';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { later, SECOND } from '../../frame/time.ts';
import { mayRaiseLimit } from '../../loans/borrowing/mayBorrow.ts';
import {
  announceCreditChange,
  type CreditAccount,
  changeCreditLimit,
  isLive,
  unusedLimitOf,
} from '../creditAccounts.ts';
import { notifyLimitKept } from '../notifications.ts';

declare module '../creditAccounts.ts' {
  interface CreditAccount {
    /** The highest limit that the customer may set, where that is above the limit. */
    approvedLimit?: string;
    requestedLimit?: { amount: string; at: string };
  }
}

const STEP = 1000;
const LEAST_LIMIT = 5000;
const CHANGE_TIME = 2 * SECOND;

export const limitRefused = () => new BankError('ERR_LEND_LIMIT_001', 'This credit limit cannot be set.');

export const approvedLimitOf = (account: CreditAccount) => Decimal.max(account.creditLimit, account.approvedLimit ?? 0);

export function limitRangeOf(bank: Bank, account: CreditAccount) {
  const inUse = Decimal.sub(account.creditLimit, unusedLimitOf(bank, account)).toNearest(STEP, Decimal.ROUND_UP);
  return {
    min: Decimal.min(Decimal.max(inUse, LEAST_LIMIT), account.creditLimit),
    max: mayRaiseLimit(bank, account.customerId) ? approvedLimitOf(account) : new Decimal(account.creditLimit),
    step: STEP,
  };
}

export const isWholeStep = (amount: Decimal) => amount.mod(STEP).isZero();

function isInRange(bank: Bank, account: CreditAccount, amount: Decimal) {
  const { min, max } = limitRangeOf(bank, account);
  return amount.gte(min) && amount.lte(max) && isWholeStep(amount);
}

/** Asks the customer to confirm a higher limit, last of all. */
export type ConfirmLimit = (limit: Decimal) => void;

export function requestLimit(bank: Bank, account: CreditAccount, amount: Decimal, confirm: ConfirmLimit): void {
  if (!isInRange(bank, account, amount)) throw limitRefused();
  if (amount.gt(account.creditLimit)) confirm(amount);
  account.requestedLimit = { amount: amount.toFixed(), at: later(bank.clock.now(), CHANGE_TIME) };
}

/** Whatever was approved stays approved, so that a limit that was lowered can be raised again. */
export function setLimit(bank: Bank, account: CreditAccount, amount: Decimal.Value): void {
  account.approvedLimit = approvedLimitOf(account).toFixed();
  account.requestedLimit = undefined;
  changeCreditLimit(bank, account, amount);
}

/** Raises the limit, or only what it may be raised to while the customer keeps it lower or may get no more credit. */
export function grantLimit(bank: Bank, account: CreditAccount, amount: Decimal.Value): void {
  const isLowered = approvedLimitOf(account).gt(account.creditLimit);
  account.approvedLimit = Decimal.max(approvedLimitOf(account), amount).toFixed();
  if (isLowered || !mayRaiseLimit(bank, account.customerId)) announceCreditChange(bank, account.customerId);
  else changeCreditLimit(bank, account, account.approvedLimit);
}

function carryOut(bank: Bank, account: CreditAccount, amount: string) {
  account.requestedLimit = undefined;
  if (!isLive(account)) return;
  if (isInRange(bank, account, new Decimal(amount))) setLimit(bank, account, amount);
  else notifyLimitKept(bank, account);
}

export function* dueLimits(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.creditAccounts) {
    const request = account.requestedLimit;
    if (request) yield { at: request.at, run: () => carryOut(bank, account, request.amount) };
  }
}
