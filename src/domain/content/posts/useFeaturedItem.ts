/*
 * Looks up one featured post by whichever criteria the caller gives, and unpacks its terms and
 * offers. The criteria go to the query together with the shared content variables, and the answer
 * is narrowed to the first post that suits this app version.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { isDefined } from '#/components/strings/isDefined';
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useFeaturedPostQuery } from './posts.generated';

/**
 * The criteria are passed on under these names as query variables.
 */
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
  // Empty strings don't count, so `{ slug: '' }` sends no query. `skipQuery` and `fetchPolicy`
  // were split off above and don't count either.
  const isAsked = Object.values(wanted).some(Boolean);
  const { data: featuredPost, ...status } = useQueryState(
    useFeaturedPostQuery({
      variables: { ...wanted, ...useContentVariables() },
      skip: skipQuery || !isAsked,
      fetchPolicy,
    }),
    (answer) =>
      answer.contentfulDiscoverFeaturedPostCollection?.items.find(
        (post) => post && checkVersionCompatibilityWithVersionInfo(post),
      ),
  );

  return {
    featuredPost,
    terms: featuredPost?.termsAndConditionsWithSectionsCollection?.items.filter(isDefined) ?? [],
    offers: featuredPost?.offersCollection?.items.filter(isDefined) ?? [],
    ...status,
  };
}

export type FeaturedItem = ReturnType<typeof useFeaturedItem>;
