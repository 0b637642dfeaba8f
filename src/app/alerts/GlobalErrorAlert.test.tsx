import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { whenUninterrupted } from '#/designKit/modal/dismissModals';
import { enablePromiseRejectionTracker } from '#/platform/rejections/enablePromiseRejectionTracker';
import { renderWithApp } from '#testing/renderWithApp';
import { GlobalErrorAlert } from './GlobalErrorAlert';

jest.mock('#/platform/rejections/enablePromiseRejectionTracker');

test('alerts wait for each other, those that say nothing new are left out, and questions wait for them all', async () => {
  await renderWithApp(<GlobalErrorAlert />);
  const report = jest.mocked(enablePromiseRejectionTracker).mock.calls[0]?.[0];
  const fail = (code: string) => act(async () => report?.(new AppError(code)));

  await fail(FrontendErrorCodes.RequestNetworkError);
  await screen.findByText('We couldn’t reach Kiv');
  for (const code of [
    FrontendErrorCodes.RequestNetworkError,
    OAuthErrorCodes.BoundToAnotherDevice,
    'ERR_NOBODY_KNOWS',
    OAuthErrorCodes.BoundToAnotherDevice,
  ]) {
    await fail(code);
  }
  const question = jest.fn();
  whenUninterrupted(question);

  await fireEvent.press(screen.getByText('OK'));
  await screen.findByText('Your account moved to another phone');
  expect(question).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(question).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('OK')).toBeNull();
}, 60_000);
