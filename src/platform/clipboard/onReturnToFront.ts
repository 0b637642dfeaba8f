import { AppState } from 'react-native';

/** Also when only the window has taken the focus again: Android lets nobody else read the clipboard. */
export function onReturnToFront(listener: () => void): () => void {
  const subscriptions = [
    AppState.addEventListener('change', (state) => state === 'active' && listener()),
    AppState.addEventListener('focus', listener),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
