import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { hardCaseOf } from '../activities/hardCases.ts';
import { decimalPlacesOf } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { RemitQuoteInput } from '../frame/schema.generated.ts';
import { HOUR, later, SECOND } from '../frame/time.ts';
import { refusal } from '../payments/refusal.ts';
import { priceRemittance, type RemitPrice, type Terms } from './pricing.ts';
import { remitRefusal } from './refusal.ts';

interface RemitQuote extends RemitPrice {
  readonly quoteId: string;
  readonly customerId: string;
  readonly recipientId?: string | null;
  readonly terms: Terms;
  readonly createdAt: string;
  readonly expirationTime: string;
  isUsed: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    remitQuotes: RemitQuote[];
  }
}

const LIFETIME = 65 * SECOND;
/** A quote that has run out still opens forms, which take longer to fill in. */
const KEPT_FOR = 2 * HOUR;

export function termsOf({ sourceCurrency, targetCurrency, sourceAmount, targetAmount }: RemitQuoteInput): Terms {
  const amount = sourceAmount ?? targetAmount;
  const places = decimalPlacesOf(sourceAmount ? sourceCurrency : targetCurrency);
  const isPair = sourceCurrency !== targetCurrency && targetCurrency !== 'HKD';
  if (!isPair || (sourceAmount && targetAmount) || !amount?.gt(0) || amount.decimalPlaces() > places)
    throw refusal('Invalid');
  return { sourceCurrency, targetCurrency, side: sourceAmount ? 'source' : 'target', amount: amount.toFixed() };
}

export function addQuote(bank: Bank, customerId: string, terms: Terms, recipientId?: string | null): RemitQuote {
  if (hardCaseOf(new Decimal(terms.amount)).refusal === 'known') throw remitRefusal('NoQuote');
  const createdAt = bank.clock.now().toISOString();
  const quote = {
    ...priceRemittance(bank, customerId, terms),
    quoteId: randomUUID(),
    customerId,
    recipientId,
    terms,
    createdAt,
    expirationTime: later(createdAt, LIFETIME),
    isUsed: false,
  };
  bank.state.remitQuotes = [
    ...bank.state.remitQuotes.filter((earlier) => later(earlier.createdAt, KEPT_FOR) > createdAt),
    quote,
  ];
  return quote;
}

export const findQuote = (bank: Bank, customerId: string, quoteId: string) =>
  bank.state.remitQuotes.find((quote) => quote.quoteId === quoteId && quote.customerId === customerId);

export function ownQuote(bank: Bank, customerId: string, quoteId: string): RemitQuote {
  const quote = findQuote(bank, customerId, quoteId);
  if (!quote) throw remitRefusal('QuoteExpired');
  return quote;
}

export function liveQuote(
  bank: Bank,
  customerId: string,
  { quoteId, recipientId }: { quoteId: string; recipientId: string },
): RemitQuote {
  const quote = ownQuote(bank, customerId, quoteId);
  const hasRunOut = quote.expirationTime <= bank.clock.now().toISOString();
  if (hasRunOut || quote.isUsed || quote.recipientId !== recipientId) throw remitRefusal('QuoteExpired');
  return quote;
}
