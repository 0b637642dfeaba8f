import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { UserActivitySurface } from '#/platform/userActivity/userActivity';
import { passTime } from '#testing/passTime';
import { DoubleTapShield } from './DoubleTapShield';

test('a clock that is set back after a touch keeps no page from taking taps', async () => {
  jest.useFakeTimers({ now: Date.parse('2030-03-14T12:00:00Z') });
  const touched = await render(
    <UserActivitySurface>
      <Text>Review</Text>
    </UserActivitySurface>,
  );
  await fireEvent(screen.getByText('Review'), 'startShouldSetResponderCapture');
  await touched.unmount();
  jest.setSystemTime(Date.parse('2030-03-14T11:00:00Z'));

  await render(<DoubleTapShield />);
  expect(screen.toJSON()).not.toBeNull();
  await passTime(400);
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
