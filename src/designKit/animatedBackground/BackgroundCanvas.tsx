import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';

export const COVER = 'xMidYMid slice';

/** The design screen, scaled to cover its parent. */
export function BackgroundCanvas({ children }: { children: ReactNode }) {
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.canvas]}>
      <Svg width="100%" height="100%" viewBox="0 0 375 812" preserveAspectRatio={COVER}>
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ canvas: { pointerEvents: 'none' } });
