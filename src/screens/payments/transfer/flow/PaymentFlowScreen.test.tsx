import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { setIsLoading } from '#/domain/payments/transfers/paymentsSlice';
import { renderWithApp } from '#testing/renderWithApp';
import type { PaymentFlowParams } from '../routes';
import { PaymentFlowScreen } from './PaymentFlowScreen';

const Stack = createNativeStackNavigator<{ Home: undefined; PaymentFlow: PaymentFlowParams }>();
const Empty = () => null;

test('a payment that is asked for while another is being sent opens when that one has been seen', async () => {
  const { store } = await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="PaymentFlow" component={PaymentFlowScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const ask = (amount: number) =>
    act(() =>
      NavigationService.navigateWithParams('PaymentFlow', {
        syncStep: 'SET_QR_CODE',
        syncData: [{ key: 'amount', value: amount }],
      }),
    );
  const open = () => store.getState().payments.payment.data.amount;

  await ask(88);
  await ask(89);
  expect(open()).toBe(89);

  await act(async () => void store.dispatch(setIsLoading(true)));
  await ask(90);
  expect(open()).toBe(89);
  await act(async () => void store.dispatch(setIsLoading(false)));
  expect(open()).toBe(89);

  await act(() => NavigationService.goBack());
  await waitFor(() => expect(open()).toBe(90));
});
