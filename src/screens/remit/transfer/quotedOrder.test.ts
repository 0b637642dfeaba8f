/*
 * Tests two rules of an order that rests on a quote: answers belong to one recipient, and a
 * refused quote is not used again. Both start from a real `useRemitForm` with two recipients and a
 * client that never answers. The second passes that form to `useSubmitQuotedOrder` with a stubbed
 * `send` and `renew`.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { loadFeatureErrors } from '#/core/errors/errorsMap';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refused } from '#/core/submission/Submission';
import { renderHookWithApp } from '#testing/renderWithApp';
import { RemitErrorCodes, RemitErrors } from '../RemitErrors';
import { remitSubmission } from './remitSubmission';
import { useRemitForm } from './useRemitForm';
import { useSubmitQuotedOrder } from './useSubmitQuotedOrder';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));
// The amount hook refetches limits through this; the stub keeps that out of the tests.
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn: jest.fn() }));

const payee = (id: string) => ({
  ...{
    __typename: 'InternationalRecipient' as const,
    id,
    payeeKey: id,
    accountHolderName: id,
    currency: 'GBP' as const,
  },
  ...{ nickname: null, accountSummary: '', details: [] },
});
const [lena, oliver] = [payee('lena'), payee('oliver')];

async function openForm() {
  // The observable never emits, so requests through the client stay pending and no quote or error
  // disturbs the state under test.
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const data = { mainAccountId: 'main', currencyPairSpec: [], balances: [], recipients: [lena, oliver] };
  const { result } = await renderHookWithApp(() => useRemitForm(data, { recipientId: 'lena', isRecurring: false }));
  return result;
}

test('what was answered about one recipient does not go out with the next', async () => {
  const form = await openForm();
  await act(async () => form.current.details.setOption('purpose', 'RENT'));
  // Lena is already selected by the opening, so this choice returns early and the answer must
  // survive it.
  await act(async () => form.current.onSelectRecipient(lena));
  expect(form.current.details.options).toEqual({ purpose: 'RENT' });

  await act(async () => form.current.onSelectRecipient(oliver));
  expect(form.current.recipient?.id).toBe('oliver');
  expect(form.current.details.options).toEqual({});
});

test.each([
  [false, 'That rate has expired'],
  [true, 'That estimate is out of date'],
])('after a refusal the next try gets a quote of its own, on a schedule: %s', async (isRecurring, title) => {
  await loadFeatureErrors([{ name: 'remit', errors: async () => RemitErrors }]);
  const form = (await openForm()).current;
  const renew = jest.fn();
  // `send` refuses at once without any request, and no `refresh` is left to run afterwards.
  const order = { ...remitSubmission, send: async () => refused(RemitErrorCodes.QuoteExpired), refresh: undefined };
  // Only `renew` is replaced. Counting its calls shows that one refusal asks for exactly one new
  // quote.
  const money = { ...form.money, live: { ...form.money.live, renew } };
  const { result } = await renderHookWithApp(() =>
    useSubmitQuotedOrder({ ...form, isRecurring, money }, order, () => ({ isRecurring })),
  );
  // The form has no quote here, so a bare `quoteId` is cast to stand in for the input and the
  // quote.
  await act(async () => result.current.submit({ quoteId: 'spent' } as never, { quoteId: 'spent' } as never, lena));
  await waitFor(() => expect(renew).toHaveBeenCalledTimes(1));
  expect(result.current.errorPopup?.props).toMatchObject({ title });
});
