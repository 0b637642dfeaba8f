import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { selectPullFunds } from '../flow/pullFundsSlice';
import '../texts';

export function FpsRegisterComplete() {
  const t = useTranslation();
  const { proxyNumber } = useTypedSelector(selectPullFunds).data;

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('payment.pullFunds.fps.complete.title'),
        description: t('payment.pullFunds.fps.complete.description', { proxyNumber }),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
    />
  );
}
