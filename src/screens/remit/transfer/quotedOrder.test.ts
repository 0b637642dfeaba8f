import { ApolloLink, Observable } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refused } from '#/core/submission/Submission';
import { renderHookWithApp } from '#testing/renderWithApp';
import { remitSubmission } from './remitSubmission';
import { useRemitForm } from './useRemitForm';
import { useSubmitQuotedOrder } from './useSubmitQuotedOrder';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn: jest.fn() }));

const payee = (id: string) => ({
  ...{ __typename: 'InternationalRecipient' as const, id, accountHolderName: id, currency: 'GBP' as const },
  ...{ nickname: null, accountSummary: '', details: [] },
});
const [lena, oliver] = [payee('lena'), payee('oliver')];

async function openForm() {
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const data = { mainAccountId: 'main', currencyPairSpec: [], balances: [], recipients: [lena, oliver] };
  const { result } = await renderHookWithApp(() => useRemitForm(data, { recipientId: 'lena', isRecurring: false }));
  return result;
}

test('what was answered about one recipient does not go out with the next', async () => {
  const form = await openForm();
  await act(async () => form.current.details.setOption('purpose', 'RENT'));
  await act(async () => form.current.onSelectRecipient(lena));
  expect(form.current.details.options).toEqual({ purpose: 'RENT' });

  await act(async () => form.current.onSelectRecipient(oliver));
  expect(form.current.recipient?.id).toBe('oliver');
  expect(form.current.details.options).toEqual({});
});

test('after a refusal the next try gets a quote of its own', async () => {
  const form = (await openForm()).current;
  const renew = jest.fn();
  const order = { ...remitSubmission, send: async () => refused('ERR_REMIT'), refresh: undefined };
  const { result } = await renderHookWithApp(() =>
    useSubmitQuotedOrder({ ...form, money: { ...form.money, live: { ...form.money.live, renew } } }, order, () => ({
      isRecurring: false,
    })),
  );
  await act(async () => result.current.submit({ quoteId: 'spent' } as never, { quoteId: 'spent' } as never, lena));
  await waitFor(() => expect(renew).toHaveBeenCalledTimes(1));
});
