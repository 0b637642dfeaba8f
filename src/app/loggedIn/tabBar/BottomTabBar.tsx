/*
 * Gives the tab bar its white look with a shadow and leaves buttons, visibility and movement to
 * TabBarFrame, which renders the background passed to it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { type PillProps, pillStyles } from './pill';
import { TabBarFrame, type TabBarProps } from './TabBarFrame';

const TAB_COLORS = { active: Colors.Primary.brand, inactive: Colors.Supporting.grey700 };

export function BottomTabBar(props: TabBarProps) {
  return <TabBarFrame {...props} Background={TabBarWhiteBackground} colors={TAB_COLORS} />;
}

/**
 * Declared outside the bar because a component created during rendering would be a new type each
 * time and be mounted afresh.
 */
function TabBarWhiteBackground({ tabBarBottomSpacing }: PillProps) {
  return (
    <View
      aria-hidden
      style={[pillStyles.pill, styles.white, Shadows.moduleBackgroundShadow, { bottom: tabBarBottomSpacing }]}
    />
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: Colors.Primary.white, pointerEvents: 'none' } });
