import { ActivityType } from '#/core/graphql/schema.generated';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { getPeriodFilter, isAnyFilterApplied, isFilteredBy } from '#/domain/activities/list/ActivityListFilter';
import { useActivityItems } from '#/domain/activities/list/listEntries';
import { setIsCnidHolder } from '#/domain/customer/customerSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { splitIntoDays } from './activitySections';
import { readBound, showBound } from './filter/amountBounds';
import { useActivityCategories } from './filter/useActivityCategories';

test.each<[ActivityListFilter, string[], boolean]>([
  [{}, [], false],
  [{ text: 'taxi' }, [], true],
  [{ text: '', statuses: [] }, [], false],
  [{ toTimestamp: '2026-01-01T00:00:00Z' }, [], true],
  [{ currency: 'HKD' }, ['Amount'], false],
  [{ minAmount: 0 }, ['Amount'], false],
  [{ activityTypes: [ActivityType.LocalCashWithdrawal] }, ['Categories'], true],
  [{ customFieldsMatchAny: { INVESTMENT_BASKET_ORDER_RULE_ID: 'x' } }, ['Categories'], true],
  [
    { currency: 'USD', categories: ['Cashback'], fromTimestamp: '2026-01-01T00:00:00Z' },
    ['Date', 'Amount', 'Categories'],
    true,
  ],
])('%j marks %j, and explains an empty list: %s', (filter, active, explainsEmptiness) => {
  expect(Object.entries(isFilteredBy(filter)).flatMap(([name, isActive]) => (isActive ? name : []))).toEqual(active);
  expect(isAnyFilterApplied(filter)).toBe(explainsEmptiness);
});

test.each([
  ['1,250.50', 1250.5, '1,250.5'],
  ['.5', 0.5, '0.5'],
  ['12abc', 12, '12'],
  ['0', 0, ''],
  ['abc', undefined, ''],
])('"%s" is the bound %s, shown again as "%s"', (text, bound, shown) => {
  expect(readBound(text)).toBe(bound);
  expect(showBound(bound)).toBe(shown);
});

test('periods and sections follow Hong Kong days, with the undated on top', () => {
  expect(getPeriodFilter('2026-02-10', '2026-02-10', 'month')).toEqual({
    fromTimestamp: '2026-01-31T16:00:00.000Z',
    toTimestamp: '2026-02-28T15:59:59.999Z',
  });

  const times = ['2026-03-05T16:00:00Z', '2026-03-05T15:59:00Z', null, '2026-03-04T16:00:00Z'];
  const sections = splitIntoDays(times.map((timestamp) => ({ timestamp })));
  expect(sections.map(({ data }) => data.map(({ timestamp }) => times.indexOf(timestamp)))).toEqual([[2], [0], [1, 3]]);
});

test('a highlight takes the place of its records, and of one row of a card', async () => {
  const activities = [...'abcdefgh'].map((id) => ({ id }));
  const { result } = await renderHookWithApp(() =>
    useActivityItems({ activities, maxCount: 5, highlightComponents: [{}], highlightedActivityIds: ['a', 'c', 'z'] }),
  );
  expect(result.current.map(({ id }) => id).join('')).toBe('bdef');
});

test.each([
  [false, 39],
  [true, 36],
])('mainland card: %s, gives %i categories', async (isCnidHolder, count) => {
  const store = createTestStore();
  store.dispatch(setIsCnidHolder(isCnidHolder));
  const { result } = await renderHookWithApp(useActivityCategories, { store });
  expect(result.current).toHaveLength(count);
});
