/*
 * Checks how modals open, stack, make way for other screens and report their closing, and how a
 * popup alert and the snackbar behave with them. The tests run on a fake clock: a rerender changes
 * what the owner asks for, and `passTime` then carries the fades and timers forward. Stacking is
 * read from outside, by which text the screen reader can reach and which handler gets the back
 * press. The tests of making way use a real navigator, since a modal reacts to its screen losing
 * the front.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { navigationRef } from '#/core/navigation/NavigationService';
import { showSnackbar } from '#/core/state/appActions';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { withBackButton } from '#testing/withBackButton';
import { dismissModals } from './dismissModals';
import { KRVModal } from './KRVModal';
import { ANIMATION_DURATION } from './modalAnimation';
import type { KRVModalBaseProps } from './types';

/**
 * The result tells whether anything took the press: true even for a modal without a handler, false
 * once no modal is left.
 */
const pressBack = withBackButton();
/**
 * Also finds content that is hidden from the screen reader, such as a modal that is fading or
 * covered. A plain `queryByText` leaves that out, so the two together tell hidden from unmounted.
 */
const isMounted = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;

function Modal({ name = 'content', ...props }: Omit<KRVModalBaseProps, 'children'> & { name?: string }) {
  return (
    <KRVModal {...props}>
      <Text>{name}</Text>
    </KRVModal>
  );
}

/**
 * Holds the three things that making way could lose: typed text, a running effect and a second
 * modal that is open because of that text.
 */
function Form({ poll, onBackInCalendar }: { poll: () => void; onBackInCalendar: () => void }) {
  const [name, setName] = useState('');
  // Ticks only while the effect is alive, so a silent `poll` shows that the effects of a form set
  // aside have been cleaned up.
  useEffect(() => {
    const timer = setInterval(poll, 1000);
    return () => clearInterval(timer);
  }, [poll]);
  return (
    <>
      <TextInput aria-label="Name" value={name} onChangeText={setName} />
      <Modal name="calendar" isVisible={name !== ''} onBackButtonPress={onBackInCalendar} />
    </>
  );
}

