/*
 * Tests that a date label on a mounted component follows the change of day, with the clock moved
 * by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from '#/designKit/text/Text';
import { renderWithApp } from '#testing/renderWithApp';
import { useDayjsi18n } from './useDayjsi18n';

function DayHeader() {
  return <Text type="BodyLightBlack">{useDayjsi18n().getCalendarDate('2026-12-26T02:00:00Z')}</Text>;
}

afterEach(() => jest.useRealTimers());

test('"Today" becomes "Yesterday" at midnight in Hong Kong, on a screen that stays open', async () => {
  // One minute to midnight in Hong Kong is 15:59 in UTC, so a label that followed UTC would not
  // change.
  jest.useFakeTimers({ now: Date.parse('2026-12-26T23:59:00+08:00') });
  await renderWithApp(<DayHeader />);
  expect(screen.getByText('26 Dec, Today')).toBeOnTheScreen();

  // `act` lets the redraw finish before the text is checked.
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('26 Dec, Yesterday')).toBeOnTheScreen();
  await screen.unmount();
});
