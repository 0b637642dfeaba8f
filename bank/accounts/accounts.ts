import { randomUUID } from 'node:crypto';
import type { Decimal } from 'decimal.js';
import { balanceOf, heldOn, sum } from '../activities/ledger.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { worthInHkd } from '../fx/market.ts';
import type { Currency } from '../fx/rates.ts';

export const AccountStatus = {
  Open: 'ACCOUNT_STATUS_OPEN',
  Pending: 'ACCOUNT_STATUS_PENDING',
  PendingClosure: 'ACCOUNT_STATUS_PENDING_CLOSURE',
  Closed: 'ACCOUNT_STATUS_CLOSE',
} as const;
export type AccountStatus = (typeof AccountStatus)[keyof typeof AccountStatus];

export interface Goal {
  name: string;
  /** Oldest first. A statement names the goal as it was called then. */
  formerNames?: { readonly name: string; readonly until: string }[];
  backgroundPattern: string;
  targetAmount?: string;
  goalEndDate?: string;
  /** Below `/static/`. */
  photo?: string;
  /** When a pending opening or closing takes effect. */
  settlesAt?: string;
  /** The request that opened it. */
  requestId?: string;
  /** Its pending opening will fail. */
  isRejected?: boolean;
}

type Details =
  | { kind: 'main'; accountNumber: string }
  | ({ kind: 'goal' } & Goal)
  | { kind: 'bonusInterest'; campaignEnrolmentId: string }
  | { kind: 'locked' | 'timeDeposit' | 'investmentCash' };

export type AccountKind = Details['kind'];

/** Every place where a customer holds money, whichever domain runs it. Its id is the ledger's. */
export type Account = Details & {
  readonly id: string;
  readonly customerId: string;
  status: AccountStatus;
  closedAt?: string;
  currencies: Currency[];
  /** What the current month has earned and was paid before its end. */
  interestPaidEarly?: Partial<Record<Currency, string>>;
};

declare module '../frame/domain.ts' {
  interface BankState {
    accounts: Account[];
  }
}

export function openAccount(bank: Bank, customerId: string, currencies: Currency[], details: Details): Account {
  const account: Account = { ...details, id: randomUUID(), customerId, status: AccountStatus.Open, currencies };
  bank.state.accounts.push(account);
  return account;
}

export function openMainAccount(bank: Bank, customerId: string, currencies: Currency[] = ['HKD']) {
  const count = bank.state.accounts.filter(({ kind }) => kind === 'main').length;
  const accountNumber = String(204_815_307 + count * 1_019);
  return openAccount(bank, customerId, currencies, { kind: 'main', accountNumber });
}

export function closeAccount(bank: Bank, accountId: string): void {
  const account = bank.state.accounts.find(({ id }) => id === accountId);
  if (account) Object.assign(account, { status: AccountStatus.Closed, closedAt: bank.clock.now().toISOString() });
}

export const accountsOf = (bank: Bank, customerId: string, kind?: AccountKind): Account[] =>
  bank.state.accounts.filter((account) => account.customerId === customerId && (!kind || account.kind === kind));

export const findMainAccount = (bank: Bank, customerId: string) => accountsOf(bank, customerId, 'main')[0];

export function mainAccountOf(bank: Bank, customerId: string): Account {
  const account = findMainAccount(bank, customerId);
  if (!account) throw forbidden('main account');
  return account;
}

export function ownAccount(bank: Bank, customerId: string, accountId: string): Account {
  const account = accountsOf(bank, customerId).find(({ id }) => id === accountId);
  if (!account) throw forbidden('account');
  return account;
}

/** For an order: another phone may have closed the goal that it names, which no other input can put right. */
export function ownOpenAccount(bank: Bank, customerId: string, accountId: string): Account {
  const account = ownAccount(bank, customerId, accountId);
  if (account.status !== AccountStatus.Open) throw forbidden('account');
  return account;
}

/** The accounts that a customer pays from and earns the ordinary interest on. */
export const isDepositAccount = ({ kind }: Account) => kind === 'main' || kind === 'goal';

export const findDepositAccount = (bank: Bank, accountId: string) =>
  bank.state.accounts.find((account) => account.id === accountId && isDepositAccount(account));

export const milesAccountId = (customerId: string) => `miles:${customerId}`;

/** Of Lumen points. */
export const pointsAccountId = (customerId: string) => `points:${customerId}`;

/** Cash that waits for an order to trade is still invested. */
const worthOf = (bank: Bank, { id, kind }: Account, currency: Currency) =>
  balanceOf(bank, id, currency).plus(kind === 'investmentCash' ? heldOn(bank, id, currency) : 0);

export const totalInHkd = (bank: Bank, accounts: readonly Account[]): Decimal =>
  sum(
    accounts.flatMap((account) =>
      account.currencies.map((currency) => worthInHkd(bank, worthOf(bank, account, currency), currency)),
    ),
  );

/** All of a customer's money but what is invested. */
export const savingsOf = (bank: Bank, customerId: string) =>
  accountsOf(bank, customerId).filter(({ kind }) => kind !== 'investmentCash');
