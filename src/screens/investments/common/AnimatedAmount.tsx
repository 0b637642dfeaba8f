/*
 * Writes an amount of money through useShownAmount and fades it in after an optional delay. The
 * 'backwards' fill applies the first frame of the animation during that delay too; without it the
 * text would stand there in full, then vanish and fade in.
 */
import Animated from 'react-native-reanimated';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { FADE_IN } from '#/platform/animation/motion';

type Props = { amount: number; currency: string; type: FontType; delay?: number };

/** Fades in with the bar that it belongs to. */
export function AnimatedAmount({ amount, currency, type, delay = 0 }: Props) {
  const show = useShownAmount();
  return (
    <Animated.View
      style={{
        animationName: FADE_IN,
        animationDuration: Theme.duration.calm,
        animationDelay: delay,
        animationFillMode: 'backwards',
      }}
    >
      <Text type={type} hasTabularFigures>
        {show(amount, currency)}
      </Text>
    </Animated.View>
  );
}
