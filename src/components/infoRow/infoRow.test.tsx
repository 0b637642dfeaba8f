/*
 * Checks how rows are split, divided, titled and unfolded. The splitter is tested as a plain
 * function, the two lists through what they put on screen.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { CollapsibleInfoRowList } from './CollapsibleInfoRowList';
import { InfoRowList } from './InfoRowList';
import { splitInfoRows } from './splitInfoRows';

// Covers a cut between groups, a cut within a group, a count of 0 that acts as 1, a count that
// shows everything, and an empty group after the cut, which is kept and still sets the divider
// flag.
it.each([
  [[['a', 'b'], ['c']], 2, [['a', 'b']], [['c']], true],
  [[['a', 'b'], ['c']], 1, [['a']], [['b'], ['c']], false],
  [[['a', 'b'], ['c']], 0, [['a']], [['b'], ['c']], false],
  [[['a', 'b'], ['c']], 3, [['a', 'b'], ['c']], [], false],
  [[['a'], []], 1, [['a']], [[]], true],
])(
  'splits %j after %d rows',
  (groups, count, alwaysVisibleRows, collapsibleRows, shouldShowDividerAboveExpandedRows) => {
    expect(splitInfoRows(groups, count)).toEqual({
      alwaysVisibleRows,
      collapsibleRows,
      shouldShowDividerAboveExpandedRows,
    });
  },
);

it('divides only groups that have rows, and shows nothing but the title of a title row', async () => {
  await renderWithApp(
    <InfoRowList rows={[[{ title: 'Order', label: 'Unused' }], [], [{ label: 'Shares', value: 0 }]]} />,
  );
  // Of the three groups the middle one is empty, which leaves a single gap to divide.
  expect(screen.getAllByTestId('Separator')).toHaveLength(1);
  expect(screen.queryByText('Unused')).toBeNull();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

it('unfolds the rest of a long list', async () => {
  await renderWithApp(
    <CollapsibleInfoRowList visibleRowCount={1} rows={[[{ label: 'Amount' }], [{ label: 'Fee' }]]} />,
  );
  expect(screen.queryByText('Fee')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: /Show more/ }));
  expect(screen.getByText('Fee')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /Show less/ })).toBeExpanded();
});
