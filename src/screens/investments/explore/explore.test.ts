/*
 * Pins down the pure logic behind the explore pages: how an edited filter is normalised and turned
 * into a search, how the treemap is coloured and laid out, and which crypto ETFs a market has. No
 * component is rendered. The filter cases start from one fully set filter and change a single
 * field, so what else changes is the work of the normalising.
 */
import type { InvestmentMarketCap } from '#/core/graphql/schema.generated';
import { filterMockData } from './cryptoEtfs/cryptoEtfs';
import {
  type EtfFilterState,
  initialEtfFilterState,
  initialStockFilterState,
  isStockFilterState,
  normaliseFilter,
  type StockFilterState,
} from './filters/filterStates';
import { toSearchFilter } from './filters/toSearchFilter';
import { layoutTreemap } from './treemap/layoutTreemap';
import { getRectColor, getRectColorOpacity, NEGATIVE_COLOR, NEUTRAL_COLOR, POSITIVE_COLOR } from './treemap/rectColors';

/**
 * Sets each field that the rules below may clear to something other than its cleared value, so
 * that a loss is visible.
 */
const signals: EtfFilterState = {
  ...initialEtfFilterState,
  orderBy: 'DIVIDEND_YIELD_PERCENTAGE',
  themesStrategies: ['CR'],
  marketDirection: 'BULLISH',
  timeFrame: 'SHORT',
  eventType: ['TRIANGLE'],
  eligibleForSipOnly: true,
};

describe('a filter that is edited', () => {
  // Each row holds a name, the edit and the fields expected afterwards. Fields that a row leaves
  // out are not checked.
  it.each<[string, Partial<EtfFilterState>, Partial<EtfFilterState>]>([
    [
      'keeps its signals with another time frame',
      { timeFrame: 'LONG' },
      { timeFrame: 'LONG', eventType: ['TRIANGLE'] },
    ],
    [
      'loses the events with another direction, and keeps the time frame',
      { marketDirection: 'BEARISH' },
      { timeFrame: 'SHORT', eventType: ['ANY'], eligibleForSipOnly: true },
    ],
    ['loses both without a direction', { marketDirection: 'ANY' }, { timeFrame: 'ANY', eventType: ['ANY'] }],
    [
      'loses all of them under an order of the day',
      { orderBy: 'TRANSACTION_VOLUME_BY_SHARES' },
      {
        marketDirection: 'ANY',
        timeFrame: 'ANY',
        eventType: ['ANY'],
        eligibleForSipOnly: false,
        themesStrategies: ['CR'],
      },
    ],
  ])('%s', (_, change, expected) => {
    // The second argument is the filter before the edit, which reveals what changed. From BULLISH
    // to BEARISH the TRIANGLE event falls back to ANY, while the time frame stays SHORT.
    expect(normaliseFilter({ ...signals, ...change }, signals)).toMatchObject(expected);
  });

  it('reaches the list as it was counted', () => {
    // With no earlier filter there is no change to react to, so a consistent filter has to come
    // back equal in each field.
    expect(normaliseFilter(signals)).toEqual(signals);
  });

  it('restricts nothing by a list whose last tick is gone', () => {
    const filter: StockFilterState = { ...initialStockFilterState, industrySectors: [] };
    // An empty list must leave the property out altogether, since sending it along could be read
    // as matching no sector.
    expect(toSearchFilter(filter)).not.toHaveProperty('industrySectors');
  });

  it('is one of stocks by its company sizes, even without any', () => {
    const noSizes: readonly InvestmentMarketCap[] = [];
    // The presence of marketCaps decides, not its content; a check on its length would take this
    // filter for one of ETFs.
    expect(isStockFilterState({ ...initialStockFilterState, marketCaps: noSizes })).toBe(true);
    expect(isStockFilterState(initialEtfFilterState)).toBe(false);
  });
});

describe('the treemap', () => {
  // Zero and an unknown change look the same. The last two rows fix the border of the top step: 3
  // still gets 0.86, and only above it does the colour become solid.
  it.each([
    [0, 1, NEUTRAL_COLOR],
    [undefined, 1, NEUTRAL_COLOR],
    [0.25, 0.3, POSITIVE_COLOR],
    [-2, 0.72, NEGATIVE_COLOR],
    [3, 0.86, POSITIVE_COLOR],
    [3.01, 1, POSITIVE_COLOR],
  ])('paints a change of %s with %s of its colour', (change, opacity, color) => {
    expect(getRectColorOpacity(change)).toBeCloseTo(opacity);
    expect(getRectColor(change)).toBe(color);
  });

  it.each([
    { sizes: [25, 25, 50 / 3, 50 / 3, 50 / 3], width: 326, height: 390 },
    { sizes: [25, 25, 50 / 3, 50 / 3, 50 / 3], width: 304, height: 320 },
    { sizes: [25, 25], width: 326, height: 390 },
  ])('shares $width by $height between $sizes.length, and leaves room for each label', ({ sizes, width, height }) => {
    const rects = layoutTreemap(sizes, width, height);
    // Sizes are relative, not percentages. The five sizes add up to 100, so at 326 by 390 the
    // first gets a quarter of 127140, which is 31785; the two sizes of 25 add up to 50, and each
    // gets half.
    const total = sizes.reduce((sum, size) => sum + size, 0);
    for (const [index, rect] of rects.entries()) {
      expect(rect.width * rect.height).toBeCloseTo(((sizes[index] ?? 0) / total) * width * height);
      // The small allowance here and below absorbs floating-point rounding at the outer edges.
      expect(rect.x + rect.width).toBeLessThanOrEqual(width + 0.001);
      expect(rect.y + rect.height).toBeLessThanOrEqual(height + 0.001);
      // Requires each rectangle to be at least 96 wide and 66 high, so a layout of thin strips
      // fails even when the areas are right.
      expect(Math.min(rect.width - 94, rect.height - 64)).toBeGreaterThanOrEqual(2);
    }
  });
});

// The ric stays as it is for navigation, and only the title is formatted. An unknown market gives
// undefined and not an empty list.
test('crypto ETFs stand in their own order, Hong Kong’s under their codes', () => {
  expect(filterMockData('US')).toHaveLength(29);
  expect(filterMockData('US')?.[0]).toEqual({ ric: 'AETH.NB', title: 'AETH.US' });
  expect(filterMockData('HK')?.at(-1)).toEqual({ ric: '7376.HK', title: '7376.HK' });
  expect(filterMockData('DE')).toBeUndefined();
});
