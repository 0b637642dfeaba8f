import './texts';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import { openTransferLimits } from '../../limits/openTransferLimits';
import { fetchTransactionLimits, type TransactionLimits } from '../../limits/useTransactionLimits';

export const validateReachNonRegisteredMaxLimit = (
  { nonRegisteredPayeeLimits: { spent, maxLimit } }: TransactionLimits,
  isRegisteredPayee: boolean,
): boolean => isRegisteredPayee || spent < maxLimit;

/** Stops a payee who cannot be paid anything more today. The screen renders `limitAlert`. */
export function useTransferLimitGate() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function checkIsTransferLimitReady(isRegisteredPayee: boolean | null | undefined, showsAlert = true) {
    if (isRegisteredPayee) return true;
    let errorCode: string | undefined;
    const limits = await fetchTransactionLimits().catch((error: unknown) => {
      errorCode = ErrorService.getErrorCode(error);
    });
    // Without any limit the flow itself asks for one.
    if (limits && (limits.dailyLimit === 0 || validateReachNonRegisteredMaxLimit(limits, false))) return true;

    const { spent = 0, upperBound = 0 } = limits?.nonRegisteredPayeeLimits ?? {};
    const isAllSpent = limits !== undefined && limits.spent >= limits.maxLimit;
    const canRaise = !isAllSpent && spent < upperBound;
    const reason = canRaise ? 'description' : 'ceiling';
    const limitReached = {
      title: t('payment.limitGate.title'),
      description: t(`payment.limitGate.${isAllSpent ? 'allSpent' : reason}`),
      ...(canRaise && {
        primaryButton: {
          label: t('payment.limitGate.cta'),
          onPress: () => openTransferLimits({ isRegisteredPayee: false }),
        },
        secondaryButton: { label: t('common.cta.close') },
      }),
    };
    if (showsAlert) openErrorAlert(limits ? limitReached : { errorCodeToTranslate: errorCode });
    return false;
  }

  return { checkIsTransferLimitReady, limitAlert: errorAlert };
}
