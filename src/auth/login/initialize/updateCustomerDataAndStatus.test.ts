import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { setAppLocale } from '#/core/state/appSlice';
import { awaitWord, readUnheard } from '#/core/submission/unheard';
import { SupportedLanguages } from '#/core/texts/languages';
import { BlockCardDocument, UnblockCardDocument } from '#/domain/cards/data/cardData.generated';
import { setOnboardingJourneyType } from '#/domain/onboarding/onboardingSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { initializeActiveCustomer } from './initializeActiveCustomer';
import { requestActiveCustomer } from './loadActiveCustomer';
import { updateCustomerDataAndStatus } from './updateCustomerDataAndStatus';

const bank = withLocalBank();

test('the bank writes to an applicant in the language that they chose before they logged in', async () => {
  const store = await bindAs(bank, 'iris');
  const practice = createPracticeClient(bank.url);
  expect((await practice.customer('iris')).locale).toBe(SupportedLanguages.En);

  store.dispatch(setAppLocale(SupportedLanguages.ZhHant));
  await store.dispatch(updateCustomerDataAndStatus());
  await waitFor(async () => expect((await practice.customer('iris')).locale).toBe(SupportedLanguages.ZhHant));
});

test('who came for a loan logs in although their credit application can’t be read', async () => {
  const store = await bindAs(bank, 'ada');
  store.dispatch(setOnboardingJourneyType(OnboardingJourneyType.Loan));
  await createPracticeClient(bank.url).addFault({
    kind: 'code',
    code: 'UNKNOWN_ERROR',
    operation: 'CreditAccountApplications',
  });
  await expect(store.dispatch(initializeActiveCustomer(requestActiveCustomer()))).resolves.toBeUndefined();
});

test.each([true, false])('a lock whose answer was lost is settled by the card: %s', async (isLocked) => {
  const store = await bindAs(bank, 'ada');
  const { customerId } = store.getState().auth;
  const variables = { cardId: 'card-ada' };
  const mutation = isLocked ? BlockCardDocument : UnblockCardDocument;
  await apolloClient.mutate<unknown, typeof variables>({ mutation, variables });
  awaitWord({ id: 'BlockCard', customerId, sentAt: Date.now() });
  await store.dispatch(updateCustomerDataAndStatus());
  expect(await readUnheard(customerId)).toHaveLength(isLocked ? 0 : 1);
});
