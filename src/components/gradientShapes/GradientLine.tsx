import { StyleSheet } from 'react-native';
import { Gradient } from '#/designKit/card/Gradient';
import type { GradientColors } from '#/designKit/colors/Gradients';

interface GradientLineProps {
  colors: GradientColors;
  height: number;
}

export function GradientLine({ colors, height }: GradientLineProps) {
  return <Gradient gradient={colors} direction="topToBottom" style={[styles.line, { height }]} />;
}

const styles = StyleSheet.create({ line: { width: 1, alignSelf: 'center' } });
