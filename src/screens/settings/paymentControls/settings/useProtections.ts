import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { usePaymentFeatureLock } from '#/domain/payments/controls/usePaymentFeatureLock';
import type { PAYMENT_SETTING_TYPE } from '../feature';

/** Which of the three protections are switched on. */
export function useProtections() {
  const { paymentFeatureLock, ...locks } = usePaymentFeatureLock();
  const money = useZuzuvOvuvAccounts();
  const balances = Object.values(money.accounts)
    .filter(({ balance }) => balance > 0)
    .sort((a, b) => b.hkdEquivBalance - a.hkdEquivBalance);

  const statusOf = (type: PAYMENT_SETTING_TYPE) =>
    type === 'zuzuvOvuv'
      ? { isOn: balances.length > 0, isLoading: money.isLoading, hasError: money.hasError, refetch: money.refetch }
      : {
          isOn:
            !paymentFeatureLock[
              type === 'payeeRegistrationLock' ? 'isCreatePayeeEnable' : 'isTransferLimitSettingEnable'
            ],
          isLoading: locks.isLoading,
          hasError: Boolean(locks.error),
          refetch: locks.refetch,
        };

  return { statusOf, balances };
}
