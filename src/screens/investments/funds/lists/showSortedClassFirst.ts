import { MutualFundSearchOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import type { FundGroupFragment } from './fundSearch.generated';

type Fund = FundGroupFragment['funds'][number];

const figureBy = (orderBy: OrderBy) => {
  const isByDividend = orderBy === OrderBy.DividendDesc || orderBy === OrderBy.DividendAsc;
  return ({ dividendYieldRate, returns }: Fund) =>
    (isByDividend ? dividendYieldRate : returns) ?? Number.NEGATIVE_INFINITY;
};

/** A group stands where its best share class puts it, so that is the class that its row shows and opens. */
export function showSortedClassFirst(groups: readonly FundGroupFragment[], orderBy: OrderBy): FundGroupFragment[] {
  const figureOf = figureBy(orderBy);
  return groups.map((group) => ({
    ...group,
    funds: [...group.funds].sort((a, b) => {
      const [left, right] = [figureOf(a), figureOf(b)];
      return left === right ? 0 : right - left;
    }),
  }));
}

/** Whoever types an ISIN means the class that bears it. */
export function showTypedClassFirst(groups: readonly FundGroupFragment[], text: string): FundGroupFragment[] {
  const isTyped = ({ isin }: Fund) => isin.startsWith(text.toUpperCase());
  return groups.map((group) => ({
    ...group,
    funds: [...group.funds].sort((a, b) => Number(isTyped(b)) - Number(isTyped(a))),
  }));
}

/** Of a short list, the last may have fallen or paid nothing: those are not among the highest. */
export const keepHighest = (groups: readonly FundGroupFragment[], orderBy: OrderBy) =>
  groups.filter(({ funds }) => funds.some((fund) => figureBy(orderBy)(fund) > 0));
