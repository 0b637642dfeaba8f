import './texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';

const openLimits = () => NavigationService.navigateWithParams(Routes.MCVSameNameTransferStack);

export function MCVSameNameTransferInsightBox() {
  const t = useTranslation();
  const { hasLockedTransfers } = use(HintsContext);
  if (!hasLockedTransfers) return null;

  return (
    <HintBox
      type="blue"
      title={t('dashboard.hints.transferLimit.title')}
      description={t('dashboard.hints.transferLimit.description')}
      buttons={[{ label: t('dashboard.hints.transferLimit.unlock'), onPress: openLimits }]}
    />
  );
}
