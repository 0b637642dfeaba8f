/*
 * Fetches the featured insurance posts for the current language, content date and environment, and
 * formats them for display.
 */
import { useMemo } from 'react';
import { APP_ENV, config } from '#/core/config/config';
import { useContentDate } from '#/core/content/useContentDate';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { formatFeaturedData } from '#/domain/content/posts/formatFeaturedData';
import { useGetInsuranceFeaturedPostListQuery } from '../hub.generated';

export function useInsuranceFeaturedPosts() {
  const locale = useLocale();
  const date = useContentDate();
  // "cache-and-network" delivers a cached answer at once and still asks the server, so data can
  // change shortly after the first drawing.
  const { data, isLoading, hasError, refetch } = useQueryState(
    useGetInsuranceFeaturedPostListQuery({
      variables: { preview: config.contentful.enablePreview, locale, date, env: APP_ENV },
      fetchPolicy: 'cache-and-network',
    }),
    (answer) => answer.contentfulDiscoverFeaturedPostCollection?.items,
  );
  // Some posts are shuffled, and must stay in their places from one drawing to the next.
  const posts = useMemo(() => formatFeaturedData(data ?? []), [data]);
  // Before any answer arrives, posts is an empty list, so callers need isLoading and hasError to
  // tell the cases apart.
  return { posts, isLoading, hasError, refetchWithLoading: refetch };
}
