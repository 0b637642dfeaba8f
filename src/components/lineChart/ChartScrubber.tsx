/*
 * Lets fingers, or a screen reader's actions, move the pointers along a chart. Two pan gestures
 * share the same handlers: one starts on a sideways move, the other after a rest. Touches are
 * recorded from the first contact, but pointers are placed only while scrubbing.
 */
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  type GestureTouchEvent,
  useCompetingGestures,
  usePanGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { type ChartScrubberProps, findNearestIndex, placePointers } from './scrubbing';
import { useSteppedCursor } from './useSteppedCursor';

/** A finger that rests this long, or moves this far sideways, scrubs; one that moves up or down scrolls. */
const HOLD_DURATION = 150;
/**
 * The same distance both ways, so whichever direction passes it first decides.
 */
const SLOP = 8;

export function ChartScrubber(props: ChartScrubberProps) {
  const { pathResponse, pointers, label } = props;
  const cursor = useSteppedCursor(props);
  // Filled before a gesture becomes active, so that start can place the pointers at once, without
  // waiting for another move.
  const fingers = useSharedValue<readonly { id: number; x: number }[]>([]);
  const isScrubbing = useSharedValue(false);

  // Each finger's x becomes the index of the nearest point, and placePointers gets the whole list,
  // so several fingers are handled together.
  function follow() {
    'worklet';
    if (!isScrubbing.get()) return;
    placePointers(
      pointers,
      pathResponse,
      fingers.get().map(({ x }) => findNearestIndex(pathResponse, x)),
    );
  }
  function track({ allTouches }: GestureTouchEvent) {
    'worklet';
    fingers.set(allTouches);
    follow();
  }
  // Takes out just the fingers that left, by id: with 1 and 2 down, lifting 2 leaves the pointer
  // of 1 in place.
  function lift({ changedTouches }: GestureTouchEvent) {
    'worklet';
    fingers.set(fingers.get().filter((finger) => !changedTouches.some(({ id }) => id === finger.id)));
    follow();
  }
  function start() {
    'worklet';
    isScrubbing.set(true);
    follow();
  }
  // The flag is cleared first, so that touch events still to come do not place pointers again; the
  // empty list then leaves no finger to follow.
  function stop() {
    'worklet';
    isScrubbing.set(false);
    placePointers(pointers, pathResponse, []);
  }

  const slide = usePanGesture({
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-SLOP, SLOP],
    onTouchesDown: track,
    onTouchesMove: track,
    onTouchesUp: lift,
    onActivate: start,
    onDeactivate: stop,
  });
  // Has no vertical limit of its own, so once the hold is active the finger may wander up or down
  // and keep scrubbing.
  const hold = usePanGesture({
    activateAfterLongPress: HOLD_DURATION,
    onTouchesDown: track,
    onTouchesMove: track,
    onTouchesUp: lift,
    onActivate: start,
    onDeactivate: stop,
  });
  // The first of the two to become active cancels the other, so they do not scrub at the same
  // time.
  const gesture = useCompetingGestures(slide, hold);

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        role="slider"
        aria-label={label}
        aria-valuetext={cursor.description}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          cursor.moveTo(cursor.index + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        style={StyleSheet.absoluteFill}
      />
    </GestureDetector>
  );
}
