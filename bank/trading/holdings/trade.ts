import { Decimal } from 'decimal.js';
import { type Activity, bookPart, type Description, note } from '../../activities/activities.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Currency } from '../../fx/rates.ts';
import { cashAccountOf, settleLater } from '../../investments/cash/cashAccount.ts';
import { addUnits, removeUnits } from './holdings.ts';

interface Trade {
  customerId: string;
  side: 'BUY' | 'SELL';
  /** The RIC, or a fund's ISIN. */
  ric: string;
  quantity: Decimal.Value;
  /** For one unit. The amount is rounded, and says less of it. */
  price: Decimal.Value;
  currency: Currency;
  /** What the units cost or bring, before fees. */
  amount: Decimal.Value;
  /** Paid on top of a purchase, and out of a sale. */
  fees?: Decimal.Value;
  /** The investment cash account when left out. */
  accountId?: string;
  /** When a sale's cash may leave the account; at once when left out. */
  settlesAt?: string;
}

/** A trade that took place, for gains and statements. */
interface TradeRecord {
  customerId: string;
  side: 'BUY' | 'SELL';
  ric: string;
  quantity: string;
  price: string;
  currency: Currency;
  amount: string;
  fees: string;
  /** What a sale brought beyond what the units had cost, fees apart. */
  gain: string;
  at: string;
}

type TradeFigures = Omit<TradeRecord, 'at' | Figure> & Record<Figure, Decimal.Value>;
type Figure = 'quantity' | 'price' | 'amount' | 'fees' | 'gain';

declare module '../../frame/domain.ts' {
  interface BankState {
    trades: TradeRecord[];
  }
}

/** Books what the customer sees as a purchase or a sale, whichever way the units went. */
export function recordTrade(bank: Bank, { quantity, price, amount, fees, gain, ...trade }: TradeFigures): void {
  bank.state.trades.push({
    ...trade,
    quantity: new Decimal(quantity).toFixed(),
    price: new Decimal(price).toFixed(),
    amount: new Decimal(amount).toFixed(),
    fees: new Decimal(fees).toFixed(),
    gain: new Decimal(gain).toFixed(),
    at: bank.clock.now().toISOString(),
  });
}

/** The cash that a trade moves: what a purchase costs with its fees, or what a sale leaves after them. */
const cashOf = ({ side, amount, fees = 0 }: Pick<Trade, 'side' | 'amount' | 'fees'>): Decimal =>
  side === 'BUY' ? Decimal.add(amount, fees) : Decimal.sub(amount, fees);

/** The record of an order that has not traded yet. `trade` books its parts under it. */
export function noteOrder(bank: Bank, trade: Omit<Trade, 'price'>, description: Description): Activity {
  const account = trade.accountId ?? cashAccountOf(bank, trade.customerId).id;
  const [from, to] = trade.side === 'BUY' ? [account, BankAccounts.markets] : [BankAccounts.markets, account];
  return note(bank, { from, to, unit: trade.currency, amount: cashOf(trade) }, description, 'OPEN_ORDER');
}

/**
 * Moves cash, fees and units together. The caller has checked that both are there, has released its holds, and gives
 * the record that `noteOrder` made, whose status it sets afterwards with `restate`.
 */
export function trade(bank: Bank, order: Trade, activity: Activity): void {
  const { customerId, side, ric, quantity, price, currency, amount, fees = 0, settlesAt } = order;
  const cash = cashOf(order);

  // What is worth less than a cent goes for nothing.
  if (cash.gt(0)) bookPart(bank, activity, cash);
  if (new Decimal(fees).gt(0)) {
    post(bank, { from: BankAccounts.markets, to: BankAccounts.fees, unit: currency, amount: fees });
  }

  let gain = new Decimal(0);
  if (side === 'BUY') addUnits(bank, customerId, ric, quantity, amount, { cause: 'TRADE' });
  else gain = Decimal.sub(amount, removeUnits(bank, customerId, ric, quantity, 'TRADE'));
  if (side === 'SELL' && settlesAt) {
    settleLater(bank, { accountId: activity.toAccountId, currency, amount: cash.toFixed(), settlesAt });
  }

  recordTrade(bank, { customerId, side, ric, quantity, price, currency, amount, fees, gain });
  bank.publish(customerId, 'InvestmentHoldingsUpdatedEvent', {});
}
