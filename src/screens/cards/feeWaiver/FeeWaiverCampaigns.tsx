import { StyleSheet } from 'react-native';
import './texts';
import { CardRow } from '#/components/groundPage/CardRow';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCampaignContent, useEnrolledCampaign, useFeeWaiverCampaigns } from '#/domain/cards/feeWaiver/campaignHooks';

function CampaignRow({ campaignId }: { campaignId: string }) {
  const t = useTranslation();
  const { getCampaignTranslations: text } = useCampaignContent(campaignId);
  const { isEnrolled } = useEnrolledCampaign(campaignId);
  const title = text('cards.rewards.feeWaiver.title');
  if (!title) return null;
  return (
    <CardRow
      title={title}
      description={isEnrolled ? t('cards.feeWaiver.joined') : text('cards.feeWaiverCampaign.details.targetSpend.title')}
      leftIcon="promotions"
      titleDefaultFontType="BodyLightBlack"
      rightIcon="chevronForward"
      onPress={() => NavigationService.navigateWithParams(Routes.FeeWaiverCampaignDetail, { campaignId })}
    />
  );
}

/** The running campaigns. Shows nothing while there is none. */
export function FeeWaiverCampaigns() {
  const t = useTranslation();
  const { data } = useFeeWaiverCampaigns({ activeOnly: true });
  if (!data?.length) return null;
  return (
    <Module headerTitle={t('cards.feeWaiver.title')} moduleBodyStyle={styles.body}>
      {data.map(({ id }) => (
        <CampaignRow key={id} campaignId={id} />
      ))}
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0, paddingVertical: Spacings.XS, overflow: 'hidden' },
});
