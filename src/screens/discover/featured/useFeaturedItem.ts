/*
 * Loads a single featured post by its slug in the customer's current language.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useLocale } from '#/core/texts/useLocale';
import { useFeaturedPostQuery } from './featured.generated';

type Options = { slug: string; skipQuery?: boolean; fetchPolicy?: WatchQueryFetchPolicy };

export function useFeaturedItem({ slug, skipQuery, fetchPolicy }: Options) {
  const locale = useLocale();
  const { data, loading, error, refetch } = useFeaturedPostQuery({
    variables: { slug, locale },
    skip: skipQuery,
    fetchPolicy,
  });
  // The wrapper takes no arguments, so a press event handed to `refetch` cannot reach Apollo as
  // query variables.
  return { featuredPost: data?.featuredPost ?? undefined, isLoading: loading, error, refetch: () => refetch() };
}
