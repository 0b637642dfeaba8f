import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { navigationRef } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routes';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { readSharedAccounts } from '../model/useSharedAccounts';
import { LeaveSharedAccountDocument } from '../sharedAccounts.generated';
import { SharedAccountDetailScreen } from './SharedAccountDetailScreen';

jest.mock('#/core/errors/alertCustomer');

const Stack = createNativeStackNavigator<Pick<RouteParams, 'SharedAccountHome' | 'SharedAccountDetail'>>();
const Home = () => null;
const bank = withLocalBank();

async function openPage() {
  const store = await bindAs(bank, 'ada');
  const { data } = await readSharedAccounts();
  const sharedAccountId = data?.customer.sharedAccounts?.[0]?.id ?? '';
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="SharedAccountHome" component={Home} />
        <Stack.Screen name="SharedAccountDetail" component={SharedAccountDetailScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  await act(() => navigationRef.dispatch(StackActions.push('SharedAccountDetail', { sharedAccountId })));
  await screen.findByText('Members');
  const leaving = { mutation: LeaveSharedAccountDocument, variables: { sharedAccountId } };
  return () => act(async () => void (await apolloClient.mutate(leaving)));
}

test('the page of an account closes once it was left on another phone, and only then', async () => {
  const leaveElsewhere = await openPage();
  await act(refetchActivitiesAndBalances);
  expect(screen.getByText('Members')).toBeOnTheScreen();

  await leaveElsewhere();
  await act(refetchActivitiesAndBalances);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SharedAccountHome'));
});

test('whoever leaves an account that they left on another phone reads so, though the page closes', async () => {
  const leaveElsewhere = await openPage();
  await leaveElsewhere();
  await fireEvent.press(screen.getByText('Leave account'));
  await waitFor(() => expect(alertCustomer).toHaveBeenCalledWith(expect.objectContaining({ errorCode: 'FORBIDDEN' })));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SharedAccountHome'));
});
