/*
 * Tuples that fix the column order of stock and ETF rows, with prices as decimal text.
 */
import type {
  InvestmentEtfAssetType,
  InvestmentEtfThemesStrategy,
  InvestmentEtfTypeByKiv,
  InvestmentIndustrySector,
} from '../../frame/schema.generated.ts';

export type StockRow = readonly [
  code: string,
  nameEn: string,
  nameZh: string | null,
  sector: InvestmentIndustrySector,
  price: string,
  lotSize: number,
];

/**
 * Theme and asset type follow the names, so price and lot size stand one place later than in
 * `StockRow`.
 */
export type EtfRow = readonly [
  code: string,
  nameEn: string,
  nameZh: string | null,
  theme: InvestmentEtfThemesStrategy | null,
  assetType: InvestmentEtfAssetType,
  price: string,
  lotSize: number,
  /** Plain when left out. */
  etfTypeByKiv?: InvestmentEtfTypeByKiv,
];
