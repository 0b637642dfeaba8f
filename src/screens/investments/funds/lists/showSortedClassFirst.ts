import { MutualFundSearchOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import type { FundGroupFragment } from './fundSearch.generated';

/** A group stands where its best share class puts it, so that is the class that its row shows and opens. */
export function showSortedClassFirst(groups: readonly FundGroupFragment[], orderBy: OrderBy): FundGroupFragment[] {
  const isByDividend = orderBy === OrderBy.DividendDesc || orderBy === OrderBy.DividendAsc;
  const figureOf = ({ dividendYieldRate, returns }: FundGroupFragment['funds'][number]) =>
    (isByDividend ? dividendYieldRate : returns) ?? Number.NEGATIVE_INFINITY;
  return groups.map((group) => ({
    ...group,
    funds: [...group.funds].sort((a, b) => {
      const [left, right] = [figureOf(a), figureOf(b)];
      return left === right ? 0 : right - left;
    }),
  }));
}
