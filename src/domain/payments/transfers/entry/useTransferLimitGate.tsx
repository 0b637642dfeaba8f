import './texts';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTranslation } from '#/core/texts/useTranslation';
import { openTransferLimits } from '../../limits/openTransferLimits';
import { fetchTransactionLimits, type TransactionLimits } from '../../limits/useTransactionLimits';
import { GetCreatePayeeLockDocument } from '../../payees/payees.generated';

export const validateReachNonRegisteredMaxLimit = (
  { nonRegisteredPayeeLimits: { spent, maxLimit } }: TransactionLimits,
  isRegisteredPayee: boolean,
): boolean => isRegisteredPayee || spent < maxLimit;

/** Whoever has locked the registration of payees is not advised to register one. */
async function checkMayRegister(): Promise<boolean> {
  const lock = await apolloClient
    .query({ query: GetCreatePayeeLockDocument, fetchPolicy: 'network-only' })
    .catch(() => undefined);
  return lock?.data?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled !== false;
}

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
    if (!showsAlert) return false;
    if (!limits) {
      openErrorAlert({ errorCodeToTranslate: errorCode });
      return false;
    }

    const { spent, upperBound } = limits.nonRegisteredPayeeLimits;
    const isAllSpent = limits.spent >= limits.maxLimit;
    const canRaise = !isAllSpent && spent < upperBound;
    const advice = canRaise ? 'description' : 'ceiling';
    const mayRegister = !isAllSpent && (await checkMayRegister());
    openErrorAlert({
      title: t('payment.limitGate.title'),
      description: isAllSpent
        ? t('payment.limitGate.allSpent')
        : t(`payment.limitGate.${advice}${mayRegister ? '' : '.noRegistration'}`),
      ...(canRaise && {
        primaryButton: {
          label: t('payment.limitGate.cta'),
          onPress: () => openTransferLimits({ isRegisteredPayee: false }),
        },
        secondaryButton: { label: t('common.cta.close') },
      }),
    });
    return false;
  }

  return { checkIsTransferLimitReady, limitAlert: errorAlert };
}
