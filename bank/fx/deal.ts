/*
 * Checks and books an exchange between two accounts of a customer. `makeDeal` is the way through:
 * it asks `obstacleTo` whether anything is in the way, refuses with a coded error if so, and
 * otherwise adds the bought currency to the main account, books the exchange and announces it. The
 * smaller functions are exported for orders that wait, which need the same checks, wordings and
 * record, and have to follow when one of their accounts ends.
 */
import { Decimal } from 'decimal.js';
import { type Account, AccountStatus, mainAccountOf, ownAccount } from '../accounts/accounts.ts';
import { type Activity, EVENT_DELAY } from '../activities/activities.ts';
import { bookExchange } from '../activities/bookExchange.ts';
import { decimalPlacesOf } from '../activities/ledger.ts';
import { customerFlags } from '../base/flags.ts';
import type { Wording } from '../content/DomainContent.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { followEnrolledBalance } from '../deposits/ramplet.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { ConversionTransactionType, FxValidationStatus } from '../frame/schema.generated.ts';
import { mayLeave } from '../investments/cash/cashAccount.ts';
import { REASONS } from '../notifications/reasons.ts';
import { type Dependent, type Ending, passOn } from '../offboarding/endings.ts';
import type { Pair } from './market.ts';
import { exchangeLimitsOf } from './pricing.ts';
import type { Currency } from './rates.ts';

/**
 * Adds this event to the shared interface, so that `publish` knows its name and payload by type.
 */
declare module '../frame/events.ts' {
  interface EventPayloads {
    FxTransactionEvent: { status: 'ACCEPTED'; type: 'EXCHANGE' | 'INVESTMENT_FUND' };
  }
}

/**
 * `sellAmount` is in `sellCurrency` and includes the fee, and `buyAmount` is in `buyCurrency`.
 */
export interface Deal extends Pair {
  customerId: string;
  fromAccountId: string;
  toAccountId: string;
  sellAmount: Decimal.Value;
  buyAmount: Decimal.Value;
  rate: string;
  /** Part of what is sold. */
  feeAmount?: Decimal.Value;
}

export type Obstacle = Exclude<FxValidationStatus, 'VALID'>;

/**
 * Reasons without an entry, such as `BELOW_MINIMUM` and `INVALID_AMOUNT`, get the general code in
 * `refusalOf`.
 */
const CODES: Record<string, string | undefined> = {
  QUOTE_EXPIRED: 'ERR_FXTRD_002',
  INSUFFICIENT_BALANCE: 'ERR_FXTRD_003',
  ABOVE_MAXIMUM: 'ERR_FXTRD_004',
  MAINTENANCE: 'ERR_FXTRD_005',
  DETAILS_UNCONFIRMED: 'DETAILS_UNCONFIRMED',
  ACCOUNT_NOT_USABLE: 'FORBIDDEN',
};

/** For the message about an exchange that could not be made by itself. */
export function reasonOf(obstacle: Obstacle): Wording {
  switch (obstacle) {
    case 'DETAILS_UNCONFIRMED':
      return REASONS.details;
    case 'INSUFFICIENT_BALANCE':
      return REASONS.funds;
    case 'ACCOUNT_NOT_USABLE':
      return REASONS.account;
    case 'MAINTENANCE':
      return REASONS.unavailable;
    // Amounts that are too small, too large or not bookable share one wording.
    default:
      return REASONS.amount;
  }
}

export const refusalOf = (reason: string) =>
  new BankError(CODES[reason] ?? 'ERR_FXTRD_001', 'Not exchanged.', { reason });

const BUYING_KINDS: readonly Account['kind'][] = ['main', 'goal', 'investmentCash'];
/** New funds can be sold, but nothing joins them later. */
const SELLING_KINDS: typeof BUYING_KINDS = [...BUYING_KINDS, 'bonusInterest'];

/** Only the main account takes on a currency that it does not have yet. */
const canHold = ({ kind, status, currencies }: Account, currency: Currency, kinds: typeof BUYING_KINDS) =>
  status === AccountStatus.Open && kinds.includes(kind) && (kind === 'main' || currencies.includes(currency));

function isBookable(amount: Decimal.Value, currency: Currency) {
  const value = new Decimal(amount);
  // Zeros at the end don't count as decimal places. With two places allowed, 10.50 passes and
  // 10.005 does not.
  return value.gt(0) && value.decimalPlaces() <= decimalPlacesOf(currency);
}

