/*
 * Searches the fund groups and describes them with their share classes and returns. `searchFunds`
 * filters the groups first, so that returns are computed only for those that match, then drops
 * groups left without a share class, sorts and cuts to the page size.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { MutualFundSearchInput } from '../frame/schema.generated.ts';
import { FUND_GROUPS, type FundGroup, fundsOf } from './catalogue.ts';
import { returnOver } from './navs.ts';
import { describeFund, textOf } from './products.ts';

/**
 * Finds the text anywhere in either name or in the ISIN of a share class, whatever the case and
 * the spaces around it.
 */
const isFound = (group: FundGroup, text: string) =>
  [group.en, group.zh, ...fundsOf(group).map(({ isin }) => isin)].some((name) =>
    name.toLowerCase().includes(text.trim().toLowerCase()),
  );

/**
 * A filter that is not given lets everything through. A group needs all of `tags`, but a single
 * one of `excludedTags` rules it out.
 */
function matches(group: FundGroup, { assetClass, tags, excludedTags, text }: Partial<MutualFundSearchInput>) {
  return (
    (!assetClass || group.assetClass === assetClass) &&
    (!text || isFound(group, text)) &&
    (tags ?? []).every((tag) => group.tags.includes(tag)) &&
    !(excludedTags ?? []).some((tag) => group.tags.includes(tag))
  );
}

export function describeGroup(
  bank: Bank,
  group: FundGroup,
  { currency, returnPeriod = 'ONE_YEAR' }: Partial<Pick<MutualFundSearchInput, 'currency' | 'returnPeriod'>> = {},
) {
  // This can leave no funds at all, and the group is still described.
  const funds = fundsOf(group).filter((fund) => !currency || fund.currency === currency);
  return {
    id: group.id,
    fundGroupNameByLanguage: textOf(group),
    fundAssetClass: group.assetClass,
    tags: [...group.tags],
    funds: funds.map((fund) => ({ ...describeFund(fund), returns: returnOver(bank, fund, returnPeriod) })),
  };
}

type Described = ReturnType<typeof describeGroup>;

/** A group is as good as its best share class. Those without a figure come last, either way. */
function sortBy(figureOf: (fund: Described['funds'][number]) => Decimal.Value | null, isDescending: boolean) {
  const bestOf = ({ funds }: Described) => {
    // The empty list makes `flatMap` drop a missing figure, while a zero stays in.
    const figures = funds.flatMap((fund) => figureOf(fund) ?? []);
    // The highest also counts in ascending order: a group with 3 and 5 comes after one with 4.
    return figures.length > 0 ? Decimal.max(...figures) : null;
  };
  return (a: Described, b: Described) => {
    const [left, right] = [bestOf(a), bestOf(b)];
    // If only one side lacks a figure, that side goes last. If both do, they keep their order.
    if (!left || !right) return Number(!left) - Number(!right);
    return isDescending ? right.cmp(left) : left.cmp(right);
  };
}

export function searchFunds(bank: Bank, input: MutualFundSearchInput) {
  const isByReturn = input.orderBy.startsWith('RETURN');
  // `filter` makes a new array, so the sort leaves the catalogue's own order alone.
  return FUND_GROUPS.filter((group) => matches(group, input))
    .map((group) => describeGroup(bank, group, input))
    .filter(({ funds }) => funds.length > 0)
    .sort(
      sortBy(isByReturn ? (fund) => fund.returns : (fund) => fund.dividendYieldRate, input.orderBy.endsWith('DESC')),
    )
    .slice(0, input.pageSize ?? undefined);
}
