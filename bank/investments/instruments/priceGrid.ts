import { Decimal } from 'decimal.js';
import type { Instrument } from './catalogue.ts';

/** Prices from `from` up to, but not including, `to` stand on whole multiples of `interval`. */
export interface SpreadBand {
  readonly from: string;
  readonly to: string;
  readonly interval: string;
  /** The step down from exactly `from`; 0 where there is nothing below. */
  readonly previousInterval: string;
}

type Edge = readonly [from: string, interval: string];

const bandsOf = (edges: readonly Edge[], end: string): readonly SpreadBand[] =>
  edges.map(([from, interval], index) => ({
    from,
    to: edges[index + 1]?.[0] ?? end,
    interval,
    previousInterval: edges[index - 1]?.[1] ?? '0',
  }));

const ORDINARY: readonly Edge[] = [
  ['0.01', '0.001'],
  ['0.25', '0.005'],
  ['0.5', '0.01'],
  ['10', '0.02'],
  ['20', '0.05'],
  ['100', '0.1'],
  ['200', '0.2'],
  ['500', '0.5'],
  ['1000', '1'],
  ['2000', '2'],
  ['5000', '5'],
];

const ETF: readonly Edge[] = [
  ['0.01', '0.001'],
  ['1', '0.002'],
  ['5', '0.005'],
  ['10', '0.01'],
  ['20', '0.02'],
  ['100', '0.05'],
  ['200', '0.1'],
  ['500', '0.2'],
  ['1000', '0.5'],
  ['2000', '1'],
];

const FIXED_INCOME: readonly Edge[] = [
  ['0.5', '0.001'],
  ['10', '0.005'],
  ['50', '0.01'],
  ['100', '0.05'],
];

/** The steps of the Hong Kong market. */
export const SPREAD_TABLES = {
  hkOrdinaryStock: bandsOf(ORDINARY, '9995'),
  hkEtf: bandsOf(ETF, '9999'),
  hkFixedIncomeCurrencyEtf: bandsOf(FIXED_INCOME, '9999.95'),
};

export const isFixedIncome = ({ assetType }: Instrument) => assetType === 'BN' || assetType === 'MM';

function spreadsOf(instrument: Instrument): readonly SpreadBand[] {
  if (instrument.kind !== 'etf') return SPREAD_TABLES.hkOrdinaryStock;
  return isFixedIncome(instrument) ? SPREAD_TABLES.hkFixedIncomeCurrencyEtf : SPREAD_TABLES.hkEtf;
}

/** How far apart two neighbouring prices stand at this height. */
function intervalAt(instrument: Instrument, price: Decimal): string {
  if (instrument.market !== 'HK') return price.lt(1) ? '0.0001' : '0.01';
  const bands = spreadsOf(instrument);
  const band = bands.findLast(({ from }) => price.gte(from)) ?? bands[0];
  return band?.interval ?? '0.001';
}

export const isOnGrid = (instrument: Instrument, price: Decimal) => price.mod(intervalAt(instrument, price)).isZero();

/** The nearest price that an order can have; never 0. */
export function toGrid(instrument: Instrument, price: Decimal): Decimal {
  const interval = intervalAt(instrument, price);
  return Decimal.max(price.toNearest(interval, Decimal.ROUND_HALF_UP), interval);
}

export const stepAbove = (instrument: Instrument, price: Decimal): Decimal => price.plus(intervalAt(instrument, price));

/** The lowest price has none below it. */
export function stepBelow(instrument: Instrument, price: Decimal): Decimal {
  const justBelow = price.minus('0.0001');
  const below = price.minus(intervalAt(instrument, justBelow));
  return below.gt(0) ? below : price;
}
