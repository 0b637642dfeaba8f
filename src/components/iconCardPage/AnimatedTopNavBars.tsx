/*
 * Passes a chosen set of header props on to the animated bar, with a bottom shadow, and lays a
 * gradient behind the header's content if one is given.
 */
import { StyleSheet } from 'react-native';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import type { AnimatedTopNavBarProps } from '#/designKit/animatedTopNavBar/AnimatedTopNavBar';
import { Gradient } from '#/designKit/card/Gradient';
import type { GradientColors } from '#/designKit/colors/Gradients';

export interface AnimatedTopNavBarsProps
  extends Pick<
    AnimatedTopNavBarProps,
    'centerComponent' | 'leftComponent' | 'rightComponent' | 'headerBackgroundColor' | 'headerBackgroundImage' | 'theme'
  > {
  gradient?: GradientColors;
}

/**
 * `theme` falls back to dark. Without a gradient the background view stays undefined, and the bar
 * has just the colour and image from `bar`.
 */
export function AnimatedTopNavBars({ gradient, theme = 'dark', ...bar }: AnimatedTopNavBarsProps) {
  return (
    <AnimatedBackgroundTopNavBar
      {...bar}
      theme={theme}
      hasBottomShadow
      headerBackgroundView={gradient && <Gradient gradient={gradient} style={StyleSheet.absoluteFill} />}
    />
  );
}
