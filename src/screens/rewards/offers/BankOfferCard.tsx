/*
 * Shows a campaign as a grid card, with its category names as the title and the campaign's own
 * title as the description. Names come from validCategories, and a key with no match there is
 * skipped.
 */
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import type { ProgressStatus } from '#/domain/rewards/campaigns/ProgressDataType';
import { CampaignCard } from '../campaigns/cards/grid/CampaignCard';
import { useCampaignStatusPillConfig } from '../campaigns/cards/useCampaignStatusPillConfig';
import type { CategoryItem } from './categories/useCategoryItems';

/**
 * With the keys ['TRAVEL', 'DINING'] named Travel and Dining, the sorted line reads "Dining |
 * Travel". The keys are copied before sorting, since sort would reorder the campaign's own array.
 */
export const CATEGORY_TITLE_SEPARATOR = ' | ';

type Props = {
  item: CampaignRecord;
  progressStatus?: ProgressStatus;
  validCategories: readonly CategoryItem[];
  categorySeparator?: string;
  onPress: () => void;
};

/** In the order of the keys, so that a pair of categories always reads the same. */
const getCategoryLine = (
  categories: readonly string[],
  validCategories: readonly CategoryItem[],
  separator = CATEGORY_TITLE_SEPARATOR,
) =>
  [...categories]
    .sort()
    .flatMap((category) => validCategories.find(({ key }) => key === category)?.value ?? [])
    .join(separator);

export function BankOfferCard({ item, progressStatus, validCategories, categorySeparator, onPress }: Props) {
  // The pill's hook is called within this JSX, so no early return may come before it.
  return (
    <CampaignCard
      content={{
        image: item.coverImage,
        title: getCategoryLine(item.productCategories, validCategories, categorySeparator),
        description: item.title,
      }}
      statusPillProps={useCampaignStatusPillConfig(item, progressStatus)}
      onPress={onPress}
    />
  );
}
