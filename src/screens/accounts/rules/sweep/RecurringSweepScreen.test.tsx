/*
 * Tests the change of a recurring saving rule through the real screen, from picking another source
 * account to the confirmation. `moveRule` does the steps shared by the tests. Each test first
 * replaces `changeSavingRule.send`, so it decides the bank's answer and can read what was sent.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteParams } from '#/core/navigation/routes';
import { refused } from '#/core/submission/Submission';
import { testGoal } from '#/domain/accounts/testAccounts';
import { renderWithApp } from '#testing/renderWithApp';
import { changeSavingRule } from './changeSavingRule';
import { RecurringSweepScreen } from './RecurringSweepScreen';
import * as sweepAccounts from './useSweepAccounts';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'RecurringSweep'>>();

/**
 * Renders the screen with an existing rule from Salary to Trip, picks Reserve as the new source
 * and confirms. `send` has to be mocked before this is called, as the last press submits the
 * change.
 */
async function moveRule() {
  const accounts = [testGoal('Salary', 9000), testGoal('Trip', 0), testGoal('Reserve', 5000)];
  // The accounts are there from the first render, so the test does not wait for a query.
  jest.spyOn(sweepAccounts, 'useSweepAccounts').mockReturnValue({ accounts, hasError: false, refetch: jest.fn() });
  // The rule started in the past and next runs in 2099, so it counts as running whenever the tests
  // are run. Its end date is set so that a test can check that it is not sent back.
  const rule = {
    __typename: 'SavingRule',
    id: 'rule',
    amount: 500,
    currency: 'HKD',
    frequency: 'MONTHLY',
    startDate: '2020-01-15',
    nextRunDate: '2099-01-15',
    endDate: '2099-06-15',
    status: 'ACTIVE',
    fromAccountId: 'Salary',
    toAccountId: 'Trip',
  } as const;
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="RecurringSweep"
          component={RecurringSweepScreen}
          initialParams={{ toAccountId: 'Trip', defaultRecurringSweep: rule }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  await fireEvent.press(screen.getByLabelText('From, Salary'));
  // `findByText` waits for the list of accounts to open, as the confirm step below waits for its
  // modal.
  await fireEvent.press(await screen.findByText('Reserve'));
  await fireEvent.press(screen.getByText('Next'));
  await fireEvent.press(await screen.findByText('Confirm'));
}

test('a rule that is moved to another account takes its money from there, and ends as the bank has it', async () => {
  // This promise never settles, so the screen stays at the point of sending and no result screen
  // gets in the way of checking the request.
  const send = jest.spyOn(changeSavingRule, 'send').mockReturnValue(new Promise(() => {}));
  await moveRule();
  await waitFor(() => expect(send).toHaveBeenCalled());
  // The fallback keeps the destructuring valid for the type checker when there is no call.
  // `change` would then be undefined and the next check would fail.
  const [change] = send.mock.calls[0] ?? [];
  expect(change).toMatchObject({ update: { id: 'rule', terms: { fromAccountId: 'Reserve' } } });
  // The rule ends on 2099-06-15, but the update must leave that field out altogether. A key that
  // is present with another value would fail here too.
  expect(change).not.toHaveProperty('update.terms.endDate');
});

// Each row pairs an error code with the text the user should see. A string has to match the whole
// text, while the pattern in the last row matches a part of a longer message.
test.each([
  ['ERR_DEP_RULE_002', 'This rule has ended'],
  ['FORBIDDEN', 'This is no longer available'],
  ['ERR_DEP_RULE_001', /Your rules are as they were/],
])('a change that the bank refuses with %s is followed by "%s"', async (errorCode, text) => {
  jest.spyOn(changeSavingRule, 'send').mockResolvedValue(refused(errorCode));
  await moveRule();
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
