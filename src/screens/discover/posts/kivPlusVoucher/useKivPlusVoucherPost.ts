import { VoucherCustomerStatus, VoucherStatus } from '#/core/graphql/schema.generated';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { KIV_PLUS_VOUCHER_POST } from '#/domain/rewards/kivPlus/KIV_PLUS_VOUCHER_POST';
import { type KivPlusVoucherFragment, useKivPlusLoyaltyVouchersQuery } from './voucher.generated';

const fetchPolicy = 'network-only';
const input = { statuses: [VoucherCustomerStatus.Assigned, VoucherCustomerStatus.Redeemed] };

/** One that can still be used comes before all that are used up. */
export const pickVoucher = (vouchers: readonly KivPlusVoucherFragment[] | undefined) =>
  vouchers?.find(({ status }) => status === VoucherStatus.Assigned) ??
  vouchers?.find(({ status }) => status === VoucherStatus.Redeemed);

export function useKivPlusVoucherPost() {
  const { isLoading, error, refetch, ...featuredItem } = useFeaturedItem({ slug: KIV_PLUS_VOUCHER_POST, fetchPolicy });
  const vouchers = useKivPlusLoyaltyVouchersQuery({ variables: { input }, fetchPolicy });

  return {
    isLoading: isLoading || vouchers.loading,
    hasError: Boolean(error ?? vouchers.error),
    voucher: pickVoucher(vouchers.data?.loyaltyVouchers),
    featuredItem,
    refetch: () => Promise.all([refetch(), vouchers.refetch()]),
  };
}
