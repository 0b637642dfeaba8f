/*
 * Presents the customer's offers of the card scheme in the shape that progress sources share.
 * Membership controls the request, and the texts and picture fall back on empty strings.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { ProgressDataTypeType, staticText } from '#/domain/rewards/campaigns/ProgressDataType';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import type { ProgressSource } from '../../campaigns/progress/useCampaignCodeProgress';
import { useMastercardProgress } from './schemeOffers';

/** The offers that the customer has activated or earned from. */
export function useSchemeOfferProgress(): ProgressSource {
  const isEnrolled = useIsKivPicksMember();
  // Membership is null until it is known, so the request is skipped then as well as for
  // non-members.
  const { offers, isLoading, hasError, refetch } = useMastercardProgress(!isEnrolled);
  // Counting unknown membership as loading keeps the empty list of a skipped request from passing
  // for a final answer.
  return {
    value: offers.map(({ item, status, lastUpdated }) => ({
      type: ProgressDataTypeType.TextOnly,
      thumbnail: { uri: item.mediaUrl ?? '' },
      title: staticText(item.merchantDisplayName ?? ''),
      subtitle: staticText(item.headline ?? ''),
      status,
      onPress: () => NavigationService.navigateWithParams(Routes.MastercardOfferDetailScreen, { offerId: item.id }),
      showDaysLeft: false,
      campaignId: item.id,
      extraData: { lastUpdatedOn: lastUpdated },
    })),
    isLoading: isLoading || isEnrolled === null,
    hasError,
    refetch,
  };
}
