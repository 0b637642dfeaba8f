import { Decimal } from 'decimal.js';
import { closeAccount, mainAccountOf, milesAccountId, openAccount } from '../accounts/accounts.ts';
import { book, type Description, EVENT_DELAY, settle } from '../activities/activities.ts';
import { BankAccounts, type Transfer } from '../activities/ledger.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { TimeDepositTransactionType } from '../frame/schema.generated.ts';
import { addDays, HOUR, later, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { restoreNewFunds, spendNewFunds } from './newFunds.ts';
import {
  notifyClosedEarly,
  notifyKept,
  notifyMatured,
  notifyNotOpened,
  notifyOpened,
  notifyRenewed,
  notifyRenewsSoon,
} from './notifications.ts';
import {
  canRenew,
  findProduct,
  type Placement,
  type RewardType,
  type TenorUnit,
  type Terms,
  termsOf,
} from './products.ts';

export type RenewalStrategy = 'NO_RENEWAL' | 'RENEW_PRINCIPAL' | 'RENEW_PRINCIPAL_WITH_INTERESTS';

/** Miles cannot join a principal. */
export const isRenewalOffered = (
  strategy: RenewalStrategy,
  { tenorUnit, rewardType }: Pick<TimeDeposit, 'tenorUnit' | 'rewardType'>,
): boolean =>
  strategy === 'NO_RENEWAL' || (canRenew({ tenorUnit }) && (strategy === 'RENEW_PRINCIPAL' || rewardType === 'CASH'));

export type TimeDeposit = Terms & {
  /** Also the id of the account that holds its principal. */
  readonly id: string;
  readonly customerId: string;
  readonly requestId: string;
  readonly productId: string;
  readonly currencyCode: Currency;
  readonly tenor: number;
  readonly tenorUnit: TenorUnit;
  readonly rewardType: RewardType;
  /** The first day of its first term. A renewal begins another. */
  readonly openedOn: string;
  status: 'PENDING_OPENING' | 'OPENED' | 'PENDING_CLOSURE' | 'CLOSED' | 'REJECTED';
  renewalStrategy: RenewalStrategy;
  /** The day of the renewal that the customer has been told of. */
  remindedOf?: string;
  /** What becomes of an opening or closing that is under way, and when. */
  pending?: Pending;
  /** The latest order to close it early. It has its activity once the money is paid out. */
  closure?: { requestId: string; fee: string; activityId?: string };
};

interface Pending {
  until: string;
  outcome: 'OPENED' | 'REJECTED' | 'CLOSED' | 'KEPT';
}

declare module '../frame/domain.ts' {
  interface BankState {
    timeDeposits: TimeDeposit[];
  }
}

declare module '../frame/events.ts' {
  interface EventPayloads {
    TimeDepositAccountUpdatedEvent: { id: string };
  }
}

export const timeDepositsOf = (bank: Bank, customerId: string) =>
  bank.state.timeDeposits.filter((deposit) => deposit.customerId === customerId);

export function ownTimeDeposit(bank: Bank, customerId: string, id: string): TimeDeposit {
  const deposit = timeDepositsOf(bank, customerId).find((held) => held.id === id);
  if (!deposit) throw forbidden('time deposit');
  return deposit;
}

export const isHeld = ({ status }: TimeDeposit) => status !== 'CLOSED' && status !== 'REJECTED';

const MOST_DEPOSITS = 10;
const DAYS_OF_NOTICE = 7;

export const hasRoomForDeposit = (bank: Bank, customerId: string) =>
  timeDepositsOf(bank, customerId).filter(isHeld).length < MOST_DEPOSITS;

function announce(bank: Bank, { customerId, id }: TimeDeposit) {
  bank.publish(customerId, 'TimeDepositAccountUpdatedEvent', { id }, EVENT_DELAY);
}

function describe(deposit: TimeDeposit, timeDepositTransactionType: TimeDepositTransactionType): Description {
  const isReward = timeDepositTransactionType === 'MATURITY_ACCOUNT_INTEREST';
  return {
    __typename: 'ActivityTimeDepositTransaction',
    timeDepositTransactionType,
    customerId: deposit.customerId,
    originalId: deposit.id,
    category: isReward ? 'Interest' : 'TimeDeposit',
    movement: isReward ? 'CREDIT' : 'OWN_ACCOUNT_TRANSFER',
  };
}

export interface Order extends Placement {
  requestId: string;
  fromAccountId: string;
  renewalStrategy: RenewalStrategy;
  pending?: Pending;
}

/** Moves the money and starts the term. The order has been checked. */
export function placeDeposit(bank: Bank, order: Order): TimeDeposit {
  const { customerId, product, amount, pending } = order;
  const { denomination: currency, tenor, tenorUnit } = product;
  const { id } = openAccount(bank, customerId, [currency], { kind: 'timeDeposit' });
  const deposit: TimeDeposit = {
    ...termsOf(bank, order),
    id,
    customerId,
    requestId: order.requestId,
    productId: product.id,
    currencyCode: currency,
    tenor,
    tenorUnit,
    rewardType: order.rewardType,
    openedOn: bank.clock.today(),
    renewalStrategy: order.renewalStrategy,
    status: pending ? 'PENDING_OPENING' : 'OPENED',
    pending,
  };

  const transfer = { from: order.fromAccountId, to: id, unit: currency, amount };
  book(bank, transfer, describe(deposit, 'INITIAL_TOP_UP'), pending ? 'PENDING' : 'COMPLETED');
  bank.state.timeDeposits.push(deposit);
  if (order.hasNewFundsRate) spendNewFunds(bank, { accountId: id, currency, amount: amount.toFixed() });
  if (!pending) announce(bank, deposit);
  return deposit;
}

function payOut(bank: Bank, deposit: TimeDeposit, transactionType: TimeDepositTransactionType) {
  const activity = book(bank, principalOut(bank, deposit), describe(deposit, transactionType));
  closeAccount(bank, deposit.id);
  deposit.status = 'CLOSED';
  return activity;
}

/** Pays the principal back, without interest or miles, and takes the fee out of it. */
export function closeEarly(bank: Bank, deposit: TimeDeposit): void {
  const { closure, customerId, currencyCode: unit } = deposit;
  const payment = payOut(bank, deposit, 'EARLY_WITHDRAWAL');
  // Once it has been renewed, its new funds have earned their bonus.
  if (deposit.startDay === deposit.openedOn) restoreNewFunds(bank, deposit.id);
  announce(bank, deposit);
  if (!closure) return;

  closure.activityId = payment.id;
  book(
    bank,
    { from: payment.toAccountId, to: BankAccounts.fees, unit, amount: closure.fee },
    {
      __typename: 'ActivityFeeTransaction',
      activityFeeType: 'EARLY_WITHDRAWAL',
      relatedActivityId: payment.id,
      customerId,
      category: 'FeesCharges',
      movement: 'DEBIT',
    },
  );
}

function finishOpening(bank: Bank, deposit: TimeDeposit, status: 'OPENED' | 'REJECTED') {
  const topUp = bank.state.activities.find(({ originalId }) => originalId === deposit.id);
  if (topUp) settle(bank, topUp, status === 'OPENED' ? 'COMPLETED' : 'FAILED');
  deposit.status = status;
  if (status === 'OPENED') return notifyOpened(bank, deposit);
  closeAccount(bank, deposit.id);
  restoreNewFunds(bank, deposit.id);
  notifyNotOpened(bank, deposit);
}

function finishPending(bank: Bank, deposit: TimeDeposit, { outcome }: Pending) {
  deposit.pending = undefined;
  if (outcome === 'CLOSED') {
    closeEarly(bank, deposit);
    notifyClosedEarly(bank, deposit, deposit.closure?.activityId, deposit.closure?.fee);
    return;
  }
  if (outcome === 'KEPT') {
    deposit.status = 'OPENED';
    notifyKept(bank, deposit);
  } else finishOpening(bank, deposit, outcome);
  announce(bank, deposit);
}

/** A deposit whose product has left the rate table is paid out instead of renewed. */
const renewedProductOf = (deposit: TimeDeposit) =>
  deposit.renewalStrategy !== 'NO_RENEWAL' && canRenew(deposit) ? findProduct(deposit.productId) : undefined;

const keepsInterest = (deposit: TimeDeposit) =>
  deposit.renewalStrategy === 'RENEW_PRINCIPAL_WITH_INTERESTS' && renewedProductOf(deposit) !== undefined;

const interestOf = (bank: Bank, deposit: TimeDeposit): Transfer => ({
  from: BankAccounts.interest,
  to: keepsInterest(deposit) ? deposit.id : mainAccountOf(bank, deposit.customerId).id,
  unit: deposit.currencyCode,
  amount: deposit.interestAmount,
});

function payReward(bank: Bank, deposit: TimeDeposit) {
  const description = describe(deposit, 'MATURITY_ACCOUNT_INTEREST');
  const { customerId, zephyrReward: amount } = deposit;
  if (amount) {
    const miles = { from: BankAccounts.interest, to: milesAccountId(customerId), unit: 'ZEPHYR', amount } as const;
    book(bank, miles, { ...description, category: 'Zephyr' });
  }
  const interest = interestOf(bank, deposit);
  if (new Decimal(interest.amount).gt(0)) book(bank, interest, description);
}

const principalOut = (bank: Bank, deposit: TimeDeposit): Transfer => ({
  from: deposit.id,
  to: mainAccountOf(bank, deposit.customerId).id,
  unit: deposit.currencyCode,
  amount: deposit.principalAmount,
});

function mature(bank: Bank, deposit: TimeDeposit) {
  const { customerId, rewardType } = deposit;
  const product = renewedProductOf(deposit);
  payReward(bank, deposit);

  if (product) {
    const amount = Decimal.add(deposit.principalAmount, keepsInterest(deposit) ? deposit.interestAmount : 0);
    Object.assign(deposit, termsOf(bank, { customerId, product, amount, rewardType, hasNewFundsRate: false }));
    notifyRenewed(bank, deposit);
  } else {
    notifyMatured(bank, deposit, payOut(bank, deposit, 'MATURITY_WITHDRAWAL').originalId);
  }
  announce(bank, deposit);
}

/** Once it has renewed, getting the money back costs a fee. */
function remind(bank: Bank, deposit: TimeDeposit) {
  deposit.remindedOf = deposit.maturityDay;
  if (renewedProductOf(deposit)) notifyRenewsSoon(bank, deposit);
}

export function* dueTimeDeposits(bank: Bank): Iterable<DueWork> {
  for (const deposit of bank.state.timeDeposits.filter(isHeld)) {
    const { pending, maturityDay, remindedOf } = deposit;
    if (pending) {
      yield { at: pending.until, run: () => finishPending(bank, deposit, pending) };
      continue;
    }
    if (remindedOf !== maturityDay) {
      yield {
        at: later(startOfDay(addDays(maturityDay, -DAYS_OF_NOTICE)), 9 * HOUR),
        run: () => remind(bank, deposit),
      };
    }
    yield {
      // Whoever joins KivPlus at that midnight renews as a member.
      at: later(startOfDay(maturityDay), 1),
      run: () => mature(bank, deposit),
      moves: () => [interestOf(bank, deposit), ...(renewedProductOf(deposit) ? [] : [principalOut(bank, deposit)])],
    };
  }
}
