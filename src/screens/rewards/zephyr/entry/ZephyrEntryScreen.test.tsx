/*
 * Renders the miles page against a local bank to check that a member never passes through an error
 * page when the credit account fails and the membership is slow to come.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { ZephyrLanding } from './ZephyrEntryScreen';

const bank = withLocalBank();
const Stack = createNativeStackNavigator<{ ZephyrEntry: undefined }>();

test('a member meets no error page before their membership, whatever became of the credit account', async () => {
  const practice = createPracticeClient(bank.url);
  const store = await bindAs(bank, 'ada');
  await practice.addFault({ kind: 'code', operation: 'CreditAccount', times: 5 });
  // The delay gives the credit failure time to arrive while the membership is still unknown, which
  // is the moment an error page could slip in.
  await practice.addFault({ kind: 'slow', operation: 'ZephyrMembershipV2', ms: 500 });
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ZephyrEntry" component={ZephyrLanding} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  let errorPages = 0;
  await waitFor(() => {
    // waitFor repeats this callback until the title appears. Counting before the expectation that
    // throws adds up error pages from earlier tries too, not just the last one.
    errorPages += screen.queryAllByTestId('FullscreenError').length;
    expect(screen.getByText('Your Zephyr miles')).toBeOnTheScreen();
  });
  expect(errorPages).toBe(0);
});
