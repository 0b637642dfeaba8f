/*
 * Runs the credit post's hook against a local practice bank, with the answers of single operations
 * made to fail. The first test checks who is offered the post on a first reading. The second
 * follows one customer through a failed reading and then an application, to show that an error
 * alone does not take the post away.
 */
import { gql } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { requestStepUpTokenBySmsOtp } from '#/auth/session/requestStepUpTokenBySmsOtp';
import { completeStepUp, fetchPresentableFactors, sendStepUpSmsOtp } from '#/auth/stepUp/actions';
import { apolloClient } from '#/core/graphql/apolloClient';
import { selectIsStepUpVisible } from '#/core/state/authSelectors';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useCreditFeaturedPost } from './lendingPosts';

const bank = withLocalBank();

test.each([
  ['ben', undefined, true],
  ['ada', undefined, false],
  // Her credit line is not seen, which is no reason to offer her another.
  ['ada', 'CreditAccount', false],
] as const)('%s, with %s failing, is asked to apply for credit: %s', async (name, operation, isAsked) => {
  const store = await bindAs(bank, name);
  // The login has read some of it for the home screen.
  await apolloClient.clearStore();
  // Added after the login and after the cache is emptied, so that the fault meets the hook's own
  // query. A cached credit account could otherwise answer in its place.
  if (operation) await createPracticeClient(bank.url).addFault({ kind: 'code', operation });
  const { result } = await renderHookWithApp(() => useCreditFeaturedPost(), { store });
  await waitFor(() => expect(result.current.isLoading).toBe(false), { timeout: 10_000 });
  expect(result.current).toMatchObject({ isEnabled: isAsked, hasError: Boolean(operation) });
  // A customer who is not asked has no post either, as its query is skipped.
  expect(Boolean(result.current.post)).toBe(isAsked);
});

const APPLY = gql`
  mutation {
    applyForCredit(
      input: { requestId: "post", monthlyIncome: "90000", hasAcceptedTerms: true, hasAllowedCreditCheck: true }
    ) {
      id
    }
  }
`;

test('the post stays while the bank does not answer, and goes once the customer has applied', async () => {
  const store = await bindAs(bank, 'ben');
  const practice = createPracticeClient(bank.url);
  const { result } = await renderHookWithApp(() => useCreditFeaturedPost(), { store });
  await waitFor(() => expect(result.current.post).toBeDefined(), { timeout: 10_000 });
  // The catch is needed because a reading that meets a fault may reject. What counts is the state
  // the hook shows afterwards.
  const readAgain = () =>
    act(() => apolloClient.refetchQueries({ include: [GetCreditAccountMetadataDocument] }).catch(() => undefined));

  await practice.addFault({ kind: 'code', operation: 'GetCreditAccountMetadata' });
  await readAgain();
  // The error turns isEnabled off, but nothing says that the customer may no longer apply. So
  // isClosed stays false and the post already read is kept.
  expect(result.current).toMatchObject({ isEnabled: false, hasError: true, post: { slug: 'APPLY_CREDIT' } });

  // Not awaited here: the mutation waits for the step-up that is completed below, so awaiting it
  // now would block the test.
  const application = apolloClient.mutate({ mutation: APPLY });
  await waitFor(() => expect(selectIsStepUpVisible(store.getState())).toBe(true), { timeout: 10_000 });
  // The order matters: the code must be sent before it can be read from the bank and exchanged,
  // and the application is awaited only after the step-up is complete.
  await act(async () => {
    await store.dispatch(fetchPresentableFactors());
    await store.dispatch(sendStepUpSmsOtp(false));
    await store.dispatch(requestStepUpTokenBySmsOtp(await practice.latestCode()));
    const { stepUpAdditionalData } = store.getState().auth;
    if (stepUpAdditionalData) store.dispatch(completeStepUp(stepUpAdditionalData));
    await application;
  });
  await readAgain();
  // The bank's new answer closes the product, which hides the post although its skipped query may
  // still hold it.
  expect(result.current).toMatchObject({ isEnabled: false, hasError: false, post: undefined, featuredPost: undefined });
});
