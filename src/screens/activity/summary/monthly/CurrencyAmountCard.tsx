/*
 * Draws a pressable card with a flag, an amount and an optional line of text, and a placeholder of
 * the same shape for the time of loading. Both use the same card style and the same top line, so a
 * change to either keeps the two alike and the layout steady when the real card takes over.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { amountWithCurrency } from '#/components/numbers/money';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

const FLAG_SIZE = 32;
const CHEVRON_FORWARD_BUTTON_SIZE = 16;
const SKELETON_HEIGHT = 16;
export const BORDER_RADIUS = 14;

type Props = { amount: number; currency: string; description?: string; onPress: () => void };

/**
 * Knows nothing of where a press leads; the caller decides that in onPress. Without a description
 * the amount is the last line of the card.
 */
export function CurrencyAmountCard({ amount, currency, description, onPress }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.card}>
      <TopLine>
        <Flag currency={currency} size={FLAG_SIZE} />
      </TopLine>
      <Text type="Label1BoldBlack">{amountWithCurrency(amount, currency)}</Text>
      {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
    </PressableOpacity>
  );
}

/**
 * Cannot be pressed, being a plain View. The circle takes a radius, so the flag's size is halved:
 * 32 / 2 = 16. The two bars stand where the amount and the description will be, and since their
 * widths serve as keys, they must differ.
 */
export function CurrencyAmountLoadingCard() {
  const { getResponsiveValue } = useDimensions();
  return (
    <View style={styles.card}>
      <TopLine>
        <CircleLoadingSkeleton radius={FLAG_SIZE / 2} />
      </TopLine>
      {[63, 98].map((width) => (
        <RectangleLoadingSkeleton
          key={width}
          width={getResponsiveValue(width)}
          height={SKELETON_HEIGHT}
          borderRadius="circular"
        />
      ))}
    </View>
  );
}

/**
 * The chevron is fixed here and only the left side varies: the flag in the card, the grey circle
 * in the placeholder.
 */
function TopLine({ children }: { children: ReactNode }) {
  return (
    <View style={styles.topLine}>
      {children}
      <Icon name="chevronForward" size={CHEVRON_FORWARD_BUTTON_SIZE} color={Colors.Supporting.grey700} />
    </View>
  );
}

/**
 * The margin under the top line adds to the card's gap, which sets the flag further from the
 * amount than the amount is from the description.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.XS,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  topLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: Spacings.S },
});
