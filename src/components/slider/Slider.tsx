/*
 * Lets the customer pick a value by dragging, tapping, pressing keys or using a screen reader's
 * actions. Each way ends in moveTo, which takes a number of steps from the start, turns it into a
 * value and reports it if it is new. The caller owns the value: it comes back as a prop, and the
 * thumb then glides to it. During a drag the thumb follows the finger on the UI thread instead,
 * and just the steps it crosses are sent to the JavaScript side.
 */
import { Decimal } from 'decimal.js';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { EASE_OUT } from '#/platform/animation/motion';
import { onKeys } from '#/platform/keyboard/onKeys';

const THUMB_SIZE = 32;
const TRACK_HEIGHT = 23;
const TRACK_INSET = 2;
/** Sideways this far the finger drags; up or down it scrolls the page. */
const SLOP = 6;
/**
 * The part of all steps that Page Up and Page Down cover.
 */
const PAGE_SHARE = 0.1;
const SETTLING = { duration: Theme.duration.quick, easing: EASE_OUT };

export type SliderProps = {
  minValue: number;
  maxValue: number;
  /** Nothing chosen yet: the thumb rests at the start, which can then be chosen too. */
  value: number | undefined;
  stepSize?: number;
  onValueChange: (value: number) => void;
  /** The text of a value: under the two ends, and for screen readers. */
  getLabel?: (value: number) => string;
  /** Drawn on the thumb, which then has this size, and a dot marks the start of the track. */
  thumb?: { size: number; drawing: ReactNode };
  isDisabled?: boolean;
  'aria-label'?: string;
  testID?: string;
};

