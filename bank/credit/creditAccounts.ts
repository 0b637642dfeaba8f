import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { balanceOf, CREDIT_ACCOUNT_PREFIX, sum } from '../activities/ledger.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { AccountStatus } from '../frame/schema.generated.ts';
import { dayOf, firstOfMonth } from '../frame/time.ts';

export type DatedAmount = { at: string; amount: string };

export interface CreditAccount {
  /** Also the ledger's, where the balance is what is owed, below zero. */
  readonly id: string;
  readonly customerId: string;
  status: AccountStatus;
  creditLimit: string;
  currentDpd: number;
  /** What was sent by FPS free of charge, by the first day of the month. */
  fpsUsage: Record<string, string>;
  /** The free allowance is withheld under a promotional fee, until the customer has spent enough by card. */
  isFpsThresholdLocked: boolean;
  isDrp: boolean;
  /** What each loan still takes of the limit, by the loan's id. */
  loanHolds: Record<string, string>;
  /** What the minimum payment asks for in full besides fees: instalments, interest and arrears. */
  dueInFull: DatedAmount[];
  /** Debt of these payments that was moved into loans. No statement had asked for its `unbilled` part yet. */
  splits: (DatedAmount & { unbilled: string; paymentIds: readonly string[] })[];
  /** A missed minimum payment. What comes in after `at` pays it off. */
  arrears?: DatedAmount & { firstMissedDay: string };
  /** When a pending closure takes effect. */
  closesAt?: string;
  closedAt?: string;
  isSlowToClose?: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    creditAccounts: CreditAccount[];
  }
  interface Sources {
    CreditAccount: CreditAccount;
  }
}

declare module '../frame/events.ts' {
  interface EventPayloads {
    CreditAccountMetadataUpdatedEvent: Record<string, never>;
  }
}

export const BLOCKED_ABOVE_DPD = 13;
export const FPS_TERMS = { chargeRate: '0.01', fixedFee: '5', monthlyFree: '10000' };

/** The month's free transfers and the wait after a request for more count for the customer, whichever line they use. */
export function openCreditAccount(bank: Bank, customerId: string, creditLimit: string): CreditAccount {
  const earlier = findCreditAccount(bank, customerId);
  const account: CreditAccount = {
    id: CREDIT_ACCOUNT_PREFIX + randomUUID(),
    customerId,
    status: 'ACCOUNT_STATUS_OPEN',
    creditLimit,
    currentDpd: 0,
    fpsUsage: { ...earlier?.fpsUsage },
    isFpsThresholdLocked: earlier?.isFpsThresholdLocked ?? false,
    increaseApplications: earlier?.increaseApplications?.filter(({ status }) => status !== 'VERIFY'),
    isDrp: false,
    loanHolds: {},
    dueInFull: [],
    splits: [],
  };
  bank.state.creditAccounts.push(account);
  return account;
}

/** Newest first. The history and statements of a closed one stay, also beside a new one. */
export const creditAccountsOf = (bank: Bank, customerId: string) =>
  bank.state.creditAccounts.filter((account) => account.customerId === customerId).reverse();

export const findCreditAccount = (bank: Bank, customerId: string) => creditAccountsOf(bank, customerId)[0];

/** Whatever tells of the past asks for the line that a record names. */
export const findCreditAccountAt = (bank: Bank, customerId: string, accountId: string) =>
  creditAccountsOf(bank, customerId).find(({ id }) => id === accountId);

export const isLive = ({ status }: CreditAccount) => status !== 'ACCOUNT_STATUS_CLOSE';

export function findLiveCreditAccount(bank: Bank, customerId: string): CreditAccount | undefined {
  const account = findCreditAccount(bank, customerId);
  return account && isLive(account) ? account : undefined;
}

/** Refuses a customer who has none, and an id that is not theirs. */
export function ownCreditAccount(bank: Bank, customerId: string, accountId?: string): CreditAccount {
  const account = findLiveCreditAccount(bank, customerId);
  if (!account || (accountId !== undefined && account.id !== accountId)) throw forbidden('credit account');
  return account;
}

