/*
 * Plays out a goal being closed from elsewhere while its closing screen is already open here. The
 * test reads a goal id from the accounts query, builds a real three-screen stack, opens the
 * confirmation, closes the goal through the client, and then confirms. The order matters: the
 * outside closing has to fall between the two presses.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { navigationRef } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routes';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { CloseGoalDocument } from '../goals.generated';
import { DeleteGoalAccountScreen } from './DeleteGoalAccountScreen';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'AccountHome' | 'SavingSubAccount' | 'DeleteGoalAccount'>>();
const Page = () => null;
const bank = withLocalBank();

test('a goal that another phone has closed meanwhile is not said to be open still', async () => {
  const store = await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES });
  // A missing goal gives an empty id here instead of a type error, and the test would then fail
  // further down, at the buttons.
  const id = data?.customer?.subAccounts[0]?.id ?? '';
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="AccountHome" component={Page} />
        <Stack.Screen name="SavingSubAccount" component={Page} />
        <Stack.Screen name="DeleteGoalAccount" component={DeleteGoalAccountScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  // Both pushes are needed, since leaving pops two screens: from home, goal and closing screen
  // that ends on home.
  await act(() => navigationRef.dispatch(StackActions.push('SavingSubAccount', { id })));
  await act(() => navigationRef.dispatch(StackActions.push('DeleteGoalAccount', { id })));
  // This opens the confirmation and sends nothing yet.
  await fireEvent.press(await screen.findByRole('button', { name: 'Close goal' }));

  const input = { id, requestId: 'elsewhere' };
  // Sent past the screen's own submission, so the screen has no success of its own to show.
  await act(async () => void (await apolloClient.mutate({ mutation: CloseGoalDocument, variables: { input } })));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  // Going back by one would end on SavingSubAccount, and a success or error message would stay on
  // DeleteGoalAccount, so this route name rules out all three.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('AccountHome'));
});