export function Slider({
  minValue,
  maxValue,
  value: chosen,
  stepSize = 1,
  onValueChange,
  getLabel,
  thumb,
  isDisabled = false,
  ...rest
}: SliderProps) {
  const value = chosen ?? minValue;
  const { width, onLayout } = useComponentLayout();
  const thumbSize = thumb?.size ?? THUMB_SIZE;
  // At least 1, as shareAt divides by it and the width may not be known yet.
  const travel = Math.max(width - thumbSize, 1);
  const range = maxValue - minValue;
  // Rounded up, so that a last, shorter step reaches the maximum: 10 to 42 by 10 gives 3.2, so 4
  // steps, with stops at 10, 20, 30, 40 and 42.
  const lastStep = Math.max(new Decimal(maxValue).minus(minValue).div(stepSize).ceil().toNumber(), 0);
  // The maximum is asked for by itself, as rounding would put 42 in that range on step 3, which is
  // 40.
  const step = value >= maxValue ? lastStep : clamp(Math.round((value - minValue) / stepSize), 0, lastStep);
  // The thumb's place from 0 to 1, taken from the value and not the step, so a value between two
  // stops is shown where it lies. An empty range would divide by zero.
  const share = range > 0 ? clamp((value - minValue) / range, 0, 1) : 0;

  // Keys and screen reader actions get here without the gestures, so the disabled state is checked
  // again. A target beyond either end is held there, which lets callers overshoot.
  const moveTo = (target: number) => {
    if (isDisabled) return;
    // Decimal keeps 3 steps of 0.1 at 0.3, where plain numbers give 0.30000000000000004. Step 4 of
    // 10 to 42 would be 50, so the maximum caps it.
    const next = Math.min(
      new Decimal(stepSize)
        .times(clamp(target, 0, lastStep))
        .plus(minValue)
        .toNumber(),
      maxValue,
    );
    // Compared with the caller's own value, not the one shown, so that the minimum can be chosen
    // while nothing is.
    if (next !== chosen) onValueChange(next);
  };

  // The thumb follows the finger freely, and otherwise rests on the caller's value.
  const position = useSharedValue(share);
  // A copy that the UI thread can read at the end of a drag.
  const restingShare = useSharedValue(share);
  // The step last sent in this drag; undefined means that no finger is dragging, and the effect
  // below may move the thumb.
  const draggedStep = useSharedValue<number | undefined>(undefined);
  useEffect(() => {
    restingShare.set(share);
    if (draggedStep.get() === undefined) position.set(withTiming(share, SETTLING));
  }, [share, position, restingShare, draggedStep]);

  // Measured to the thumb's middle: with a width of 232 and a thumb of 32, x = 116 gives (116 -
  // 16) / 200 = 0.5.
  const shareAt = (x: number) => {
    'worklet';
    return clamp((x - thumbSize / 2) / travel, 0, 1);
  };
  // In the range 10 to 42 by 10, a share of 0.5 is 16 / 10 = 1.6, so step 2. The far end would
  // round to 3, and is given the last step outright.
  const stepAt = (x: number) => {
    'worklet';
    return shareAt(x) === 1 ? lastStep : Math.round((shareAt(x) * range) / stepSize);
  };
  // The step is compared before it is stored, or no change would be noticed. A drag's first step
  // is sent in any case, and moveTo drops it if it is the current value.
  const follow = ({ x }: { x: number }) => {
    'worklet';
    position.set(shareAt(x));
    if (stepAt(x) !== draggedStep.get()) scheduleOnRN(moveTo, stepAt(x));
    draggedStep.set(stepAt(x));
  };
  // A slanted movement favours the slider: 6 points sideways start the drag, and it takes 12 up or
  // down to give it up.
  const drag = usePanGesture({
    enabled: !isDisabled,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-2 * SLOP, 2 * SLOP],
    onActivate: follow,
    onUpdate: follow,
    // Clearing the step first lets the effect take over again, so a value that arrives after the
    // release still moves the thumb.
    onDeactivate: () => {
      'worklet';
      draggedStep.set(undefined);
      position.set(withTiming(restingShare.get(), SETTLING));
    },
  });
  // A tap leaves the thumb alone; it moves when the caller takes the new value.
  const tap = useTapGesture({
    enabled: !isDisabled,
    onActivate: ({ x }) => {
      'worklet';
      scheduleOnRN(moveTo, stepAt(x));
    },
  });
  const gesture = useCompetingGestures(drag, tap);

  const thumbPosition = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * travel }] }));

  const moveBy = (steps: number) => () => moveTo(step + steps);
  // Rounded up, so that a page is at least one step where there are any: 25 steps make a page of
  // 3.
  const page = Math.ceil(lastStep * PAGE_SHARE);

  // Assistive technology gets steps as numbers, 0 to 4 for 10 to 42 by 10, and the value itself as
  // text.
  return (
    <View>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          {...rest}
          accessible
          role="slider"
          tabIndex={isDisabled ? -1 : 0}
          aria-disabled={isDisabled}
          aria-valuemin={0}
          aria-valuemax={lastStep}
          aria-valuenow={step}
          aria-valuetext={getLabel?.(value) ?? String(value)}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => moveTo(step + (nativeEvent.actionName === 'increment' ? 1 : -1))}
          onKeyDown={onKeys({
            ArrowRight: moveBy(1),
            ArrowUp: moveBy(1),
            ArrowLeft: moveBy(-1),
            ArrowDown: moveBy(-1),
            PageUp: moveBy(page),
            PageDown: moveBy(-page),
            Home: moveBy(-lastStep),
            End: moveBy(lastStep),
          })}
          onLayout={onLayout}
          style={styles.control}
        >
          <View style={[styles.track, isDisabled && styles.disabledTrack]} />
          {thumb && <View style={styles.start} />}
          <Animated.View
            style={[
              styles.thumb,
              { width: thumbSize, height: thumbSize, borderRadius: thumbSize / 2 },
              !isDisabled && styles.raised,
              thumbPosition,
            ]}
          >
            {thumb?.drawing}
          </Animated.View>
        </View>
      </GestureDetector>
      {getLabel && (
        <View aria-hidden style={styles.labels}>
          <Text type="Label2LightGrey700">{getLabel(minValue)}</Text>
          <Text type="Label2LightGrey700">{getLabel(maxValue)}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The control centres the thumb and the dot vertically though they are out of the flow; sideways
 * the thumb is moved by its transform alone.
 */
const styles = StyleSheet.create({
  control: { height: MIN_TOUCH_TARGET, justifyContent: 'center', borderRadius: Theme.borderRadius.l },
  track: {
    height: TRACK_HEIGHT,
    marginHorizontal: TRACK_INSET,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.background,
    // The track has the colour of many pages.
    boxShadow: `inset 0 0 0 1px ${Colors.Supporting.grey200}`,
  },
  disabledTrack: { backgroundColor: Colors.Supporting.grey200 },
  start: {
    position: 'absolute',
    left: TRACK_INSET,
    width: TRACK_HEIGHT,
    height: TRACK_HEIGHT,
    borderRadius: TRACK_HEIGHT / 2,
    backgroundColor: Colors.Primary.brand,
  },
  thumb: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  raised: { boxShadow: `0 2px 6px ${colorOfOpacity(Colors.Primary.black, 0.2)}` },
  labels: { flexDirection: 'row', justifyContent: 'space-between', paddingLeft: 10, paddingRight: 5 },
});