/** What keeps a deal from being made now, if anything. The account of somebody else is refused outright. */
export function obstacleTo(bank: Bank, deal: Deal): Obstacle | undefined {
  const { customerId, sellCurrency, buyCurrency, sellAmount, buyAmount } = deal;
  // Both accounts are looked up before any check, so an account of somebody else is refused even
  // during maintenance.
  const from = ownAccount(bank, customerId, deal.fromAccountId);
  const to = ownAccount(bank, customerId, deal.toAccountId);
  const { minExchangeLimit, maxExchangeLimit } = exchangeLimitsOf(sellCurrency);

  // The first obstacle found is the one reported, so the order decides what the customer reads. An
  // amount above both the maximum and the balance comes back as `ABOVE_MAXIMUM`.
  if (customerFlags(bank, customerId).fx_maintenance) return 'MAINTENANCE';
  if (!mayMoveMoney(bank, customerId)) return 'DETAILS_UNCONFIRMED';
  if (!canHold(from, sellCurrency, SELLING_KINDS) || !canHold(to, buyCurrency, BUYING_KINDS)) {
    return 'ACCOUNT_NOT_USABLE';
  }
  // Both limits are in the sold currency, and an amount equal to either of them is allowed.
  if (minExchangeLimit.gt(sellAmount)) return 'BELOW_MINIMUM';
  if (!isBookable(sellAmount, sellCurrency) || !isBookable(buyAmount, buyCurrency)) return 'INVALID_AMOUNT';
  if (maxExchangeLimit.lt(sellAmount)) return 'ABOVE_MAXIMUM';
  return mayLeave(bank, from, sellCurrency, sellAmount) ? undefined : 'INSUFFICIENT_BALANCE';
}

/** Also for what is bought to invest: it can then go on to the main account, and needn't be sold to leave. */
export function enableBoughtCurrency(bank: Bank, { customerId, buyCurrency }: Deal): void {
  const main = mainAccountOf(bank, customerId);
  // Sets a new list instead of adding to the old one, and does nothing if the currency is there
  // already.
  if (!main.currencies.includes(buyCurrency)) main.currencies = [...main.currencies, buyCurrency];
}

/** What becomes of an order that waits to sell from, or buy into, an account that ends. */
export const dependentOrder = (
  ending: Ending,
  order: Pick<Deal, 'customerId' | 'fromAccountId' | 'toAccountId' | 'sellCurrency' | 'buyCurrency'>,
  end: () => void,
): Dependent => ({
  customerId: order.customerId,
  title: {
    en: `Exchange of ${order.sellCurrency} for ${order.buyCurrency}`,
    zh: `以 ${order.sellCurrency} 兌換 ${order.buyCurrency}`,
  },
  ...passOn(ending, {
    // Changes the waiting order itself, so the caller has to pass the order it keeps and not a
    // copy. Both sides are checked, since either may be the account that ends.
    use(accountId) {
      if (order.fromAccountId === ending.id) order.fromAccountId = accountId;
      if (order.toAccountId === ending.id) order.toAccountId = accountId;
    },
    end,
  }),
});

export const usesAccount = ({ fromAccountId, toAccountId }: Pick<Deal, 'fromAccountId' | 'toAccountId'>, id: string) =>
  fromAccountId === id || toAccountId === id;

/**
 * Where the exchange comes from. These fields go into the record as they are.
 */
type DealOrigin = {
  conversionTransactionType: ConversionTransactionType;
  orderId?: string;
  originalId?: string;
};

/**
 * `toFixed` without an argument writes the full number without rounding or an exponent: 0.0000001
 * and not 1e-7. A deal without a fee is recorded with a fee of 0.
 */
export const exchangeOf = (deal: Deal, origin: DealOrigin) => ({
  ...origin,
  customerId: deal.customerId,
  from: deal.fromAccountId,
  to: deal.toAccountId,
  buyCurrency: deal.buyCurrency,
  sellCurrency: deal.sellCurrency,
  buyAmount: deal.buyAmount,
  sellAmount: new Decimal(deal.sellAmount).toFixed(),
  fxRate: deal.rate,
  feeAmount: new Decimal(deal.feeAmount ?? 0).toFixed(),
});

/**
 * The event goes out after `EVENT_DELAY`, not at the moment of booking.
 */
export const announceDeal = (bank: Bank, { customerId }: Deal) =>
  bank.publish(customerId, 'FxTransactionEvent', { status: 'ACCEPTED', type: 'EXCHANGE' }, EVENT_DELAY);

/** Books both sides and the record in one step, or refuses. */
export function makeDeal(bank: Bank, deal: Deal, origin: DealOrigin): Activity {
  const obstacle = obstacleTo(bank, deal);
  // Thrown before anything is changed, so a refused deal leaves the accounts and their currencies
  // as they were.
  if (obstacle) throw refusalOf(obstacle);
  // Comes before the booking, because `canHold` lets a main account through that does not have the
  // bought currency yet.
  enableBoughtCurrency(bank, deal);
  const activity = bookExchange(bank, exchangeOf(deal, origin));
  // Comes after the booking, so that it finds the balance already reduced by the sale.
  followEnrolledBalance(bank, deal.fromAccountId);
  announceDeal(bank, deal);
  return activity;
}
