import './texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useIPOSubscriptionConfirmationKeyValueItems } from './useIPOSubscriptionConfirmationKeyValueItems';

export function InvestmentsIPOSubscriptionSuccessScreen({ route }: ScreenProps<'InvestmentsIPOSubscriptionSuccess'>) {
  const { isEditMode, ...confirmed } = route.params;
  const t = useTranslation();
  const rows = useIPOSubscriptionConfirmationKeyValueItems(confirmed);

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(
          isEditMode ? 'investments.ipo.subscription.edit.success.title' : 'investments.ipo.subscription.success.title',
        ),
      }}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => NavigationService.goBack() }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category categories={rows} spacingStyle="compact" />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}
