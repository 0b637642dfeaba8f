import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { openFlow, setData } from '#/domain/payments/transfers/paymentsSlice';
import { createTestStore } from '#testing/createTestStore';
import { closePaymentFlow, openPaymentFlow } from './openPaymentFlow';

test('a payment that opens above a request for money leaves the request as it was', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(openFlow('requestPayment'));
  dispatch(setData('description', 'Dinner'));

  for (const key of ['first', 'second']) dispatch(openPaymentFlow({ syncStep: PaymentSteps.SET_QR_CODE }, key));
  dispatch(closePaymentFlow('first'));
  expect(getState().payments.activeFlow).toBe('payment');

  dispatch(closePaymentFlow('second'));
  expect(getState().payments).toMatchObject({
    activeFlow: 'requestPayment',
    requestPayment: { data: { description: 'Dinner' } },
  });
});
