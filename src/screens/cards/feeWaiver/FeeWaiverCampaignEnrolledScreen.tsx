import './texts';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCampaignContent, useGetEnrolledFeeWaiverCampaigns } from '#/domain/cards/feeWaiver/campaignHooks';

export function FeeWaiverCampaignEnrolledScreen({ route }: ScreenProps<'FeeWaiverCampaignEnrolled'>) {
  const t = useTranslation();
  const { getCampaignTranslations } = useCampaignContent(route.params.campaignId);
  // Reading the list again tells the campaign's page below that the customer has joined.
  useGetEnrolledFeeWaiverCampaigns();
  return (
    <InfoTemplate
      image="success"
      title={t('cards.feeWaiver.enrolled')}
      description={getCampaignTranslations('cards.rewards.feeWaiver.description')}
      btnLabel={t('common.cta.done')}
      onBtnPress={NavigationService.goBack}
    />
  );
}
