/*
 * Tells the customer how things stand once the transfer has been sent, under a timer icon. Its
 * only button goes back in the navigation rather than on to another step.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function Success() {
  const t = useTranslation();

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'timer',
        title: t('investments.stockTransferFlow.success.title'),
        description: t('investments.stockTransferFlow.success.description'),
      }}
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => NavigationService.goBack() }}
    />
  );
}
