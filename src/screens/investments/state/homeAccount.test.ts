import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import { createTestStore } from '#testing/createTestStore';
import { initializeInvestmentsStack } from './accountState';

const knowAccount = (status: InvestmentAccountStatus) =>
  apolloClient.writeQuery({
    query: GetCustomerInvestmentAccountDocument,
    data: {
      customer: {
        __typename: 'Customer',
        id: 'ada',
        investmentAccount: {
          __typename: 'InvestmentAccount',
          id: 'account',
          status,
          usTrading: true,
          acknowledgedOnboarding: true,
          hkidrConsentRevoked: false,
        },
      },
    },
  });

test.each([
  [InvestmentAccountStatus.Active, 0],
  [InvestmentAccountStatus.Pending, 1],
])('an account that the home screen knows as %s is read %i times when the investments open', async (status, reads) => {
  const query = jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('The bank is away.'));
  knowAccount(status);
  const store = createTestStore();
  await store.dispatch(initializeInvestmentsStack());
  expect(query).toHaveBeenCalledTimes(reads);
  expect(store.getState().investments.accountId).toBe(reads ? null : 'account');
});