// Must come before each render, or the modal's timer would start on the real clock and `passTime`
// could not move it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the modal host', () => {
  // In the half-open case the closing clears the opening timer, so `afterOpen` is expected 0 times
  // over both rounds, against 2 times when fully open.
  test.each([
    { when: 'fully open', openFor: ANIMATION_DURATION, opened: 1 },
    { when: 'half open', openFor: ANIMATION_DURATION / 2, opened: 0 },
  ])('closed when $when, reports it once, after its content has gone', async ({ openFor, opened }) => {
    // Gets one entry for each dismissal, saying whether the content was still mounted. The list
    // thus proves the count and the order at once.
    const contentAtDismissal: boolean[] = [];
    const afterOpen = jest.fn();
    const modal = (isVisible: boolean) => (
      <Modal
        isVisible={isVisible}
        afterOpen={afterOpen}
        afterDismiss={() => contentAtDismissal.push(isMounted('content'))}
      />
    );
    // A modal that has never been open must not report a dismissal, so this wait must add nothing
    // to the list.
    await renderWithApp(modal(false));
    await passTime(ANIMATION_DURATION);

    // The second round shows that a modal can be used again. Each round ends with a repeated
    // `isVisible={false}`, which must not report the same closing twice.
    for (const _ of ['first', 'second']) {
      await screen.rerender(modal(true));
      await passTime(openFor);
      await screen.rerender(modal(false));
      await passTime(ANIMATION_DURATION);
      await screen.rerender(modal(false));
      await passTime(ANIMATION_DURATION);
    }

    expect(contentAtDismissal).toEqual([false, false]);
    expect(afterOpen).toHaveBeenCalledTimes(2 * opened);
  });

  // The handlers only note their names and close nothing, so all three modals stay open during the
  // call. They are asked from the top down: the question answers, the disabled payment is passed
  // over, and the drawer still gets its turn beneath it.
  test('makes way for a page from outside, except where back does nothing', async () => {
    const closed: string[] = [];
    const modal = (name: string, isDisabled = false) => (
      <Modal name={name} isVisible isDisabled={isDisabled} onBackButtonPress={() => closed.push(name)} />
    );
    await renderWithApp(
      <>
        {modal('drawer')}
        {modal('payment', true)}
        {modal('question')}
      </>,
    );
    await passTime(ANIMATION_DURATION);
    await act(dismissModals);
    expect(closed).toEqual(['question', 'drawer']);

    // The other two leave the tree and the drawer is no longer visible, so all entries are gone
    // and a second call finds nobody to ask.
    await screen.rerender(<Modal name="drawer" isVisible={false} />);
    await passTime(ANIMATION_DURATION);
    await act(dismissModals);
    expect(closed).toHaveLength(2);
  });

  // The order has no back handler, so in no case does its owner close it. All three must end the
  // same way: set aside because its screen lost the front, whether or not `dismissModals` ran.
  test.each([
    { kind: 'that is disabled', isDisabled: true, isAsked: true },
    { kind: 'that does not close when asked', isDisabled: false, isAsked: true },
    { kind: 'that nobody asks to close', isDisabled: false, isAsked: false },
  ])('lets a screen come over an order $kind, and shows the order again on the way back', async (given) => {
    const { isDisabled, isAsked } = given;
    const afterDismiss = jest.fn();
    const Stack = createNativeStackNavigator();
    const app = (isOnItsWay: boolean) => (
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Payment">
            {() => (
              <Modal
                name="payment"
                isVisible={isOnItsWay}
                isDisabled={isOnItsWay && isDisabled}
                afterDismiss={afterDismiss}
              />
            )}
          </Stack.Screen>
          <Stack.Screen name="Approval">{() => <Text>approval</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    );
    // The push and the request share one `act`, as when a page comes up by itself and then clears
    // what is in front.
    const openApproval = () =>
      act(() => {
        navigationRef.dispatch(StackActions.push('Approval'));
        if (isAsked) dismissModals();
      });
    await renderWithApp(app(true));
    await openApproval();
    expect(screen.queryByText('payment')).toBeNull();
    expect(screen.getByText('approval')).toBeOnTheScreen();

    // Making way is not a closing: the order is back without its owner doing anything, and
    // `afterDismiss` has not run.
    await act(() => navigationRef.goBack());
    expect(screen.getByText('payment')).toBeOnTheScreen();
    expect(afterDismiss).not.toHaveBeenCalled();

    // This time the order ends while its screen is covered. It goes from set aside straight to
    // dismissed, reports that once, and must not flash up on the way back.
    await openApproval();
    await screen.rerender(app(false));
    await passTime(ANIMATION_DURATION);
    expect(afterDismiss).toHaveBeenCalledTimes(1);
    await act(() => navigationRef.goBack());
    expect(isMounted('payment')).toBe(false);
  });

  // The alert stands before the form in the tree but opens last. After the return it must still be
  // on top, so the place taken at opening has to count, not the position in the tree.
  test('comes back as it was left, with what lay above it, and does nothing meanwhile', async () => {
    const poll = jest.fn();
    const pressed: string[] = [];
    const press = (name: string) => () => pressed.push(name);
    const Stack = createNativeStackNavigator();
    const app = (hasFailed: boolean) => (
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Payee">
            {() => (
              <>
                <Modal name="no connection" isVisible={hasFailed} onBackButtonPress={press('alert')} />
                <KRVModal isVisible onBackButtonPress={press('form')}>
                  <Form poll={poll} onBackInCalendar={press('calendar')} />
                </KRVModal>
              </>
            )}
          </Stack.Screen>
          <Stack.Screen name="Approval">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    );
    await renderWithApp(app(false));
    await passTime(ANIMATION_DURATION);
    // Any text makes `name` non-empty, which opens the calendar above the form.
    await fireEvent.changeText(screen.getByLabelText('Name'), 'Ben');
    await passTime(ANIMATION_DURATION);
    const leaveAndComeBack = async () => {
      await act(() => {
        navigationRef.dispatch(StackActions.push('Approval'));
        dismissModals();
      });
      // Forgets the ticks from before leaving. The next 5000 ms would hold five ticks of a live
      // interval, so even one call means the form went on working unseen.
      poll.mockClear();
      await passTime(5000);
      expect(poll).not.toHaveBeenCalled();
      // `dismissModals` did run, but these modals belong to a screen that is no longer focused, so
      // none of their handlers may answer.
      expect(pressed).toEqual([]);
      await act(() => navigationRef.goBack());
      // The interval starts anew on the return, and 1000 ms is just enough for its first tick.
      await passTime(1000);
      expect(poll).toHaveBeenCalled();
      await pressBack();
      // Hands over the names and empties the list, so that the next round can again expect nothing
      // while away.
      return pressed.splice(0);
    };

    expect(await leaveAndComeBack()).toEqual(['calendar']);
    // The calendar lies above the form and hides it from the screen reader, so the field is found
    // only with hidden elements included. Its text survives only if the form was never unmounted.
    expect(screen.getByLabelText('Name', { includeHiddenElements: true })).toHaveDisplayValue('Ben');
    await screen.rerender(app(true));
    await passTime(ANIMATION_DURATION);
    expect(await leaveAndComeBack()).toEqual(['alert']);
  });

  // A modal first asked for while its screen is covered stays in the phase `hidden`, so it is not
  // even mounted. It opens once the screen is in front again.
  test('opens late without covering a screen that has opened meanwhile, and shows on the way back', async () => {
    const Stack = createNativeStackNavigator();
    const app = (isSaved: boolean) => (
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Payee">{() => <Modal name="saved" isVisible={isSaved} />}</Stack.Screen>
          <Stack.Screen name="Approval">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    );
    await renderWithApp(app(false));
    await act(() => navigationRef.dispatch(StackActions.push('Approval')));
    await screen.rerender(app(true));
    expect(isMounted('saved')).toBe(false);

    await act(() => navigationRef.goBack());
    expect(screen.getByText('saved')).toBeOnTheScreen();
  });

  // Reopening gives the layer a new key. The old layer unmounts and clears its timer, which would
  // otherwise report a dismissal within the time passed here.
  test('stays when it is reopened while closing', async () => {
    const afterDismiss = jest.fn();
    await renderWithApp(<Modal isVisible afterDismiss={afterDismiss} />);
    await screen.rerender(<Modal isVisible={false} afterDismiss={afterDismiss} />);
    await passTime(ANIMATION_DURATION / 2);
    await screen.rerender(<Modal isVisible afterDismiss={afterDismiss} />);
    await passTime(ANIMATION_DURATION);

    expect(screen.getByText('content')).toBeOnTheScreen();
    expect(afterDismiss).not.toHaveBeenCalled();
  });

  // When the balance opens, the list is briefly cover, balance. The cover then takes a higher
  // place, which makes it balance, cover.
  test('keeps an exclusive modal above one that opens later, until it closes', async () => {
    const app = (open: string[]) => (
      <>
        <Modal name="cover" isVisible={open.includes('cover')} isExclusive />
        <Modal name="balance" isVisible={open.includes('balance')} />
      </>
    );
    const readable = () => ['cover', 'balance'].filter((text) => screen.queryByText(text));

    await renderWithApp(app(['cover']));
    const firstWindow = screen.getByText('cover');
    await screen.rerender(app(['cover', 'balance']));
    expect(readable()).toEqual(['cover']);
    // Only a window that is opened anew lies above the other.
    expect(screen.getByText('cover') === firstWindow).toBe(false);

    await screen.rerender(app(['balance']));
    expect(readable()).toEqual(['balance']);
  });

  // `b` opens first although `a` stands before it in the tree, so a reader that finds only `a`
  // proves that the order of opening decides.
  test('gives the back press and the screen reader to the modal that opened last', async () => {
    const pressed: string[] = [];
    const app = (open: string[]) => (
      <>
        {['a', 'b'].map((name) => (
          <Modal key={name} name={name} isVisible={open.includes(name)} onBackButtonPress={() => pressed.push(name)} />
        ))}
      </>
    );
    const readable = () => ['a', 'b'].filter((text) => screen.queryByText(text));

    await renderWithApp(app(['b']));
    await screen.rerender(app(['b', 'a']));
    expect(readable()).toEqual(['a']);
    await pressBack();
    // No time passes here: a closing modal gives up the top at once, not at the end of its fade.
    await screen.rerender(app(['b']));
    expect(readable()).toEqual(['b']);
    await pressBack();
    expect(pressed).toEqual(['a', 'b']);

    // The owners vanish without setting `isVisible` to false, so the cleanup of the effects alone
    // has to free the back button.
    await screen.rerender(<Text>The owners have left</Text>);
    expect(readable()).toEqual([]);
    expect(await pressBack()).toBe(false);
  });

  // Otherwise the press would go through to the screen beneath and could leave it while the modal
  // is open.
  test.each([
    ['has no handler', <Modal key="" isVisible />],
    ['is a loading overlay', <FullScreenLoadingOverlay key="" isVisible />],
  ])('takes the back press from the screen when it %s', async (_, modal) => {
    await renderWithApp(modal);
    expect(await pressBack()).toBe(true);
  });

  // Plain `render` brings no `KRVModalProvider`, so the context is null and the layer draws
  // nothing.
  test('shows nothing outside a provider', async () => {
    await render(<Modal isVisible />);
    expect(isMounted('content')).toBe(false);
  });
});

