/*
 * Covers what the amount field adds to the numeric input: an error held back during typing, and a
 * unit that stands for thousands.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { KRVNumericInput } from './KRVNumericInput';

test('a number that may still grow is called too small only once the field is left', async () => {
  const field = (isTooSmall: boolean) => (
    <KRVNumericInput title="Loan" value={5} errorMessage="Out of range" isTooSmall={isTooSmall} />
  );
  await renderWithApp(field(true));
  await fireEvent(screen.getByLabelText('Loan'), 'focus');
  expect(screen.queryByText('Out of range')).toBeNull();
  // The focus is still in the field here, so the message shows at once when the number is wrong
  // for another reason than being too small.
  await screen.rerender(field(false));
  expect(screen.getByText('Out of range')).toBeVisible();

  await screen.rerender(field(true));
  await fireEvent(screen.getByLabelText('Loan'), 'blur');
  expect(screen.getByText('Out of range')).toBeVisible();
});

test('the thousands stand behind the first digit, and are spoken', async () => {
  const field = (value?: number) => <KRVNumericInput title="Loan" value={value} unit=",000.00" />;
  await renderWithApp(field());
  // Hidden elements are searched too, so that finding nothing means the unit is not drawn, and not
  // merely kept from screen readers.
  expect(screen.queryByText(',000.00', { includeHiddenElements: true })).toBeNull();
  await screen.rerender(field(50));
  expect(screen.getByText(',000.00', { includeHiddenElements: true })).toBeTruthy();
  // The field holds the bare 50, and only the label tells a listener that thousands are meant.
  expect(screen.getByLabelText('Loan, in thousands')).toHaveDisplayValue('50');
});
