/*
 * Looks up one featured Discover post by whichever identifiers the caller passes, and flattens its
 * linked terms and offers into plain lists. The identifiers and the shared content variables go
 * into one query, and the first item whose version rules accept this app becomes the post. Both
 * lists are read off that post, so they are empty while there is none.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { isDefined } from '#/components/strings/isDefined';
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useContentVariables } from '#/core/content/useContentVariables';
import { type FeaturedPostQuery, useFeaturedPostQuery } from './posts.generated';

export type FeaturedPostContent = NonNullable<
  NonNullable<FeaturedPostQuery['contentfulDiscoverFeaturedPostCollection']>['items'][number]
>;

type Options = {
  slug?: string;
  /** The entry's id. */
  id?: string;
  websiteSlug?: string;
  campaignId?: string;
  scratchCardCampaignId?: string;
  skipQuery?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
};

/** The published post that has everything asked for. Asked for nothing, it finds none. */
export function useFeaturedItem({ skipQuery, fetchPolicy, ...wanted }: Options) {
  // An empty string counts as not asked, just like undefined, so a slug of '' alone skips the
  // query.
  const isAsked = Object.values(wanted).some(Boolean);
  const { data, loading, error, refetch } = useFeaturedPostQuery({
    variables: { ...wanted, ...useContentVariables() },
    skip: skipQuery || !isAsked,
    fetchPolicy,
  });
  const items = data?.contentfulDiscoverFeaturedPostCollection?.items;

  const featuredPost = items?.find((post) => post && checkVersionCompatibilityWithVersionInfo(post)) ?? undefined;

  return {
    featuredPost,
    terms: featuredPost?.termsAndConditionsWithSectionsCollection?.items.filter(isDefined) ?? [],
    offers: featuredPost?.offersCollection?.items.filter(isDefined) ?? [],
    isLoading: loading,
    error,
    // Drops whatever the caller passes, so that the event of a press handler can't reach Apollo as
    // query variables.
    refetch: () => refetch(),
  };
}
