/*
 * Draws a gradient of the bar's minimum height, from the full colour at the bottom to nothing at
 * the top.
 */
import { StyleSheet } from 'react-native';
import { MIN_BOTTOM_BAR_HEIGHT } from '#/components/bottomTabBar/sizes';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';

/** Lets what scrolls under the bar fade away. */
export function GradientOverlay({ color = Colors.TabBar.GradientLightGray }: { color?: string }) {
  // It ends in the same colour at opacity 0, so the hue does not shift on the way. An undefined
  // color takes the default, which TabBarFrame relies on.
  return (
    <GradientView
      colors={[color, colorOfOpacity(color, 0)]}
      {...getGradientPoints('bottomToTop')}
      style={styles.overlay}
    />
  );
}

const styles = StyleSheet.create({
  overlay: { height: MIN_BOTTOM_BAR_HEIGHT },
});
