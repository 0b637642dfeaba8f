/*
 * Renders the top bar inside real navigators and checks what the user would notice. The first
 * tests spy on `StatusBar.setBarStyle` and look at its last call, since the latest call decides
 * how the status bar looks. The others cover slot buttons and the limits of the progress bar.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { navigationRef } from '#/core/navigation/NavigationService';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SorryScreenModal } from '#/designKit/sorryScreen/SorryScreen';
import { renderWithApp } from '#testing/renderWithApp';
import { KRVProgressBar } from './KRVProgressBar';
import { BackButtonProps, CloseButtonProps } from './slots';
import { TopNavBar } from './TopNavBar';
import type { TopNavBarProps } from './types';

const Stack = createNativeStackNavigator();

/**
 * The first screen stays mounted beneath the second, so going back gives it focus again without a
 * new mount. The container takes the shared `navigationRef`, through which the tests navigate and
 * read the current route.
 */
async function openSecondScreen(firstBar: TopNavBarProps) {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First">{() => <TopNavBar {...firstBar} />}</Stack.Screen>
        <Stack.Screen name="Second">{() => <TopNavBar leftComponent={BackButtonProps} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.navigate('Second'));
}

// The first bar sets its style again on focus. The second is managed by its screen, so the dark
// style of the screen just left remains. In the third, `refreshStatusBar` overrides the managing
// and the light style returns.
test.each<[TopNavBarProps, string]>([
  [{ theme: 'light' }, 'light-content'],
  [{ theme: 'light', withManagedStatusBar: true }, 'dark-content'],
  [{ theme: 'light', withManagedStatusBar: true, refreshStatusBar: true }, 'light-content'],
])('going back to a bar with %j leaves the status bar in %s', async (firstBar, expected) => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  await openSecondScreen(firstBar);
  // The second screen's bar has no theme and takes the dark default. Without this check, a light
  // style left from the first mount could pass for one that was restored.
  expect(setBarStyle.mock.lastCall?.[0]).toBe('dark-content');

  await userEvent.press(screen.getByRole('button', { name: 'Back' }));

  expect(navigationRef.getCurrentRoute()?.name).toBe('First');
  expect(setBarStyle.mock.lastCall?.[0]).toBe(expected);
});

function Apology() {
  const { isVisible, hide } = useIsVisible(true);
  return <SorryScreenModal isVisible={isVisible} title="Sorry" primaryBtn={{ label: 'Done', onPress: hide }} />;
}

// The page lies within the same screen, so no focus event comes when it closes. The style can
// return only through the cleanup in `useStatusBar`, which looks for the latest claim left on that
// screen.
test('a page laid over a dark screen gives the status bar back when it leaves', async () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First">
          {() => (
            <>
              <TopNavBar theme="light" />
              <Apology />
            </>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Proves that the page took the status bar over; otherwise the last check would hold even if
  // nothing was handed back.
  expect(setBarStyle.mock.lastCall?.[0]).toBe('dark-content');

  await userEvent.press(screen.getByRole('button', { name: 'Done' }));

  expect(setBarStyle.mock.lastCall?.[0]).toBe('light-content');
});

// The spy follows the spread and so replaces the button's own `goBack`.
test('a disabled button ignores presses, and a hidden one is not there', async () => {
  const onPress = jest.fn();
  await renderWithApp(
    <TopNavBar
      leftComponent={{ ...BackButtonProps, onPress, isDisabled: true }}
      rightComponent={{ ...CloseButtonProps, isHidden: true }}
    />,
  );

  // The query demands the disabled state, so it also proves that assistive technology is told of
  // it.
  await userEvent.press(screen.getByRole('button', { name: 'Back', disabled: true }));

  expect(onPress).not.toHaveBeenCalled();
  // `queryByRole` gives null when nothing matches, where `getByRole` would throw.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

// Besides an ordinary share, the rows cover both limits, NaN, which counts as empty, and infinity,
// which counts as full.
test.each([
  [0.25, 25],
  [1.4, 100],
  [-0.3, 0],
  [Number.NaN, 0],
  [Number.POSITIVE_INFINITY, 100],
])('a progress of %p fills %p percent', async (progress, now) => {
  await renderWithApp(<KRVProgressBar progress={progress} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});
