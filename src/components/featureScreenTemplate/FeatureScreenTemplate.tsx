/*
 * Scrolls a page over a background that stays in place behind its top. The upper content has no
 * fill, so the background shows through it, while the lower content has a solid colour and covers
 * the background as it moves up. The bar layers and the trigger around the upper content sit under
 * one controller, which links them. Sizes are shares of the screen height, so they change with it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { AnimatedTopNavBarTrigger } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarTrigger';
import { TopNavBarSpacer } from '#/designKit/animatedTopNavBar/TopNavBarSpacer';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useDimensions } from '#/designKit/theme/useDimensions';

export const DEFAULT_BACKGROUND_OFFSET_RATIO = 0.2;
export const DEFAULT_LOWER_CONTENT_BACKGROUND_COLOR = Colors.Primary.white;

/**
 * On a screen 800 high the box is 520 high and by default starts at -160, so it ends at 360. The
 * upper content is at least 280 high, which leaves the background reaching 80 behind the lower
 * part.
 */
export const getFeatureBackgroundHeight = (screenHeight: number) => 0.65 * screenHeight;

/**
 * The result is a top position, so it is negative and a larger ratio moves the box further up. An
 * undefined ratio, as when the prop is left out, takes the default.
 */
export const getFeatureBackgroundTopOffset = (screenHeight: number, ratio = DEFAULT_BACKGROUND_OFFSET_RATIO) =>
  -(screenHeight * ratio);

type Props = {
  /** A picture or gradient that fills the box pinned behind the top of the page. */
  featureBackground: ReactNode;
  /** The share of the screen's height by which the background is moved up. */
  backgroundOffsetRatio?: number;
  /** Animated bar layers. They change over while the upper content scrolls away. */
  topNavBar?: ReactNode;
  /**
   * Centred below a spacer that stands in for the floating bar. Once it is taller than the visible
   * background, the container's colour shows behind the rest.
   */
  upperContent?: ReactNode;
  /**
   * Also fills the container, so no other colour appears where neither the background nor the
   * content reaches.
   */
  lowerContentBackgroundColor?: string;
  /** The lower content. */
  children?: ReactNode;
};

/** Nothing uses it yet. */
export function FeatureScreenTemplate({
  featureBackground,
  backgroundOffsetRatio,
  topNavBar,
  upperContent,
  lowerContentBackgroundColor: backgroundColor = DEFAULT_LOWER_CONTENT_BACKGROUND_COLOR,
  children,
}: Props) {
  const styles = useStyles();
  const { height } = useDimensions();

  return (
    <View style={[styles.container, { backgroundColor }]}>
      <View style={[styles.background, { top: getFeatureBackgroundTopOffset(height, backgroundOffsetRatio) }]}>
        {featureBackground}
      </View>
      <AnimatedTopNavBarController isTopNavBarFloating>
        {topNavBar}
        <AnimatedTopNavBarAwareScrollView contentContainerStyle={styles.content}>
          <AnimatedTopNavBarTrigger>
            <View style={styles.upper}>
              <TopNavBarSpacer />
              {upperContent}
            </View>
          </AnimatedTopNavBarTrigger>
          <View style={[styles.lower, { backgroundColor }]}>{children}</View>
        </AnimatedTopNavBarAwareScrollView>
      </AnimatedTopNavBarController>
    </View>
  );
}

/**
 * Clipping the container cuts off the part of the background moved above the screen. The lower
 * part grows to fill the remaining height, so even short content covers the background down to the
 * bottom.
 */
const useStyles = createDynamicStyleSheet(({ height }) => ({
  container: { flex: 1, overflow: 'hidden' },
  background: { position: 'absolute', left: 0, right: 0, height: getFeatureBackgroundHeight(height) },
  content: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  upper: { minHeight: 0.35 * height, alignItems: 'center', justifyContent: 'center' },
  lower: { flexGrow: 1 },
}));
