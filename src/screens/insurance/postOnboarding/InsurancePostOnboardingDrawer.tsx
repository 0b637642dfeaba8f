/*
 * Draws the sheet at the foot of the post-onboarding page, which shows either a preview with the
 * opt-in or the full details. Whether it is open belongs to the parent and comes in as details;
 * the handle changes it by a press or a swipe. The content takes its new height at once and
 * reports it through onLayout, and the clipped sheet around it then moves to that height. The
 * buttons are built by the parent and appear in both states.
 */
import '../accident/texts';
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { InsuranceDisclaimerLink } from '../common/legal/InsuranceDisclaimerLink';
import {
  InsurancePostOnboardingDrawerDetailViewContent,
  InsurancePostOnboardingPreviewDrawerContent,
  type OptIn,
} from './drawerContents';

/**
 * What stays free above the open sheet: a window 800 high gives a sheet of 630.
 */
const UNCOVERED_HEIGHT = 170;
/**
 * Shorter vertical moves don't start the swipe, so a slightly unsteady tap still counts as a
 * press.
 */
const SWIPE_DISTANCE = 24;

export const getBottomSheetOpenHeight = (height: number) => height - UNCOVERED_HEIGHT;

/**
 * The rest of the props is the opt-in, which is handed on to the preview alone.
 */
type Props = OptIn & { details: Visibility; buttonSection: ReactNode };

/** A sheet with two depths. Its handle moves it, by a press or a swipe. */
export function InsurancePostOnboardingDrawer({ details, buttonSection, ...optIn }: Props) {
  const t = useTranslation();
  const openHeight = getBottomSheetOpenHeight(useDimensions().height);
  const content = useComponentLayout();
  const isMotionReduced = useReducedMotion();
  const isOpen = details.isVisible;
  // runOnJS is needed because the callback sets React state, which can't be done from the UI
  // thread.
  const swipe = usePanGesture({
    runOnJS: true,
    activeOffsetY: [-SWIPE_DISTANCE, SWIPE_DISTANCE],
    // Up is negative: a swipe ending at -60 opens the sheet and one ending at 60 closes it,
    // whatever its state was before.
    onDeactivate: ({ translationY }) => details.setIsVisible(translationY < 0),
  });
  // With reduced motion the height still changes, but without a transition.
  const motion = {
    transitionProperty: 'height',
    transitionDuration: isMotionReduced ? 0 : Theme.duration.calm,
  } as const;

  // A measured height of 0 means not measured yet: the sheet then has no height of its own and
  // wraps its content. Afterwards the content is positioned absolutely, so the moving height of
  // the sheet can't squeeze it or be measured back. collapsable={false} keeps a native view in
  // place for the gesture to attach to.
  return (
    <Animated.View style={[styles.sheet, { height: content.height || undefined }, motion]}>
      {/* In the flow until it is measured, so that the sheet stands at once. */}
      <View
        style={[content.height > 0 && styles.content, isOpen && { height: openHeight }]}
        onLayout={content.onLayout}
      >
        <GestureDetector gesture={swipe}>
          <View collapsable={false}>
            <PressableOpacity aria-expanded={isOpen} onPress={details.toggle} viewStyle={styles.handleArea}>
              <View style={styles.handle} />
              <Text type="Label1MediumBrand">{t(`insurance.postOnboarding.drawer.${isOpen ? 'close' : 'open'}`)}</Text>
            </PressableOpacity>
          </View>
        </GestureDetector>
        {isOpen ? (
          <InsurancePostOnboardingDrawerDetailViewContent buttonSection={buttonSection} />
        ) : (
          <>
            <InsurancePostOnboardingPreviewDrawerContent {...optIn} />
            <InsuranceDisclaimerLink mx="L" />
            {buttonSection}
          </>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * overflow hides the part of the content that the sheet has not reached yet while it opens.
 */
const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: Theme.borderRadius.xxl,
    borderTopRightRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  handleArea: { alignItems: 'center', paddingBottom: Spacings.SM },
  handle: {
    width: 40,
    height: 4,
    marginTop: Spacings.M,
    marginBottom: Spacings.S,
    borderRadius: 2,
    backgroundColor: Colors.Supporting.grey400,
  },
});
