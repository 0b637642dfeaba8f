import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';
import { Circle, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { findSegment, type PieSegment, placeSegments } from './pieSegments';

const GAP = 2;

type Props<Segment extends PieSegment> = {
  segments: readonly Segment[];
  size: number;
  strokeWidth: number;
  onSegmentPress?: (segment: Segment) => void;
  /** Inside the ring. */
  children?: ReactNode;
};

/** A ring of segments, clockwise from the top. */
export function PieChart<Segment extends PieSegment>({
  segments,
  size,
  strokeWidth,
  onSegmentPress,
  children,
}: Props<Segment>) {
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const gap = segments.length > 1 ? GAP : 0;

  return (
    <View style={[styles.chart, { width: size, height: size }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size} style={styles.fromTop}>
          {placeSegments(segments).map(({ segment, start, share }) => (
            <Circle
              key={segment.category}
              cx={size / 2}
              cy={size / 2}
              r={radius}
              fill="none"
              stroke={segment.color}
              strokeWidth={strokeWidth}
              strokeDasharray={[Math.max(1, length * share - gap), length]}
              strokeDashoffset={-length * start}
            />
          ))}
        </Svg>
      </View>
      {onSegmentPress && (
        <PressArea
          onPress={(point) => {
            const segment = findSegment(segments, { size, strokeWidth }, point);
            if (segment) onSegmentPress(segment);
          }}
        />
      )}
      {children}
    </View>
  );
}

type Point = { x: number; y: number };

/** A ring is no box, so the press has to say where it was. */
function PressArea({ onPress }: { onPress: (point: Point) => void }) {
  const tap = useTapGesture({
    onActivate: ({ x, y }) => {
      'worklet';
      scheduleOnRN(onPress, { x, y });
    },
  });
  return (
    <GestureDetector gesture={tap} touchAction="manipulation">
      <View style={StyleSheet.absoluteFill} />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center' },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});
