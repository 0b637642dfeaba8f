/*
 * Checks that the edit form trusts the bank over the cache, both when it opens and when it saves.
 * The test fills the cache with the old goal, renames it without telling the cache, and expects
 * the new name in the form. It then closes the goal in the same silent way and expects Save to say
 * so.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { RouteParams } from '#/core/navigation/routes';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { CloseGoalDocument, SubAccountDetailDocument, UpdateGoalAccountDocument } from '../goals.generated';
import { EditSubAccountScreen } from './EditSubAccountScreen';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'EditSubAccount'>>();
const bank = withLocalBank();

test('the form begins with what another phone has saved, and says when that has closed the goal', async () => {
  const store = await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES });
  const [goal] = data?.customer?.subAccounts ?? [];
  const id = goal?.id ?? '';
  // Puts the old name into the cache first. Without it the form would have nothing stale to begin
  // with, and the test would prove little.
  await apolloClient.query({ query: SubAccountDetailDocument, variables: { accountId: id } });
  const elsewhere = { id, name: 'Renamed', backgroundPattern: null, goalEndDate: null };
  // With no-cache the answer is not written to the cache, which goes on holding the old name as it
  // would on a second phone.
  await apolloClient.mutate({
    mutation: UpdateGoalAccountDocument,
    variables: { input: elsewhere },
    fetchPolicy: 'no-cache',
  });

  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="EditSubAccount" component={EditSubAccountScreen} initialParams={{ id }} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  // Waiting for this also makes sure that the form is up before the goal is closed.
  expect(await screen.findByDisplayValue('Renamed')).toBeOnTheScreen();

  const closing = { id, requestId: 'elsewhere' };
  // Again kept out of the cache, so the open form does not learn of the closing before it saves.
  await apolloClient.mutate({ mutation: CloseGoalDocument, variables: { input: closing }, fetchPolicy: 'no-cache' });
  // No field has been touched, so the save carries no changes and the refusal comes from the
  // goal's state alone.
  await fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('This is no longer available')).toBeOnTheScreen();
});
