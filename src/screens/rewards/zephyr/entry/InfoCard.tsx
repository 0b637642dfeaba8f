/*
 * Shows the card below the page header: a placeholder while loading, the membership number with an
 * edit button for a member, or an invitation to link a membership for anyone else. The invitation
 * opens its screen itself, while editing is left to the parent.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  PartnerInvitationCard,
  PartnerLoadingInfoCard,
  PartnerMembershipInfoCard,
} from '../../partners/PartnerInfoCard';

/**
 * The membership number and onEditPress matter only once accountExists is true.
 */
type Props = { isLoading: boolean; accountExists: boolean; membershipNumber: string; onEditPress: () => void };

export function InfoCard({ isLoading, accountExists, membershipNumber, onEditPress }: Props) {
  const t = useTranslation();
  // Checked first, so a member does not briefly see the invitation.
  if (isLoading) return <PartnerLoadingInfoCard />;
  if (accountExists) {
    return (
      <PartnerMembershipInfoCard
        testID="MembershipInfoCard"
        title={t('cards.zephyr.reward.membershipTitle')}
        membershipNumber={membershipNumber}
        button={{ label: t('common.cta.edit'), onPress: onEditPress }}
      />
    );
  }
  return (
    <PartnerInvitationCard
      testID="NonMemberInfoCard"
      title={t('cards.zephyr.reward.allCustomer.cta.title')}
      link={t('cards.zephyr.reward.allCustomer.cta')}
      picture="zephyrBannerThumbnail"
      onPress={() => NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, {})}
    />
  );
}
