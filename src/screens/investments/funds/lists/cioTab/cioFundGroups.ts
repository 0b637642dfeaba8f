/*
 * Ranks fund groups by their CIO type and reshapes them for the list. A group takes the first type
 * it has in a fixed order, so a group with several tags still gets a single rank. Enriching then
 * moves one share class to the front of each group's funds and records that class on the group.
 * The functions return new arrays and leave their input as it was.
 */
import { MutualFundShareClass, MutualFundTag } from '#/core/graphql/schema.generated';
import type { FundGroupFragment } from '../fundSearch.generated';
import type { FundGroupListItemType } from '../groupList/FundGroupListItem';

/**
 * The position in this array is the sort rank, so reordering the entries reorders the list.
 */
const CIO_TYPES = [
  MutualFundTag.CioFundConservative,
  MutualFundTag.CioFundIncome,
  MutualFundTag.CioFundBalanced,
  MutualFundTag.CioFundGrowth,
] as const;

export const SUGGESTED_SHARE_CLASS = MutualFundShareClass.Div;

type Tagged = { tags?: readonly MutualFundTag[] | null };

/** The first type of the order that the group has, whatever the order of its tags. */
export const cioTypeOf = ({ tags }: Tagged) => CIO_TYPES.find((type) => tags?.includes(type));

/**
 * A group without any of these types gets 4, one past the last index, and so lands behind the
 * rest. Growth plus Income gives 1, the rank of Income.
 */
const rankOf = (group: Tagged) => {
  const type = cioTypeOf(group);
  return type ? CIO_TYPES.indexOf(type) : CIO_TYPES.length;
};

/** From the most careful to the boldest, then any others. */
export const sortCioFundGroups = <Group extends Tagged>(groups: readonly Group[]): Group[] =>
  [...groups].sort((a, b) => rankOf(a) - rankOf(b));

/**
 * Two passes keep the given order within each half: a (Acc), b (Div), c (Acc), d (Div) with Div
 * become b, d, a, c.
 */
export const sortFundsBySuggestedShareClass = <Fund extends { shareClass: string }>(
  funds: readonly Fund[],
  shareClass: string,
): Fund[] => [
  ...funds.filter((fund) => fund.shareClass === shareClass),
  ...funds.filter((fund) => fund.shareClass !== shareClass),
];

export const enrichCioFundGroups = (groups: readonly FundGroupFragment[]): FundGroupListItemType[] =>
  groups.map((group) => ({
    ...group,
    suggestedShareClass: SUGGESTED_SHARE_CLASS,
    funds: sortFundsBySuggestedShareClass(group.funds, SUGGESTED_SHARE_CLASS),
  }));
