import { Dimensions, useWindowDimensions } from 'react-native';

export interface FrameSize {
  width: number;
  height: number;
  fontScale: number;
}

/** The room that the app has: the window on a phone, the phone-sized frame in a large browser window. */
export function useFrameSize(): FrameSize {
  return useWindowDimensions();
}

/** The room at this moment, for what runs before anything is drawn. */
export const getFrameSize = (): FrameSize => Dimensions.get('window');
