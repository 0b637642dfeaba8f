import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { navigationRef } from '#/core/navigation/NavigationService';
import { renderWithApp } from '#testing/renderWithApp';
import { withRoles } from '../model/roles';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';
import { SharedAccountInvitationPage } from './SharedAccountInvitationPage';

const Stack = createNativeStackNavigator();
const Home = () => null;
const ACCOUNT = {
  __typename: 'SharedAccount' as const,
  id: 'family',
  requestId: 'opening',
  createdBy: 'ada',
  createdAt: '2026-01-01T00:00:00Z',
  name: 'Family',
  backgroundPattern: 'SharedAccount1',
  accountNumber: '610427113',
  balance: 0,
  stakeholders: [],
};

const Page = () => (
  <SharedAccountInvitationPage
    kind="approval"
    isOpen
    sharedAccount={withRoles(ACCOUNT, 'ada')}
    name="Mia"
    facts={[]}
    send={() => Promise.reject(new GQLError(SharedAccountErrorCodes.requestClosed))}
  />
);

test('a request that somebody else has answered can’t be answered again, and closes', async () => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Page')));
  await fireEvent.press(screen.getByRole('button', { name: 'Approve' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  const ok = await screen.findByRole('button', { name: 'OK' });
  expect(screen.queryByText('Approve')).toBeNull();
  await fireEvent.press(ok);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});
