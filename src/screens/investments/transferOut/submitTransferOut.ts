/*
 * Describes to the submission code how a stock transfer is sent, found again by its request id,
 * and told apart from another one. Both send and find pass their answer through verdictOf, so a
 * transfer is judged alike whichever way it was learned of.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { type StockTransferOutInput, StockTransferOutStatus } from '#/core/graphql/schema.generated';
import { done, refused, type Submission } from '#/core/submission/Submission';
import { asTyped } from '#/core/submission/tellApart';
import { TransferOutErrorCodes } from './TransferOutErrors';
import {
  StockTransferOutOfRequestDocument,
  SubmitStockTransferOutDocument,
  type SubmitStockTransferOutMutation,
} from './transferOut.generated';

type Transfer = SubmitStockTransferOutMutation['submitStockTransferOut'];

/**
 * No transfer in the answer gives undefined, which is neither done nor refused. Rejected is the
 * one status that counts as refused; each other status is done.
 */
function verdictOf(transfer: Transfer | null | undefined) {
  if (!transfer) return undefined;
  return transfer.status === StockTransferOutStatus.Rejected
    ? refused(TransferOutErrorCodes.invalidDetails)
    : done(transfer);
}

export const submitTransferOut: Submission<StockTransferOutInput, Transfer> = {
  name: 'SubmitStockTransferOut',
  title: 'order.stocksOut',
  tellsApart: {
    exchangeCountryCode: true,
    // Sorted, so that the same stocks and quantities compare equal in whatever order they were
    // listed.
    stocks: (stocks) => stocks.map(({ ric, quantity }) => `${ric} ${quantity}`).sort(),
    // Names and contacts are typed anew, and lead nowhere else.
    brokerDetails: {
      brokerId: true,
      accountNumber: asTyped,
      accountName: false,
      contactPersonName: false,
      contactPersonPhone: false,
      contactPersonEmail: false,
    },
  },
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: SubmitStockTransferOutDocument,
      variables: { input },
      context: { requestId },
    });
    return verdictOf(data?.submitStockTransferOut);
  },
  // Asks by the same requestId that send put in the mutation's context. With no-cache the answer
  // comes from the server and isn't stored, so an earlier reply can't be mistaken for the present
  // state.
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: StockTransferOutOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.stockTransferOutOfRequest);
  },
  refresh: refetchActivitiesAndBalances,
};
