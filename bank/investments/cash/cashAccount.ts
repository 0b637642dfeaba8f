import { Decimal } from 'decimal.js';
import { type Account, accountsOf } from '../../accounts/accounts.ts';
import { findActivity, recordsOf } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, canAfford, heldOn, sum } from '../../activities/ledger.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { fundProceedsOf } from '../../funds/orderBook.ts';
import { worthInHkd } from '../../fx/market.ts';
import type { Currency } from '../../fx/rates.ts';

/** What a sale has brought and the exchange has not paid yet: it buys, but cannot leave the account. */
interface Unsettled {
  accountId: string;
  currency: Currency;
  amount: string;
  soldAt: string;
  settlesAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    unsettledCash: Unsettled[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    InvestmentAccountUpdatedEvent: object;
    InvestmentHoldingsUpdatedEvent: object;
  }
}

const unsettledCashOf = ({ state, clock }: Bank) =>
  state.unsettledCash.filter(({ settlesAt }) => settlesAt > clock.now().toISOString());

export const findCashAccount = (bank: Bank, customerId: string): Account | undefined =>
  accountsOf(bank, customerId, 'investmentCash').find(({ status }) => status === 'ACCOUNT_STATUS_OPEN');

export function cashAccountOf(bank: Bank, customerId: string): Account {
  const account = findCashAccount(bank, customerId);
  if (!account) throw forbidden('investment account');
  return account;
}

export function settleLater(bank: Bank, unsettled: Omit<Unsettled, 'soldAt'>): void {
  const soldAt = bank.clock.now().toISOString();
  bank.state.unsettledCash = [...unsettledCashOf(bank), { ...unsettled, soldAt }];
}

/** Virtual assets are paid at once, so the money that an exchange still owes can't pay for them. */
const isPaidAtOnce = (bank: Bank, activityId: string | undefined) =>
  findActivity(bank, activityId)?.category === 'InvestDigitalAssetTrading';

/** What is left of the proceeds on their way: whatever stocks are bought after a sale are paid with them first. */
function unsettledOn(bank: Bank, accountId: string, currency: Currency): Decimal {
  const sales = unsettledCashOf(bank).filter((one) => one.accountId === accountId && one.currency === currency);
  const [first] = sales;
  if (!first) return new Decimal(0);

  const { postings } = bank.state.ledger;
  const purchases = postings
    .slice(postings.findLastIndex(({ at }) => at < first.soldAt) + 1)
    .filter(({ entries }) => entries.some((entry) => entry.accountId === BankAccounts.markets))
    .filter(({ activityId }) => !isPaidAtOnce(bank, activityId))
    .flatMap(({ at, entries, activityId }) => entries.map((entry) => ({ ...entry, at, activityId })))
    .filter((entry) => entry.accountId === accountId && entry.unit === currency && entry.amount.startsWith('-'))
    // New shares are paid as ordered, and what was not allotted comes back.
    .map(({ at, amount, activityId }) => ({
      at,
      amount: Decimal.add(amount, findActivity(bank, activityId)?.countedElsewhere ?? 0),
    }));
  return [...sales.map(({ soldAt: at, amount }) => ({ at, amount })), ...purchases]
    .sort((a, b) => a.at.localeCompare(b.at))
    .reduce((rest, { amount }) => Decimal.max(rest.plus(amount), 0), new Decimal(0));
}

/** What open orders will pay with the proceeds. New shares may be refused, and their money then comes back. */
function orderedOn(bank: Bank, { id: accountId, customerId }: Account, currency: Currency): Decimal {
  const others = [
    ...recordsOf(bank, customerId).map(({ hold }) => hold?.id),
    ...bank.state.investmentOrders.flatMap(({ activityId, holdId }) => (isPaidAtOnce(bank, activityId) ? holdId : [])),
  ];
  const holds = bank.state.ledger.holds.filter(
    (hold) => hold.accountId === accountId && hold.unit === currency && hold.to === BankAccounts.markets,
  );
  return sum(holds.filter(({ id }) => !others.includes(id)).map(({ amount }) => amount));
}

/** Whether this much may leave an account for another, or for another currency. */
export function mayLeave(bank: Bank, account: Account, currency: Currency, amount: Decimal.Value): boolean {
  // The money goes back if the bank turns the enrolment down.
  if (bank.state.enrolments.some(({ accountId, pending }) => pending && accountId === account.id)) return false;
  const { transferableOut } = cashBalanceOf(bank, account, currency);
  return account.kind === 'investmentCash'
    ? transferableOut.gte(amount)
    : canAfford(bank, account.id, currency, amount);
}

export function cashBalanceOf(bank: Bank, account: Account, currency: Currency) {
  const buyingPower = balanceOf(bank, account.id, currency);
  const held = heldOn(bank, account.id, currency);
  const booked = buyingPower.plus(held);
  const unsettled = Decimal.min(unsettledOn(bank, account.id, currency), booked);
  // What is to be bought is paid with the proceeds first, as it will be then.
  const incomingBlocked = unsettled.isZero() ? unsettled : Decimal.min(unsettled, orderedOn(bank, account, currency));
  // A fund house pays later, and until then it buys nothing.
  const proceeds = fundProceedsOf(bank, account.id, currency);
  const total = booked.plus(proceeds);
  return {
    primaryCurrency: currency,
    balanceCurrency: currency,
    buyingPower,
    transferableOut: Decimal.max(buyingPower.minus(unsettled).plus(incomingBlocked), 0),
    incoming: unsettled.plus(proceeds),
    incomingBlocked,
    defaultBlocked: held.minus(incomingBlocked),
    total,
    hkdEquivalent: worthInHkd(bank, total, currency),
  };
}
