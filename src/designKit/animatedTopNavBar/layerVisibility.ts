import { Extrapolation, interpolate } from 'react-native-reanimated';

/** A range of scroll offsets across which one layer gives way to the next. */
export type Trigger = Readonly<{ start: number; end: number }>;

type InterpolationConfig = { inputRange: number[]; outputRange: number[] };

export function isInputRangeValid(range: readonly number[]): boolean {
  'worklet';
  return range.every((offset, index) => offset >= (range[index - 1] ?? offset));
}

/** How the scroll offset maps to the visibility of the layer at `index`, if the triggers say so. */
export function getInterpolationConfig(
  index: number,
  triggers: readonly Trigger[],
  bars: { readonly length: number },
): InterpolationConfig | undefined {
  'worklet';
  const showing = triggers[index - 1];
  const hiding = triggers[index];

  if (index === 0) return hiding && { inputRange: [hiding.start, hiding.end], outputRange: [1, 0] };

  const isLast = index === Math.min(bars.length - 1, triggers.length);
  if (isLast) return showing && { inputRange: [showing.start, showing.end], outputRange: [0, 1] };

  if (!showing || !hiding) return undefined;
  const inputRange = [showing.start, showing.end, hiding.start, hiding.end];
  return isInputRangeValid(inputRange) ? { inputRange, outputRange: [0, 1, 1, 0] } : undefined;
}

/** Without a configuration only the bottom layer shows, so that nothing flashes before the triggers are measured. */
export function getVisibility(index: number, config: InterpolationConfig | undefined, scrollY: number): number {
  'worklet';
  if (!config) return index === 0 ? 1 : 0;
  return interpolate(scrollY, config.inputRange, config.outputRange, Extrapolation.CLAMP);
}
