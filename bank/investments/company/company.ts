/*
 * Puts together the description, earnings and fund holdings of an instrument, computed on each
 * call and not stored. Choices and figures are drawn from seededNumber with the ric and a purpose,
 * so renaming a purpose can change what is drawn. The bank's clock decides which earnings count as
 * reported, and its USD rate converts them. Wording is picked by the key that languageOf returns.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { EarningsPeriod, InvestmentSupportedLanguage } from '../../frame/schema.generated.ts';
import { addDays, firstOfMonth } from '../../frame/time.ts';
import { midRate } from '../../fx/market.ts';
import { type Instrument, instrumentsOf } from '../instruments/catalogue.ts';
import { seededNumber } from '../instruments/seededNumber.ts';
import {
  type Bilingual,
  BUSINESSES,
  ETF_AIMS,
  ETF_ASSETS,
  HEADQUARTERS,
  OTHER_CONSTITUENTS,
  RIGHTS,
} from './descriptions.ts';

type Language = keyof Bilingual;

export const languageOf = (asked: InvestmentSupportedLanguage | null | undefined): Language =>
  asked === 'ZH_HK' ? 'zh' : 'en';

/**
 * An empty list gives undefined, which companyOf turns into a null description.
 */
const choose = <Item>(items: readonly Item[], { ric }: Instrument, purpose: string): Item | undefined =>
  items[Math.floor(seededNumber(ric, purpose) * items.length)];

const nameOf = ({ nameEn, nameZh }: Instrument, language: Language) => (language === 'zh' && nameZh) || nameEn;

/**
 * Chinese aims bring their own comma and are simply appended, while English parts are joined by a
 * space. Asset type EQ with theme IT gives “It holds shares of large technology companies.”
 */
function describeFund(instrument: Instrument, language: Language): string {
  const assets = ETF_ASSETS[instrument.assetType ?? 'EQ'][language];
  const aim = instrument.theme && ETF_AIMS[instrument.theme][language];
  const name = nameOf(instrument, language);
  return language === 'zh'
    ? `${name}是於交易所買賣的基金，${assets}${aim ?? ''}。`
    : `${name} is a fund that trades on the exchange like a share. It ${[assets, aim].filter(Boolean).join(' ')}.`;
}

export function companyOf(instrument: Instrument, language: Language) {
  const { ric, market, kind, sector, isRightsIssue } = instrument;
  // HEADQUARTERS has no entry for DA, so this must return before the lookup below.
  if (market === 'DA') return null;
  if (kind === 'etf') return { ric, companyDescription: describeFund(instrument, language), companyAddress: null };

  // The rights text has no placeholders, so the replacements below leave it unchanged. An unset
  // sector yields an empty list.
  const business = isRightsIssue ? RIGHTS : choose((sector && BUSINESSES[sector]) ?? [], instrument, 'business');
  const since = String(1948 + Math.floor(seededNumber(ric, 'since') * 62));
  const { country, places } = HEADQUARTERS[market];
  const place = choose(places, instrument, 'headquarters');
  return {
    ric,
    companyDescription:
      business?.[language].replaceAll('{name}', nameOf(instrument, language)).replaceAll('{since}', since) ?? null,
    companyAddress: {
      country: country[language],
      state: place?.state?.[language] ?? null,
      city: place?.city[language],
    },
  };
}

const PERIODS: readonly EarningsPeriod[] = ['FULL_YEAR', 'FIRST_HALF'];
const REPORTED_YEARS = 5;
const ESTIMATED_YEARS = 2;
/** Full-year results come in March, those of the first half in August. */
const RELEASE_MONTHS: Record<EarningsPeriod, string> = { FULL_YEAR: '03', FIRST_HALF: '08' };

/**
 * A draw of 0.5 adds 10 + 7 days to the first, which gives the 18th. The draw depends on neither
 * period nor year, so an instrument reports on the same day of March and of August.
 */
const releaseDayOf = ({ ric }: Instrument, period: EarningsPeriod, year: number): string =>
  addDays(`${year}-${RELEASE_MONTHS[period]}-01`, 10 + Math.floor(seededNumber(ric, 'release') * 15));

