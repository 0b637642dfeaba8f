import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

export const setScreenCaptureBlocked = (isBlocked: boolean): Promise<void> =>
  isBlocked ? preventScreenCaptureAsync() : allowScreenCaptureAsync();

/** A phone reads the language from the texts themselves. */
export function announceLanguage(_locale: string): void {}
