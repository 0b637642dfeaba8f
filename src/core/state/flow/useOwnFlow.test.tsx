import { NavigationContainer, type RouteProp, StackActions, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { navigationRef } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { resetFlow, setData } from '#/screens/payments/bills/flow/billPaymentSlice';
import { renderWithApp } from '#testing/renderWithApp';
import { useLeaveWithFlow, useOwnFlow } from './useOwnFlow';

const Stack = createNativeStackNavigator();
const Hub = () => null;

function Bill() {
  const dispatch = useTypedDispatch();
  const { params } = useRoute<RouteProp<{ Bill: { number: string } }>>();
  useOwnFlow('billPayment', resetFlow, () => void dispatch(setData('toBillNumber', params.number)));
  return null;
}

function PageOfBill() {
  useLeaveWithFlow('billPayment');
  return null;
}

test('a flow that opens above one of its kind starts afresh, the one beneath leaves, and nothing stays behind', async () => {
  const { store } = await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Hub" component={Hub} />
        <Stack.Screen name="Bill" component={Bill} />
        <Stack.Screen name="PageOfBill" component={PageOfBill} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const entries = () => store.getState().billPayment.data;
  const empty = entries();

  await act(() => navigationRef.dispatch(StackActions.push('Bill', { number: 'B2F18C' })));
  await act(() => store.dispatch(setData('amount', 742)));
  for (const route of ['PageOfBill', 'Hub']) await act(() => navigationRef.dispatch(StackActions.push(route)));
  await act(() => navigationRef.dispatch(StackActions.push('Bill', { number: '1234' })));
  expect(entries()).toEqual({ ...empty, toBillNumber: '1234' });
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Hub', 'Bill']);

  await act(() => navigationRef.goBack());
  expect(entries()).toEqual(empty);
});
