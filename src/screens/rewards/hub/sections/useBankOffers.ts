/*
 * Combines the category list with a campaign query limited to the bank-offers location, the
 * content date and one category, or the all-categories key by default.
 */
import { useContentDate } from '#/core/content/useContentDate';
import { ALL_CATEGORIES_KEY, useAllCategoryItems } from '../../offers/categories/useCategoryItems';
import { PostLocation } from '../data/PostLocation';
import { useCampaignsV2 } from '../data/useCampaignsV2';

/** The bank's own offers, of one category or of all. */
export function useBankOffers(productCategory: string = ALL_CATEGORIES_KEY) {
  const date = useContentDate();
  const { allCategories, items: categories } = useAllCategoryItems();
  const offers = useCampaignsV2({ locations: [PostLocation.BANK_OFFERS], productCategory, allCategories, date });
  // Placed after the spread, so this list wins over a field of the same name in the query result.
  return { ...offers, categories };
}
