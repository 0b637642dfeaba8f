import { interpolate, withTiming } from 'react-native-reanimated';

export const TransformOrigin = {
  Center: 'Center',
  Top: 'Top',
  Right: 'Right',
  Bottom: 'Bottom',
  Left: 'Left',
  TopLeft: 'TopLeft',
  TopRight: 'TopRight',
  BottomLeft: 'BottomLeft',
  BottomRight: 'BottomRight',
} as const;
export type TransformOrigin = keyof typeof TransformOrigin;

/** Where each origin lies from the centre, in half widths and half heights. */
const OFFSETS: Record<TransformOrigin, { x: number; y: number }> = {
  Center: { x: 0, y: 0 },
  Top: { x: 0, y: -1 },
  Right: { x: 1, y: 0 },
  Bottom: { x: 0, y: 1 },
  Left: { x: -1, y: 0 },
  TopLeft: { x: -1, y: -1 },
  TopRight: { x: 1, y: -1 },
  BottomLeft: { x: -1, y: 1 },
  BottomRight: { x: 1, y: 1 },
};

type Options<Step> = {
  transformProps: readonly Step[];
  shapeWidth: number;
  shapeHeight: number;
  origin: TransformOrigin;
  animValue: number;
  duration: number;
};

type Translation = { translateX: number } | { translateY: number };

/**
 * Makes a scale or rotation pivot around an edge or corner. For use inside an animated style.
 * Nothing uses it yet.
 */
export function reanimateWithOrigin<Step>(options: Options<Step>): (Step | Translation)[] {
  'worklet';
  const { transformProps, shapeWidth, shapeHeight, origin, animValue, duration } = options;
  const { x, y } = OFFSETS[origin];
  const shift = (distance: number) =>
    withTiming(interpolate(animValue, [0, 0.5, 1], [distance, -distance, 0]), { duration });

  const steps: (Step | Translation)[] = [...transformProps];
  if (x !== 0) steps.push({ translateX: shift((x * shapeWidth) / 2) });
  if (y !== 0) steps.push({ translateY: shift((y * shapeHeight) / 2) });
  return steps;
}
