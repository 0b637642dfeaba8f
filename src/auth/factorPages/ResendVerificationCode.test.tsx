import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { ResendVerificationCode } from './ResendVerificationCode';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new code can be asked for when the count-down has run out', async () => {
  const onResend = jest.fn(async () => {});
  await renderWithApp(<ResendVerificationCode sentAt={new Date()} wait={90_000} onResend={onResend} />);
  expect(screen.getByText('01:30')).toBeOnTheScreen();

  await wait(31_000);
  expect(screen.getByText('59')).toBeOnTheScreen();
  await wait(58_000);
  expect(screen.getByText('1')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();

  await wait(1000);
  await fireEvent.press(screen.getByRole('button', { name: 'Send a new code' }));
  expect(onResend).toHaveBeenCalledTimes(1);
});

test('time spent in another app counts', async () => {
  await renderWithApp(<ResendVerificationCode sentAt={new Date()} wait={90_000} onResend={jest.fn()} />);
  jest.setSystemTime(Date.now() + 60_000);
  await wait(1000);
  expect(screen.getByText('29')).toBeOnTheScreen();
});
