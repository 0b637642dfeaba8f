import { StyleSheet, View } from 'react-native';

type Props = { color?: string; opacity?: number };

/** Covers its parent. Without an opacity, or with 0, it is fully opaque: leave it out to show nothing. */
export function PressableOverlay({ color, opacity }: Props) {
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: opacity || 1, pointerEvents: 'none' }]} />
  );
}
