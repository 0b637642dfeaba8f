import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus, InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { InvestmentAccountProfileQuestionAnswersDocument } from '../../profile/questions/profileAnswers.generated';
import { investmentAccountCreated } from './createInvestmentAccount';

test('whoever opens an account again is shown the answers of this application, not those of the last', async () => {
  jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('The bank is away.'));
  const query = InvestmentAccountProfileQuestionAnswersDocument;
  const answer = { __typename: 'QuestionAnswer', answer: 'NONE', version: 1 } as const;
  apolloClient.writeQuery({
    query,
    data: {
      investmentAccountProfileQuestionAnswers: [{ ...answer, question: Q.InvestmentExperienceInSecuritiesTrading }],
    },
  });

  const account = { id: 'new', status: InvestmentAccountStatus.Active, usTrading: true };
  await createTestStore().dispatch(investmentAccountCreated(account));
  expect(apolloClient.readQuery({ query })).toBeNull();
});
