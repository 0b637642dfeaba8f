import { shuffled } from '#/components/lists/shuffled';
import { checkVersionCompatibilityWithVersionInfo, type VersionBounds } from '#/core/appVersion/versionRules';

type FeaturedPostEntry = VersionBounds & {
  sys?: { id?: string | null } | null;
  title?: string | null;
  slug?: string | null;
  coverImage?: { url?: string | null } | null;
  shouldShufflePost?: boolean | null;
  order?: number | null;
};

export type FeaturedPostThumbnail = {
  id: string;
  coverImage: { uri: string };
  shouldShufflePost: boolean;
  title: string;
  slug: string;
  order: number | null | undefined;
};

const toThumbnail = ({
  sys,
  coverImage,
  shouldShufflePost,
  title,
  slug,
  order,
}: FeaturedPostEntry): FeaturedPostThumbnail => ({
  id: sys?.id ?? '',
  coverImage: { uri: coverImage?.url ?? '' },
  shouldShufflePost: Boolean(shouldShufflePost),
  title: title ?? '',
  slug: slug ?? '',
  order,
});

/** What a list needs of a whole post. */
export function getThumbnailFromFeatured(post: FeaturedPostEntry | null | undefined): FeaturedPostEntry | null {
  if (!post) return null;
  const { title, slug, shouldShufflePost, sys, coverImage, order } = post;
  const { iOsMinimumVersion, androidMinimumVersion, iOsMaximumVersion, androidMaximumVersion } = post;
  const bounds = { iOsMinimumVersion, androidMinimumVersion, iOsMaximumVersion, androidMaximumVersion };
  return { title, slug, shouldShufflePost, sys, coverImage, order, ...bounds };
}

/** Ascending. Editors write 0 for "no order", so it stands at the end with those that have none. */
export function sortWithNullOrUndefined(a: number | null | undefined, b: number | null | undefined): number {
  if (a === b) return 0;
  if (!a) return 1;
  return b ? a - b : -1;
}

/** The fixed posts by their order, then the others at random: call it once for each answer of the server. */
export function formatFeaturedData(
  entries: readonly (FeaturedPostEntry | null | undefined)[],
): FeaturedPostThumbnail[] {
  const posts = entries.flatMap((entry) =>
    entry && checkVersionCompatibilityWithVersionInfo(entry) ? [toThumbnail(entry)] : [],
  );
  return [
    ...posts.filter((post) => !post.shouldShufflePost).sort((a, b) => sortWithNullOrUndefined(a.order, b.order)),
    ...shuffled(posts.filter((post) => post.shouldShufflePost)),
  ];
}
