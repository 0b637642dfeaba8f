import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { settled } from '../../frame/rounding.ts';
import type { InvestmentOrderDirection } from '../../frame/schema.generated.ts';
import type { Instrument } from '../../investments/instruments/catalogue.ts';
import { type Tier, tradingFeeOf } from '../../investments/tiers/tierFees.ts';

export interface Fee {
  name: string;
  amount: string;
}

interface Trade {
  instrument: Instrument;
  direction: InvestmentOrderDirection;
  quantity: Decimal;
  amount: Decimal;
  agreedTier?: Tier;
}

/** Of an order's value; the trading activity fee is for each share. */
export const LEVIES = {
  STAMP_DUTY: '0.001',
  TRANSACTION_LEVY: '0.0000285',
  TRADING_FEE: '0.0000565',
  SETTLEMENT_FEE: '0.000042',
  SEC_FEE: '0.0000278',
  TRADING_ACTIVITY_FEE: '0.000166',
} as const;

/** For one order, in US dollars. */
export const MAX_TRADING_ACTIVITY_FEE = '8.30';

/** Duties and levies of the market, on top of the bank's own fee. */
function leviesOn({ instrument, direction, quantity, amount }: Trade): Record<string, Decimal> {
  if (instrument.market === 'HK') {
    return {
      // A whole dollar for every thousand begun; exchange-traded funds are exempt.
      ...(instrument.kind === 'stock' && { STAMP_DUTY: amount.times(LEVIES.STAMP_DUTY).ceil() }),
      TRANSACTION_LEVY: settled(amount.times(LEVIES.TRANSACTION_LEVY)),
      TRADING_FEE: settled(amount.times(LEVIES.TRADING_FEE)),
      SETTLEMENT_FEE: settled(amount.times(LEVIES.SETTLEMENT_FEE)),
    };
  }
  if (instrument.market === 'US' && direction === 'SELL') {
    return {
      SEC_FEE: Decimal.max(settled(amount.times(LEVIES.SEC_FEE)), '0.01'),
      TRADING_ACTIVITY_FEE: settled(quantity.times(LEVIES.TRADING_ACTIVITY_FEE)).clamp(
        '0.01',
        MAX_TRADING_ACTIVITY_FEE,
      ),
    };
  }
  return {};
}

/** The one table for the offer, the confirmation and the booking. */
export function feesOn(bank: Bank, customerId: string, trade: Trade): Fee[] {
  const { instrument, direction, quantity, amount, agreedTier } = trade;
  const commission = tradingFeeOf(bank, customerId, { market: instrument.market, quantity, amount, agreedTier });
  // A small sale still brings a cent. The market's levies come first.
  let room = direction === 'SELL' ? Decimal.max(amount.minus('0.01'), 0) : new Decimal(Number.POSITIVE_INFINITY);
  const charge = (fee: Decimal) => {
    const taken = Decimal.min(fee, room);
    room = room.minus(taken);
    return taken;
  };
  const levies = Object.entries(leviesOn(trade)).map(([name, fee]) => ({ name, amount: charge(fee).toFixed() }));
  return [{ name: 'KIV_COMMISSION', amount: charge(commission).toFixed() }, ...levies];
}

/** What is charged already stays so, even if the customer's fees have fallen since. */
export const notBelow = (charged: readonly Fee[], fees: readonly Fee[]): Fee[] =>
  fees.map(({ name, amount }) => {
    const paid = charged.find((fee) => fee.name === name)?.amount ?? 0;
    return { name, amount: Decimal.max(amount, paid).toFixed() };
  });

export const totalOfFees = (fees: readonly Fee[]): Decimal => sum(fees.map(({ amount }) => amount));
