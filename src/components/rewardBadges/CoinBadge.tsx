/*
 * Prints an amount of money and its currency inside the coin that Skeleton draws. The badge props
 * pass through to Skeleton, while dimmed and isLarge also choose the text style here.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { Text } from '#/designKit/text/Text';
import { type BadgeProps, Skeleton } from './Skeleton';

type Props = BadgeProps & { amount?: number | string; currency: string };

/** A reward in money. */
export function CoinBadge({ amount = 0, currency, ...badge }: Props) {
  const value = Number(amount);
  // A whole amount is shown without decimals, so 50 stays 50, while for 12.5 the number of
  // decimals is left to formatCurrency.
  const figure = formatCurrency(value, currency, undefined, Number.isInteger(value) ? 0 : undefined);
  const color = badge.dimmed ? 'Grey500' : 'Black';
  return (
    <Skeleton {...badge}>
      <View style={styles.face}>
        <Text type={badge.isLarge ? `H4Bold${color}` : `Label1Bold${color}`} numberOfLines={1} adjustsFontSizeToFit>
          {figure}
        </Text>
        <View style={styles.currency}>
          <Text type={`Label3Medium${color}`}>{currency}</Text>
        </View>
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  face: { alignItems: 'center', paddingHorizontal: 2 },
  currency: { marginTop: -2 },
});
