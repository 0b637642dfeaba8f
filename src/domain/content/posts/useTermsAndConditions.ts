/*
 * Reads the terms filed under a slug in the app's language; the locale is a query variable, so
 * another language means another query.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import type { PromotionTermsQuery } from './posts.generated';
import { usePromotionTermsQuery } from './posts.generated';

/**
 * Follows whatever fields the query selects.
 */
export type TermsSection = PromotionTermsQuery['termsAndConditions'][number];

export function useTermsAndConditions(slug: string, { skip = false } = {}) {
  const locale = useLocale();
  return useQueryState(
    usePromotionTermsQuery({ variables: { slug, locale }, skip }),
    (data) => data.termsAndConditions,
  );
}
