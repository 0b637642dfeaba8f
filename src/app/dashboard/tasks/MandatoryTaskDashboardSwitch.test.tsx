import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf } from '#/core/navigation/routes';
import {
  setForceEmailUpdate,
  setForceEmailVerification,
  setForcePhoneNumberUpdate,
  setForcePhoneNumberVerification,
  setPersonalDetailsConfirmationRetakeApplication,
} from '#/domain/customer/customerSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { PureForceEmailVerification } from './emailScreens';
import { ForceDelinquentCustomerRepay } from './ForceDelinquentCustomerRepay';
import { MandatoryTaskDashboardSwitch } from './MandatoryTaskDashboardSwitch';

jest.mock('#/app/dashboard/home/DashboardScreen', () => {
  const { Text } = require('react-native');
  return { DashboardScreen: () => <Text>The dashboard</Text> };
});

// The retake is a stack of its own, which needs the app's navigation around it.
jest.mock('#/screens/onboarding/retake/screens', () => {
  const { Text } = require('react-native');
  return { screens: { RetakeApplicationStack: () => <Text>The retake</Text> } };
});

const bank = withLocalBank();
const Stack = createNativeStackNavigator<{ ForceDelinquentCustomerRepay: ParamsOf<'ForceDelinquentCustomerRepay'> }>();

const setRetake = (isPending: boolean) =>
  setPersonalDetailsConfirmationRetakeApplication(isPending ? { id: '1', source: 'RETAKE', confirmedAt: null } : null);

const TASKS = [
  [setRetake, 'The retake'],
  [setForceEmailVerification, 'Verify your email address'],
  [setForcePhoneNumberUpdate, 'Add your mobile number'],
  [setForcePhoneNumberVerification, 'Verify your mobile number'],
  [setForceEmailUpdate, 'Update your email address'],
] as const;

test('the tasks come one after another, and the check is passed only after the last', async () => {
  const store = await bindAs(bank, 'ben');
  for (const [setPending] of TASKS) store.dispatch(setPending(true));
  await renderWithApp(<MandatoryTaskDashboardSwitch />, { store });

  for (const [setPending, title] of TASKS) {
    expect(await screen.findByText(title)).toBeOnTheScreen();
    expect(store.getState().app.postLoginMandatoryTaskChecked).toBe(false);
    await act(() => store.dispatch(setPending(false)));
  }
  expect(store.getState().app.postLoginMandatoryTaskChecked).toBe(true);

  await act(() => store.dispatch(setForceEmailUpdate(true)));
  expect(screen.getByText('The dashboard')).toBeOnTheScreen();
});

test.each([true, false])('a logout leaves the check unpassed (task pending: %s)', async (isPending) => {
  const store = await bindAs(bank, 'ben');
  store.dispatch(setForcePhoneNumberUpdate(isPending));
  await renderWithApp(<MandatoryTaskDashboardSwitch />, { store });

  await act(() => store.dispatch(logoutCustomer()));
  expect(store.getState().app.postLoginMandatoryTaskChecked).toBe(false);
});

test.each([
  [true, true, 'replace', { screen: 'EditEmail' }],
  [false, true, 'navigateWithParams', { screen: 'EditEmail', params: { entryRoute: 'AccountHome' } }],
  [true, false, 'navigateWithParams', { screen: 'EditEmail', params: { entryRoute: 'AccountHome' } }],
] as const)(
  'an e-mail verification that keeps the history (%s) and is dismissible (%s) opens the edit by %s',
  async (forceResetStateDisabled, isDismissible, method, params) => {
    const open = jest.spyOn(NavigationService, method);
    await renderWithApp(
      <PureForceEmailVerification entryRoute="AccountHome" {...{ forceResetStateDisabled, isDismissible }} />,
    );
    await fireEvent.press(screen.getByRole('button', { name: 'Verify email address' }));
    expect(open.mock.calls).toEqual([['EditEmailStack', params]]);
    open.mockRestore();
  },
);

test.each([
  [undefined, /keep using/],
  [0, /keep using/],
  [2, /is on hold/],
] as const)('the overdue reminder of level %s says %s', async (dpdDueDays, description) => {
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="ForceDelinquentCustomerRepay"
          component={ForceDelinquentCustomerRepay}
          initialParams={{ dpdDueDays }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText(description)).toBeOnTheScreen();
});
