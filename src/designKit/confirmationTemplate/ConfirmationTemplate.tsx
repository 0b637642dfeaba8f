import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton, type IconButtonProps } from '#/designKit/iconButton/IconButton';
import { CoverLayer } from '#/designKit/modal/CoverLayer';
import { MODULE_BODY_BORDER_RADIUS, MODULE_BODY_PADDING } from '#/designKit/moduleContainer/Module';
import { Hint, type HintProps } from '#/designKit/snackbar/Hint';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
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

type CornerButton = Pick<IconButtonProps, 'icon' | 'onPress' | 'aria-label' | 'testID'>;

export type ConfirmationTemplateProps = {
  headerDisplay?: HeaderProps;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  isFooterBlurred?: boolean;
  scrollEnabled?: boolean;
  childrenStyle?: StyleProp<ViewStyle>;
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
  scrollEnabled = true,
  childrenStyle,
  viewDetails,
  leftCornerButton,
  rightCornerButton,
  hint,
  belowCard,
  children,
}: ConfirmationTemplateProps) {
  const styles = useStyles();
  const page = useStepFocus(headerDisplay?.title ?? '', true);
  useStatusBar('dark-content');
  const paddingTop = Theme.useStatusBarHeight();
  const footer = useComponentLayout();
  const { isRunning, isCompleted, circleStyle } = useSuccessAnimation();
  const fadeIn = useAnimatedStyle(() => ({ opacity: withTiming(isCompleted ? 1 : 0, fadeTiming(FADE_IN_DURATION)) }));

  // Only a blurred footer may have content beneath it.
  const room = isFooterBlurred ? { paddingBottom: footer.height } : undefined;

  return (
    <View ref={page} style={styles.root}>
      {isRunning && <Animated.View style={[styles.circle, circleStyle]} />}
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
          <View style={styles.above} />
          {headerDisplay && <Header {...headerDisplay} />}
          <View style={styles.column}>
            {children ? <View style={[styles.card, childrenStyle]}>{children}</View> : null}
            {hint && <Hint {...hint} />}
            {belowCard}
            {viewDetails && <ViewDetailsButton {...viewDetails} />}
          </View>
          <View style={styles.below} />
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

const useStyles = createDynamicStyleSheet(({ width, height, select }) => ({
  root: { flex: 1, overflow: 'hidden' },
  circle: {
    position: 'absolute',
    top: (height - width) / 2,
    width,
    height: width,
    borderRadius: width / 2,
    backgroundColor: Colors.Primary.brand,
  },
  page: { flex: 1 },
  // A short message stands a little above the middle, a receipt fills the page.
  content: { flexGrow: 1 },
  above: { flexGrow: 1 },
  below: { flexGrow: 2 },
  corners: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: Spacings.L,
    paddingHorizontal: Spacings.L,
  },
  column: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.SM },
  card: {
    paddingHorizontal: MODULE_BODY_PADDING,
    paddingVertical: select(16, { '3x': 16, '2x': 12 }),
    borderRadius: MODULE_BODY_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  footerInFlow: { position: 'relative' },
}));
