/*
 * Opens the error alert over various navigation states, presses Done and checks which routes are
 * left. Each case lists the routes open at the start, the extra routes the navigator knows, the
 * route the error names and the expected result.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ErrorService } from '#/core/errors/ErrorService';
import { navigationRef } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routes';
import { getRoutesOfStack } from '#/core/navigation/routeTable';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';

const Stack = createNativeStackNavigator();
const Blank = () => null;

// In the second case the alert ends up as the only screen, so closing starts over at Home, the
// first route registered. ChatV2 takes the alert's place when it is registered but not open, is
// popped back to when it is already open, and is passed over when the navigator does not know it.
test.each<{ open: string[]; has: string[]; onClose?: RouteName; after: string[] }>([
  { open: ['Home', 'Pay'], has: [], after: ['Home'] },
  { open: ['Pay'], has: [], after: ['Home'] },
  { open: ['Home', 'Pay'], has: ['ChatV2'], onClose: 'ChatV2', after: ['Home', 'ChatV2'] },
  { open: ['ChatV2', 'Home', 'Pay'], has: ['ChatV2'], onClose: 'ChatV2', after: ['ChatV2'] },
  { open: ['Home', 'Pay'], has: [], onClose: 'ChatV2', after: ['Home'] },
])('an alert over $open that names $onClose closes to $after', async ({ open, has, onClose, after }) => {
  const store = createTestStore();
  const alert = getRoutesOfStack('LoginStack').find(({ name }) => name === 'ErrorAlert');
  // The route loads its screen on demand, so it is fetched before rendering and is ready when the
  // alert opens.
  await alert?.Screen.preload();
  await renderWithApp(
    <NavigationContainer ref={navigationRef} initialState={{ routes: open.map((name) => ({ name })) }}>
      <Stack.Navigator>
        {['Home', 'Pay', ...has].map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
        <Stack.Screen name="ErrorAlert" component={alert?.Screen ?? Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );

  // Lets the navigation and its state updates settle before the screen is queried.
  await act(async () =>
    ErrorService.openErrorAlertScreen({
      errorCode: 'E42',
      errorMessage: { titleTS: 'common.cta.no', descriptionTS: 'common.tryAgain' },
      navigateRouteOnClose: onClose,
    }),
  );
  expect(screen.getByText('Error code: E42')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));

  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(after);
});
