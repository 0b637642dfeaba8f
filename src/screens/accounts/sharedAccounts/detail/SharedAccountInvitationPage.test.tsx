import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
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

let answerElsewhere = () => {};

function Page() {
  const [isOpen, setIsOpen] = useState(true);
  answerElsewhere = () => setIsOpen(false);
  return (
    <SharedAccountInvitationPage
      kind="approval"
      isOpen={isOpen}
      sharedAccount={withRoles(ACCOUNT, 'ada')}
      name="Mia"
      description=""
      facts={[]}
      send={() => Promise.reject(new GQLError(SharedAccountErrorCodes.requestClosed))}
    />
  );
}

async function confirmApproval() {
  await fireEvent.press(screen.getByRole('button', { name: 'Approve' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
}

test.each([
  ['which the customer learns from the bank', confirmApproval],
  ['while the customer reads it', () => act(() => answerElsewhere())],
])('a request that another member has answered says so, %s', async (_, learn) => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Page')));
  await learn();
  await screen.findByText('This request is closed');
  screen.getByText(/^Another member may have let Mia join/);
  expect(screen.queryByText('Approve')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Got it' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});
