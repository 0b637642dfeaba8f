/*
 * Plays a small flow in the rendered controller and checks where presses of the back control, the
 * bar and the go-next handlers lead; progress is checked directly on hand-made histories. The
 * helper `startFlow` collects the params of each render, so `now` reads the latest ones and `next`
 * fires a handler from them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { renderWithApp } from '#testing/renderWithApp';
import { withBackButton } from '#testing/withBackButton';
import { FlowController } from './FlowController';
import { getProgress, type ScreenNode } from './flowGraph';
import type { RenderPropParams } from './useFlow';

/**
 * Built from the end backwards, as a node refers to its destinations: first leads to a, and a to c
 * or through b to d.
 */
const d: ScreenNode = { type: 'D', hideHeader: true };
const c: ScreenNode = { type: 'C', customTitleTS: 'common.cta.done' };
const b: ScreenNode = { type: 'B', isModalScreen: true, destinations: [d] };
const a: ScreenNode = { type: 'A', destinations: [b, c] };
const first: ScreenNode = { type: 'first', destinations: [a] };
const intro: ScreenNode = { type: 'intro', isExcludedFromProgressBar: true, destinations: [first] };

const pressBack = withBackButton();

async function startFlow(onExit?: () => void) {
  const renders: RenderPropParams[] = [];
  await renderWithApp(
    <FlowController titleTS="common.cta.edit" initialScreen={first} onExit={onExit}>
      {(params) => void renders.push(params)}
    </FlowController>,
  );
  const now = () => renders.at(-1);
  return { now, next: (index = 0) => act(async () => now()?.goNextHandlers[index]?.()) };
}

// The longest way through b is first, a, b, d, so [first, a, b] gives 3 / 4, while the way through
// c ends after 3. The excluded intro counts on neither side.
test.each([
  [1 / 4, [first]],
  [3 / 3, [first, a, c]],
  [3 / 4, [first, a, b]],
  [undefined, [intro]],
  [1 / 4, [intro, first]],
])('progress is %p along the longest way through the screen', (expected, history) => {
  expect(getProgress(history)).toBe(expected);
});

test('back goes one step back, and leaves from the first and from a last screen', async () => {
  const onExit = jest.fn();
  const { now, next } = await startFlow(onExit);
  await next();
  await next();
  expect(now()).toMatchObject({ currentScreen: b, lastNonModalScreen: a, prevScreen: a, screenIndex: 3 });

  expect(await pressBack()).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(now()?.currentScreen).toBe(first);
  expect(onExit).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  // From a, handler 1 leads to c, a last screen, so back leaves a second time instead of returning
  // to a.
  await next();
  await next(1);
  await pressBack();
  expect(onExit).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Done')).toBeOnTheScreen();
});

test('a handler of a screen that was left moves nothing', async () => {
  const { now, next } = await startFlow();
  await next();
  const [toB, toC] = now()?.goNextHandlers ?? [];

  // All three handlers were made for a; once the first has moved to b, the others find another
  // screen current.
  await act(async () => [toB?.(), toB?.(), toC?.()]);
  expect(now()).toMatchObject({ currentScreen: b, screenIndex: 3 });
});

test('without onExit the first screen goes back', async () => {
  // The spy must stand before the render, which reads `goBack` as the default of `onExit`.
  const goBack = jest.spyOn(NavigationService, 'goBack');
  await startFlow();
  await pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
});
