/*
 * Tells the customer that the loan has been paid in, with an animation behind a title and a short
 * checklist. The animation is the backdrop, and an empty view in the picture's place pushes the
 * title below the emblem. Both are measured with createLottieStyles, so they shift together on
 * other screen sizes. The button and the back action lead to the same next step.
 */
import './texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { ChecklistLine, LoanOnboardingContentTemplate } from './LoanOnboardingContentTemplate';

const LOTTIE = { width: 375, height: 479 };
/** Below it, only confetti falls behind the texts. */
const EMBLEM_BOTTOM = 216;

export function createLottieStyles(screenWidth: number, select: SelectOnScreenHeightSize) {
  // Caps the width at 375: a screen 430 wide gives a ratio of 1, and one 300 wide gives 0.8.
  const width = Math.min(screenWidth, LOTTIE.width);
  const top = select({ LARGE: 100, MEDIUM: 80, SMALL: 50 });
  return {
    /** For what is placed over the animation. */
    screenLottieWidthRatio: width / LOTTIE.width,
    ...StyleSheet.create({
      lottieContainer: { position: 'absolute', top, width: '100%', alignItems: 'center' },
      lottieStyle: { width, aspectRatio: LOTTIE.width / LOTTIE.height },
    }),
  };
}

export function LoanOnboardingSuccessScreen() {
  const t = useTranslation();
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  const { width, selectOnScreenHeightSize } = useDimensions();
  const { screenLottieWidthRatio, lottieContainer, lottieStyle } = createLottieStyles(width, selectOnScreenHeightSize);
  // The animation is placed from the top of the page but the spacer starts under the bar, so the
  // bar's height is taken off. With a top of 100, a ratio of 1 and a bar of 90, the spacer is 100
  // + 216 - 90 = 226 high.
  const barHeight = Theme.useStatusBarHeight() + NAV_BAR_HEIGHT;
  useBackHandler({ backHandler: onNextPostOnboardingStep });
  return (
    <LoanOnboardingContentTemplate
      theme="withFooter"
      image={<View style={{ height: lottieContainer.top + EMBLEM_BOTTOM * screenLottieWidthRatio - barHeight }} />}
      backdrop={
        <View style={lottieContainer}>
          <LottieAnimation source={animations.loanSuccess} style={lottieStyle} />
        </View>
      }
      title={t('loanOnCard.loanOnboarding.success.title')}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onNextPostOnboardingStep }}
    >
      {(['account', 'credit', 'loan'] as const).map((item) => (
        <ChecklistLine key={item} label={t(`loanOnCard.loanOnboarding.success.${item}`)} />
      ))}
    </LoanOnboardingContentTemplate>
  );
}
