/*
 * Mounts a real navigator with the remit stack nested in it, and follows where `openRemitStack`
 * puts the instruction input. After a finished remittance the page has to land in the same nested
 * stack, and from a page outside it a second remit stack has to appear.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { registerFeatures } from '#/core/features/registry';
import { navigationRef } from '#/core/navigation/NavigationService';
import { openRemitStack } from './openRemitStack';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Remit = () => (
  <Stack.Navigator>
    {['RemitInput', 'RemitComplete', 'RemitInstructionInput'].map((name) => (
      <Stack.Screen key={name} name={name} component={Empty} />
    ))}
  </Stack.Navigator>
);

test('the schedule that follows a remittance belongs to its flow, and one from another page has its own', async () => {
  registerFeatures([]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="RemitRecipientDetail" component={Empty} />
        <Stack.Screen name="RemitStack" component={Remit} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const openSchedule = (toRecipientId: string) =>
    act(() => openRemitStack({ screen: 'RemitInstructionInput', params: { toRecipientId } }));
  // Lists the root routes, with a nested stack shown as the array of its own pages. A route
  // without nested state is shown by its name, as in `['RemitRecipientDetail',
  // ['RemitComplete']]`.
  const pages = () =>
    navigationRef.getRootState()?.routes.map(({ name, state }) => state?.routes.map((route) => route.name) ?? name);

  await act(() => openRemitStack({ screen: 'RemitInput', params: { toAccountId: 'mei' } }));
  // Replacing leaves `RemitComplete` as the only page of the nested stack, which is why
  // `RemitInput` is missing from the expected list.
  await act(() => navigationRef.dispatch(StackActions.replace('RemitComplete')));
  await openSchedule('mei');
  expect(pages()).toEqual(['RemitRecipientDetail', ['RemitComplete', 'RemitInstructionInput']]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ toRecipientId: 'mei' });

  // The nested stack has no such page, so the push is handled by the outer one, and the remit
  // stack is no longer in front.
  await act(() => navigationRef.dispatch(StackActions.push('RemitRecipientDetail')));
  await openSchedule('yuki');
  // The first two root routes are those checked above, so only the two that came after them are
  // compared.
  expect(pages()?.slice(2)).toEqual(['RemitRecipientDetail', ['RemitInstructionInput']]);
});
