import { invalidInput } from '../../frame/BankError.ts';
import type {
  InvestmentEtfAssetType,
  InvestmentEtfThemesStrategy,
  InvestmentEtfTypeByKiv,
  InvestmentIndustrySector,
  InvestmentOrderType,
} from '../../frame/schema.generated.ts';
import { HONG_KONG_ETFS, HONG_KONG_STOCKS } from './hongKong.ts';
import { NEW_LISTINGS } from './newListings.ts';
import type { EtfRow, StockRow } from './rows.ts';
import { US_ETFS, US_STOCKS } from './unitedStates.ts';
import { VIRTUAL_ASSETS } from './virtualAssets.ts';

export type Market = 'HK' | 'US' | 'DA';
export type TradingCurrency = 'HKD' | 'USD';

export interface Instrument {
  /** Hong Kong's with five digits, as in "00700.HK"; virtual assets as in "BTCUSD.DA". */
  readonly ric: string;
  /** As customers know it: "700", "BRMB", "BTC". */
  readonly ticker: string;
  readonly market: Market;
  readonly kind: 'stock' | 'etf' | 'virtualAsset';
  readonly nameEn: string;
  readonly nameZh: string | null;
  readonly currency: TradingCurrency;
  /** Where the price stands when the market opens for the first time. */
  readonly openingPrice: string;
  /** Shares that are traded together; 1 where every share is. */
  readonly lotSize: number;
  readonly isFractional: boolean;
  readonly orderTypes: readonly InvestmentOrderType[];
  readonly sector?: InvestmentIndustrySector;
  readonly theme?: InvestmentEtfThemesStrategy | null;
  readonly assetType?: InvestmentEtfAssetType;
  readonly etfTypeByKiv?: InvestmentEtfTypeByKiv;
  readonly isRightsIssue?: boolean;
  readonly isSuspended?: boolean;
  /** Offered to the public first. Lists leave it out. */
  readonly isNewListing?: boolean;
}

/** Whether a plan or a basket can buy it: for a fixed amount, so in fractions, and at any price. */
export const canBePlanned = ({ market, isFractional, isSuspended, orderTypes }: Instrument): boolean =>
  market === 'US' && isFractional && !isSuspended && orderTypes.includes('MARKET');

const BOTH: readonly InvestmentOrderType[] = ['MARKET', 'LIMIT'];
const LIMIT_ONLY: readonly InvestmentOrderType[] = ['LIMIT'];

/** What sets single instruments apart. */
const PECULIARITIES: Record<string, Partial<Instrument>> = {
  '00142.HK': { isSuspended: true },
  'PLMB.O': { isFractional: false },
  'GENR.O': { isFractional: false },
  'COBT.N': { isFractional: false, orderTypes: LIMIT_ONLY },
};

const RIGHTS: Instrument = {
  ric: '02989.HK',
  ticker: '2989',
  market: 'HK',
  kind: 'stock',
  nameEn: 'Amberfield Oil Rights',
  nameZh: '琥珀田石油供股權',
  currency: 'HKD',
  openingPrice: '0.63',
  lotSize: 2000,
  isFractional: false,
  orderTypes: LIMIT_ONLY,
  sector: 'ENERGY',
  isRightsIssue: true,
};

function hongKong(code: string) {
  const ticker = String(Number(code));
  return { ric: `${code}.HK`, ticker, market: 'HK', currency: 'HKD', isFractional: false, orderTypes: BOTH } as const;
}

function unitedStates(ric: string) {
  const ticker = ric.slice(0, ric.lastIndexOf('.'));
  return { ric, ticker, market: 'US', currency: 'USD', isFractional: true, orderTypes: BOTH } as const;
}

const stockOf = ([, nameEn, nameZh, sector, openingPrice, lotSize]: StockRow) =>
  ({ kind: 'stock', nameEn, nameZh, sector, openingPrice, lotSize }) as const;

const etfOf = ([, nameEn, nameZh, theme, assetType, openingPrice, lotSize, etfTypeByKiv = 'EQUITY_ETF']: EtfRow) =>
  ({ kind: 'etf', nameEn, nameZh, theme, assetType, openingPrice, lotSize, etfTypeByKiv }) as const;

const virtualAssets = VIRTUAL_ASSETS.map(
  ([ticker, nameEn, nameZh, openingPrice]): Instrument => ({
    ric: `${ticker}USD.DA`,
    ticker,
    market: 'DA',
    kind: 'virtualAsset',
    nameEn,
    nameZh,
    currency: 'USD',
    openingPrice,
    lotSize: 1,
    isFractional: true,
    orderTypes: BOTH,
  }),
);

const instruments = new Map(
  [
    ...HONG_KONG_STOCKS.map((row): Instrument => ({ ...hongKong(row[0]), ...stockOf(row) })),
    ...NEW_LISTINGS.map((row): Instrument => ({ ...hongKong(row[0]), ...stockOf(row), isNewListing: true })),
    RIGHTS,
    ...HONG_KONG_ETFS.map((row): Instrument => ({ ...hongKong(row[0]), ...etfOf(row) })),
    ...US_STOCKS.map((row): Instrument => ({ ...unitedStates(row[0]), ...stockOf(row) })),
    ...US_ETFS.map((row): Instrument => ({ ...unitedStates(row[0]), ...etfOf(row) })),
    ...virtualAssets,
  ].map((instrument) => [instrument.ric, { ...instrument, ...PECULIARITIES[instrument.ric] }]),
);

/** Hong Kong codes may come without their leading zeros, and any code in small letters. */
const canonical = (ric: string) => ric.toUpperCase().replace(/^\d+(?=\.HK$)/, (code) => code.padStart(5, '0'));

export const findInstrument = (ric: string): Instrument | undefined => instruments.get(canonical(ric));

/** What a customer may look for it by: its names, and its code with and without the market, or as a pair. */
export function searchWordsOf(ric: string): string[] {
  const instrument = findInstrument(ric);
  if (!instrument) return [ric];
  const { ticker, market, currency, nameEn, nameZh } = instrument;
  return [ric, market === 'DA' ? `${ticker}/${currency}` : `${ticker}.${market}`, nameEn, nameZh ?? ''];
}

export function instrumentOf(ric: string): Instrument {
  const instrument = findInstrument(ric);
  if (!instrument) throw invalidInput(`There is no instrument ${ric}.`);
  return instrument;
}

export const instrumentsOf = (market: Market, kind?: Instrument['kind']): Instrument[] =>
  [...instruments.values()].filter((one) => one.market === market && (!kind || one.kind === kind) && !one.isNewListing);
