import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { closeFlow, openFlow, setData } from '#/domain/payments/transfers/paymentsSlice';
import { createTestStore } from '#testing/createTestStore';
import { openPaymentFlow } from './openPaymentFlow';

test('a payment that opens above a request for money leaves the request as it was', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(openFlow('requestPayment'));
  dispatch(setData('description', 'Dinner'));

  for (const amount of [1, 2])
    dispatch(openPaymentFlow({ syncStep: PaymentSteps.SET_QR_CODE, syncData: [{ key: 'amount', value: amount }] }));
  expect(getState().payments).toMatchObject({ activeFlow: 'payment', payment: { data: { amount: 2 } } });

  dispatch(closeFlow('payment'));
  expect(getState().payments).toMatchObject({
    activeFlow: 'requestPayment',
    requestPayment: { data: { description: 'Dinner' } },
  });
});
