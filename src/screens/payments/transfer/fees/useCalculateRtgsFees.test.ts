import { act, waitFor } from '@testing-library/react-native';
import { paymentDataSelector, setActiveFlow, setData, setErrorCode } from '#/domain/payments/transfers/paymentsSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useCalculateRtgsFees } from './useCalculateRtgsFees';

const bank = withLocalBank();

test('a fee that the bank refuses is asked for again', async () => {
  const store = await bindAs(bank, 'ada');
  const shownFee = () => paymentDataSelector(store.getState()).rtgsFeeAmount;
  store.dispatch(setActiveFlow('payment'));
  await renderHookWithApp(() => useCalculateRtgsFees(8000, true), { store });
  await waitFor(() => expect(shownFee()).toBe(8));

  await act(async () => {
    store.dispatch(setData('rtgsFeeAmount', 7));
    store.dispatch(setErrorCode('ERR_PAY_109'));
  });
  await waitFor(() => expect(shownFee()).toBe(8));
});
