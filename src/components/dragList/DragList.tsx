/*
 * Draws a column of rows that are reordered by dragging or pressing a handle. `DragList` remembers
 * which row is lifted, while each row follows the finger through a shared value and reports just
 * the lift and the drop to the React thread. The order belongs to the parent: `onMove` gives it
 * two indexes, and it must pass the rows back in their new order, for which `moved` serves.
 */
import './texts';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';

export type DragRow = {
  key: string;
  name: string;
  /**
   * Sets the height of the drawn row and also measures how far a drag has gone, so content must
   * fit in it.
   */
  height: number;
  /** What the row is taken by, if not by the usual icon. */
  grip?: ReactNode;
  /**
   * The row has to place `handle` somewhere in its output, since the handle carries both the drag
   * and the press.
   */
  render: (handle: ReactNode, isLifted: boolean) => ReactNode;
};

type Props = {
  rows: readonly DragRow[];
  onMove: (from: number, to: number) => void;
  /** Rows that lie on one another stay opaque while one of them is dragged. */
  isStack?: boolean;
};

export function moved<Entry>(entries: readonly Entry[], from: number, to: number): Entry[] {
  const result = [...entries];
  // The inner `splice` takes the entry out before the outer one puts it back, so `to` is its index
  // in the finished list: moving 0 to 2 in a, b, c gives b, c, a.
  result.splice(to, 0, ...result.splice(from, 1));
  return result;
}

/** A dragged row takes the place of each row that it has covered by half. */
function placeAfter(rows: readonly DragRow[], from: number, distance: number): number {
  const step = Math.sign(distance);
  let [place, left] = [from, Math.abs(distance)];
  // With rows 60 high, a drag of 100 from the first passes the second (100 > 30, 40 left) and the
  // third (40 > 30) and ends at index 2. Beyond either end there is no `next`, which stops the
  // walk; a distance of 0 stops it at once.
  for (let next = rows[place + step]; next && left > next.height / 2; next = rows[place + step]) {
    left -= next.height;
    place += step;
  }
  return place;
}

/** Rows that are put in order by their handles. A press on a handle moves its row up, for those who cannot drag. */
export function DragList({ rows, onMove, isStack = false }: Props) {
  // Holds the key rather than the index, so it still names the same row if the order changes
  // during a drag.
  const [dragged, setDragged] = useState<string>();

  function drop(from: number, distance: number) {
    // Comes before the check on the place, so that a row dropped where it began is let go as well.
    setDragged(undefined);
    const to = placeAfter(rows, from, distance);
    if (to !== from) onMove(from, to);
  }

  return (
    <View>
      {rows.map((row, index) => (
        <DraggableRow
          key={row.key}
          row={row}
          dragged={dragged}
          isStack={isStack}
          onLift={() => setDragged(row.key)}
          onDrop={(distance) => drop(index, distance)}
          onPress={() => index > 0 && onMove(index, index - 1)}
        />
      ))}
    </View>
  );
}

type RowProps = {
  row: DragRow;
  dragged?: string;
  isStack: boolean;
  onLift: () => void;
  onDrop: (distance: number) => void;
  onPress: () => void;
};

function DraggableRow({ row, dragged, isStack, onLift, onDrop, onPress }: RowProps) {
  const t = useTranslation();
  const offset = useSharedValue(0);
  // A browser ends a drag with a click.
  const wasDragged = useSharedValue(false);
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // The callbacks run on the UI thread, so the parent's functions are reached through
  // `scheduleOnRN`. A touch that moves less than the minimum distance remains a press.
  const gesture = usePanGesture({
    minDistance: 2,
    onActivate: () => {
      wasDragged.set(true);
      scheduleOnRN(onLift);
    },
    onUpdate: ({ translationY }) => offset.set(translationY),
    onDeactivate: ({ canceled, translationY }) => {
      // The shift is taken back at the drop, because the new order itself puts the row in its new
      // place.
      offset.set(0);
      // A cancelled drag is reported too, with distance 0: the row must be let go, but the order
      // stays.
      scheduleOnRN(onDrop, canceled ? 0 : translationY);
    },
  });

  // `onPressIn` clears the mark at the start of a touch, so the click that ends a drag is ignored
  // and the next real press works. `collapsable={false}` keeps a native view for the detector to
  // attach to.
  const handle = (
    <GestureDetector gesture={gesture}>
      <View collapsable={false}>
        <PressableOpacity
          aria-label={t('dragList.moveUp', { name: row.name })}
          onPressIn={() => wasDragged.set(false)}
          onPress={() => wasDragged.get() || onPress()}
        >
          {row.grip ?? (
            <View style={styles.handle}>
              <Icon name="hamburger" size={16} />
            </View>
          )}
        </PressableOpacity>
      </View>
    </GestureDetector>
  );

  const isLifted = dragged === row.key;
  // The other rows fade during a drag, except in a stack, where the rows underneath would show
  // through.
  const isDimmed = dragged !== undefined && !isLifted && !isStack;

  return (
    <Animated.View style={[{ height: row.height }, isLifted && styles.lifted, isDimmed && styles.dimmed, position]}>
      {row.render(handle, isLifted)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  handle: { paddingVertical: Spacings.M, paddingLeft: Spacings.M, paddingRight: Spacings.L },
  lifted: { zIndex: 1, ...Shadows.moduleShadow },
  dimmed: { opacity: 0.5 },
});
