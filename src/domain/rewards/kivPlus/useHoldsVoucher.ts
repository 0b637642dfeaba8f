import { VoucherCustomerStatus, VoucherStatus } from '#/core/graphql/schema.generated';
import { useKivPlusLoyaltyVouchersQuery } from './voucher.generated';

const input = { statuses: [VoucherCustomerStatus.Assigned] };

/** Whether a coffee waits for the customer. Theirs stays good when the plan ends, or when no more are given. */
export function useHoldsVoucher() {
  const { data, loading } = useKivPlusLoyaltyVouchersQuery({ variables: { input } });
  return {
    isLoading: loading,
    holdsVoucher: data?.loyaltyVouchers.some(({ status }) => status === VoucherStatus.Assigned) ?? false,
  };
}
