/*
 * Runs a small app of native stacks and checks what becomes of work that arrives while another
 * screen covers the one it belongs to. The screens put their callbacks in the shared `answer`, so
 * a test can call one after its screen is covered or gone. The tests then move about through
 * `navigationRef` and compare the route names of the root stack.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { navigationRef } from './NavigationService';
import { startInFront } from './startInFront';
import { useLeaveFlow } from './useLeaveFlow';
import { useRunInFront } from './useRunInFront';

const Stack = createNativeStackNavigator();
const FlowStack = createNativeStackNavigator();
const Empty = () => null;
/**
 * Set at each render of `Waiting` or `Step` and kept after they unmount, which is how a test
 * answers for a screen that is gone.
 */
let answer = () => {};

function Waiting() {
  const runInFront = useRunInFront();
  answer = () => runInFront(() => navigationRef.dispatch(StackActions.replace('Refused')));
  return null;
}

function Step() {
  answer = useLeaveFlow();
  return null;
}

const Flow = () => (
  <FlowStack.Navigator>
    <FlowStack.Screen name="Step" component={Step} />
  </FlowStack.Navigator>
);

const openApp = () =>
  renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Hub" component={Empty} />
        <Stack.Screen name="Waiting" component={Waiting} />
        <Stack.Screen name="Flow" component={Flow} />
        <Stack.Screen name="Approval" component={Empty} />
        <Stack.Screen name="Refused" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const push = (route: string) => act(() => navigationRef.dispatch(StackActions.push(route)));
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test.each([
  ['replaces its screen', 'Waiting', ['Home', 'Hub', 'Refused']],
  ['closes its flow', 'Flow', ['Home', 'Hub']],
])(
  'a late answer that %s leaves alone what has opened meanwhile, and waits for the customer',
  async (_, name, left) => {
    await openApp();
    // With 'Waiting' the stack is now Home, Hub, Waiting, Approval, so the answer comes to a
    // covered screen.
    for (const route of ['Hub', name, 'Approval']) await push(route);
    await act(() => answer());
    // A second answer finds the screen gone.
    await act(() => answer());
    expect(openRoutes()).toEqual(['Home', 'Hub', name, 'Approval']);
    // The screen gets the focus back and the waiting answer runs: Refused takes the place of
    // Waiting, while Flow closes and leaves Home and Hub.
    await act(() => navigationRef.goBack());
    expect(openRoutes()).toEqual(left);

    // The customer has left the screen meanwhile.
    await push(name);
    await act(() => navigationRef.goBack());
    await act(() => answer());
    expect(openRoutes()).toEqual(left);
  },
);

test('an action outside the components goes on where it began, and nowhere once that is gone', async () => {
  await openApp();
  for (const left of ['on another page', 'for good']) {
    await push('Flow');
    // Called while Flow is in front, since that is the screen the later work is tied to.
    const runInFront = startInFront();
    if (left === 'for good') await act(() => navigationRef.goBack());
    await push('Approval');
    await act(() => runInFront(() => navigationRef.dispatch(StackActions.replace('Refused'))));
    expect(openRoutes()?.at(-1)).toBe('Approval');
    await act(() => navigationRef.goBack());
    // The first pass replaces Flow by Refused on the way back. The second starts from Home and
    // Refused, and adds nothing, as its Flow is gone before the work comes.
    expect(openRoutes()).toEqual(['Home', 'Refused']);
  }
});
