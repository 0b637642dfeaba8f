/*
 * Walks “Move money” through a cash reading that is slow, then fails, then succeeds, with a single
 * press of the button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { HomeActionPanel } from './HomeActionPanel';

test('“Move money” says that the cash could not be read, and goes on once it has been', async () => {
  const refetch = jest.fn(async () => undefined);
  // Each rerender gives the same component new props, so its state, including the pressed “Move
  // money”, carries over.
  const panel = (tmAccountId: string | undefined, isLoading: boolean, hasError: boolean) => (
    <HomeActionPanel
      tmAccountId={tmAccountId}
      cash={{ isLoading, hasError, refetch }}
      availableIpoCount={0}
      canTransferOut={async () => true}
    />
  );
  const failure = 'We couldn’t load your investment cash';
  const { rerender } = await renderWithApp(panel(undefined, true, false));

  await fireEvent.press(screen.getByRole('button', { name: 'Move money' }));
  expect(screen.getByRole('button', { name: 'Move money' })).toBeBusy();
  expect(screen.queryByText(failure)).toBeNull();

  await rerender(panel(undefined, false, true));
  screen.getByText(failure);
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The first press came while the cash was loading without an error, so it asked for nothing; the
  // one call is from “Try again”.
  expect(refetch).toHaveBeenCalledTimes(1);

  // The account's arrival is enough to open the menu.
  await rerender(panel('cash', false, false));
  screen.getByText('Which cash account?');
});
