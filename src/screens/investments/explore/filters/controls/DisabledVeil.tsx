import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

/** Dims a section of a filter that does not apply, and keeps presses and the keyboard away from it. */
export function DisabledVeil({ isDisabled, children }: { isDisabled: boolean; children: ReactNode }) {
  return (
    <View>
      <View
        aria-disabled={isDisabled}
        importantForAccessibility={isDisabled ? 'no-hide-descendants' : 'auto'}
        style={isDisabled && styles.covered}
      >
        {children}
      </View>
      {isDisabled && <View testID="filterVeil" style={[StyleSheet.absoluteFill, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  covered: { pointerEvents: 'none' },
  veil: { backgroundColor: Colors.Primary.white, opacity: 0.5 },
});
