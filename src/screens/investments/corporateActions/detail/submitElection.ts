import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import {
  type CorporateActionElectionInput,
  InvestmentVoluntaryCorporateActionStatus,
} from '#/core/graphql/schema.generated';
import { done, refused, type Submission } from '#/core/submission/Submission';
import { CorporateActionErrorCodes } from '../CorporateActionErrors';
import type { CorporateAction } from '../corporateActionStatuses';
import { CorporateActionOfRequestDocument, SubmitCorporateActionElectionDocument } from '../corporateActions.generated';

function verdictOf(action: CorporateAction | null | undefined) {
  if (!action) return undefined;
  return action.status === InvestmentVoluntaryCorporateActionStatus.Rejected
    ? refused(CorporateActionErrorCodes.declined)
    : done(action);
}

export const submitElection: Submission<CorporateActionElectionInput, CorporateAction> = {
  name: 'SubmitCorporateActionElection',
  title: 'order.corporateAction',
  tellsApart: { id: true, choices: true, reviewedChoices: false },
  changes: ({ id }) => id,
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: SubmitCorporateActionElectionDocument,
      variables: { input },
      context: { requestId },
    });
    return verdictOf(data?.submitCorporateActionElection);
  },
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: CorporateActionOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.corporateActionOfRequest);
  },
  refresh: refetchActivitiesAndBalances,
};
