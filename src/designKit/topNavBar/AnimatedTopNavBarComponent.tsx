/*
 * Draws the top bar: a background, a row with left slot, title and right slot, and an optional
 * progress bar along the lower edge. The content theme, given or derived from the ground, picks
 * the colours for all of them. Each fading part is a `BarPart` that may follow the shared
 * `visibility` value. Two components are exported: one draws only the bar, the other wraps it and
 * also sets the status bar to match.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { useGround } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import type { ContentTheme } from '#/designKit/theme/types';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { BarPart } from './BarPart';
import { HeaderProgressBar } from './HeaderProgressBar';
import { SlotContent } from './SlotContent';
import { getBarStyle, useStatusBar } from './statusBar';
import { getSideComponentWidth } from './topNavBarStyles';
import type { AnimatedItem, AnimatedTopNavBarComponentProps } from './types';

const { black, transparent, white } = Colors.Primary;

/**
 * Keyed by the colour of the content, so `dark` is black text on white. The light look has no
 * background of its own and relies on what lies behind it or on the background props. An empty
 * `progress` leaves the progress bar's default colours in force.
 */
const LOOKS = {
  dark: { title: 'H4MediumBlack', background: white, statusBar: white, progress: {} },
  light: {
    title: 'H4MediumWhite',
    background: transparent,
    statusBar: black,
    progress: { filledColor: Colors.Supporting.highlight, unfilledColor: colorOfOpacity(white, 0.2) },
  },
} as const;

/**
 * A given theme wins; otherwise content is light on the `kivPlus` ground and dark elsewhere. Both
 * the bar and the status bar wrapper resolve their theme here, so the two can't disagree.
 */
function useContentTheme(given: ContentTheme | undefined): ContentTheme {
  const ground = useGround();
  return given ?? (ground === 'kivPlus' ? 'light' : 'dark');
}

/** The bar for places that are not screens of a navigator. It leaves the status bar alone. */
export function AnimatedTopNavBarComponentWithoutNavigation({
  leftComponent,
  centerComponent,
  centerTestID,
  rightComponent,
  headerBackgroundColor,
  headerBackgroundImage,
  headerBackgroundView,
  hasBottomShadow,
  isTransparent,
  theme: givenTheme,
  progress,
  translucentStatusBar = true,
  visibility,
  animatedItems,
  style,
}: AnimatedTopNavBarComponentProps) {
  const styles = useStyles();
  const statusBarHeight = Theme.useStatusBarHeight();
  const theme = useContentTheme(givenTheme);
  const look = LOOKS[theme];
  // Asked separately from the theme, because the ground alone decides the fill colour. It is
  // spread last below, so on this ground it replaces the theme's `filledColor`, while the light
  // theme's `unfilledColor` stays.
  const isOnKivPlus = useGround() === 'kivPlus';
  // `undefined` makes `BarPart` a plain view that stays put. With `animatedItems` of `['center']`
  // only the title fades; with an empty list nothing does.
  const visibilityOf = (item: AnimatedItem) =>
    !animatedItems || animatedItems.includes(item) ? visibility : undefined;

  // Later siblings paint over earlier ones, so the background must come first. It fills the whole
  // bar, including the padding under the status bar. `isTransparent` drops that entire layer, and
  // with it the colour, image, custom view and shadow. The Android strip sits outside any
  // `BarPart` and therefore doesn't fade. An empty title renders no `Text`, which would otherwise
  // leave a heading without words. A `progress` of 0 still draws the bar, since only `undefined`
  // leaves it out.
  return (
    <View style={[styles.bar, { paddingTop: statusBarHeight }, style]}>
      {!isTransparent && (
        <BarPart
          visibility={visibilityOf('background')}
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: headerBackgroundColor ?? look.background },
            hasBottomShadow && Shadows.navbarShadow,
          ]}
        >
          {headerBackgroundImage && <Image source={headerBackgroundImage} resizeMode="cover" style={styles.image} />}
          {headerBackgroundView}
        </BarPart>
      )}
      {IS_ANDROID && !translucentStatusBar && (
        <View style={[styles.statusBar, { height: statusBarHeight, backgroundColor: look.statusBar }]} />
      )}
      <View style={styles.row}>
        <View style={[styles.side, styles.left]}>
          <BarPart visibility={visibilityOf('left')}>
            <SlotContent slot={leftComponent} theme={theme} />
          </BarPart>
        </View>
        <BarPart visibility={visibilityOf('center')} style={styles.center}>
          {typeof centerComponent === 'string'
            ? centerComponent !== '' && (
                <Text
                  type={look.title}
                  role="heading"
                  aria-level={1}
                  textAlign="center"
                  numberOfLines={2}
                  testID={centerTestID}
                >
                  {centerComponent}
                </Text>
              )
            : centerComponent && <View testID={centerTestID}>{centerComponent}</View>}
        </BarPart>
        <View style={[styles.side, styles.right]}>
          <BarPart visibility={visibilityOf('right')}>
            <SlotContent slot={rightComponent} theme={theme} />
          </BarPart>
        </View>
      </View>
      {progress !== undefined && (
        <HeaderProgressBar
          progress={progress}
          animationDuration={Theme.duration.calm}
          style={styles.progress}
          {...look.progress}
          {...(isOnKivPlus && { filledColor: Colors.KivPlus.kivPlus })}
        />
      )}
    </View>
  );
}

export function AnimatedTopNavBarComponent(props: AnimatedTopNavBarComponentProps) {
  // The props double as the options: `withManagedStatusBar` and `refreshStatusBar` decide whether
  // the status bar is touched. Without a theme on an ordinary ground the style is 'dark-content'.
  useStatusBar(getBarStyle(useContentTheme(props.theme)), props);
  return <AnimatedTopNavBarComponentWithoutNavigation {...props} />;
}

/**
 * Being a `const`, this is not ready until the module has loaded, which is fine because the
 * components call it only while rendering. The sides start from the same width and grow equally
 * but don't shrink, so a long title gives way and wraps before the icons lose their room. With
 * `box-none` the bar, row and sides take no touches themselves, only their children do.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  bar: { alignSelf: 'stretch', zIndex: 1, pointerEvents: 'box-none' },
  image: { position: 'absolute', width: '100%', height: '100%' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { height: NAV_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  // Equal sides keep the title in the middle, whatever they hold.
  side: {
    flexGrow: 1,
    flexBasis: getSideComponentWidth(getResponsiveValue),
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  left: { paddingLeft: Spacings.L },
  right: { paddingRight: Spacings.L, justifyContent: 'flex-end' },
  center: { flexShrink: 1 },
  progress: { position: 'absolute', bottom: 0, left: Spacings.L, right: Spacings.L },
}));
