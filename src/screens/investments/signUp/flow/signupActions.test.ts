/*
 * Checks what happens when the mutation for agreeing to the terms is rejected as outdated: the
 * tick is taken back and the cached document is dropped, so the next read cannot be served from
 * it.
 */
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { OnboardingServiceCodes } from '#/domain/onboarding/OnboardingErrors';
import { createTestStore } from '#testing/createTestStore';
import { setTermsAndConditionsVersion } from './signupActions';

jest.mock('#/core/errors/alertCustomer');

test('terms that the bank has replaced are read anew before the customer agrees again', async () => {
  const store = createTestStore();
  const terms = { 'contentfulVersionedDocumentWithSections({})': { version: 'old' } };
  apolloClient.cache.restore({ ROOT_QUERY: { __typename: 'Query', ...terms } });
  jest.spyOn(apolloClient, 'mutate').mockRejectedValue(new GQLError(OnboardingServiceCodes.outdatedDocument));
  await store.dispatch(setTermsAndConditionsVersion('old'));
  expect(store.getState().investments.signup.checkboxTnC).toBe(false);
  // Only the terms field goes; the root query entry itself stays in the cache.
  expect(apolloClient.cache.extract()).toEqual({ ROOT_QUERY: { __typename: 'Query' } });
});
