import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { IconButton, type IconButtonProps } from '#/designKit/iconButton/IconButton';
import { CoverLayer } from '#/designKit/modal/CoverLayer';
import { MODULE_BODY_BORDER_RADIUS, MODULE_BODY_PADDING } from '#/designKit/moduleContainer/Module';
import { Hint, type HintProps } from '#/designKit/snackbar/Hint';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { GroundContext, useGround } from '#/designKit/styleThemes/ground';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { fadeTiming } from '#/platform/animation/motion';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { Header, type HeaderProps } from './Header';
import { useSuccessAnimation } from './useSuccessAnimation';
import { ViewDetailsButton, type ViewDetailsButtonProps } from './ViewDetailsButton';

const FADE_IN_DURATION = 500;
const CORNER_ICON_SIZE = 24;
/** Sets the header of a page without a card a little above the middle. */
const SHORT_PAGE_PADDING = 158;

const softHighlight = colorOfOpacity(Colors.Supporting.highlight, 0.5);
export const GRADIENT_COLORS = [softHighlight, softHighlight, colorOfOpacity(Colors.Primary.brand, 0.5)];

type CornerButton = Pick<IconButtonProps, 'icon' | 'onPress' | 'aria-label' | 'testID'>;

export type ConfirmationTemplateProps = {
  headerDisplay?: HeaderProps;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  isFooterBlurred?: boolean;
  /** Above the header. A page without a card has some by itself. */
  extraTopPadding?: number;
  scrollEnabled?: boolean;
  childrenStyle?: StyleProp<ViewStyle>;
  /** Without it the page stands on what is behind it. */
  showBackground?: boolean;
  /** The soft gradient in place of the brand colour. */
  isGradientBackground?: boolean;
  viewDetails?: ViewDetailsButtonProps;
  leftCornerButton?: CornerButton;
  rightCornerButton?: CornerButton;
  /** A remark under the card. */
  hint?: HintProps;
  /** Boxes of the feature's own under the card. */
  belowCard?: ReactNode;
  /** The content of the white card. */
  children?: ReactNode;
};

/** The page after a request: done, pending or failed. */
export function ConfirmationTemplate({
  headerDisplay,
  primaryBtn,
  secondaryBtn,
  isFooterBlurred = false,
  extraTopPadding,
  scrollEnabled = true,
  childrenStyle,
  showBackground = true,
  isGradientBackground = false,
  viewDetails,
  leftCornerButton,
  rightCornerButton,
  hint,
  belowCard,
  children,
}: ConfirmationTemplateProps) {
  const styles = useStyles();
  const page = useStepFocus(headerDisplay?.title ?? '', true);
  const isOnBrand = showBackground && !isGradientBackground;
  useStatusBar(isOnBrand ? 'light-content' : 'dark-content');
  const { height, getResponsiveValue } = useDimensions();
  const shortPagePadding = Math.min(getResponsiveValue(SHORT_PAGE_PADDING, 'height'), height / 4);
  const paddingTop = Theme.useStatusBarHeight();
  const footer = useComponentLayout();
  const { isRunning, isEntryAnimationCompleted, circularOverlayAnimation } = useSuccessAnimation(!isOnBrand);
  const fadeIn = useAnimatedStyle(() => ({
    opacity: withTiming(isEntryAnimationCompleted ? 1 : 0, fadeTiming(FADE_IN_DURATION)),
  }));

  // Only a blurred footer may have content beneath it.
  const room = isFooterBlurred ? { paddingBottom: footer.height } : undefined;

  const groundBehind = useGround();
  const ownGround = isOnBrand ? 'brand' : 'tinted';

  return (
    <GroundContext value={showBackground ? ownGround : groundBehind}>
      <View ref={page} style={[styles.root, isOnBrand && isEntryAnimationCompleted && styles.brand]}>
        {showBackground && isGradientBackground && (
          <View style={[StyleSheet.absoluteFill, styles.white]}>
            <SafeLinearGradient colors={GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
          </View>
        )}
        {isRunning && showBackground && (
          <Animated.View style={[styles.circle, isOnBrand ? styles.brand : styles.white, circularOverlayAnimation]} />
        )}
        <Animated.View style={[styles.page, { paddingTop }, fadeIn]}>
          <ScrollView
            scrollEnabled={scrollEnabled}
            alwaysBounceVertical={false}
            contentContainerStyle={[styles.content, room]}
          >
            <View style={styles.corners}>
              <Corner button={leftCornerButton} />
              <Corner button={rightCornerButton} />
            </View>
            <View style={{ height: extraTopPadding ?? (children ? 0 : shortPagePadding) }} />
            {headerDisplay && <Header {...headerDisplay} />}
            <View style={styles.column}>
              {children ? (
                <GroundContext value="light">
                  <View style={[styles.card, childrenStyle]}>{children}</View>
                </GroundContext>
              ) : null}
              {hint && <Hint {...hint} />}
              {belowCard ? <GroundContext value="light">{belowCard}</GroundContext> : null}
              {viewDetails && <ViewDetailsButton {...viewDetails} />}
            </View>
          </ScrollView>
          <CtaFooter
            primaryBtn={primaryBtn}
            secondaryBtn={secondaryBtn}
            isBlurred={isFooterBlurred}
            onLayout={footer.onLayout}
            footerStyle={!isFooterBlurred && styles.footerInFlow}
          />
        </Animated.View>
        <DoubleTapShield />
      </View>
    </GroundContext>
  );
}

export function ConfirmationTemplateModal({ visible, ...page }: ConfirmationTemplateProps & { visible: boolean }) {
  if (!visible) return null;
  return (
    <CoverLayer>
      <ConfirmationTemplate {...page} />
    </CoverLayer>
  );
}

function Corner({ button }: { button?: CornerButton }) {
  return button ? <IconButton {...button} size={CORNER_ICON_SIZE} padding={Spacings.ZERO} /> : <View />;
}

const useStyles = createDynamicStyleSheet(({ width, select }) => ({
  root: { flex: 1, overflow: 'hidden' },
  circle: {
    position: 'absolute',
    width,
    height: '100%',
    borderRadius: width / 2,
  },
  brand: { backgroundColor: Colors.Primary.brand },
  white: { backgroundColor: Colors.Primary.white },
  page: { flex: 1 },
  content: { flexGrow: 1 },
  corners: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: Spacings.L,
    paddingHorizontal: Spacings.L,
  },
  column: { flexGrow: 1, gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.SM },
  card: {
    paddingHorizontal: MODULE_BODY_PADDING,
    paddingVertical: select(16, { '3x': 16, '2x': 12 }),
    borderRadius: MODULE_BODY_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  footerInFlow: { position: 'relative' },
}));
