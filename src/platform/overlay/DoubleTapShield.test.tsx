import { render, screen } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { DoubleTapShield } from './DoubleTapShield';

test('what has just come in takes taps after a moment', async () => {
  jest.useFakeTimers();
  await render(<DoubleTapShield />);
  expect(screen.toJSON()).not.toBeNull();
  await passTime(400);
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
