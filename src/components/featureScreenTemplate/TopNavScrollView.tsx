/*
 * Pins a header to the top and scrolls a page beneath it, with a top margin that makes room for
 * the header. While the call bar is active, the style helpers supply other sizes for the header's
 * layers and the page; otherwise they return undefined and the usual sizes hold. The scroll offset
 * lives in a shared value, so the title can shrink without a React render for each scroll event.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { ContentTheme } from '#/designKit/theme/types';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarSlot } from '#/designKit/topNavBar/types';
import {
  getBackgroundImageStyleWithCallBar,
  getGradientOverlayStyleWithCallBar,
  getNavBarStyleWithCallBar,
  getScrollViewStyleWithCallBar,
  SCROLL_VIEW_PADDING_BOTTOM,
} from './callBarStyles';
import { GradientOverlay } from './GradientOverlay';

/**
 * Pairs with the scales below: offset 0 gives 1, 30 gives 0.9 and 60 gives 0.8. Clamping holds the
 * title at 0.8 further down and at 1 when the page is pulled past its top.
 */
const SHRINK_OFFSETS = [0, 60];
const TITLE_SCALES = [1, 0.8];

/**
 * onScroll is left out because the component's own handler needs it and is set after the spread
 * props. scrollEventThrottle comes before them, so a caller can override its 16.
 */
type TopNavScrollViewProps = Omit<ScrollViewProps, 'onScroll'> & {
  headerBackgroundColor?: string;
  headerBackgroundImage?: ImageSourcePropType;
  /**
   * Needed for a custom overlay too: headerGradientOverlay alone draws nothing.
   */
  withHeaderGradientOverlay?: boolean;
  /** Drawn in place of the default overlay. */
  headerGradientOverlay?: ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  theme?: ContentTheme;
  leftIconType?: 'back' | 'close';
  /**
   * When left out, the chosen icon keeps its own onPress.
   */
  onLeftIconPress?: () => void;
  /**
   * Replaces the whole left button, so leftIconType and onLeftIconPress then have no effect.
   */
  leftComponent?: TopNavBarSlot;
  centerTitle?: string;
  /**
   * Takes precedence over centerTitle, whether or not the title shrinks.
   */
  centerComponent?: ReactNode;
  shrinkTitleOnScroll?: boolean;
  scrollViewContainerStyle?: StyleProp<ViewStyle>;
};

/** A scrolling page under a coloured or pictured header. Nothing uses it yet. */
export function TopNavScrollView({
  headerBackgroundColor = Colors.Primary.white,
  headerBackgroundImage,
  withHeaderGradientOverlay,
  headerGradientOverlay,
  headerContainerStyle,
  theme,
  leftIconType,
  onLeftIconPress,
  leftComponent,
  centerTitle,
  centerComponent,
  shrinkTitleOnScroll,
  scrollViewContainerStyle,
  contentContainerStyle,
  ...scrollView
}: TopNavScrollViewProps) {
  const isCallBarShown = useTypedSelector((state) => state.callBar.isActive);
  const headerHeight = Theme.useNavBarHeight();

  const scrollY = useSharedValue(0);
  // Runs as a Reanimated worklet on the UI thread, where the title's animated style reads the
  // value it writes.
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  const shrinking = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scrollY.get(), SHRINK_OFFSETS, TITLE_SCALES, Extrapolation.CLAMP) }],
  }));

  // Any type but 'close' gives the back button, including none at all.
  const leftButton = leftIconType === 'close' ? CloseButtonProps : BackButtonProps;
  // Without the call bar the helper returns undefined, so the empty object lets both defaults
  // apply. With it, the margin is one less than the header height, so the page tucks under the
  // header by 1, and the bottom padding grows by the header height.
  const { marginTop = headerHeight, paddingBottom = SCROLL_VIEW_PADDING_BOTTOM } =
    getScrollViewStyleWithCallBar(isCallBarShown) ?? {};
  // Stays falsy unless shrinking is asked for, and the bar then gets the plain component or title
  // instead. A custom centerComponent shrinks as well, but the text colour chosen from the theme
  // applies to centerTitle alone.
  const shrinkingTitle = shrinkTitleOnScroll && (
    <Animated.View style={shrinking}>
      {centerComponent ?? (
        <Text type={theme === 'light' ? 'H3MediumWhite' : 'H3MediumBlack'} role="heading" numberOfLines={1}>
          {centerTitle}
        </Text>
      )}
    </Animated.View>
  );

  return (
    <View style={styles.page}>
      <View style={[styles.header, { backgroundColor: headerBackgroundColor }, headerContainerStyle]}>
        {headerBackgroundImage && (
          <Image
            aria-hidden
            source={headerBackgroundImage}
            resizeMode="cover"
            style={[styles.fill, getBackgroundImageStyleWithCallBar(isCallBarShown)]}
          />
        )}
        {withHeaderGradientOverlay && (
          <View style={[styles.fill, getGradientOverlayStyleWithCallBar(isCallBarShown)]}>
            {headerGradientOverlay ?? <GradientOverlay />}
          </View>
        )}
        <TopNavBar
          isTransparent
          theme={theme}
          leftComponent={leftComponent ?? { ...leftButton, onPress: onLeftIconPress ?? leftButton.onPress }}
          centerComponent={shrinkingTitle || (centerComponent ?? centerTitle)}
          style={getNavBarStyleWithCallBar(isCallBarShown)}
        />
      </View>
      <View style={[styles.page, { marginTop }, scrollViewContainerStyle]}>
        <Animated.ScrollView
          scrollEventThrottle={16}
          {...scrollView}
          contentContainerStyle={[{ paddingBottom }, contentContainerStyle]}
          onScroll={onScroll}
        />
      </View>
    </View>
  );
}

/**
 * The header is out of the layout flow, which is why the page needs its top margin. The fill
 * layers take the header's full size until a call bar style overrides their height.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
});
