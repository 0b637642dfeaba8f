/*
 * Checks at which count the badge changes from a digit to a dot, and how the safe area's top edge
 * follows the call bar's state in the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { setIsActive } from '#/core/callBar/callBarSlice';
import { renderWithApp } from '#testing/renderWithApp';
import { CallBarAwareSafeAreaView } from './CallBarAwareSafeAreaView';
import { CountBadge } from './CountBadge';

test.each([
  [9, '9'],
  [10, ''],
])('a count of %p shows "%s" and is read out in full', async (count, digits) => {
  await render(<CountBadge count={count} />);
  expect(screen.getByLabelText(String(count))).toHaveTextContent(digits);
});

test.each([
  [true, 'off'],
  [false, 'additive'],
])('aware of the call bar %p: during a call the top inset is %s', async (isCallBarAware, duringCall) => {
  const { store } = await renderWithApp(
    <CallBarAwareSafeAreaView isCallBarAware={isCallBarAware}>
      <View testID="content" />
    </CallBarAwareSafeAreaView>,
  );
  // The safe area view turns its list of edges into one mode per edge, so an edge left out of the
  // list reads "off".
  const topEdge = () => screen.getByTestId('content').parent?.props.edges.top;

  await act(() => store.dispatch(setIsActive(true)));
  expect(topEdge()).toBe(duringCall);

  await act(() => store.dispatch(setIsActive(false)));
  expect(topEdge()).toBe('additive');
});
