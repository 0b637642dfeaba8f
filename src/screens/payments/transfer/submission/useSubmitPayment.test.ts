import { act, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { testGoal } from '#/domain/accounts/testAccounts';
import { openFlow, PaymentStatus, paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useSubmitPayment } from './useSubmitPayment';

async function openReview(schedule: object) {
  const store = createTestStore();
  store.dispatch(openFlow('payment'));
  const payee = { phoneNumber: { countryCode: '+852', number: '55500102' } };
  const fromAccount = testGoal('Trip', 500);
  store.dispatch(setDataBatch({ payee, fromAccount, amount: 88, ...schedule } as never));
  const accounts = { mainAccount: undefined, subAccounts: [fromAccount], creditAccount: undefined };
  const { result } = await renderHookWithApp(() => useSubmitPayment(accounts as never), { store });
  return { store, submit: () => act(async () => result.current.onPressSubmitPayment()) };
}

test('a transfer whose day has come since it was chosen is sent once the customer has confirmed it for now', async () => {
  const schedules: unknown[] = [];
  jest.spyOn(apolloClient, 'mutate').mockImplementation(async ({ variables }) => {
    const { schedule } = variables?.input ?? {};
    schedules.push(schedule);
    throw new GQLError(schedule ? 'ERR_PAY_302' : 'ERR_PAY_101');
  });
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: {} });
  const { store, submit } = await openReview({ dateToTransfer: '2026-03-02' });

  await submit();
  await waitFor(() => expect(paymentDataSelector(store.getState()).dateToTransfer).toBeUndefined());
  expect(schedules).toEqual([{ startDate: '2026-03-02' }]);
  await submit();
  await waitFor(() => expect(schedules).toEqual([{ startDate: '2026-03-02' }, undefined]));
});

test.each([
  ['paid', 'transaction', undefined],
  ['planned', undefined, '2026-03-02'],
])('the first of several transfers is called what it is: %s', async (_, debitTransactionTmId, expected) => {
  const posting = { state: 'ACCEPTED', debitTransactionTmId, paymentInstructionDbId: 'instruction' };
  jest.spyOn(apolloClient, 'mutate').mockResolvedValue({ data: { makePayment: posting, executeFpsPayment: posting } });
  const { store, submit } = await openReview({ dateToTransfer: '2026-03-02', frequency: 'WEEKLY' });
  await submit();
  await waitFor(() => expect(store.getState().payments.status).toBe(PaymentStatus.Success));
  expect(paymentDataSelector(store.getState()).dateToTransfer).toBe(expected);
});
