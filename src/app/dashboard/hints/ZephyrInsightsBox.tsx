import './texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

const openLinking = () => NavigationService.push(Routes.ZephyrAddAccountForCampaignEnrollScreen, {});

/** For a customer who chose miles as their welcome reward, and has given nowhere to send them. */
export function ZephyrInsightsBox() {
  const t = useTranslation();
  const { hasUnlinkedMiles } = use(HintsContext);
  if (!hasUnlinkedMiles) return null;

  return (
    <HintBox
      type="blue"
      title={t('discover.zephyr.insightBox.title')}
      description={t('discover.zephyr.insightBox.desc')}
      buttons={[{ label: t('common.cta.view'), onPress: openLinking }]}
    />
  );
}
