/*
 * Lays out a full page with a picture, a title and optional texts that scroll together, above a
 * footer with the buttons. The same page can be shown as a cover over the current screen. Sizes
 * that depend on the screen come from a dynamic style sheet, while the status bar and the
 * accessibility focus are set by hooks for as long as the page is mounted.
 */
import { ScrollView, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { AnimatedIllustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { CoverLayer } from '#/designKit/modal/CoverLayer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { DESIGN_SCREEN } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';

/**
 * Half of it serves as the corner radius, which makes the badge a circle, and as the size of the
 * icon: 20 in a badge of 40.
 */
const BADGE_SIZE = 40;
/** The texts start at the same share of the height on every screen. */
const PICTURE_SHARE = 314 / DESIGN_SCREEN.height;

/**
 * Only the title and the primary button are required. An empty description or tooltipText counts
 * as none, so no blank gap or box is left.
 */
type SorryScreenProps = {
  title: string;
  description?: string;
  primaryBtn: ButtonRecord;
  tertiaryBtn?: ButtonRecord;
  /** Shows an information box. */
  tooltipText?: string;
  /**
   * The icon and its gradient have an effect only together with tooltipText, as they are drawn
   * inside its box.
   */
  tooltipIconType?: KivIconName;
  tooltipIconGradient?: readonly string[];
};

/** Tells the customer that a request was turned down or cannot go on. */
export function SorryScreen({
  title,
  description,
  primaryBtn,
  tertiaryBtn,
  tooltipText,
  tooltipIconType = 'insight',
  tooltipIconGradient = Gradients.Main.BrandDebit,
}: SorryScreenProps) {
  const styles = useStyles();
  const page = useStepFocus(title, true);
  useStatusBar('dark-content');

  // The footer stands outside the scroll view, so long texts scroll while the buttons stay in
  // reach.
  return (
    <View ref={page} style={styles.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.animation}>
          <AnimatedIllustration imageType="sorry" imageSize="FULL_PAGE" />
        </View>
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {title}
        </Text>
        {description ? (
          <Text type="BodyLightGrey700" textAlign="center" mt="S">
            {description}
          </Text>
        ) : null}
        {tooltipText ? (
          <View style={styles.box}>
            <SafeLinearGradient colors={tooltipIconGradient} useAngle angle={135} style={styles.badge}>
              <Icon name={tooltipIconType} size={BADGE_SIZE / 2} color={Colors.Primary.white} />
            </SafeLinearGradient>
            <Text type="Label1LightBlack">{tooltipText}</Text>
          </View>
        ) : null}
      </ScrollView>
      <CtaFooter isBlurred={false} primaryBtn={primaryBtn} tertiaryBtn={tertiaryBtn} footerStyle={styles.footer} />
    </View>
  );
}

/**
 * Returning null unmounts the page instead of hiding it, so its hooks run only while it is visible
 * and start afresh at each showing.
 */
export function SorryScreenModal({ isVisible, ...page }: SorryScreenProps & { isVisible: boolean }) {
  if (!isVisible) return null;
  return (
    <CoverLayer>
      <SorryScreen {...page} />
    </CoverLayer>
  );
}

/**
 * The picture's box is 314 high on a screen of the design height and 157 on one half as high. Its
 * bottom padding is part of that height, so it does not push the texts down, and the picture is
 * aligned to the lower end of the box.
 */
const useStyles = createDynamicStyleSheet(({ height }) => ({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { paddingHorizontal: Theme.spacing.l },
  animation: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: height * PICTURE_SHARE,
    paddingBottom: Theme.spacing.m,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Theme.spacing.sm,
    marginTop: 2 * Theme.spacing.l,
    padding: Theme.spacing.m,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
  },
  footer: { position: 'relative' },
}));
