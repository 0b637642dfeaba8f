import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradients } from '#/designKit/colors/Gradients';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { useKeyboardOverlap } from '#/platform/keyboard/useKeyboardOverlap';

/** The dark ground of the screens before a login. It keeps its content clear of the system's bars and keyboard. */
export function BrandBackground({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const screen = useRef<ComponentRef<typeof View>>(null);
  const keyboardOverlap = useKeyboardOverlap(screen);
  useStatusBar('light-content');

  return (
    <View
      ref={screen}
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: Math.max(keyboardOverlap, insets.bottom) }]}
    >
      <SafeLinearGradient useAngle angle={165} colors={Gradients.Main.BrandDebit} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
