import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Event, InvestmentIpoApplicationOutcome } from '#/core/graphql/schema.generated';
import { done, processing, refused, type Submission } from '#/core/submission/Submission';
import { IpoErrorCodes } from '../IpoErrors';
import {
  CreateInvestmentIpoApplicationDocument,
  InvestmentIpoApplicationOfRequestDocument,
  type IpoApplicationReceiptFragment,
  ModifyInvestmentIpoApplicationMockDocument,
} from './subscription.generated';

type Receipt = IpoApplicationReceiptFragment;
type IpoSubmission<Order> = Submission<Order, Receipt>;

function verdictOf(receipt: Receipt | null | undefined) {
  if (!receipt) return undefined;
  if (receipt.outcome === InvestmentIpoApplicationOutcome.Accepted) return done(receipt);
  return receipt.outcome === InvestmentIpoApplicationOutcome.Rejected
    ? refused(IpoErrorCodes.declined)
    : processing(receipt);
}

const following: Pick<IpoSubmission<unknown>, 'find' | 'events' | 'patience' | 'refresh'> = {
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: InvestmentIpoApplicationOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.investmentIpoApplicationOfRequest);
  },
  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

export const createIpoApplication: IpoSubmission<{ ipoId: string; numberOfSharesApplied: number }> = {
  ...following,
  name: 'CreateInvestmentIpoApplication',
  title: 'order.newShares',
  tellsApart: { ipoId: true, numberOfSharesApplied: true },
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateInvestmentIpoApplicationDocument,
      variables: { input },
      context: { requestId },
    });
    return verdictOf(data?.createInvestmentIpoApplication);
  },
};

type Change = { ipoId: string; offerShares: number; reviewedShares?: number };

export const editIpoApplication: IpoSubmission<Change> = {
  ...following,
  name: 'ModifyInvestmentIpoApplicationMock',
  title: 'order.newShares',
  tellsApart: { ipoId: true, offerShares: true, reviewedShares: false },
  changes: ({ ipoId }) => ipoId,
  async send({ ipoId, ...input }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ModifyInvestmentIpoApplicationMockDocument,
      variables: { ipoId, input },
      context: { requestId },
    });
    return verdictOf(data?.modifyInvestmentIpoApplicationMock);
  },
};
