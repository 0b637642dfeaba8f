/*
 * Renders the container with mixed children and reads back which icons were drawn, in order, and
 * the size class each one got. `Avatar` prints both its name and the `size` cloned into it.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import type { IconSizeClass } from './iconSizes';
import { StackedIconsContainer } from './StackedIconsContainer';

function Avatar({ name, size }: { name: string; size?: IconSizeClass }) {
  return <Text role="img">{`${name} ${size}`}</Text>;
}

// The `null` takes no place in the count, so Bo is still second and Cy is cut.
test.each([
  [['Ann', null], ['Ann SM']],
  [
    ['Ann', null, 'Bo', 'Cy'],
    ['Ann XSM', 'Bo XSM'],
  ],
])('of %j it draws %j', async (names, drawn) => {
  await renderWithApp(
    <StackedIconsContainer>{names.map((name) => name && <Avatar key={name} name={name} />)}</StackedIconsContainer>,
  );

  expect(screen.getAllByRole('img').map(({ children }) => children[0])).toEqual(drawn);
});
