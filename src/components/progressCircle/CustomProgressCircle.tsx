/*
 * Draws a full background circle with a coloured arc over it, around centred children. The arc is
 * a dashed circle whose offset and opacity come from getArcStroke through animated props, so
 * progress can be a plain number or a shared value that moves between renders.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { getArcStroke } from './getArcStroke';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export interface CustomProgressCircleProps {
  /** From 0 to 1. */
  progress: number | SharedValue<number>;
  size: number;
  strokeWidth: number;
  progressColor: string;
  backgroundColor: string;
  children?: ReactNode;
}

export function CustomProgressCircle({
  progress,
  size,
  strokeWidth,
  progressColor,
  backgroundColor,
  children,
}: CustomProgressCircleProps) {
  const centre = size / 2;
  // A stroke straddles its radius, so half of it must fit inside the box: size 40 and stroke 4
  // give a radius of 18 and an outer edge at 20.
  const ring = { cx: centre, cy: centre, r: (size - strokeWidth) / 2, fill: 'none', strokeWidth };
  const circumference = 2 * Math.PI * ring.r;
  const arc = useAnimatedProps(() =>
    getArcStroke(typeof progress === 'number' ? progress : progress.get(), circumference, strokeWidth),
  );

  // A circle's path starts at three o'clock, so the arc is turned back 90 degrees, less half a
  // stroke to keep its round start from reaching past the top. With radius 18 and stroke 4 that is
  // about -83.6 degrees.
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      {children}
      <View style={[StyleSheet.absoluteFill, styles.drawing]}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={backgroundColor} />
          <AnimatedCircle
            {...ring}
            stroke={progressColor}
            strokeLinecap="round"
            strokeDasharray={[circumference, circumference]}
            transform={`rotate(${-90 + (strokeWidth / 2 / circumference) * 360} ${centre} ${centre})`}
            animatedProps={arc}
          />
        </Svg>
      </View>
    </View>
  );
}

/**
 * The drawing lies over the children, and would take their touches if it accepted pointer events.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  drawing: { pointerEvents: 'none' },
});
