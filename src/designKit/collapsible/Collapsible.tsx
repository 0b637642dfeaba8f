import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Theme } from '#/designKit/theme/Theme';
import { FADE_IN } from '#/platform/animation/motion';

type Props = { isCollapsed: boolean; children?: ReactNode; testID?: string };

/** Hidden children stay mounted, so they keep what was typed, but cannot be focused or read out. */
export function Collapsible({ isCollapsed, children, testID }: Props) {
  const isMotionReduced = useReducedMotion();
  const isFading = !isCollapsed && !isMotionReduced;

  return (
    <View style={isCollapsed && styles.collapsed} testID={testID}>
      <Animated.View style={{ animationName: isFading ? FADE_IN : 'none', animationDuration: Theme.duration.calm }}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ collapsed: { display: 'none' } });
