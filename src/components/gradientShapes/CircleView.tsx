/*
 * Draws a round view with centred children and, given a `borderWidth`, a ring around it. The ring
 * is a larger disc in `borderColor` behind the first, not a border style.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

interface CircleViewProps {
  size: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function dynamicContainer(width: number, backgroundColor?: string): ViewStyle {
  return { width, height: width, borderRadius: width / 2, backgroundColor };
}

export function CircleView({
  size,
  backgroundColor = Colors.Primary.white,
  borderColor,
  borderWidth = 0,
  style,
  children,
}: CircleViewProps) {
  // The ring counts as part of `size`: 40 with a border of 2 gives a disc of 36 on one of 40.
  const disc = (
    <View style={[styles.centred, dynamicContainer(size - 2 * borderWidth, backgroundColor), style]}>{children}</View>
  );
  return borderWidth ? <View style={[styles.centred, dynamicContainer(size, borderColor)]}>{disc}</View> : disc;
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
