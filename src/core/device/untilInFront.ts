import { AppState } from 'react-native';

/** To an app that is away, Android shows no question for a fingerprint, and never says so: whoever asked waits for ever. */
export async function untilInFront(): Promise<void> {
  if (AppState.currentState !== 'background') return;
  await new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}
