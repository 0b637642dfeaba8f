/*
 * Builds the parts of a page with a coloured band, a white card and an icon across the card's top
 * edge. One `band` object feeds both the copies behind the page and the copy that scrolls with the
 * content, so they match in colour and gradient. The finished upper and lower parts go to
 * `children`, which places them around its own content. It all stands inside the nav bar
 * controller, as the icon and the background follow the scroll offset from the nav bar's context.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AnimatedTopNavBars, type AnimatedTopNavBarsProps } from './AnimatedTopNavBars';
import { Band, BandBackground } from './Band';
import { IconCard, type IconCardProps } from './IconCard';
import { CARD_RADIUS, ICON_CONTAINER_SIZE, ICON_DROP_POSITION } from './iconCardSizes';

/**
 * Spans the same 56 points of scrolling in which the icon shrinks to nothing. Outside the
 * component, the array stays the same one in each render.
 */
const TRIGGERS = [{ start: 0, end: ICON_DROP_POSITION }];

export interface IconCardScrollableWrapperProps {
  topNavBar?: Omit<AnimatedTopNavBarsProps, 'gradient'>;
  icon: IconCardProps;
  upperBgColor?: string;
  gradient?: GradientColors;
  /** Takes the place of the band and of all that lies behind the page. */
  backgroundComponent?: ReactNode;
  bottomContent?: ReactNode;
  /** Keeps the white card off the screen's edges, in line with cards in `bottomContent`. */
  isInset?: boolean;
  /** Lays out the page: a scroll view that reports to the header, with these two around its content. */
  children: (upperPart: ReactElement, lowerPart: ReactElement) => ReactNode;
}

export function IconCardScrollableWrapper({
  topNavBar,
  icon,
  upperBgColor = Colors.Supporting.background,
  gradient,
  backgroundComponent,
  bottomContent,
  isInset,
  children,
}: IconCardScrollableWrapperProps) {
  const navBarHeight = Theme.useNavBarHeight();
  const band = { color: upperBgColor, gradient };

  // The padding is the bar's height + 56 - 44, so the icon starts 12 below the bar and its centre
  // lies 56 below, right on the card's upper edge. Order matters, since later children draw over
  // earlier ones: band, card edge, icon.
  const upperPart = (
    <View style={[styles.upperPart, { paddingTop: navBarHeight + ICON_DROP_POSITION - ICON_CONTAINER_SIZE / 2 }]}>
      {!backgroundComponent && <Band {...band} />}
      <View style={[styles.topEdge, isInset && styles.inset]} />
      <IconCard {...icon} />
    </View>
  );
  const lowerPart = (
    <View style={[styles.lowerPart, !backgroundComponent && styles.ground]}>
      <View style={[styles.bottomEdge, isInset && styles.inset]} />
      {bottomContent}
    </View>
  );

  // `topNavBar` is spread after the colour, so it can replace it; the gradient comes last and is
  // the same as the band's.
  return (
    <AnimatedTopNavBarController staticTriggers={TRIGGERS} isTopNavBarFloating>
      {backgroundComponent ?? <BandBackground {...band} />}
      <AnimatedTopNavBars headerBackgroundColor={upperBgColor} {...topNavBar} gradient={gradient} />
      {children(upperPart, lowerPart)}
    </AnimatedTopNavBarController>
  );
}

const styles = StyleSheet.create({
  upperPart: { alignItems: 'center', paddingBottom: Spacings.S },
  topEdge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: ICON_CONTAINER_SIZE / 2 + Spacings.S,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  lowerPart: { flexGrow: 1, paddingBottom: Theme.bottomSpace },
  inset: { marginHorizontal: Spacings.M },
  ground: { backgroundColor: Colors.Supporting.background },
  bottomEdge: {
    height: CARD_RADIUS,
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
});
