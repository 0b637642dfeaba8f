/*
 * Follows the amount field that treats blank as 0. What it shows and what it reports are checked
 * apart, because the two differ while the field is edited.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { NonemptyKRVNumericInput } from './NonemptyKRVNumericInput';

const input = () => screen.getByLabelText('Debt');

test('it is blank only while it is edited, and never reports nothing', async () => {
  const owner = { onChangeNumber: jest.fn(), onBlur: jest.fn() };
  await renderWithApp(<NonemptyKRVNumericInput title="Debt" value={0} {...owner} />);
  await fireEvent(input(), 'focus');
  expect(input()).toHaveDisplayValue('');

  await fireEvent.changeText(input(), '5');
  await fireEvent.changeText(input(), '');
  // Emptying the field reports 0 but does not show it, or the customer would have to delete a 0
  // before typing on.
  expect(owner.onChangeNumber.mock.calls).toEqual([[5], [0]]);
  expect(input()).toHaveDisplayValue('');

  await fireEvent(input(), 'blur');
  expect(input()).toHaveDisplayValue('0');
  // The owner's `value` has been 0 all along, so the 0 on the screen comes from the blur and not
  // from a new value.
  expect(owner.onBlur).toHaveBeenCalledWith(0);
});

test('it starts at its default and then follows changes of the value', async () => {
  const field = (value?: number) => <NonemptyKRVNumericInput title="Debt" defaultValue={250} value={value} />;
  await renderWithApp(field());
  expect(input()).toHaveDisplayValue('250');
  await screen.rerender(field(5));
  expect(input()).toHaveDisplayValue('5');
  // Going back to undefined is a change of the value like any other, so it gives 0 and does not
  // bring back the default of 250.
  await screen.rerender(field());
  expect(input()).toHaveDisplayValue('0');
});