export function announceCreditChange(bank: Bank, customerId: string): void {
  bank.publish(customerId, 'CreditAccountMetadataUpdatedEvent', {});
}

export function changeCreditLimit(bank: Bank, account: CreditAccount, creditLimit: Decimal.Value): void {
  account.creditLimit = new Decimal(creditLimit).toFixed();
  announceCreditChange(bank, account.customerId);
}

/** Without what loans have not billed yet. */
export const owedOn = (bank: Bank, { id }: CreditAccount): Decimal =>
  Decimal.max(0, Decimal.sub(0, balanceOf(bank, id, 'HKD')));

/** The customer's own money on the line. */
export const positiveBalanceOf = (bank: Bank, { id }: CreditAccount): Decimal =>
  Decimal.max(0, balanceOf(bank, id, 'HKD'));

/** Part of all that the customer owns, wherever that is counted. */
export function ownMoneyOnCredit(bank: Bank, customerId: string): Decimal {
  const account = findLiveCreditAccount(bank, customerId);
  return account ? positiveBalanceOf(bank, account) : new Decimal(0);
}

export const heldByLoans = ({ loanHolds }: CreditAccount): Decimal => sum(Object.values(loanHolds));

export const availableCredit = (bank: Bank, account: CreditAccount): Decimal =>
  balanceOf(bank, account.id, 'HKD').plus(account.creditLimit).minus(heldByLoans(account));

/** What can be borrowed of the limit. The customer's own money can leave the line at any time, so it adds nothing. */
export const unusedLimitOf = (bank: Bank, account: CreditAccount): Decimal =>
  availableCredit(bank, account).minus(positiveBalanceOf(bank, account));

/** A repayment is overdue for so long that nothing can be spent until it is made. */
export const isOnHold = ({ currentDpd }: CreditAccount) => currentDpd > BLOCKED_ABOVE_DPD;

export const maySpend = (account: CreditAccount) => account.status === 'ACCOUNT_STATUS_OPEN' && !isOnHold(account);

/** What the customer can pay with the line now. Whatever they order is checked against it. */
export const roomOn = (bank: Bank, account: CreditAccount): Decimal =>
  maySpend(account) ? Decimal.max(0, availableCredit(bank, account)) : new Decimal(0);

export function fpsTermsOf(bank: Bank, account: CreditAccount) {
  return {
    chargeRate: FPS_TERMS.chargeRate,
    fixedFee: FPS_TERMS.fixedFee,
    monthlyFreeOfChargeTransferLimit: account.isFpsThresholdLocked ? '0' : FPS_TERMS.monthlyFree,
    accumulatedAmountTransferredThisMonth: account.fpsUsage[firstOfMonth(bank.clock.today())] ?? '0',
    hasThreshold: !account.isFpsThresholdLocked,
    promotional: account.isFpsThresholdLocked,
  };
}

/** The part of a transfer that the month's free allowance covers. */
export function freeFpsPartOf(bank: Bank, account: CreditAccount, amount: Decimal.Value): Decimal {
  const terms = fpsTermsOf(bank, account);
  const free = Decimal.sub(terms.monthlyFreeOfChargeTransferLimit, terms.accumulatedAmountTransferredThisMonth);
  return Decimal.min(amount, Decimal.max(free, 0));
}

/** Charged on the rest. */
export function fpsFeeOf(bank: Bank, account: CreditAccount, amount: Decimal): Decimal {
  const charged = amount.minus(freeFpsPartOf(bank, account, amount));
  if (charged.lte(0)) return new Decimal(0);
  return Decimal.max(FPS_TERMS.fixedFee, charged.times(FPS_TERMS.chargeRate).toDecimalPlaces(2, Decimal.ROUND_DOWN));
}

/** A negative amount gives the allowance back. */
export function countFpsUsage(account: CreditAccount, at: Date | string, amount: Decimal.Value): void {
  const month = firstOfMonth(dayOf(at));
  account.fpsUsage[month] = Decimal.add(account.fpsUsage[month] ?? 0, amount).toFixed();
}
