import { PixelRatio } from 'react-native';
import { useFrameSize } from '#/platform/frame/useFrameSize';
import { createScreenDimensions, type ScreenDimensions } from './screenDimensions';

// All components share one record per screen size, so what is derived from it is built once.
let current: ScreenDimensions | undefined;

function getDimensions(width: number, height: number): ScreenDimensions {
  const scale = PixelRatio.get();
  if (current?.width !== width || current.height !== height || current.scale !== scale) {
    current = createScreenDimensions(width, height, scale);
  }
  return current;
}

/** The screen's size and the functions that scale to it. They keep their identity until it changes. */
export function useDimensions(): ScreenDimensions {
  const { width, height } = useFrameSize();
  return getDimensions(width, height);
}
