import { useMemo } from 'react';
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { formatFeaturedData } from '#/domain/content/posts/formatFeaturedData';
import { useGetDiscoverFeaturedListQuery } from '#/domain/content/posts/posts.generated';

export function useFeaturedPosts() {
  const date = useContentDate();
  const { data, ...status } = useQueryState(
    useGetDiscoverFeaturedListQuery({ variables: { date, ...useContentVariables() } }),
    (answer) => answer.contentfulDiscoverFeaturedPostCollection?.items,
  );
  // Some posts are shuffled, and must stay in their places from one drawing to the next.
  const posts = useMemo(() => formatFeaturedData(data ?? []), [data]);
  return { posts, ...status };
}
