/*
 * Checks the ordering rules of the fund lists and the memory of the holdings columns. Most cases
 * feed small hand-made groups to pure functions and compare ids or ISINs, while the last but one
 * renders hooks and goes through storage. The order of funds inside a group matters throughout,
 * because the first one stands for the group in its row.
 */
import { act } from '@testing-library/react-native';
import {
  CurrencyCode,
  MutualFundAssetClass,
  MutualFundShareClass,
  MutualFundTag,
  MutualFundSearchOrderBy as OrderBy,
} from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { enrichCioFundGroups, sortCioFundGroups } from './cioTab/cioFundGroups';
import type { FundGroupFragment } from './fundSearch.generated';
import { useCyclicalOptions, useSaveCyclicalOptions } from './holdings/cyclicalOptions';
import { toggleOrder } from './search/useFundsSortingState';
import { keepHighest, showSortedClassFirst, showTypedClassFirst } from './showSortedClassFirst';

const { Acc, Div } = MutualFundShareClass;

/**
 * Only the fields that the ordering rules look at vary; the rest are fixed. A null return or
 * dividend rate stands for a figure that the fund does not have.
 */
const fund = (
  isin: string,
  shareClass: MutualFundShareClass,
  returns: number | null,
  dividendYieldRate: number | null,
) =>
  ({
    __typename: 'MutualFund',
    isin,
    fundName: '',
    shareClass,
    currency: CurrencyCode.HKD,
    returns,
    dividendYieldRate,
    risk: 3,
  }) as const;

/**
 * The id doubles as the name in both languages, so a search for a name can be tested with it.
 */
const group = (id: string, tags: MutualFundTag[], funds: FundGroupFragment['funds'] = []): FundGroupFragment => ({
  __typename: 'MutualFundGroup',
  id,
  fundGroupNameByLanguage: { __typename: 'MutualFundText', EN: id, ZH: id },
  fundAssetClass: MutualFundAssetClass.Equity,
  tags,
  funds,
});

// The group named both carries Growth before Income, yet must come second: its rank comes from the
// fixed order of types, not from the order of its tags. The plain CioFund tag has no rank and goes
// last.
test('expert picks go from the careful to the bold, each with its dividend classes first', () => {
  const groups = [
    group('other', [MutualFundTag.CioFund]),
    group('growth', [MutualFundTag.CioFundGrowth]),
    group('both', [MutualFundTag.CioFundGrowth, MutualFundTag.CioFundIncome]),
    group('careful', [MutualFundTag.CioFundConservative]),
  ];
  expect(sortCioFundGroups(groups).map(({ id }) => id)).toEqual(['careful', 'both', 'growth', 'other']);

  // Classes alternate here, so bdac proves both that Div moves ahead and that each half keeps its
  // order.
  const funds = [fund('a', Acc, 1, null), fund('b', Div, 1, 0.1), fund('c', Acc, 1, null), fund('d', Div, 1, 0.1)];
  const [enriched] = enrichCioFundGroups([group('one', [], funds)]);
  expect(enriched?.funds.map(({ isin }) => isin).join('')).toBe('bdac');
});

// Each row gives the current order, then the order after a press on the return title and on the
// dividend title. Pressing the title of the active column flips its direction, and pressing the
// other one starts it at descending.
test.each([
  [OrderBy.ReturnDesc, OrderBy.ReturnAsc, OrderBy.DividendDesc],
  [OrderBy.ReturnAsc, OrderBy.ReturnDesc, OrderBy.DividendDesc],
  [OrderBy.DividendDesc, OrderBy.ReturnDesc, OrderBy.DividendAsc],
  [OrderBy.DividendAsc, OrderBy.ReturnDesc, OrderBy.DividendDesc],
])('from %s, the titles lead to %s and %s', (order, byReturn, byDividend) => {
  expect([toggleOrder(order, 'Return'), toggleOrder(order, 'Dividend')]).toEqual([byReturn, byDividend]);
});

// The fund without figures is put first on purpose, so leaving the funds as they came would fail.
// By return, 9 beats 4; by dividend, only the last fund has a rate.
test('a row shows the share class that gave the group its place', () => {
  const groups = [
    group('one', [], [fund('new', Acc, null, null), fund('grows', Acc, 9, null), fund('pays', Div, 4, 0.05)]),
  ];
  const shownBy = (order: OrderBy) => showSortedClassFirst(groups, order)[0]?.funds[0]?.isin;
  expect([shownBy(OrderBy.ReturnDesc), shownBy(OrderBy.DividendDesc)]).toEqual(['grows', 'pays']);
});

// Each group fails a different condition. The one with return 9 has no dividend, the one with
// dividend 0.006 has a return of -7, and the new one has neither figure, so it is absent from both
// results.
test.each([
  [OrderBy.ReturnDesc, ['pays nothing']],
  [OrderBy.DividendDesc, ['fell']],
])('what fell or paid nothing is not among the highest, by %s', (order, expected) => {
  const groups = [
    group('pays nothing', [], [fund('a', Acc, 9, null)]),
    group('fell', [], [fund('b', Div, -7, 0.006)]),
    group('new', [], [fund('c', Acc, null, null)]),
  ];
  expect(keepHighest(groups, order).map(({ id }) => id)).toEqual(expected);
});

/**
 * Both columns write through one saver under the same fund entry, which is what could make one
 * overwrite the other.
 */
function useColumns() {
  const saved = useSaveCyclicalOptions('fund');
  return {
    pricing: useCyclicalOptions(['value', 'cost'], 'PRICING', saved),
    pnl: useCyclicalOptions(['gain', 'price'], 'PNL', saved),
  };
}

// Both columns change within a single act, so the second save must not lose the first. Index 1 is
// the second option of each pair.
test('the columns of holdings remember what they showed, each by itself', async () => {
  jest.useFakeTimers();
  const first = await renderHookWithApp(useColumns, {});
  await passTime(0);
  await act(() => {
    first.result.current.pricing.onCycleOption();
    first.result.current.pnl.onCycleOption();
  });
  await passTime(0);
  expect(await getItem(AsyncStorageKeys.INVESTMENTS_CYCLICAL_TYPE_INDEX_SETTINGS)).toEqual({
    fund: { PRICING: 1, PNL: 1 },
  });

  // A fresh render has no state from the first one, so cost and price can only come from storage.
  // Time must pass before the check, because the saved indexes are read asynchronously.
  const second = await renderHookWithApp(useColumns, {});
  await passTime(0);
  const { pricing, pnl } = second.result.current;
  expect([pricing.selectedOption, pnl.selectedOption]).toEqual(['cost', 'price']);
});

// Typing in lower case still finds the ISIN. The prefix KVGLB fits both funds and the word tech
// fits the group's name, so in both cases the first fund stays in front.
test('a typed ISIN shows the class that bears it, and a name the first one', () => {
  const groups = [group('Tech', [], [fund('KVGLBTECHA01', Acc, 1, null), fund('KVGLBTECUA01', Acc, 1, null)])];
  const shownFor = (text: string) => showTypedClassFirst(groups, text)[0]?.funds[0]?.isin;
  expect(['kvglbtecua01', 'KVGLB', 'tech'].map(shownFor)).toEqual(['KVGLBTECUA01', 'KVGLBTECHA01', 'KVGLBTECHA01']);
});
