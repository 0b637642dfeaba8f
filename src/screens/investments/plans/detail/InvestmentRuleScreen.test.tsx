import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import type { ParamsOf } from '#/core/navigation/routes';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { InvestmentRuleScreen } from './InvestmentRuleScreen';

const bank = withLocalBank();
const Stack = createNativeStackNavigator<{ InvestmentRule: ParamsOf<'InvestmentRule'> }>();

test('a basket’s plan never shows the bank’s code in place of a name that comes late', async () => {
  const store = await bindAs(bank, 'ada');
  await createPracticeClient(bank.url).addFault({ kind: 'slow', operation: 'InvestmentBasketNames', ms: 700 });
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="InvestmentRule"
          component={InvestmentRuleScreen}
          initialParams={{ id: 'plan-ada-BSK-ada-clean-energy' }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  let codes = 0;
  await waitFor(
    () => {
      codes += screen.queryAllByText(/BSK-/, { includeHiddenElements: true }).length;
      expect(screen.getAllByText('Clean energy basket')).toHaveLength(2);
    },
    { timeout: 10_000 },
  );
  expect(codes).toBe(0);
});
