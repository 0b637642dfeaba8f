import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { moveToNextStep, moveToPreviousStep, resetStep } from './moveToNextStep';
import { initialData } from './PaymentData';
import { jumpToStep, setActiveFlow, setData, setDataBatch } from './paymentsSlice';

function open(isCreditItemShown = false) {
  const customerFeatureFlags = { kiv_credit_selection_payment_transfer_revise: { enabled: isCreditItemShown } };
  const store = createTestStore();
  store.dispatch(setCustomerFeatureFlags(customerFeatureFlags));
  store.dispatch(setActiveFlow('payment'));
  store.dispatch(jumpToStep('CHOOSE_PAYEE_FPS'));
  return { dispatch: store.dispatch, flow: () => store.getState().payments.payment };
}

test.each([
  [{}, true, 'INPUT_DETAILS'],
  [{ creditFpsAvailable: true }, false, 'CHOOSE_ACCOUNT'],
  [{ supportRtgs: true }, false, 'CHOOSE_ACCOUNT'],
  [{ hasCreditAccountItem: true }, false, 'INPUT_DETAILS'],
  [{ hasCreditAccountItem: true }, true, 'CHOOSE_ACCOUNT'],
])('with %j and the flag %s the payee is followed by %s', (data, flag, currentStep) => {
  const { dispatch, flow } = open(flag);
  dispatch(setDataBatch(data));
  dispatch(moveToNextStep('SUCCESS'));
  dispatch(moveToNextStep('OK'));
  expect(flow()).toMatchObject({ currentStep, stepHistory: ['CHOOSE_PAYEE_FPS'] });
});

test('back undoes one move, and a reset all of them', () => {
  const { dispatch, flow } = open();
  dispatch(setData('creditFpsAvailable', true));
  for (const transition of ['OK', 'OK', 'CHOOSE_LAISEE'] as const) dispatch(moveToNextStep(transition));
  dispatch(moveToPreviousStep());
  expect(flow().currentStep).toBe('INPUT_DETAILS');
  dispatch(resetStep());
  expect(flow()).toMatchObject({ currentStep: 'CHOOSE_PAYEE_FPS', stepHistory: [] });
});

test('a payee counts as saved by the bank’s id, and a late answer for a closed flow is dropped', () => {
  const { dispatch, flow } = open();
  dispatch(setData('payee', { ...initialData.payee, id: 'mum' }));
  expect(flow().data.isSavedPayee).toBe(true);
  dispatch(setData('payee', { ...initialData.payee, id: '5550|Mum', isFromPhoneBook: true }));
  expect(flow().data.isSavedPayee).toBe(false);

  dispatch(setActiveFlow(null));
  dispatch(setData('amount', 5));
  expect(flow().data.amount).toBeUndefined();
});
