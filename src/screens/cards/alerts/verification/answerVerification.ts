import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { RdxOobStatus } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { refetchCardAlerts } from '../refetchCardAlerts';
import {
  AnswerRdxRequestDocument,
  type AnswerRdxRequestMutationVariables,
  type RdxOutcomeFragment,
  RdxRequestDocument,
} from './verification.generated';

export const answerVerification: Submission<AnswerRdxRequestMutationVariables, RdxOutcomeFragment> = {
  name: 'AnswerRdxRequest',
  title: 'order.cardPurchase',
  tellsApart: { stepUpRequestId: true, approve: true },

  async send(variables, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: AnswerRdxRequestDocument,
      variables,
      context: { requestId },
    });
    return data && done(data.answerRdxRequest);
  },

  async find({ order: { stepUpRequestId } }) {
    const { data } = await apolloClient.query({
      query: RdxRequestDocument,
      variables: { stepUpRequestId },
      fetchPolicy: 'no-cache',
    });
    return data && data.rdxRequest.status !== RdxOobStatus.Pending ? done(data.rdxRequest) : undefined;
  },

  refresh: () => Promise.all([refetchCardAlerts(), refetchActivitiesAndBalances()]),
};
