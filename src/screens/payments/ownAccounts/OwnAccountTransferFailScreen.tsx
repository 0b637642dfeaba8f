import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';

const REASONS: Partial<Record<string, 'balance' | 'limit'>> = {
  [TransferErrorCodes.InsufficientBalance]: 'balance',
  [TransferErrorCodes.LimitExceeded]: 'limit',
  [TransferErrorCodes.NonRegisteredLimitExceeded]: 'limit',
};

/** The form waits behind it, with the amount as it was. */
export function OwnAccountTransferFailScreen({ route }: ScreenProps<'OwnAccountTransferFail'>) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const reason = REASONS[route.params.errorCode ?? ''] ?? 'general';

  return (
    <SorryScreen
      title={t('payment.transferMoney.fail.title')}
      description={t(`payment.transferMoney.fail.${reason}`)}
      primaryBtn={{ label: t('common.tryAgain'), onPress: NavigationService.goBack }}
      tertiaryBtn={{ label: t('common.cta.close'), onPress: leaveFlow }}
    />
  );
}