function earningsOf(bank: Bank, instrument: Instrument, period: EarningsPeriod) {
  const today = bank.clock.today();
  // In May 2027 the last reported full year is 2026. The last reported first half is that of 2026
  // too, as the August release is still to come.
  const year = Number(today.slice(0, 4));
  // A full year is reported in the next one.
  const reportedYear =
    (period === 'FULL_YEAR' ? year - 1 : year) - (today >= releaseDayOf(instrument, period, year) ? 0 : 1);
  const yieldOfPrice = 0.03 + seededNumber(instrument.ric, 'earnings yield') * 0.05;
  const growth = 0.94 + seededNumber(instrument.ric, 'earnings growth') * 0.18;
  const base = new Decimal(instrument.openingPrice).times(yieldOfPrice).times(period === 'FIRST_HALF' ? 0.46 : 1);
  const usdRate = midRate(bank, 'USD');

  const amounts = (value: Decimal) => {
    const [hkd, usd] = instrument.currency === 'HKD' ? [value, value.div(usdRate)] : [value.times(usdRate), value];
    return [hkd.toDecimalPlaces(3), usd.toDecimalPlaces(3)] as const;
  };

  // Runs from the newest year to the oldest: with 2026 reported, from 2028 down to 2022. The base
  // belongs to the reported year, and growth gets a negative power for the years before it.
  return Array.from({ length: REPORTED_YEARS + ESTIMATED_YEARS }, (_, index) => {
    const endYear = reportedYear + ESTIMATED_YEARS - index;
    const estimate = base.times(growth ** (endYear - reportedYear));
    const surprise = 0.86 + seededNumber(instrument.ric, `${period} ${endYear}`) * 0.28;
    const [estimateHKD, estimateUSD] = amounts(estimate);
    const [actualHKD, actualUSD] = endYear > reportedYear ? [null, null] : amounts(estimate.times(surprise));
    return { endYear, estimateHKD, estimateUSD, actualHKD, actualUSD };
  });
}

export function earningsReportOf(bank: Bank, instrument: Instrument) {
  if (instrument.kind !== 'stock' || instrument.isRightsIssue) return null;
  const today = bank.clock.today();
  const year = Number(today.slice(0, 4));
  // The days are in ascending order, so find returns the nearest. Next year is needed because
  // nothing of this year is left after the August release. On a release day the one after it is
  // given.
  const releases = [year, year + 1].flatMap((one) => PERIODS.map((period) => releaseDayOf(instrument, period, one)));
  return {
    ric: instrument.ric,
    earningsPerShareByPeriod: PERIODS.map((period) => ({
      period,
      earnings: earningsOf(bank, instrument, period),
    })),
    nextEarningReleaseDate: releases.find((day) => day > today),
  };
}

const LISTED_CONSTITUENTS = 10;

/** Weights that fall from one holding to the next and stay below the whole. */
function weigh(count: number, { ric }: Instrument) {
  // Fewer than ten holdings start at 42 and fall by 0.55, so even an endless row would add up to
  // about 93.3. Ten start at 11 at most and add up to about 66.
  const largest = count < LISTED_CONSTITUENTS ? 42 : 6 + seededNumber(ric, 'concentration') * 5;
  const fall = count < LISTED_CONSTITUENTS ? 0.55 : 0.88;
  return Array.from({ length: count }, (_, index) => new Decimal(largest * fall ** index).toDecimalPlaces(2));
}

export function constituentsOf(bank: Bank, instrument: Instrument, language: Language) {
  const asOfDate = addDays(firstOfMonth(bank.clock.today()), -1);
  const { kind, market, assetType = 'EQ', ric } = instrument;
  if (kind !== 'etf' || market === 'DA') return { asOfDate, holdings: [] };

  const others = OTHER_CONSTITUENTS[assetType];
  // Sorting by a draw on both rics lets funds differ in the stocks they hold. filter has made a
  // new array, so sort leaves the list from instrumentsOf alone.
  const members: { name: string; ric: string | null }[] = others
    ? others.map((one) => ({ name: one[language], ric: null }))
    : instrumentsOf(market, 'stock')
        .filter(({ isRightsIssue }) => !isRightsIssue)
        .sort((a, b) => seededNumber(a.ric, ric) - seededNumber(b.ric, ric))
        .slice(0, LISTED_CONSTITUENTS)
        .map((stock) => ({ name: nameOf(stock, language), ric: stock.ric }));
  const weights = weigh(members.length, instrument);
  return {
    asOfDate,
    holdings: members.map((member, index) => ({ ...member, percentage: weights[index] ?? new Decimal(0) })),
  };
}
