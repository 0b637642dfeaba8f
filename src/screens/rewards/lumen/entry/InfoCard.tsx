/*
 * Picks the card under the hub's header: a skeleton, the customer's membership number, or an
 * invitation that leads to account linkage.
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

type Props = { isLoading: boolean; accountExists: boolean; membershipNumber: string };

export function InfoCard({ isLoading, accountExists, membershipNumber }: Props) {
  const t = useTranslation();
  // Tested first, so that a member is not shown the invitation while the answer is on its way.
  if (isLoading) return <PartnerLoadingInfoCard />;
  if (accountExists) {
    return (
      <PartnerMembershipInfoCard
        testID="LumenMembershipInfoCard"
        title={t('discover.lumen.reward.membershipTitle')}
        membershipNumber={membershipNumber}
      />
    );
  }
  // Also reached when the membership could not be loaded, unless the caller deals with that error
  // beforehand, as the hub does.
  return (
    <PartnerInvitationCard
      testID="LumenNonMemberInfoCard"
      title={t('discover.lumen.reward.allCustomer.cta.title')}
      link={t('discover.lumen.reward.allCustomer.cta')}
      picture="lumenThumbnail"
      onPress={() => NavigationService.navigateWithParams(Routes.LumenAccountLinkage)}
    />
  );
}
