import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { ResendVerificationCode } from './ResendVerificationCode';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new code can be asked for when the count-down has run out', async () => {
  const onResend = jest.fn(async () => {});
  await renderWithApp(
    <ResendVerificationCode codeField={createRef()} sentAt={new Date()} wait={90_000} onResend={onResend} />,
  );
  expect(screen.getByText('01:30')).toBeOnTheScreen();

  await passTime(31_000);
  expect(screen.getByText('59')).toBeOnTheScreen();
  await passTime(58_000);
  expect(screen.getByText('1')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();

  await passTime(1000);
  await fireEvent.press(screen.getByRole('button', { name: 'Send a new code' }));
  expect(onResend).toHaveBeenCalledTimes(1);
});

test('time spent in another app counts', async () => {
  await renderWithApp(
    <ResendVerificationCode codeField={createRef()} sentAt={new Date()} wait={90_000} onResend={jest.fn()} />,
  );
  jest.setSystemTime(Date.now() + 60_000);
  await passTime(1000);
  expect(screen.getByText('29')).toBeOnTheScreen();
});
