/*
 * Renders the field inside the app's wrapper and checks what a customer sees and can press: the
 * error colours, and the separate actions of the two icons.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Colors } from '#/designKit/colors/Colors';
import { renderWithApp } from '#testing/renderWithApp';
import { KeyValueField } from './KeyValueField';

// The value 0 also shows that a zero is drawn as text and not dropped as empty.
test('an error shows on label and value, whatever font the value was given', async () => {
  await renderWithApp(<KeyValueField keyTitle="Buying power" value={0} valueFontType="Label1MediumBlack" hasError />);
  expect(screen.getByText('Buying power')).toHaveStyle({ color: Colors.State.negative });
  expect(screen.getByText('0')).toHaveStyle({ color: Colors.State.negative });
});

test('each icon has its own action and names its field', async () => {
  const [explain, choose] = [jest.fn(), jest.fn()];
  await renderWithApp(
    <KeyValueField
      keyTitle="Date"
      value="Today"
      hasLabelIcon
      onLabelIconPress={explain}
      hasDrawer
      onIconPress={choose}
    />,
  );

  await userEvent.press(screen.getByRole('button', { name: 'More information: Date' }));
  expect([explain.mock.calls.length, choose.mock.calls.length]).toEqual([1, 0]);

  // The name has to match as a whole, or "Date" would find the label's icon as well. The counts
  // then show that this press left the first action at 1.
  await userEvent.press(screen.getByRole('button', { name: 'Date' }));
  expect([explain.mock.calls.length, choose.mock.calls.length]).toEqual([1, 1]);
});
