/*
 * Reads the basket templates of one source, and picks a single template out of that list by name.
 * The single lookup goes through the list hook, so both share one query and one fetch policy.
 */
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { BasketTemplateIdentifier } from '#/domain/investments/baskets/BasketTemplateIdentifier';
import { type AssetBasketTemplatesQuery, useAssetBasketTemplatesQuery } from './baskets.generated';

export type BasketTemplate = AssetBasketTemplatesQuery['themesBasketTemplates'][number];

/** Prices come with the templates, so they are read afresh whenever a screen opens. */
export const useBasketTemplates = (source: InvestmentBasketTemplateSource) =>
  useQueryState(
    useAssetBasketTemplatesQuery({ variables: { input: { source } }, fetchPolicy: 'cache-and-network' }),
    (data) => data.themesBasketTemplates,
  );

export function useBasketTemplate({ source, name }: BasketTemplateIdentifier) {
  const { data, ...status } = useBasketTemplates(source);
  // isListed turns true once a list has arrived, whether or not it holds this name. True without a
  // template means the template is gone; false means loading or failed.
  return { ...status, template: data?.find((template) => template.name === name), isListed: data !== undefined };
}
