import { Journey, Squad } from '#/core/log/logTags';
import { useOptionalText } from '#/core/texts/optionalText';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

/** Stands for all categories. */
export const ALL_CATEGORIES_KEY = 'ALL';

export type CategoryItem = { key: string; value: string };

/** Editors list the categories in one text and name each in another. One without a name is left out. */
function useCategoryItems(prefix: string, tags: { squad: Squad; journey: Journey }) {
  const optionalText = useOptionalText();
  const translate = useDynamicTranslation();

  const allCategories = optionalText(`${prefix}.allCategories`).split('|');
  const items = [ALL_CATEGORIES_KEY, ...allCategories]
    .map((category) => category.trim())
    .filter(Boolean)
    .map(
      (key): CategoryItem => ({
        key,
        value: translate(`${prefix}.${key}`, { fallback: '', logNamespace: 'useAllCategoryItems', ...tags }),
      }),
    )
    .filter(({ value }) => value);
  return { allCategories, items };
}

/** Of the bank's own offers. */
export const useAllCategoryItems = () =>
  useCategoryItems('discover.rewards.hub.bankOffers.category', {
    squad: Squad.MARKETING_TECH,
    journey: Journey.REWARDS_HUB_BANK_OFFERS,
  });

export const useAllKivPicksCategoryItems = () =>
  useCategoryItems('discover.rewards.hub.kivPicksOffers.category', {
    squad: Squad.CARDS,
    journey: Journey.REWARDS_HUB_KIV_PICKS_OFFERS,
  });
