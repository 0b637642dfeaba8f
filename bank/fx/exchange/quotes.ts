import { randomUUID } from 'node:crypto';
import { findActivity } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { MIN_AMOUNT, PRODUCTS } from '../../deposits/products.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { RequestFxV2Input } from '../../frame/schema.generated.ts';
import { dayOf, later, SECOND } from '../../frame/time.ts';
import type { Pair } from '../market.ts';
import { type Price, pairOf, priceOf } from '../pricing.ts';

interface Quote extends Pair, Price {
  quoteId: string;
  /** At the price for money that goes into a deposit. */
  isForDeposit: boolean;
  customerId: string;
  expiresAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Those that are not used yet. */
    fxQuotes: Quote[];
  }
}

const SECONDS_TO_SHOW = 30;
const SECONDS_TO_ARRIVE = 10;

const liveQuotes = (bank: Bank) =>
  bank.state.fxQuotes.filter(({ expiresAt }) => expiresAt > bank.clock.now().toISOString());

/** The price for a deposit is next to the mid rate, so there is none for the way back. */
const fundsDeposit = ({ sellCurrency, buyCurrency }: Pair) =>
  sellCurrency === 'HKD' && PRODUCTS.some(({ denomination }) => denomination === buyCurrency);

/** What was bought for a deposit and would make one still. Until then there is no more at that price. */
function hasUndepositedMoney(bank: Bank, customerId: string, { buyCurrency }: Pair): boolean {
  const { state } = bank;
  const isOwn = (record: { customerId: string }) => record.customerId === customerId;
  const orders = state.fxOrders.filter((order) => isOwn(order) && order.buyCurrency === buyCurrency);
  const isRejected = (activityId: string) => findActivity(bank, activityId)?.status === 'FAILED';
  const bought = orders.filter(({ depositPricedAt, activityId }) => depositPricedAt && !isRejected(activityId));
  const first = bought[0]?.depositPricedAt;
  if (!first) return false;
  const placed = state.timeDeposits.filter(
    (deposit) =>
      isOwn(deposit) &&
      deposit.currencyCode === buyCurrency &&
      deposit.openedOn >= dayOf(first) &&
      deposit.status !== 'REJECTED',
  );
  const left = sum(bought.map(({ buyAmount }) => buyAmount)).minus(sum(placed.map((each) => each.principalAmount)));
  return left.gte(MIN_AMOUNT);
}

export function giveQuote(context: Context, input: Omit<RequestFxV2Input, 'quoteType'>) {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  const pair = pairOf(input);
  const mayFundDeposit = fundsDeposit(pair) && !hasUndepositedMoney(bank, customerId, pair);
  const terms = mayFundDeposit ? input : { pricingMode: input.pricingMode, fee: 'STANDARD' };
  const validFrom = bank.clock.now().toISOString();
  const quote = {
    ...pair,
    ...priceOf(bank, customerId, pair, terms),
    ...(terms.fee === 'TIME_DEPOSIT' && { fee: '0' }),
    quoteId: randomUUID(),
    isForDeposit: mayFundDeposit && (input.fee === 'TIME_DEPOSIT' || input.markupCategory === 'TIME_DEPOSIT'),
    customerId,
    validFrom,
    expiresAt: later(validFrom, (SECONDS_TO_SHOW + SECONDS_TO_ARRIVE) * SECOND),
    secondsToShow: SECONDS_TO_SHOW,
  };
  bank.state.fxQuotes = [...liveQuotes(bank), quote];
  return quote;
}

export const findQuote = (bank: Bank, customerId: string, quoteId: string) =>
  liveQuotes(bank).find((quote) => quote.quoteId === quoteId && quote.customerId === customerId);

/** One at the price for a deposit takes along all others like it: what it buys must be deposited first. */
export function spendQuote(bank: Bank, spent: Quote): void {
  const isSpentToo = ({ isForDeposit, customerId, buyCurrency }: Quote) =>
    isForDeposit && spent.isForDeposit && customerId === spent.customerId && buyCurrency === spent.buyCurrency;
  bank.state.fxQuotes = bank.state.fxQuotes.filter((quote) => quote !== spent && !isSpentToo(quote));
}
