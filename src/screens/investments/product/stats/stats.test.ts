/*
 * Tests the plain functions behind the stock page's figures: earnings, headquarters, price
 * records, signal scores and text width. None of them needs a rendered component, so inputs are
 * given as literals and results compared directly.
 */
import { getTranslation } from '#/core/texts/getTranslation';
import { SupportedLanguages } from '#/core/texts/languages';
import { getAndroidApproxTextWidth } from '../blocks/getAndroidApproxTextWidth';
import { getSignalStrength, getTechnicalSummaryScoreFromChartType } from '../signals/signalScores';
import { getHeadquarters } from './useCompanyInfo';
import { selectEarnings } from './useEarningsChartProps';
import { findRecordPeriod, findRecords } from './useStockLabels';

/**
 * Stands in for the translate function of the hook and fixes the language to English, so the
 * strength tests can compare real words.
 */
const t: Parameters<typeof getSignalStrength>[1] = (key) => getTranslation(key, SupportedLanguages.En, {});

/**
 * Fills every figure with null and lets the given ones override, which works only because the
 * spread comes last.
 */
const year = (endYear: number, figures: { actualHKD?: number; estimateHKD?: number }) => ({
  __typename: 'EarningsPerShare' as const,
  endYear,
  actualHKD: null,
  actualUSD: null,
  estimateHKD: null,
  estimateUSD: null,
  ...figures,
});

// Of the four years that have only an estimate, 2025 is the one next to the last result in 2024
// and the only one kept. The year 2023 has neither figure and drops out.
it('keeps only the nearest of several years without results', () => {
  const entries = [
    year(2028, { estimateHKD: 5 }),
    year(2027, { estimateHKD: 4 }),
    year(2026, { estimateHKD: 3 }),
    year(2025, { estimateHKD: 2 }),
    year(2024, { actualHKD: 1 }),
    year(2023, {}),
  ];
  expect(selectEarnings(entries, 2026).map(({ endYear }) => endYear)).toStrictEqual([2025, 2024]);
});

// The state is preferred to the city, the city fills in when there is no state, and a country can
// stand alone. Without a country there is no text at all, even with the other parts known.
it.each([
  [{ country: 'US', state: 'Ohio', city: 'Columbus' }, 'Ohio, US'],
  [{ country: 'Hong Kong', state: null, city: 'Central' }, 'Central, Hong Kong'],
  [{ country: 'Hong Kong', state: null, city: null }, 'Hong Kong'],
  [{ country: null, state: 'Ohio', city: 'Columbus' }, undefined],
])('names the headquarters of %j', (address, text) => {
  expect(getHeadquarters(SupportedLanguages.En, { __typename: 'CompanyAddress', ...address })).toBe(text);
});

// The order is reversed from English and the parts are joined without a separator; the city is
// again left out because there is a state.
it('begins a Chinese address with its largest part', () => {
  const address = { __typename: 'CompanyAddress', country: '美國', state: '俄亥俄州', city: '哥倫布' } as const;
  expect(getHeadquarters(SupportedLanguages.ZhHant, address)).toBe('美國俄亥俄州');
});

// A high of 100 equals both the all-time and the five-year record, and the longer period wins. At
// 99 only the records of 95 and 90 are reached, so the 52 weeks are named. 89.9 falls short of
// even the five-day 90, and a missing price finds nothing.
it.each([
  [100, 'recordAllTime'],
  [99, 'record52Week'],
  [89.9, undefined],
  [null, undefined],
])('finds the longest period that a high of %s tops', (today, period) => {
  const records = { recordAllTime: 100, record5Year: 100, record52Week: 95, record5Day: 90 };
  expect(findRecordPeriod(today, records, (price, record) => price >= record)).toBe(period);
});

// A price equal to the past high and low at once counts as neither record. At 3.2 it passes the
// high of 3.18 and so cannot be a low. The comparison with toEqual treats an undefined property as
// absent.
it.each([
  ['stands still', 3.18, {}],
  ['has risen', 3.2, { high: 'recordAllTime', low: undefined }],
])('finds the records of a price that %s', (_, today, records) => {
  const past = { recordAllTime: 3.18 };
  const prices = { todayHighPrice: today, todayLowPrice: today, highPrices: past, lowPrices: past };
  expect(findRecords(prices)).toEqual(records);
});

// Covers both signs and the edges of the bands: 1.5 is still weak, 2.5 already has no word, 7 and
// 11 are strong, and 12 is very strong. Zero and a missing score give an empty string.
it.each([
  [-1, 'Weak'],
  [1.5, 'Weak'],
  [2.5, ''],
  [-6, ''],
  [7, 'Strong'],
  [-11, 'Strong'],
  [-12, 'Very strong'],
  [0, ''],
  [undefined, ''],
])('calls a score of %s "%s"', (score, strength) => {
  expect(getSignalStrength(score, t)).toBe(strength);
});

// With only the medium term present, the other horizon gives undefined instead of borrowing its
// score, and so does a chart type that is no horizon.
it('reads the score of a horizon alone', () => {
  const summary = { mediumTerm: { score: 4 } };
  expect(getTechnicalSummaryScoreFromChartType(summary, 'OneYear')).toBe(4);
  expect(getTechnicalSummaryScoreFromChartType(summary, 'TwoYears')).toBeUndefined();
  expect(getTechnicalSummaryScoreFromChartType(summary, 'OneDay')).toBeUndefined();
});

// The two brackets and the point take 3 × 10 × 0.3 = 9 and the two digits 2 × 10 × 0.6 = 12, which
// makes 21.
it('counts brackets and points as narrow', () => {
  expect(getAndroidApproxTextWidth('(1.5)', 10, 0.6, 0.3)).toBeCloseTo(21);
});
