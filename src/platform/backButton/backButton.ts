import { BackHandler } from 'react-native';

/** Handlers are asked from the newest to the oldest until one answers true. Returns how to stop listening. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** What a press does that no handler took. On a phone the navigation library has seen to that. */
export function setDefaultBackAction(_goBack: () => boolean) {}