describe('a popup alert', () => {
  // The words go in the same render that closes the alert, yet the fade still has its full time to
  // run.
  test('keeps its words while it fades after its owner cleared them', async () => {
    await renderWithApp(<PopupAlert isVisible description="No connection" />);
    await screen.rerender(<PopupAlert isVisible={false} description={undefined} />);
    expect(isMounted('No connection')).toBe(true);
    await passTime(ANIMATION_DURATION);
    expect(isMounted('No connection')).toBe(false);
  });

  // One mock serves both buttons, the backdrop and the back button, so 4 means that each answered
  // once and 0 that loading silences them all.
  test.each([
    { isLoading: false, calls: 4 },
    { isLoading: true, calls: 0 },
  ])('with isLoading $isLoading answers $calls of four presses', async ({ isLoading, calls }) => {
    const onPress = jest.fn();
    await renderWithApp(
      <PopupAlert
        isVisible
        isLoading={isLoading}
        primaryButton={{ label: 'Remove', onPress }}
        secondaryButton={{ label: 'Keep', onPress }}
        onCancel={onPress}
      />,
    );

    await fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
    await fireEvent.press(screen.getByRole('button', { name: 'Keep' }));
    await fireEvent.press(screen.getByTestId('KRVModalBackdrop'));
    await pressBack();
    expect(onPress).toHaveBeenCalledTimes(calls);
  });
});

// At the first check 3900 ms have passed since the first message but only 2900 since the second.
// The last 100 ms complete 3000, and the extra wait covers the fade.
test('the snackbar shows above a modal, and a second message restarts its time', async () => {
  const { store } = await renderWithApp(<Modal isVisible />);
  await act(async () => store.dispatch(showSnackbar({ message: 'first' })));
  await passTime(1000);
  await act(async () => store.dispatch(showSnackbar({ message: 'second' })));
  await passTime(2900);
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(isMounted('first')).toBe(false);

  await passTime(100);
  await passTime(ANIMATION_DURATION);
  expect(isMounted('second')).toBe(false);
});
