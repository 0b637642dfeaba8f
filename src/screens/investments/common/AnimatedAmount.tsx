import Animated from 'react-native-reanimated';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { FADE_IN } from '#/platform/animation/motion';

type Props = { amount: number; currency?: string; type: FontType; delay?: number };

/** Fades in with the bar that it belongs to. */
export function AnimatedAmount({ amount, currency, type, delay = 0 }: Props) {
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
        {currency ? amountWithCurrency(amount, currency) : formatCurrency(amount, currency)}
      </Text>
    </Animated.View>
  );
}
