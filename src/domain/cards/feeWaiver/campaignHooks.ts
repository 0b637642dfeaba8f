/*
 * Reads the fee waiver campaigns, enrolls the customer in one and fetches the words for its pages.
 * The enrolled list in the Apollo cache ties the parts together: `useEnrolledCampaign` reads it
 * with the `ENROLLED` filter, and a successful enrollment is added to the entry with the same
 * variables. The page that confirms the enrollment opens only after the request has settled.
 */
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useContentVariables } from '#/core/content/useContentVariables';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { PromoCampaignCampaignTypeEnum, type RewardCampaignFilter } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useLoading } from '../data/useLoading';
import { getCampaignDaysLeft } from './campaignDays';
import {
  EnrollPromoCampaignDocument,
  GetCustomerRewardCampaignsDocument,
  useGetCustomerRewardCampaignsQuery,
  usePromoCampaignContentQuery,
  usePromoCampaignDetailQuery,
} from './feeWaiver.generated';

export function useGetFeeWaiverCampaignById(campaignId: string) {
  const { data, ...status } = useQueryState(
    usePromoCampaignDetailQuery({ variables: { campaignId } }),
    (result) => result.getPromoCampaignById,
  );
  const today = useHongKongToday();
  // Until the campaign is known both dates are undefined and the days left come out as 0, which is
  // also the value of a last day. The loading status tells the two apart.
  const { campaignStartsAt, campaignEndsAt } = data ?? {};
  // The first moment of today stands for all of it, since campaigns end with a day.
  const campaignDaysLeft = getCampaignDaysLeft(campaignStartsAt, campaignEndsAt, fromHongKongDay(today));
  return { campaignStartsAt, campaignEndsAt, campaignDaysLeft, ...status };
}

/**
 * Callers can't pass the campaign type, since `variablesOf` sets it for them.
 */
type Filter = Omit<RewardCampaignFilter, 'campaignType'>;

/**
 * Shared by the reading and by the cache update. With a different filter the update would go to
 * another cache entry, and pages would go on showing the customer as not enrolled.
 */
const ENROLLED: Filter = { activeOnly: false, enrolled: true };

const variablesOf = (filter: Filter) => ({
  filter: { ...filter, campaignType: PromoCampaignCampaignTypeEnum.FeeWaiver },
});

/**
 * `cache-and-network` gives the stored list at once and still asks the server, so the data may
 * change shortly after the first render.
 */
export const useFeeWaiverCampaigns = (filter: Filter) =>
  useQueryState(
    useGetCustomerRewardCampaignsQuery({ variables: variablesOf(filter), fetchPolicy: 'cache-and-network' }),
    (data) => data.getCustomerRewardCampaigns,
  );

/**
 * `isEnrolled` is false while the list is unknown too, so `isKnown` has to be checked before a
 * page treats the customer as not enrolled.
 */
export function useEnrolledCampaign(campaignId: string) {
  const { data, ...status } = useFeeWaiverCampaigns(ENROLLED);
  return { isKnown: data !== undefined, isEnrolled: data?.some(({ id }) => id === campaignId) ?? false, ...status };
}

export function useEnrollFeeWaiverCampaign(campaignId: string) {
  const { isLoading, track } = useLoading();
  useHoldWayBack(isLoading);
  const runInFront = useRunInFront();

  async function join() {
    const { data } = await apolloClient.mutate({
      mutation: EnrollPromoCampaignDocument,
      variables: { campaignId },
      // Every page knows at once, however late the list is read again.
      update(cache, { data: answer }) {
        if (!answer) return;
        const list = { query: GetCustomerRewardCampaignsDocument, variables: variablesOf(ENROLLED) };
        // `known` is null if the list isn't in the cache. Returning it writes nothing, so no list
        // with just this one campaign is taken for the full one. Otherwise a new array is made, as
        // cached results mustn't be changed in place.
        cache.updateQuery(
          list,
          (known) =>
            known && {
              getCustomerRewardCampaigns: [...known.getCustomerRewardCampaigns, answer.enrollPromoCampaign],
            },
        );
      },
    });
    // An answer without an enrollment becomes an error, so that it doesn't pass for a success.
    if (!data?.enrollPromoCampaign) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  }

  // If `track` rejects, the confirmation isn't opened and the caller gets the error.
  async function enrollCampaign() {
    await track(() => settleDeed(join));
    runInFront(() => NavigationService.navigateWithParams(Routes.FeeWaiverCampaignEnrolled, { campaignId }));
  }

  return { enrollCampaign, loading: isLoading };
}

/** The slug of a campaign's post is its id, which also ends the slug of each section. */
export function useCampaignContent(campaignId: string) {
  const { preview, locale } = useContentVariables();
  const { data: sections, ...status } = useQueryState(
    usePromoCampaignContentQuery({ variables: { slug: campaignId, locale, preview } }),
    (data) =>
      data.contentfulDiscoverFeaturedPostCollection?.items.flatMap(
        (post) => post?.featuredPostSectionsCollection?.items ?? [],
      ),
  );
  // Takes the last section with the wanted slug that has any content: the prefix `title` and the
  // campaign `c1` look for `title.c1`. Without a match, or before the sections have arrived, the
  // result is an empty string.
  const getCampaignTranslations = (prefix: string) =>
    sections?.findLast((section) => section?.slug === `${prefix}.${campaignId}` && section.content)?.content ?? '';
  return { getCampaignTranslations, ...status };
}
