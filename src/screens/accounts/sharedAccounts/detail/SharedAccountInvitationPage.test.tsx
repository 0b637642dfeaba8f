import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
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
const send = jest.fn();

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
      send={send}
    />
  );
}

async function openPage() {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Page')));
}

async function confirmApproval() {
  await fireEvent.press(screen.getByRole('button', { name: 'Approve' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
}

test.each([
  ['which the customer learns from the bank', confirmApproval],
  ['while the customer reads it', () => act(() => answerElsewhere())],
])('a request that another member has answered says so, %s', async (_, learn) => {
  send.mockRejectedValue(new GQLError(SharedAccountErrorCodes.requestClosed));
  await openPage();
  await learn();
  await screen.findByText('This request is closed');
  screen.getByText(/^Another member may have let Mia join/);
  expect(screen.queryByText('Approve')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Got it' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});

test('whoever lets somebody in reads so, also after a lost answer', async () => {
  send
    .mockRejectedValueOnce(new GQLNetworkError(FrontendErrorCodes.RequestNetworkError))
    .mockResolvedValueOnce({ status: StakeholderStatus.Joined });
  await openPage();
  await confirmApproval();
  await screen.findByText('Mia has joined');
});
