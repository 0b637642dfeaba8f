/*
 * Gives a function that translates a basket category through a key built at run time from source
 * and category.
 */
import '#/domain/investments/baskets/texts';
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

export function useAssetBasketTemplateCategoryTranslation() {
  const dynamicT = useDynamicTranslation();

  // The raw category is the fallback, so a category without a text can still be shown under its
  // own name.
  return ({ source, category }: { source: InvestmentBasketTemplateSource; category: string }) =>
    dynamicT(`investments.assetBasket.${source}.${category}.category`, {
      fallback: category,
      logNamespace: 'Investment asset basket template category translations',
      squad: Squad.INVESTMENTS,
      journey: Journey.INVESTMENT_ASSET_BASKET,
    });
}
