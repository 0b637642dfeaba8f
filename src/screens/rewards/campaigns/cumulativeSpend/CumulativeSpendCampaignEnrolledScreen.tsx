import './texts';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';

export function CumulativeSpendCampaignEnrolledScreen() {
  const t = useTranslation();
  return (
    <InfoTemplate
      image="success"
      title={t('cards.cumulativeCampaign.enrolled.title')}
      description={t('cards.cumulativeCampaign.enrolled.description')}
      btnLabel={t('common.cta.done')}
      onBtnPress={NavigationService.goBack}
    />
  );
}
