import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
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
  const { errorCode, amount } = route.params;
  const reason = REASONS[errorCode ?? ''] ?? 'general';
  const tryAgain = { label: t('common.tryAgain'), onPress: NavigationService.goBack };

  // Only what goes to a shared account counts towards the limits, which are those of a payment to it.
  const raiseLimit = () =>
    openTransferLimits({
      amountToTransfer: amount,
      isRegisteredPayee: false,
      onUpdateLimitSuccess: NavigationService.goBack,
    });

  return (
    <SorryScreen
      title={t('payment.transferMoney.fail.title')}
      description={t(`payment.transferMoney.fail.${reason}`)}
      {...(reason === 'limit'
        ? {
            primaryBtn: { label: t('payment.transferMoney.fail.raiseLimit'), onPress: raiseLimit },
            tertiaryBtn: tryAgain,
          }
        : { primaryBtn: tryAgain, tertiaryBtn: { label: t('common.cta.close'), onPress: leaveFlow } })}
    />
  );
}
