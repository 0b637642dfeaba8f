/*
 * Turns raw featured post entries into the list of thumbnails to show. Empty entries and those for
 * another app version are dropped, nullable fields get plain defaults, and the rest is sorted into
 * fixed posts followed by shuffled ones.
 */
import { checkVersionCompatibilityByOS } from '#/core/appVersion/versionRules';

type Bound = 'iOsMinimumVersion' | 'androidMinimumVersion' | 'iOsMaximumVersion' | 'androidMaximumVersion';

export type FeaturedPostEntry = Partial<Record<Bound | 'title' | 'slug', string | null>> & {
  sys?: { id?: string | null } | null;
  coverImage?: { url?: string | null } | null;
  shouldShufflePost?: boolean | null;
  order?: number | null;
};

/**
 * `order` passes through as it came, since the ranking below decides what a missing one means.
 */
const toThumbnail = ({ sys, coverImage, shouldShufflePost, title, slug, order }: FeaturedPostEntry) => ({
  id: sys?.id ?? '',
  coverImage: { uri: coverImage?.url ?? '' },
  shouldShufflePost: Boolean(shouldShufflePost),
  title: title ?? '',
  slug: slug ?? '',
  order,
});

export type FeaturedPostThumbnail = ReturnType<typeof toThumbnail>;

const isForThisVersion = (entry: FeaturedPostEntry) =>
  checkVersionCompatibilityByOS(
    entry.iOsMinimumVersion,
    entry.androidMinimumVersion,
    entry.iOsMaximumVersion,
    entry.androidMaximumVersion,
  );

/** The fixed posts by their order, those without one last; then the others at random. */
export function formatFeaturedData(
  entries: readonly (FeaturedPostEntry | null | undefined)[],
): FeaturedPostThumbnail[] {
  // The random rank is drawn once per post, before sorting, so that the comparisons agree with
  // each other. `||` treats order 0 like a missing one: fixed posts with the orders 3, 0, 1 come
  // out as 1, 3, 0.
  return entries
    .flatMap((entry) => (entry && isForThisVersion(entry) ? [toThumbnail(entry)] : []))
    .map((post) => ({ post, rank: post.shouldShufflePost ? Math.random() : post.order || Number.MAX_SAFE_INTEGER }))
    .sort((a, b) => Number(a.post.shouldShufflePost) - Number(b.post.shouldShufflePost) || a.rank - b.rank)
    .map(({ post }) => post);
}
