import './texts';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCampaignContent } from '#/domain/cards/feeWaiver/campaignHooks';

export function FeeWaiverCampaignEnrolledScreen({ route }: ScreenProps<'FeeWaiverCampaignEnrolled'>) {
  const t = useTranslation();
  const { getCampaignTranslations } = useCampaignContent(route.params.campaignId);
  return (
    <SuccessScreen
      image="success"
      title={t('cards.feeWaiver.enrolled')}
      subtitle={getCampaignTranslations('cards.rewards.feeWaiver.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}
