/*
 * Checks the page template through its footer: the order and states of the buttons, and the
 * exchange of height with a custom wrapper. Both tests render the template inside the app wrapper
 * and look at the resulting host elements. Layout does not run by itself in this setting, so the
 * second test sends the event by hand.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { UserInputTemplate } from './UserInputTemplate';

test('the footer stacks its buttons, and one that is loading or disabled ignores presses', async () => {
  const [send, save, cancel] = [jest.fn(), jest.fn(), jest.fn()];
  await renderWithApp(
    <UserInputTemplate
      tertiaryBtn={{ label: 'Cancel', onPress: cancel }}
      secondaryBtn={{ label: 'Save', onPress: save, isDisabled: true }}
      primaryBtn={{ label: 'Send', onPress: send, isLoading: true }}
    />,
  );

  // The props are given from tertiary to primary, so the order found here comes from the footer
  // and not from the caller.
  const buttons = screen.getAllByRole('button');
  for (const button of buttons) await userEvent.press(button);

  expect(buttons[0]).toBe(screen.getByRole('button', { name: 'Send', busy: true }));
  expect(buttons[1]).toBe(screen.getByRole('button', { name: 'Save', disabled: true }));
  // Each inner list holds the calls of one mock: none for Send and Save, and one call without
  // arguments for Cancel.
  expect([send.mock.calls, save.mock.calls, cancel.mock.calls]).toEqual([[], [], [[]]]);
});

test('a footer wrapper draws the default footer and learns its height', async () => {
  await renderWithApp(
    <UserInputTemplate
      primaryBtn={{ label: 'Send' }}
      renderFooterWrapper={({ renderDefaultFooter, footerHeight, onLayout }) => (
        <View testID="wrapper" style={{ height: footerHeight }}>
          {renderDefaultFooter(onLayout)}
        </View>
      )}
    />,
  );

  // Finds the default footer by the layout handler that the wrapper passed on to it.
  const [footer] = screen.getByTestId('wrapper').queryAll((view) => 'onLayout' in view.props);
  if (!footer) throw new Error('The footer is not measured.');
  await fireEvent(footer, 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 96 } },
  });

  expect(screen.getByTestId('wrapper')).toHaveStyle({ height: 96 });
});
