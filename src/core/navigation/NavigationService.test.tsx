import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { Feature } from '#/core/features/feature';
import { registerFeatures } from '#/core/features/registry';
import { FeatureStack } from './FeatureStack';
import { NavigationService, navigationRef } from './NavigationService';

const onMount = jest.fn();

function Login() {
  useEffect(() => void onMount(), []);
  return <Text>Passcode</Text>;
}

const Help = () => <Text>Help</Text>;

const login: Feature = { name: 'login', routes: { LoginScreen: { load: async () => Login, stacks: ['LoginStack'] } } };
const help: Feature = { name: 'help', routes: { FaqHome: { load: async () => Help, stacks: 'all' } } };

test('before the login a route of an absent feature opens, and the screen below it is not started anew', async () => {
  registerFeatures([login], async () => [help]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <FeatureStack name="LoginStack" initialRouteName="LoginScreen" />
    </NavigationContainer>,
  );
  await screen.findByText('Passcode');

  await act(() => NavigationService.navigateWithParams('FaqHome'));

  expect(await screen.findByText('Help')).toBeTruthy();
  expect(onMount).toHaveBeenCalledTimes(1);
});

test('a second purchase to approve opens above the first, and the same one only once', async () => {
  const approval: Feature = {
    name: 'approval',
    routes: { RdxOobVerification: { load: async () => Help, stacks: 'all', idParam: 'stepUpRequestId' } },
  };
  registerFeatures([login, approval]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <FeatureStack name="LoginStack" initialRouteName="LoginScreen" />
    </NavigationContainer>,
  );
  for (const stepUpRequestId of ['first', 'second', 'second']) {
    await act(() => NavigationService.navigateAtOnce('RdxOobVerification', { stepUpRequestId }));
  }
  const shown = navigationRef.getRootState()?.routes.map(({ params }) => params);
  expect(shown).toEqual([undefined, { stepUpRequestId: 'first' }, { stepUpRequestId: 'second' }]);
});

test('other parameters open another page, and the same ones or a route that follows them do not', async () => {
  const pages: Feature = {
    name: 'pages',
    routes: {
      OwnAccountTransferFromAccount: { load: async () => Help, stacks: 'all' },
      AccountHome: { load: async () => Help, stacks: 'all', takesNewParams: true },
    },
  };
  registerFeatures([login, pages]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <FeatureStack name="LoginStack" initialRouteName="LoginScreen" />
    </NavigationContainer>,
  );
  const transfer = (amount: number) =>
    NavigationService.navigateWithParams('OwnAccountTransferFromAccount', { amount, onConfirmationComplete: () => {} });
  // The navigator warns of functions, which this app never stores.
  jest.spyOn(console, 'warn').mockImplementation();
  // A second press can be faster than the first one's page.
  await act(() => [800, 800, 300].forEach(transfer));
  await act(() => NavigationService.navigateWithParams('AccountHome', { section: 'goals' }));
  await act(() => NavigationService.navigateWithParams('AccountHome'));

  const shown = navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
  expect(shown).toEqual([
    ['LoginScreen', undefined],
    ['OwnAccountTransferFromAccount', expect.objectContaining({ amount: 800 })],
    ['OwnAccountTransferFromAccount', expect.objectContaining({ amount: 300 })],
    ['AccountHome', undefined],
  ]);
});

const Stack = createNativeStackNavigator();
const Empty = () => null;
const names = ['Dashboard', 'FaqHome', 'ActivitiesTabScreen', 'RdxOobVerification'];
const LoggedIn = () => (
  <Stack.Navigator>
    {names.map((name) => (
      <Stack.Screen key={name} name={name} component={Empty} />
    ))}
  </Stack.Navigator>
);
const Root = ({ isLoggedIn = true }) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      {isLoggedIn ? (
        <Stack.Screen name="LoggedInStack" component={LoggedIn} />
      ) : (
        <>
          <Stack.Screen name="LoginScreen" component={Empty} />
          <Stack.Screen name="FaqHome" component={Empty} />
        </>
      )}
    </Stack.Navigator>
  </NavigationContainer>
);

const Flow = () => (
  <Stack.Navigator>
    <Stack.Screen name="FaqHome" component={Empty} />
    <Stack.Screen name="ActivitiesTabScreen" component={Empty} />
  </Stack.Navigator>
);

test('a flow goes back to its own start, and leaves what is beneath it', async () => {
  registerFeatures([]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Dashboard" component={Empty} />
        <Stack.Screen name="Flow" component={Flow} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Flow')));
  await act(() => NavigationService.push('ActivitiesTabScreen'));
  for (let times = 0; times < 2; times++) {
    await act(() => NavigationService.popToFlowStart());
    expect(NavigationService.getCurrentRouteName()).toBe('FaqHome');
  }
});

const Deposit = () => (
  <Stack.Navigator>
    <Stack.Screen name="TimeDepositOpeningInputV2" component={Empty} />
    <Stack.Screen name="TimeDepositOpeningReview" component={Empty} />
  </Stack.Navigator>
);

test('a flow that is asked for again stays as it is at its start, and later gets a second one above it', async () => {
  registerFeatures([]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Dashboard" component={Empty} />
        <Stack.Screen name="TimeDepositOpening" component={Deposit} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const openDeposit = () =>
    act(() => NavigationService.navigateWithParams('TimeDepositOpening', { screen: 'TimeDepositOpeningInputV2' }));
  await openDeposit();
  await openDeposit();
  await act(() => navigationRef.dispatch(StackActions.push('TimeDepositOpeningReview')));
  await openDeposit();
  const flows = navigationRef.getRootState()?.routes.map(({ state }) => state?.routes.map(({ name }) => name));
  expect(flows).toEqual([
    undefined,
    ['TimeDepositOpeningInputV2', 'TimeDepositOpeningReview'],
    ['TimeDepositOpeningInputV2'],
  ]);
});

describe('while a purchase waits for the customer’s approval', () => {
  const current = NavigationService.getCurrentRouteName;
  const askForApproval = () => act(() => navigationRef.dispatch(StackActions.push('RdxOobVerification')));

  beforeEach(async () => {
    registerFeatures([]);
    await render(<Root />);
    await askForApproval();
  });

  test('a page that opens late waits for the last one, and what comes from outside does not', async () => {
    await askForApproval();
    await act(() => NavigationService.navigateWithParams('FaqHome'));
    await act(() => navigationRef.goBack());
    expect(current()).toBe('RdxOobVerification');
    await act(() => navigationRef.goBack());
    expect(current()).toBe('FaqHome');

    await askForApproval();
    await act(() => NavigationService.navigateAtOnce('ActivitiesTabScreen', {}));
    expect(current()).toBe('ActivitiesTabScreen');
  });

  test('a page that waits is gone with the login', async () => {
    await act(() => NavigationService.navigateWithParams('FaqHome'));
    await screen.rerender(<Root isLoggedIn={false} />);
    expect(current()).toBe('LoginScreen');
  });
});
