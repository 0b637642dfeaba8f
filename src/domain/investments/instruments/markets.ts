/*
 * Translates between exchange countries, trading currencies and RICs, and uses these mappings to
 * format stock prices. Hong Kong pairs with HKD and the US with USD. The functions that take a
 * country or currency return undefined for other input, whereas those that take a RIC always
 * settle on one of the two markets.
 */
import { formatCurrency } from '#/components/numbers/money';
import {
  CurrencyCode,
  InvestmentCurrency,
  InvestmentExchangeCountryCode,
  InvestmentSupportedLanguage,
} from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import type { InvestmentBalancesQuery } from '../investmentBalances.generated';
import { getInvestmentPriceSupportedDecimalPlaces } from './priceDecimalPlaces';

/**
 * Null, undefined and countries other than these two give undefined, so a caller that wants a
 * default must supply it, as `formatStockPriceAmount` does.
 */
export function mapCountryToTradingCurrency(
  exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined,
): InvestmentCurrency | undefined {
  if (exchangeCountryCode === InvestmentExchangeCountryCode.Hk) return InvestmentCurrency.Hkd;
  if (exchangeCountryCode === InvestmentExchangeCountryCode.Us) return InvestmentCurrency.Usd;
  return undefined;
}

export function mapTradingCurrencyToCountry(
  currency: InvestmentCurrency | null | undefined,
): InvestmentExchangeCountryCode | undefined {
  if (currency === InvestmentCurrency.Hkd) return InvestmentExchangeCountryCode.Hk;
  if (currency === InvestmentCurrency.Usd) return InvestmentExchangeCountryCode.Us;
  return undefined;
}

/**
 * Only the ending counts, in either case: "0700.hk" is Hong Kong, while "AAPL.OQ", a bare "AAPL"
 * and an empty string are all taken as US.
 */
export const mapRicToExchangeCountryCode = (ric: string): InvestmentExchangeCountryCode =>
  ric.toUpperCase().endsWith('.HK') ? InvestmentExchangeCountryCode.Hk : InvestmentExchangeCountryCode.Us;

export const mapRicToTradingCurrency = (ric: string): CurrencyCode =>
  mapRicToExchangeCountryCode(ric) === InvestmentExchangeCountryCode.Hk ? CurrencyCode.HKD : CurrencyCode.USD;

/**
 * The app's currency codes and those of the investment schema are separate enums, so they are
 * matched one by one instead of cast. Another currency gives undefined rather than a wrong market.
 */
export function mapCurrencyToInvestmentCurrency(
  currency: CurrencyCode | null | undefined,
): InvestmentCurrency | undefined {
  if (currency === CurrencyCode.HKD) return InvestmentCurrency.Hkd;
  if (currency === CurrencyCode.USD) return InvestmentCurrency.Usd;
  return undefined;
}

/** What can be spent on new orders. Nothing when the balances do not say. */
export const getInvestmentBuyingPower = (
  balances: InvestmentBalancesQuery | null | undefined,
  currency: InvestmentCurrency,
): number | undefined =>
  balances?.investmentBalance?.balances.find(({ balanceCurrency }) => balanceCurrency === currency)?.buyingPower;

/** Without an exchange, a price is one in US dollars. */
export function formatStockPriceAmount({
  exchangeCountryCode,
  amount,
}: {
  exchangeCountryCode?: InvestmentExchangeCountryCode | null;
  amount: number;
}): string {
  // The default is needed for the currency alone. The decimal places below get the original code,
  // since a missing exchange already follows the US rule there.
  const currency = mapCountryToTradingCurrency(exchangeCountryCode ?? InvestmentExchangeCountryCode.Us);
  return formatCurrency(
    amount,
    currency,
    undefined,
    getInvestmentPriceSupportedDecimalPlaces(exchangeCountryCode, amount),
  );
}

/** The language in which quotes and company data are asked for. */
export const useInvestmentLocale = (): InvestmentSupportedLanguage =>
  useLocale() === SupportedLanguages.ZhHant ? InvestmentSupportedLanguage.ZhHk : InvestmentSupportedLanguage.En;
