import { act, waitFor } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';
import { AppState } from 'react-native';
import { initializeAuth } from '#/app/startUp/initializeAuth';
import { turnOnBiometricLogin } from '#/auth/biometrics/biometricActions';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { setAutomaticBioLogin } from '#/core/state/authSlice';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { comeToFront, goToBackground } from '#testing/appState';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useLoginMethodCheck } from './useLoginMethodCheck';

jest.mock('#/platform/systemDialog/showSystemAlert', () => ({ showSystemAlert: jest.fn(async () => false) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const bank = withLocalBank();

async function startWithBiometrics() {
  const store = await bindAs(bank, 'ada');
  await store.dispatch(turnOnBiometricLogin((key) => key));
  await store.dispatch(logoutCustomer());
  await store.dispatch(initializeAuth());
  store.dispatch(setAutomaticBioLogin(true));
  return store;
}

test('whoever puts the phone away while the app starts is asked for their fingerprint once they are back', async () => {
  const store = await startWithBiometrics();
  // Android shows no prompt to an app that is away, and never answers.
  jest
    .mocked(authenticateAsync)
    .mockImplementation(async () =>
      AppState.currentState === 'background' ? new Promise(() => {}) : { success: true },
    );

  await goToBackground();
  await renderHookWithApp(useLoginMethodCheck, { store });
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await comeToFront();
  await waitFor(() => expect(isLoggedInSelector(store.getState())).toBe(true), { timeout: 20_000 });
  await waitFor(() => expect(store.getState().auth.isLoadingApi).toBe(false), { timeout: 20_000 });
}, 60_000);

test('whoever has switched Face ID off for Kiv is asked about the settings at a press, and not at each start', async () => {
  const store = await startWithBiometrics();
  jest.mocked(authenticateAsync).mockClear();
  jest.mocked(authenticateAsync).mockResolvedValue({ success: false, error: 'not_available' });

  const { result } = await renderHookWithApp(useLoginMethodCheck, { store });
  await waitFor(() => expect(authenticateAsync).toHaveBeenCalledTimes(1), { timeout: 20_000 });
  await waitFor(() => expect(store.getState().auth.isLoadingApi).toBe(false));
  expect(showSystemAlert).not.toHaveBeenCalled();

  await act(async () => result.current?.start());
  await waitFor(() => expect(showSystemAlert).toHaveBeenCalledTimes(1), { timeout: 20_000 });
});
