import { useEffect, useEffectEvent } from 'react';
import { Easing, interpolate, useDerivedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const CONTENT_DURATION = 500;

const linear = (duration: number) => withTiming(1, { duration, easing: Easing.linear });

/** The card comes first, with a welcome that fades again; then the page's content slides in. It runs once. */
export function usePostOnboardingAnimation(onDone: () => void, isLong: boolean) {
  const cardAnimationDuration = isLong ? 5500 : 2500;
  const edge = isLong ? 0.1 : 0.3;
  const animatedCard = useSharedValue(0);
  const animatedContent = useSharedValue(0);
  const animatedBackground = useSharedValue(0);
  const welcome = useSharedValue(0);

  const start = useEffectEvent(() => {
    animatedCard.set(linear(cardAnimationDuration));
    animatedContent.set(withDelay(cardAnimationDuration, withTiming(1, { duration: CONTENT_DURATION })));
    animatedBackground.set(withDelay(1115, linear(500)));
    welcome.set(withDelay(1200, linear(isLong ? 4000 : 1300)));
    return setTimeout(onDone, cardAnimationDuration + CONTENT_DURATION);
  });
  useEffect(() => {
    const timer = start();
    return () => clearTimeout(timer);
  }, []);

  return {
    animatedCard,
    animatedContent,
    animatedBackground,
    animatedContentTranslateY: useDerivedValue(() => 20 * (1 - animatedContent.get())),
    animatedWelcomeTranslateY: useDerivedValue(() => interpolate(welcome.get(), [0, edge, 1], [50, 0, 0])),
    animatedWelcomeOpacity: useDerivedValue(() => interpolate(welcome.get(), [0, edge, 1 - edge, 1], [0, 1, 1, 0])),
    cardAnimationDuration,
  };
}
