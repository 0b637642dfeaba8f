import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { DeltaTriangle } from './DeltaTriangle';
import { getAndroidApproxTextWidth } from './getAndroidApproxTextWidth';

const FONT_SIZE = 32;
const DIGIT_RATIO = 0.56;
const PUNCTUATION_RATIO = 0.26;

type Props = {
  price: number;
  currency: string;
  /** The change that the triangle stands for. */
  delta: number | null | undefined;
  formatPrice: (price: number) => string;
};

function getDirection(delta: Props['delta']): string {
  if (!delta) return 'neutral';
  return delta > 0 ? 'positive' : 'negative';
}

export function Price({ price, currency, delta, formatPrice }: Props) {
  const figure = formatPrice(price);
  // The triangle glides when a price gains or loses a digit.
  const room = useAnimatedStyle(() => ({
    minWidth: withTiming(getAndroidApproxTextWidth(figure, FONT_SIZE, DIGIT_RATIO, PUNCTUATION_RATIO), {
      duration: Theme.duration.quick,
    }),
  }));

  return (
    <View style={styles.row}>
      <Animated.View style={room}>
        <Text type="H1MediumBlack" hasTabularFigures numberOfLines={1}>
          {figure}
        </Text>
      </Animated.View>
      <Text type="Label1MediumGrey700">{currency}</Text>
      <DeltaTriangle type={getDirection(delta)} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline', gap: Spacings.S } });
