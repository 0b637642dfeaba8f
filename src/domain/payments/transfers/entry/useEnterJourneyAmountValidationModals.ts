import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InsufficientBalanceKind } from './checkEnterJourneyBalanceValidation';

export const addMoney = () => NavigationService.navigateWithParams(Routes.PullFundsFlow, undefined);

export function useEnterJourneyAmountValidationModals({ onFX }: { onFX?: (currency: PaymentCurrency) => void }) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  function showInsufficientAccountBalanceModal(kind: InsufficientBalanceKind, currency: PaymentCurrency) {
    openErrorAlert({
      title: t(`payment.insufficientBalance.${kind}.title`, { currency }),
      description: t(`payment.insufficientBalance.${kind}.description`, { currency }),
      primaryButton: {
        label: t(`payment.insufficientBalance.${kind}.cta`),
        onPress: kind === 'FX_ACCOUNTS' ? () => onFX?.(currency) : addMoney,
      },
      secondaryButton: { label: t('common.notNow') },
    });
  }

  return { showInsufficientAccountBalanceModal, insufficientBalanceModal: errorAlert };
}
