import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { BiometricType } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { renderWithApp } from '#testing/renderWithApp';
import { UpdateBiometricScreen } from './UpdateBiometricScreen';

test('a face that was registered in the phone’s settings counts on the return', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const discover = jest.spyOn(DaonService, 'getPrimaryBiometricDevice').mockResolvedValue(null);
  await renderWithApp(<UpdateBiometricScreen />);
  expect(await screen.findByText(/Set up a face or fingerprint/)).toBeOnTheScreen();
  expect(screen.getByRole('switch')).toBeDisabled();

  discover.mockResolvedValue(BiometricType.FaceID);
  await act(async () => {
    for (const state of ['background', 'active'] as const) for (const [, report] of listen.mock.calls) report(state);
  });
  expect(screen.getByRole('switch')).toBeEnabled();
});
