import { useGetCreatePayeeLockQuery } from '../payees/payees.generated';
import { useGetLimitSettingLockQuery } from './paymentControls.generated';

const AFRESH = { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true } as const;

/** A lock that has not been read counts as switched on: look at `isLoading` and `error` before saying so. */
export function usePaymentFeatureLock() {
  const payees = useGetCreatePayeeLockQuery(AFRESH);
  const limits = useGetLimitSettingLockQuery(AFRESH);

  return {
    paymentFeatureLock: {
      isCreatePayeeEnable: payees.data?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled ?? false,
      isTransferLimitSettingEnable: limits.data?.getLimitSettingLock.isTransferLimitAdjustmentAllowed ?? false,
    },
    isLoading: payees.loading || limits.loading,
    error: payees.error ?? limits.error,
    refetch: () => Promise.allSettled([payees, limits].filter(({ error }) => error).map((query) => query.refetch())),
  };
}
