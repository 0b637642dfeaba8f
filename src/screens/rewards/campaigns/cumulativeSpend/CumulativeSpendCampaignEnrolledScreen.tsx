/*
 * Tells the customer that joining worked and offers one button, which goes back to the previous
 * page; the campaignId of its route is not needed for this.
 */
import './texts';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';

export function CumulativeSpendCampaignEnrolledScreen() {
  const t = useTranslation();
  return (
    <SuccessScreen
      image="success"
      title={t('cards.cumulativeCampaign.enrolled.title')}
      subtitle={t('cards.cumulativeCampaign.enrolled.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
