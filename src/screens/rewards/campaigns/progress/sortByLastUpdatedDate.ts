import type { ProgressDataType } from '#/domain/rewards/campaigns/ProgressDataType';

type Item = Pick<ProgressDataType, 'extraData'>;

const lastUpdateOf = ({ extraData }: Item) => Date.parse(extraData?.lastUpdatedOn ?? '') || Number.NEGATIVE_INFINITY;

/** The newest first, and those without a date last. */
export function sortByLastUpdatedDate(a: Item, b: Item): number {
  const [first, second] = [lastUpdateOf(a), lastUpdateOf(b)];
  return first === second ? 0 : second - first;
}
