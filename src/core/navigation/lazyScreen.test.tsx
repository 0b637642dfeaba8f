/*
 * Drives lazyScreen with loaders and screens that fail or succeed on cue, and reads the outcome
 * from the texts of simple fallbacks. The failure text carries the cause, which tells code that
 * did not arrive from a screen that broke while drawing, and pressing it calls onRetry. Each test
 * makes its own lazy screen, since a loaded component stays with the one that loaded it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Text } from 'react-native';
import { useIsOnline } from '#/platform/network/useIsOnline';
import { lazyScreen, type ScreenFallbacks, ScreenFallbacksContext } from './lazyScreen';

jest.mock('#/platform/network/useIsOnline');

const fallbacks: ScreenFallbacks = {
  Loading: () => <Text>loading</Text>,
  Failed: ({ cause, onRetry }) => <Text onPress={onRetry}>failed to {cause}</Text>,
};

const inApp = (Screen: ComponentType) => (
  <ScreenFallbacksContext value={fallbacks}>
    <Text>the rest of the app</Text>
    <Screen />
  </ScreenFallbacksContext>
);

const show = (Screen: ComponentType) => render(inApp(Screen));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a screen whose code did not arrive loads on the next try', async () => {
  // The rejection is used up by the first call. It leaves nothing stored as loaded, so the retry
  // calls the loader again and gets the component.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <Text>cards</Text>);
  await show(lazyScreen(load));

  await userEvent.press(await screen.findByText('failed to load'));
  expect(await screen.findByText('cards')).toBeVisible();
});

test('a screen that was opened offline loads when the network is back', async () => {
  jest.mocked(useIsOnline).mockReturnValue(false);
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <Text>cards</Text>);
  // Kept for the rerender: a second lazyScreen call would give another component type, which would
  // mount anew and load even without the network's return.
  const Cards = lazyScreen(load);
  const { rerender } = await show(Cards);
  await screen.findByText('failed to load');

  jest.mocked(useIsOnline).mockReturnValue(true);
  await rerender(inApp(Cards));
  expect(await screen.findByText('cards')).toBeVisible();
});

test('a screen that breaks leaves the app standing and can be drawn again', async () => {
  // Throws on every draw, so a repeated attempt by React cannot succeed before the boundary steps
  // in. The later mockReturnValue replaces this implementation.
  const Cards = jest.fn<ReactNode, []>(() => {
    throw new Error('broken');
  });
  await show(lazyScreen(async () => Cards));

  const retry = await screen.findByText('failed to render');
  expect(screen.getByText('the rest of the app')).toBeVisible();
  Cards.mockReturnValue(<Text>cards</Text>);
  await userEvent.press(retry);
  expect(screen.getByText('cards')).toBeVisible();
});

test('opening a screen starts its queries before its code, and goes on if they cannot start', async () => {
  const steps: string[] = [];
  const Cards = lazyScreen(
    async () => {
      steps.push('code');
      return () => <Text>cards</Text>;
    },
    {
      prefetch: async () => {
        steps.push('queries');
        // The rejection is caught and logged before the code is fetched, so it does not become a
        // load failure.
        throw new Error('offline');
      },
    },
  );
  await show(Cards);

  expect(await screen.findByText('cards')).toBeVisible();
  expect(steps).toEqual(['queries', 'code']);
});

test('a screen that takes long to draw leaves the first frame to its bar, also when its code is there', async () => {
  const Cards = lazyScreen(async () => () => <Text>cards</Text>, { isHeavy: true });
  // The code is now stored, but a heavy screen ignores it for its first state and shows Loading
  // until the paint has passed.
  await Cards.preload();
  await show(Cards);

  expect(screen.getByText('loading')).toBeVisible();
  expect(await screen.findByText('cards')).toBeVisible();
});
