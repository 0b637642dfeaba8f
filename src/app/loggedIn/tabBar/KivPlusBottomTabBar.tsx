/*
 * Gives the tab bar its KivPlus look, a gradient pill with a gradient border, while TabBarFrame
 * supplies the buttons, visibility and movement as it does for the white bar.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/core/navigation/routes';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { MaskedBorder } from '#/platform/masked/Masked';
import { PILL_RADIUS, type PillProps, pillStyles } from './pill';
import { TabBarFrame, type TabBarProps } from './TabBarFrame';

const TAB_COLORS = { active: Colors.KivPlus.kivPlus, inactive: Colors.Primary.white };

export function KivPlusBottomTabBar(props: TabBarProps) {
  // On the More menu the fade runs into black. On other tabs undefined is passed on, and
  // GradientOverlay falls back to its light grey.
  const isOverDarkScreen = props.activeTab === Routes.MoreMenuScreen;

  return (
    <TabBarFrame
      {...props}
      Background={KivPlusTabBarBackground}
      colors={TAB_COLORS}
      gradientColor={isOverDarkScreen ? Colors.Primary.black : undefined}
    />
  );
}

/**
 * The border comes after the fill so that it is drawn on top, and both use the same radius so that
 * the stroke follows the pill's edge.
 */
function KivPlusTabBarBackground({ tabBarBottomSpacing }: PillProps) {
  return (
    <View aria-hidden style={[pillStyles.pill, styles.frame, { bottom: tabBarBottomSpacing }]}>
      <GradientView colors={Gradients.KivPlus.Fill} {...getGradientPoints('leftToRight')} style={styles.fill} />
      <MaskedBorder colors={Gradients.KivPlus.Stroke} borderWidth={1} borderRadius={PILL_RADIUS} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { pointerEvents: 'none' },
  fill: { flex: 1, borderRadius: PILL_RADIUS },
});
