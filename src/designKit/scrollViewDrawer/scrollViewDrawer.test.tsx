/*
 * Tests the drawers of this folder through what a customer does: pressing back, scrolling and
 * following a link. Layout and scroll events are fired by hand with made-up sizes, since no real
 * layout takes place. The last test joins the drawer, the reopening hook and a real navigator,
 * because the saved position passes through all three.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { renderWithApp } from '#testing/renderWithApp';
import { withBackButton } from '#testing/withBackButton';
import { MoreInfoDrawer } from './MoreInfoDrawer';
import { ScrollToAgreeDrawer } from './ScrollToAgreeDrawer';
import { ScrollViewDrawer } from './ScrollViewDrawer';
import { useReopenDrawerOnNavigationFocus } from './useReopenDrawerOnNavigationFocus';

const pressBack = withBackButton();
const body = () => screen.getByTestId('ScrollViewDrawerBody');
const scrollTo = (y: number) => fireEvent.scroll(body(), { nativeEvent: { contentOffset: { y } } });

test('the back button dismisses a drawer that has no handler of its own for it', async () => {
  const onDismiss = jest.fn();
  await renderWithApp(<MoreInfoDrawer isVisible title="Fees" infoText="None" onDismiss={onDismiss} />);
  await pressBack();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a short text can be agreed to at once, but not the long one that replaces it', async () => {
  await renderWithApp(
    <ScrollToAgreeDrawer isVisible agreeLabel="Agree" scrollToContinueLabel="Scroll" onConfirm={jest.fn()} />,
  );
  const canAgree = () => screen.queryByRole('button', { name: 'Agree' }) !== null;
  // Neither height has been reported yet, so the drawer must not take the text for a short one.
  expect(canAgree()).toBe(false);

  await fireEvent(body(), 'layout', { nativeEvent: { layout: { height: 500 } } });
  await fireEvent(body(), 'contentSizeChange', 390, 500);
  expect(canAgree()).toBe(true);

  await fireEvent(body(), 'contentSizeChange', 390, 2000);
  await scrollTo(1000);
  // From 1000 a window of 500 reaches 1500 of the 2000, so the end has not been seen.
  expect(canAgree()).toBe(false);

  await scrollTo(1500);
  // Scrolling to 1500 brings the end into view (1500 + 500 = 2000). Going back to the top must not
  // take the agreement away.
  await scrollTo(0);
  expect(canAgree()).toBe(true);
});

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ Terms: undefined }>();
const Terms = () => null;
const reopened = jest.fn();

function Offer() {
  const drawer = useIsVisible(true);
  const { scrollViewDrawerRef, onNavigateAway } = useReopenDrawerOnNavigationFocus(drawer.isVisible, () => {
    reopened();
    drawer.show();
  });
  const followLink = () => {
    // Sets the flag that the hook reads on the next focus. Without it, coming back would leave the
    // drawer closed.
    onNavigateAway();
    drawer.hide();
    navigation.navigate('Terms');
  };
  return (
    <ScrollViewDrawer
      ref={scrollViewDrawerRef}
      isVisible={drawer.isVisible}
      secondaryBtn={{ label: 'Terms', onPress: followLink }}
    />
  );
}

test('a drawer that was left for a link comes back once, scrolled as it was', async () => {
  await renderWithApp(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Offer" component={Offer} />
        <Stack.Screen name="Terms" component={Terms} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await scrollTo(320);
  await fireEvent.press(screen.getByRole('button', { name: 'Terms' }));
  await act(async () => navigation.goBack());
  // Opening first scrolls to 0 with animation, and the saved position follows an animation frame
  // later. Hence the wait, and the check of the last call alone.
  await waitFor(() => expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ y: 320, animated: false }));

  // This time the customer leaves without the link. The flag was cleared when the drawer reopened,
  // so the focus must not open it again.
  await act(async () => navigation.navigate('Terms'));
  await act(async () => navigation.goBack());
  expect(reopened).toHaveBeenCalledTimes(1);
});
