/*
 * Checks that the rate detail page follows the pair in its route params, even after the customer
 * has changed the pair on the page itself. A real navigator with a single route is used, so that
 * repeated navigation delivers new params to a page that is already open.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { ForeignExchangeRateDetailScreen } from './ForeignExchangeRateDetailScreen';

type Params = { initBuyCurrency: string; initSellCurrency: string; showExchangeButton: boolean };
type Routes = { ForeignExchangeRateDetail: Params };

const Stack = createNativeStackNavigator<Routes>();

test('a price alert shows its own pair, whichever the page has shown before', async () => {
  const navigation = createNavigationContainerRef<Routes>();
  // Builds a new object on each call, which matters because the page compares its params by
  // identity.
  const alertFor = (initBuyCurrency: string): Params => ({
    initBuyCurrency,
    initSellCurrency: 'HKD',
    showExchangeButton: true,
  });
  const press = (params: Params) => act(async () => navigation.navigate('ForeignExchangeRateDetail', params));
  await renderWithApp(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen
          name="ForeignExchangeRateDetail"
          component={ForeignExchangeRateDetailScreen as never}
          initialParams={alertFor('USD')}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  await press(alertFor('JPY'));
  expect(screen.getByText('JPY/HKD')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Swap currencies'));
  expect(screen.getByText('HKD/JPY')).toBeOnTheScreen();
  // The same pair as in the first press, while the page now shows it swapped. Comparing the
  // currencies instead of the object would miss this and leave HKD/JPY in place.
  await press(alertFor('JPY'));
  expect(screen.getByText('JPY/HKD')).toBeOnTheScreen();
});
