/*
 * Shows the pill that marks a KivPlus member or trial and opens the benefits page. It lies partly
 * behind the profile icon, and its margin and padding are matched so that its content begins
 * beside that icon. The width of the screen decides whether a label joins the logo, and the
 * system's setting for reduced motion decides how the pill appears.
 */
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Gradients } from '#/designKit/colors/Gradients';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { MINI_AVATAR_SIZE } from '#/domain/customer/profile/ProfileAvatar';
import { KivPlusEventAttributes, KivPlusEventNames, kivPlusTaggings } from '#/screens/rewards/kivPlus/kivPlusTaggings';
import { PROFILE_ICON_SIZE } from './ProfileIcon';
import { BASE_ANIMATION_DURATION } from './shellAnimation';
import './texts';

const LOGO_SIZE = 42;
/** Narrower phones have room for the logo alone beside the bar's icons. */
const LABEL_FROM_WIDTH = 384;
const FONT_TYPE = 'Label1MediumBlack';
/** The pill starts behind the profile icon, and its label where the icon ends. */
const TARGET_PADDING_WHEN_EXPANDED = PROFILE_ICON_SIZE;

/**
 * Neither animation names an end, so each runs to the view's own style: fully opaque and in its
 * place.
 */
const FADE_IN = { from: { opacity: 0 } };
const SLIDE_OUT = { from: { opacity: 0, transform: [{ translateX: -Spacings.M }] } };

/**
 * Tracks first and navigates second; a test holds this order. A plan that is null or left out is
 * tracked as BASIC.
 */
export function clickOnPill(planType?: KivPlusPlanType | null) {
  Tagger.track(kivPlusTaggings[KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL], {
    [EventTaggingAttributeName.KivPlusPlan]: KivPlusEventAttributes[planType ?? 'BASIC'],
  });
  NavigationService.navigateWithParams(Routes.KivPlusBenefitScreen);
}

/** Slides out from under the profile icon. */
export function KivPlusAnimatedPill({ planType }: { planType?: KivPlusPlanType | null }) {
  const t = useTranslation();
  // With reduced motion the pill only fades in; otherwise it also moves in from the left.
  const animationName = useReducedMotion() ? FADE_IN : SLIDE_OUT;
  const isTrial = planType === KivPlusPlanType.KivPlusTrial;
  // A width of 384 still gets the label, 383 does not. The pill's aria-label is set either way, so
  // it keeps a name when only the logo shows.
  const hasRoomForLabel = useDimensions().width >= LABEL_FROM_WIDTH;

  return (
    <Animated.View style={[styles.place, { animationName, animationDuration: BASE_ANIMATION_DURATION }]}>
      <PressableOpacity
        aria-label={t(isTrial ? 'dashboard.kivPlus.trial' : 'dashboard.kivPlus.member')}
        onPress={() => clickOnPill(planType)}
      >
        <SafeLinearGradient colors={Gradients.KivPlus.BenefitsPill} useAngle angle={90} style={styles.pill}>
          <Illustration imageType="kivCardBlackBlue" style={styles.logo} />
          {hasRoomForLabel && (
            <Text type={FONT_TYPE} numberOfLines={1}>
              {t(isTrial ? 'dashboard.kivPlus.trial.short' : 'dashboard.kivPlus.member.short')}
            </Text>
          )}
        </SafeLinearGradient>
      </PressableOpacity>
    </Animated.View>
  );
}

/**
 * The margin pulls the pill left by the icon's size less Spacings.S, and the padding pushes its
 * content right by the full size. The content thus begins Spacings.S after the icon. Change
 * PROFILE_ICON_SIZE in one of them only and the logo slips under the icon or drifts away. The logo
 * is lower than the pill by Spacings.S, half of it above and half below.
 */
const styles = StyleSheet.create({
  place: { marginLeft: Spacings.S - PROFILE_ICON_SIZE },
  logo: { width: LOGO_SIZE, height: MINI_AVATAR_SIZE - Spacings.S },
  pill: {
    height: MINI_AVATAR_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingLeft: TARGET_PADDING_WHEN_EXPANDED,
    paddingRight: Spacings.S,
    borderRadius: MINI_AVATAR_SIZE / 2,
  },
});
