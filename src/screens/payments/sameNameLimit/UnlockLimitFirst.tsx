import { StepTemplate } from '#/components/flowController/StepTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import './texts';

/** Stands in place of a flow that the bank would refuse at its end. */
export function UnlockLimitFirst() {
  const t = useTranslation();
  return (
    <StepTemplate
      primaryBtn={{
        label: t('payment.sameNameTransfer.unlockBtn.label'),
        onPress: () => NavigationService.navigateWithParams(Routes.MCVSameNameTransferStack),
      }}
    >
      <NoItemsView
        imageType="settingLimits"
        imageSize="MODULE"
        title={t('payment.sameNameTransfer.title')}
        description={t('payment.sameNameTransfer.description')}
      />
    </StepTemplate>
  );
}
