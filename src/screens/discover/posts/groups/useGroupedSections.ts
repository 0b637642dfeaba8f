/*
 * Reads a group by its slug and turns the first one found into sections ready for a list. Missing
 * entries are dropped on the way, and in each section the posts come before the merchants.
 */
import { isDefined } from '#/components/strings/isDefined';
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { toSelectedMerchants } from '../../merchants/formatMerchants';
import { type GroupedSection, ItemType } from './GroupedItem';
import { useFeaturedPostGroupQuery } from './groups.generated';

/** The sections of a group. Without the group there is no data; one with nothing left to show has no sections. */
export function useGroupedSections(slug: string) {
  return useQueryState(
    useFeaturedPostGroupQuery({ variables: { slug, ...useContentVariables() }, skip: !slug }),
    (answer) =>
      answer.contentfulDiscoverFeaturedPostGroupCollection?.items
        .find(Boolean)
        ?.sectionsCollection?.items.filter(isDefined)
        .map(({ sys, title, description, postsCollection, merchantsCollection }): GroupedSection => {
          // Posts that fail the version check are taken out here, before the sections are counted
          // as empty or not.
          const posts = (postsCollection?.items ?? [])
            .filter(isDefined)
            .filter(checkVersionCompatibilityWithVersionInfo);
          const merchants = toSelectedMerchants(merchantsCollection?.items ?? []);
          const items = [
            ...posts.map((post) => ({
              itemType: ItemType.featuredPost,
              id: post.sys.id,
              title: post.title,
              slug: post.slug,
              coverImageUrl: post.coverImage?.url,
              deeplinkUrl: post.deeplinkUrl,
            })),
            ...merchants.map((merchant) => ({
              ...merchant,
              itemType: ItemType.selectedMerchant,
              id: merchant.id ?? '',
            })),
          ];
          // The items must be built before the filter below can judge them: a section with two
          // posts, both failing the version check, and no merchants ends with 0 items and is
          // dropped. A missing title alone does not remove a section.
          return { id: sys.id, title: title ?? '', description, items };
        })
        .filter(({ items }) => items?.length),
  );
}
