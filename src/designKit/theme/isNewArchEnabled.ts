/** This version of React Native has no other rendering engine. */
export const isNewArchEnabled = (): boolean => true;
