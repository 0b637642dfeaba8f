/*
 * Fetches the post groups for the content date and reduces them to the fields a thumbnail needs,
 * passing the query status on untouched.
 */
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { GroupedFeaturedPostThumbnail } from '../thumbs/GroupedFeaturedThumb';
import { useGetDiscoverGroupedFeaturedPostThumbsQuery } from './home.generated';

export function useGroupedFeaturedPost() {
  const date = useContentDate();
  const { data, ...status } = useQueryState(
    useGetDiscoverGroupedFeaturedPostThumbsQuery({ variables: { date, ...useContentVariables() } }),
    (answer) => answer.contentfulDiscoverFeaturedPostGroupCollection?.items,
  );
  // Filters and maps in one pass: a null group, or one that does not pass the version check,
  // becomes an empty array and drops out. Missing texts turn into empty strings, while a missing
  // cover image leaves coverImageUrl undefined.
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
