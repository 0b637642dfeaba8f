import { useEffect } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { useCheckBillPaymentEligibilityMutation } from './flow.generated';

/** Not approved until the bank has said so. */
export function useCheckCreditBillPayment() {
  const customerId = useTypedSelector(({ auth }) => auth.customerId);
  const [check, { data, loading, error }] = useCheckBillPaymentEligibilityMutation({
    context: { affectsNoQuery: true },
  });

  function refetch() {
    // A failure shows in `error`.
    if (customerId) void Promise.allSettled([check({ variables: { input: { customerId } } })]);
  }

  useEffect(() => {
    if (customerId) void Promise.allSettled([check({ variables: { input: { customerId } } })]);
  }, [check, customerId]);

  return { isLoading: loading, isApproved: data?.checkBillPaymentEligibility.isApproved ?? false, error, refetch };
}
