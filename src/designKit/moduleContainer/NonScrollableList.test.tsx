import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { NonScrollableList } from './NonScrollableList';

it.each([
  { count: 0, columns: 1, isGrid: false, cells: 0, separators: 0 },
  { count: 3, columns: 1, isGrid: false, cells: 3, separators: 2 },
  { count: 4, columns: 2, isGrid: true, cells: 4, separators: 1 },
  { count: 5, columns: 2, isGrid: true, cells: 6, separators: 2 },
  { count: 5, columns: 2, isGrid: false, cells: 5, separators: 2 },
])('lays out $count entries in $columns columns (grid: $isGrid)', async ({ count, cells, separators, ...layout }) => {
  const cellStyle = { minHeight: 7 };
  const { container } = await renderWithApp(
    <NonScrollableList
      {...layout}
      data={[...Array(count).keys()]}
      keyExtractor={({ item }) => item}
      renderItem={() => <View testID="entry" />}
      rowSeparator={<View testID="separator" />}
      cellStyle={cellStyle}
    />,
  );
  expect(screen.queryAllByTestId('entry')).toHaveLength(count);
  expect(screen.queryAllByTestId('separator')).toHaveLength(separators);
  expect(container.queryAll(({ props }) => Array.isArray(props.style) && props.style.includes(cellStyle))).toHaveLength(
    cells,
  );
});
