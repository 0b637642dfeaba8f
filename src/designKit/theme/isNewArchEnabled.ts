/** This version of React Native has no other rendering engine. Not in use; its name is fixed. */
export const isNewArchEnabled = (): boolean => true;
