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

async function openPlan(id: string) {
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="InvestmentRule" component={InvestmentRuleScreen} initialParams={{ id }} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store: await bindAs(bank, 'ada') },
  );
}

test.each(['plan-ada-FRNU.P', 'plan-ada-BSK-ada-clean-energy'])(
  'who has to sign Form W-8BEN again can do so from %s, which buys nothing until then',
  async (id) => {
    await createPracticeClient(bank.url).scenario('ada', 'aged-62');
    await openPlan(id);
    expect(await screen.findByRole('button', { name: 'Activate' }, { timeout: 10_000 })).toBeOnTheScreen();
  },
);

test('a basket’s plan never shows the bank’s code in place of a name that comes late', async () => {
  await createPracticeClient(bank.url).addFault({ kind: 'slow', operation: 'InvestmentBasketNames', ms: 700 });
  await openPlan('plan-ada-BSK-ada-clean-energy');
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
