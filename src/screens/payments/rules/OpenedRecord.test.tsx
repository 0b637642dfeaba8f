/*
 * Checks that OpenedRecord passes on a newer record and keeps the last one when the record
 * disappears.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { OpenedRecord } from './OpenedRecord';

const pageOf = (record?: { amount: number }) => (
  <OpenedRecord record={record} query={{ isLoading: false, refetch: jest.fn() }}>
    {({ amount }) => <Text>{amount}</Text>}
  </OpenedRecord>
);

test('the page follows its record, and outlasts it as it was last', async () => {
  const { rerender } = await renderWithApp(pageOf({ amount: 164 }));
  await rerender(pageOf({ amount: 300 }));
  expect(screen.getByText('300')).toBeOnTheScreen();
  // No record and isLoading false: without the remembered 300, this would show the error view.
  await rerender(pageOf());
  expect(screen.getByText('300')).toBeOnTheScreen();
});
