import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { TOP_NAV_BAR_Z_INDEX } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { Colors } from '#/designKit/colors/Colors';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { useHideSiblings } from '#/platform/overlay/useHideSiblings';

/**
 * A page laid over its screen, top bar included. Unlike a modal it belongs to that screen, so a
 * screen that is opened from it comes in front.
 */
export function CoverLayer({ children }: { children: ReactNode }) {
  const ref = useHideSiblings();
  // A field underneath would keep its keyboard over the page's buttons.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <View ref={ref} role="dialog" aria-modal style={styles.layer}>
      <GroundContext value="light">{children}</GroundContext>
      <DoubleTapShield />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: TOP_NAV_BAR_Z_INDEX + 1, backgroundColor: Colors.Primary.white },
});
