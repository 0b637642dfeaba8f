import { act, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { testGoal } from '#/domain/accounts/testAccounts';
import { openFlow, paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useSubmitPayment } from './useSubmitPayment';

test('a transfer whose day has come since it was chosen is sent once the customer has confirmed it for now', async () => {
  const schedules: unknown[] = [];
  jest.spyOn(apolloClient, 'mutate').mockImplementation(async ({ variables }) => {
    const { schedule } = variables?.input ?? {};
    schedules.push(schedule);
    throw new GQLError(schedule ? 'ERR_PAY_302' : 'ERR_PAY_101');
  });
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: {} });
  const store = createTestStore();
  store.dispatch(openFlow('payment'));
  const payee = { phoneNumber: { countryCode: '+852', number: '55500102' } };
  const fromAccount = testGoal('Trip', 500);
  store.dispatch(setDataBatch({ payee, fromAccount, amount: 88, dateToTransfer: '2026-03-02' } as never));
  const accounts = { mainAccount: undefined, subAccounts: [fromAccount], creditAccount: undefined };
  const { result } = await renderHookWithApp(() => useSubmitPayment(accounts as never), { store });

  await act(async () => result.current.onPressSubmitPayment());
  await waitFor(() => expect(paymentDataSelector(store.getState()).dateToTransfer).toBeUndefined());
  expect(schedules).toEqual([{ startDate: '2026-03-02' }]);
  await act(async () => result.current.onPressSubmitPayment());
  await waitFor(() => expect(schedules).toEqual([{ startDate: '2026-03-02' }, undefined]));
});
