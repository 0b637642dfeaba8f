/** This version of React Native has no other rendering engine. Nothing uses it yet. */
export const isNewArchEnabled = (): boolean => true;
