import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { type StockTransferOutInput, StockTransferOutStatus } from '#/core/graphql/schema.generated';
import { done, refused, type Submission } from '#/core/submission/Submission';
import { TransferOutErrorCodes } from './TransferOutErrors';
import {
  StockTransferOutOfRequestDocument,
  SubmitStockTransferOutDocument,
  type SubmitStockTransferOutMutation,
} from './transferOut.generated';

type Transfer = SubmitStockTransferOutMutation['submitStockTransferOut'];

function verdictOf(transfer: Transfer | null | undefined) {
  if (!transfer) return undefined;
  return transfer.status === StockTransferOutStatus.Rejected
    ? refused(TransferOutErrorCodes.invalidDetails)
    : done(transfer);
}

export const submitTransferOut: Submission<StockTransferOutInput, Transfer> = {
  name: 'SubmitStockTransferOut',
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: SubmitStockTransferOutDocument,
      variables: { input },
      context: { requestId },
    });
    return verdictOf(data?.submitStockTransferOut);
  },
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
