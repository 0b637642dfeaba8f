import { act, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { testGoal } from '#/domain/accounts/testAccounts';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { selectBillPayment, setData } from './billPaymentSlice';
import { useSubmitBillPayment } from './useSubmitBillPayment';

test('a bill whose day has come since it was chosen is offered for payment now', async () => {
  jest.spyOn(apolloClient, 'mutate').mockRejectedValue(new GQLError('ERR_PAY_302'));
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: {} });
  const store = createTestStore();
  store.dispatch(setData('dateToTransfer', '2026-03-02'));
  const planned = () => selectBillPayment(store.getState()).data.dateToTransfer;
  const bill = { merchant: { merchantNo: '1' } as never, fromAccount: testGoal('Trip', 500), amount: 88 };
  const { result } = await renderHookWithApp(
    () => useSubmitBillPayment({ ...selectBillPayment(store.getState()).data, ...bill }),
    { store },
  );

  await act(async () => result.current.submitBillPayment());
  await waitFor(() => expect(planned()).toBeUndefined());
});
