/*
 * Checks which changes still leave a cross-border order the same order, and what the hook does
 * when a refusal says the chosen day has come. The first part runs pairs of orders through
 * `identify` and compares the results. The second runs the hook on a test store, with the Apollo
 * client's `mutate` and `query` replaced so that neither call reaches a server.
 */
import { act, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { identify as identifyOrder } from '#/core/submission/tellApart';
import { selectCrossBorder, setData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { crossBorderSubmission, useExecuteCrossBorderPayment } from './useExecuteCrossBorderPayment';

const account = { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' };
const phoneNumber = { countryCode: '+86', number: '13800138001' };
/**
 * `change` is spread last, so `{ amount: 51 }` replaces the default 50 and a row need state just
 * what differs.
 */
const identify = (payee: object, change: object = {}) =>
  identifyOrder(crossBorderSubmission.tellsApart, {
    fromAccountId: 'main',
    payee,
    amount: 50,
    currency: 'CNY',
    ...change,
  });

// The columns are the title, whether both orders count as the same, the first payee, the second
// payee and the second order's changes.
test.each<[string, boolean, object, object, object?]>([
  ['the name in capitals', true, { account }, { account: { ...account, accountHolderName: 'LI WEI' } }],
  ['the number with spaces', true, { phoneNumber }, { phoneNumber: { countryCode: '86', number: '138 0013 8001' } }],
  ['another message and look-up', true, { phoneNumber }, { phoneNumber }, { description: 'Hi', proxyLookupId: '2' }],
  ['another account', false, { account }, { account: { ...account, accountNumber: '6210045518205678' } }],
  ['another amount', false, { account }, { account }, { amount: 51 }],
])('%s: the same order is %s', (_, isSame, before, again, change = {}) => {
  if (isSame) expect(identify(again, change)).toEqual(identify(before));
  else expect(identify(again, change)).not.toEqual(identify(before));
});

test('a transfer whose day has come since it was chosen is offered for now', async () => {
  jest.spyOn(apolloClient, 'mutate').mockRejectedValue(new GQLError('ERR_PAY_302'));
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: {} });
  const store = createTestStore();
  store.dispatch(setData('amount', 50));
  store.dispatch(setData('dateToTransfer', '2026-03-02'));
  const { result } = await renderHookWithApp(() => useExecuteCrossBorderPayment('main'), { store });

  await act(async () => result.current.submitPayment());
  // The refusal is handled asynchronously, so the cleared day is waited for.
  await waitFor(() => expect(selectCrossBorder(store.getState()).data.dateToTransfer).toBeUndefined());
});
