/*
 * Marks a voucher as used. The hook submits its id, `send` runs the mutation, and `find` looks for
 * the same voucher among the redeemed ones. Both end in the redeemed voucher, so the caller's
 * handlers receive the same shape either way.
 */
import '#/domain/orders/texts';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { VoucherCustomerStatus, VoucherStatus } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { type OutcomeHandlers, useSubmission } from '#/core/submission/useSubmission';
import {
  KivPlusLoyaltyVouchersDocument,
  type KivPlusVoucherFragment,
  RedeemKivPlusLoyaltyVoucherDocument,
} from '#/domain/rewards/kivPlus/voucher.generated';
import { KivPlusErrorCodes } from './KivPlusErrorCodes';

type Order = { voucherId: string };

const redeem: Submission<Order, KivPlusVoucherFragment> = {
  name: 'RedeemKivPlusLoyaltyVoucher',
  title: 'order.voucher',
  tellsApart: { voucherId: true },
  // The request id travels in the Apollo context, not among the mutation's variables.
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: RedeemKivPlusLoyaltyVoucherDocument,
      variables: { input },
      context: { requestId },
    });
    // Without data there is no voucher to hand on, so this must end as an error and not as done.
    if (data) return done(data.redeemKivPlusLoyaltyVoucher);
    const debugMessage = 'Missing data in the useRedeemKivPlusVoucher hook';
    throw new AppError(KivPlusErrorCodes.generic, { debugMessage });
  },
  hasNoRequestId: true,
  // With 'no-cache' the answer comes from the bank and is not written to the cache that the screen
  // reads.
  async find({ order }) {
    const { data } = await apolloClient.query({
      query: KivPlusLoyaltyVouchersDocument,
      variables: { input: { statuses: [VoucherCustomerStatus.Redeemed] } },
      fetchPolicy: 'no-cache',
    });
    const voucher = data?.loyaltyVouchers.find(({ id }) => id === order.voucherId);
    // Undefined when the voucher is not among the redeemed ones.
    return voucher && done(voucher);
  },
};

/** A voucher that is used already, or missing, is not sent. */
export function useRedeemKivPlusVoucher(
  voucher: KivPlusVoucherFragment | undefined,
  handlers: OutcomeHandlers<Order, KivPlusVoucherFragment>,
) {
  const submission = useSubmission(redeem, handlers);
  return {
    submission,
    redeemVoucher() {
      if (voucher?.status === VoucherStatus.Assigned) submission.submit({ voucherId: voucher.id });
    },
  };
}
