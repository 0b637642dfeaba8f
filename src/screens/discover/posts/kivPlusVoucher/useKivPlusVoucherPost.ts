import { useNow } from '#/components/dates/useNow';
import { VoucherCustomerStatus, VoucherStatus } from '#/core/graphql/schema.generated';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { KIV_PLUS_VOUCHER_POST } from '#/domain/rewards/kivPlus/KIV_PLUS_VOUCHER_POST';
import {
  type KivPlusVoucherFragment,
  useKivPlusLoyaltyVouchersQuery,
} from '#/domain/rewards/kivPlus/voucher.generated';

const fetchPolicy = 'network-only';
const input = { statuses: [VoucherCustomerStatus.Assigned, VoucherCustomerStatus.Redeemed] };

/** One that can still be used comes before all that are used up. */
export const pickVoucher = (vouchers: readonly KivPlusVoucherFragment[] | undefined) =>
  vouchers?.find(({ status }) => status === VoucherStatus.Assigned) ??
  vouchers?.find(({ status }) => status === VoucherStatus.Redeemed);

/** As long as somebody may still stand at the till with it. */
const TIME_AT_TILL = 10 * 60_000;

/**
 * The last one that was used, for a moment: whoever comes back to the post then must not use up the next one for the
 * same drink.
 */
export const findJustUsed = (vouchers: readonly KivPlusVoucherFragment[] | undefined, now: number) =>
  vouchers?.findLast(({ redeemedAt }) => redeemedAt && Date.parse(redeemedAt) > now - TIME_AT_TILL);

export function useKivPlusVoucherPost() {
  const { isLoading, error, refetch, ...featuredItem } = useFeaturedItem({ slug: KIV_PLUS_VOUCHER_POST, fetchPolicy });
  const now = useNow();
  const vouchers = useKivPlusLoyaltyVouchersQuery({ variables: { input }, fetchPolicy });

  return {
    isLoading: isLoading || vouchers.loading,
    hasError: Boolean(error ?? vouchers.error),
    voucher: pickVoucher(vouchers.data?.loyaltyVouchers),
    justUsed: findJustUsed(vouchers.data?.loyaltyVouchers, now),
    featuredItem,
    refetch: () => Promise.all([refetch(), vouchers.refetch()]),
  };
}
