/*
 * Makes up the portfolio figures of a fund: its split by asset, region and sector, its credit
 * ratings and its ten largest holdings. `breakdownsOf` is the way in, and the other functions feed
 * it. The figures are worked out from the id, asset class and risk of the fund's group, with fixed
 * tables for what a name promises, so they come out the same on each call and for the share
 * classes of one group. Nothing is stored, and only the date of the holdings follows the bank's
 * clock.
 */
import type { Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import type { MutualFundAssetClass } from '../frame/schema.generated.ts';
import { addDays, firstOfMonth } from '../frame/time.ts';
import type { Fund, FundGroup } from './catalogue.ts';

/**
 * The order counts here and in the lists below, since `divide` gives the largest share to the
 * first entry.
 */
const REGIONS = ['NORTH_AMERICA', 'ASIA_PACIFIC', 'EUROPE', 'CHINA', 'JAPAN', 'EMERGING_MARKETS'];
const INDUSTRIES = [
  'TECHNOLOGY',
  'FINANCIALS',
  'CONSUMER',
  'HEALTH_CARE',
  'INDUSTRIALS',
  'COMMUNICATION',
  'ENERGY',
  'UTILITIES',
  'REAL_ESTATE',
  'MATERIALS',
];
const ISSUERS = ['GOVERNMENT', 'FINANCIALS', 'INDUSTRIALS', 'UTILITIES', 'REAL_ESTATE', 'CONSUMER'];

/**
 * A mixed fund is left out because `mixOf` splits it.
 */
const ASSETS: Record<Exclude<MutualFundAssetClass, 'MULTI_ASSET'>, string[]> = {
  EQUITY: ['EQUITY', 'CASH'],
  FIXED_INCOME: ['BONDS', 'CASH', 'CONVERTIBLES'],
  MONEY_MARKET: ['CASH', 'BONDS'],
};

/** The shares in a mixed fund, in percent: as many as its name and its objective promise. */
const SHARES_IN_MIX: Record<string, number> = {
  DEFALL: 17,
  CIOCON: 21,
  CIOINC: 37,
  ASIMTH: 46,
  BALINC: 49,
  CIOBAL: 52,
  GLBMLT: 56,
  RET045: 67,
  CIOGRO: 74,
  CIOOPP: 83,
};

/** What a fund's name promises comes first. */
const FOCUS: Record<string, [region: string, industry: string]> = {
  GLBTEC: ['NORTH_AMERICA', 'TECHNOLOGY'],
  ASIGRO: ['ASIA_PACIFIC', 'TECHNOLOGY'],
  HKDIVI: ['CHINA', 'FINANCIALS'],
  USLEAD: ['NORTH_AMERICA', 'TECHNOLOGY'],
  CLNENG: ['EUROPE', 'ENERGY'],
  ASIHYB: ['ASIA_PACIFIC', 'REAL_ESTATE'],
  CHNBND: ['CHINA', 'GOVERNMENT'],
  ASIMTH: ['ASIA_PACIFIC', 'FINANCIALS'],
};

/**
 * By risk class, in percent. Each row adds up to 100, so a changed figure has to be made up for in
 * the same row.
 */
const RATINGS: Record<number, Record<string, number>> = {
  1: { AAA: 71.4, AA: 21.8, A: 6.8 },
  2: { AAA: 24.6, AA: 18.3, A: 31.7, BBB: 21.9, OTHERS: 3.5 },
  3: { A: 6.2, BBB: 18.4, BB: 44.1, B: 23.6, CCC: 4.4, OTHERS: 3.3 },
};

/**
 * `topTenOf` steps through these by three. With 14 entries ten steps meet no company twice, but
 * with 15 the sixth holding would be the first one again.
 */
const COMPANIES: readonly Wording[] = [
  { en: 'Corvane Semiconductor', zh: '科雲半導體' },
  { en: 'Ostrel Cloud', zh: '奧思雲端' },
  { en: 'Harrowgate Financial', zh: '哈羅門金融' },
  { en: 'Mirelle Health', zh: '美瑞健康' },
  { en: 'Tindra Motors', zh: '天達汽車' },
  { en: 'Bellwick Foods', zh: '貝域食品' },
  { en: 'Port Sable Holdings', zh: '黑港控股' },
  { en: 'Yarrowfield Energy', zh: '雅路能源' },
  { en: 'Lantern Bay Properties', zh: '燈灣地產' },
  { en: 'Kestrel Rail', zh: '隼鐵路' },
  { en: 'Nimbrook Software', zh: '寧博軟件' },
  { en: 'Sandhollow Insurance', zh: '沙谷保險' },
  { en: 'Quenby Telecom', zh: '昆比電訊' },
  { en: 'Avermoor Logistics', zh: '雅華物流' },
];

/**
 * Adds up the character codes of the id, which gives a steady number to vary the figures by.
 */
const seedOf = ({ id }: FundGroup) => [...id].reduce((total, letter) => total + letter.charCodeAt(0), 0);

/** Percentages in tenths that add up to 100, the first the largest and the rest among `OTHERS`. */
function divide(categories: readonly string[], seed: number, slope = 1.3): Record<string, number> {
  // The seed lifts a weight by at most 0.6, while the second is divided by 2 ** 1.3, about 2.46.
  // So the first stays the largest, though neighbours further down can change places.
  const weights = categories.map((_, index) => (1 + ((seed * (index + 3)) % 7) / 10) / (index + 1) ** slope);
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  // Sharing out only 960 to 989 tenths leaves enough for `OTHERS` to stay above zero after
  // rounding. With a seed of 420, equities and cash at slope 5 weigh 1 and 0.03125, which gives
  // 931 and 29 tenths and leaves 40, or 4%.
  const tenths = weights.map((weight) => Math.round((weight / total) * (960 + (seed % 30))));
  const others = 1000 - tenths.reduce((sum, value) => sum + value, 0);
  return Object.fromEntries([
    ...categories.map((category, index) => [category, (tenths[index] ?? 0) / 10]),
    ['OTHERS', others / 10],
  ]);
}

/** The rest is mostly in bonds. */
function mixOf({ id }: FundGroup): Record<string, number> {
  // Whole tenths of a percent, so that the parts add up exactly. For `CIOBAL` 520 are shares, and
  // the remaining 480 give 374 in bonds, 62 in cash and 24 in commodities, with 20 left for
  // `OTHERS`.
  const shares = (SHARES_IN_MIX[id] ?? 50) * 10;
  const partOfRest = (part: number) => Math.round((1000 - shares) * part);
  const [bonds, cash, commodities] = [partOfRest(0.78), partOfRest(0.13), partOfRest(0.05)];
  const others = 1000 - shares - bonds - cash - commodities;
  const tenths = { EQUITY: shares, BONDS: bonds, CASH: cash, COMMODITIES: commodities };
  const byWeight = Object.entries(tenths).sort(([, a], [, b]) => b - a);
  return Object.fromEntries([...byWeight, ['OTHERS', others]].map(([name, value]) => [name, Number(value) / 10]));
}

/**
 * Moves the category to the front, or adds it there if the list lacks it. Without one the list
 * stays as it is.
 */
const withFirst = (first: string | undefined, categories: readonly string[]) =>
  first ? [first, ...categories.filter((category) => category !== first)] : categories;

function topTenOf(group: FundGroup) {
  const seed = seedOf(group);
  return Array.from({ length: 10 }, (_, index) => {
    const { en, zh } = COMPANIES[(seed + index * 3) % COMPANIES.length] as Wording;
    // Coupons run from 2.000% to 5.625% in eighths, and years from 2028 to 2036.
    const coupon = `${(2 + ((seed + index * 7) % 30) / 8).toFixed(3)}% ${2028 + ((seed + index) % 9)}`;
    const isBond = group.assetClass === 'FIXED_INCOME' || (group.assetClass === 'MULTI_ASSET' && index % 2 === 1);
    // The weights fall by 42 hundredths a place and the seed takes off at most 36 more, so the
    // list is always in descending order.
    return {
      name: isBond ? { EN: `${en} ${coupon}`, ZH: `${zh} ${coupon}` } : { EN: en, ZH: zh },
      weight: ((680 - index * 42 - ((seed * (index + 1)) % 37)) / 100).toFixed(2),
    };
  });
}

/** As of the end of last month. */
export function breakdownsOf(bank: Bank, { group, isOpaque }: Fund) {
  // An opaque fund gets an empty list of holdings, and the other fields are absent rather than
  // null.
  if (isOpaque) return { top10Holdings: [] };
  const seed = seedOf(group);
  const [region, industry] = FOCUS[group.id] ?? [];
  const isFixedIncome = group.assetClass === 'FIXED_INCOME';
  // The steep slope of 5 puts nearly everything into the first asset, as a fund of a single class
  // needs.
  const assets = group.assetClass === 'MULTI_ASSET' ? mixOf(group) : divide(ASSETS[group.assetClass], seed, 5);
  const regions = divide(withFirst(region, REGIONS), seed);
  const sectors = divide(withFirst(industry, isFixedIncome ? ISSUERS : INDUSTRIES), seed);
  return {
    assetAllocationBreakdown: assets,
    assetAllocationBreakdownTotal: Object.keys(assets).length,
    creditRatingsBreakdown: isFixedIncome ? RATINGS[group.risk] : null,
    geographicalBreakdown: regions,
    geographicalBreakdownTotal: Object.keys(regions).length,
    sectorBreakdown: sectors,
    sectorBreakdownTotal: Object.keys(sectors).length,
    top10Holdings: topTenOf(group),
    top10HoldingsLatestDate: addDays(firstOfMonth(bank.clock.today()), -1),
  };
}
