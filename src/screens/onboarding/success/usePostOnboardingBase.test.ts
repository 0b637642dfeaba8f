import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePostOnboardingBase } from './usePostOnboardingBase';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));
jest.mock('../outcome/outcome.generated', () => ({ useAccountAndCardNumberQuery: () => ({}) }));

test.each([
  ['is kept while the success page shows', false, '123456789'],
  ['is dropped once the page has been left', true, null],
])('a new account number %s', async (_, isLeft, expected) => {
  let answer = (_result: { data: unknown }) => {};
  const query = jest.spyOn(apolloClient, 'query').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, unmount } = await renderHookWithApp(usePostOnboardingBase);
  await waitFor(() => expect(query).toHaveBeenCalled());
  if (isLeft) await unmount();

  const accountAndCardNumber = { accountNumber: '123456789', cardNumber: null };
  await act(async () => answer({ data: { accountAndCardNumber, customer: { creditAccountApplications: [] } } }));
  expect(store.getState().deposits.mainAccountNumber).toBe(expected);
});
