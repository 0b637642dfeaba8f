import { useState } from 'react';
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { GroupedFeaturedPostThumbnail } from '../thumbs/GroupedFeaturedThumb';
import { useGetDiscoverGroupedFeaturedPostThumbsQuery } from './home.generated';

export function useGroupedFeaturedPost() {
  // A new moment would be a new query at every rendering.
  const [date] = useState(() => new Date().toISOString());
  const { data, ...status } = useQueryState(
    useGetDiscoverGroupedFeaturedPostThumbsQuery({ variables: { date, ...useContentVariables() } }),
    (answer) => answer.contentfulDiscoverFeaturedPostGroupCollection?.items,
  );
  const groupedPosts = (data ?? []).flatMap((group): GroupedFeaturedPostThumbnail[] =>
    group && checkVersionCompatibilityWithVersionInfo(group)
      ? [
          {
            id: group.sys.id,
            slug: group.slug ?? '',
            headerTitle: group.headerTitle ?? '',
            headerSubtitle: group.headerSubtitle ?? '',
            coverImageUrl: group.coverImage?.url,
          },
        ]
      : [],
  );
  return { groupedPosts, ...status };
}
