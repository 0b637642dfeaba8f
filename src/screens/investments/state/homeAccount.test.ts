import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import {
  GetCustomerInvestmentAccountDocument,
  type GetCustomerInvestmentAccountQuery,
} from '#/domain/investments/investmentAccount.generated';
import { createTestStore } from '#testing/createTestStore';
import { initializeInvestmentsStack } from './accountState';

const customerWith = (status: InvestmentAccountStatus): GetCustomerInvestmentAccountQuery => ({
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
});

const knowAccount = (status: InvestmentAccountStatus) =>
  apolloClient.writeQuery({ query: GetCustomerInvestmentAccountDocument, data: customerWith(status) });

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

test.each([
  [InvestmentAccountStatus.Pending, false],
  [InvestmentAccountStatus.Rejected, true],
])('while the account is %s, a form from before is to be gone on with: %s', async (status, isOpen) => {
  await setItem(AsyncStorageKeys.INVESTMENTS_CONTINUE_ONBOARDING_FORM, true);
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: customerWith(status) });
  const store = createTestStore();
  await store.dispatch(initializeInvestmentsStack());
  expect(store.getState().investments.signup.isContinueOnboardingForm).toBe(isOpen);
});
