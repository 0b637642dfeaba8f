/*
 * Covers the rows of `KeyValueItems`, both ready and loading, and the state that `CheckboxItem`
 * keeps.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { CheckboxItem } from './CheckboxItem';
import { KeyValueItems } from './KeyValueItems';

const keyValues = [
  { keyTitle: 'Fee', value: '1.00' },
  { keyTitle: 'Fee', value: '2.00' },
  { keyTitle: 'Tax', value: '3.00', isFieldHidden: true, bottomComponent: <Text>No tax is due</Text> },
];

test('rows may share a title, and a hidden row keeps what stands around it', async () => {
  await renderWithApp(<KeyValueItems keyValues={keyValues} />);
  // The pattern would match 3.00 as well, so its absence shows that the field is hidden while the
  // note below it stays.
  expect(screen.getAllByText(/\.00|due/).map(({ props }) => props.children)).toEqual(['1.00', '2.00', 'No tax is due']);
});

// The second row shows that 0 counts as no length at all: the three items set the number instead.
test.each([
  [4, 4],
  [0, 3],
])('a loading length of %i gives %i placeholders', async (length, count) => {
  await renderWithApp(<KeyValueItems keyValues={keyValues} isLoading loadingItemsLength={length} />);
  expect(screen.getAllByTestId('KeyValueItemSkeleton')).toHaveLength(count);
});

test('a check box item keeps its own state', async () => {
  const onChange = jest.fn();
  await renderWithApp(<CheckboxItem label="Agree" defaultChecked onChange={onChange} />);
  await fireEvent.press(screen.getByRole('checkbox'));
  await fireEvent.press(screen.getByRole('checkbox'));
  // The second press can report true only if the first one was remembered, because the test never
  // passes a value back.
  expect(onChange.mock.calls).toEqual([[false], [true]]);
});
