/*
 * Draws the text part of a hub button, a label with an amount under it. ButtonInfo keeps the label
 * and hands the rest to AmountInfo, which shows a skeleton, nothing or the formatted amount.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const UNIT_ICONS: Record<string, KivIconName | undefined> = { ZEPHYR: 'Zephyr', LUMENPOINT: 'Lumen' };
const UNIT_ICON_SIZE = 18;

interface AmountInfoProps {
  rawAmount?: number;
  currency: string;
  isLoading: boolean;
}

/**
 * Loading wins over an amount that is already there. After that the type is checked rather than
 * the truth of the value, so 0 is drawn as an amount while undefined draws nothing.
 */
export function AmountInfo({ rawAmount, currency, isLoading }: AmountInfoProps) {
  if (isLoading) return <RectangleLoadingSkeleton width={34} height={16} borderRadius="m" />;
  if (typeof rawAmount !== 'number') return null;
  // A currency without an entry, such as HKD, gives undefined: it gets no icon, and formatCurrency
  // is left to its default decimals.
  const unitIcon = UNIT_ICONS[currency];
  return (
    <View style={styles.amount}>
      {unitIcon && <Icon name={unitIcon} size={UNIT_ICON_SIZE} />}
      <Text type="Label1BoldBlack" numberOfLines={1} hasTabularFigures>
        {/* Miles and points are whole. */}
        {formatCurrency(rawAmount, currency, undefined, unitIcon ? 0 : undefined)}
        {currency === 'HKD' && <Text type="Label1LightBlack"> HKD</Text>}
      </Text>
    </View>
  );
}

export function ButtonInfo({ label, ...amount }: AmountInfoProps & { label: string }) {
  return (
    <View style={styles.info}>
      <Text type="Label2LightGrey700" numberOfLines={1}>
        {label}
      </Text>
      <AmountInfo {...amount} />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexShrink: 1, justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
