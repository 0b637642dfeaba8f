import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { ResendOtpCodeButton } from './ResendOtpCodeButton';

const button = (suffix = '') => screen.getByRole('button', { name: `Send a new code${suffix}` });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it counts down from the first wait, and again from an equal wait after a resend', async () => {
  const onPress = async () => 30;
  await renderWithApp(<ResendOtpCodeButton onPress={onPress} />);
  await screen.rerender(<ResendOtpCodeButton onPress={onPress} initialCountDownInSeconds={30} />);
  expect(button(' (30s)')).toBeDisabled();

  await passTime(500);
  expect(button(' (29s)')).toBeDisabled();

  // Timers sleep while the customer is in another app.
  jest.setSystemTime(Date.now() + 60_000);
  await passTime(500);
  await fireEvent.press(button());
  expect(button(' (30s)')).toBeDisabled();
});

test.each([0, undefined])('a resend that answers %s leaves the button ready', async (seconds) => {
  await renderWithApp(<ResendOtpCodeButton onPress={async () => seconds} />);
  await fireEvent.press(button());
  expect(button()).toBeEnabled();
});
