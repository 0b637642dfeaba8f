import { randomUUID } from 'node:crypto';
import { currentCustomer } from '../../customer/customer.ts';
import { PRODUCTS } from '../../deposits/products.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { RequestFxV2Input } from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import type { Pair } from '../market.ts';
import { type Price, pairOf, priceOf } from '../pricing.ts';

interface Quote extends Pair, Price {
  quoteId: string;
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

export function giveQuote(context: Context, input: Omit<RequestFxV2Input, 'quoteType'>) {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  const pair = pairOf(input);
  const terms = fundsDeposit(pair) ? input : { pricingMode: input.pricingMode, fee: 'STANDARD' };
  const validFrom = bank.clock.now().toISOString();
  const quote = {
    ...pair,
    ...priceOf(bank, customerId, pair, terms),
    ...(terms.fee === 'TIME_DEPOSIT' && { fee: '0' }),
    quoteId: randomUUID(),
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

export function spendQuote(bank: Bank, quoteId: string): void {
  bank.state.fxQuotes = bank.state.fxQuotes.filter((quote) => quote.quoteId !== quoteId);
}
