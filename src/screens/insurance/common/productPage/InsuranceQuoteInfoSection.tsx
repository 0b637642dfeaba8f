/*
 * Shows a labelled insurance price in Hong Kong dollars with its payment frequency, and has price
 * changes spoken. The amount is formatted once, and the same text goes to the visible figure and
 * to SpokenValue. While loading, a skeleton takes the figure's place and nothing is handed over to
 * be spoken.
 */
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InsuranceCircleIconInactiveState } from '../InsuranceCircleIconInactiveState';

type Props = {
  iconName: KivIconName;
  loading?: boolean;
  /** Already translated, such as "a month". */
  paymentFrequency: string;
  /** The label. */
  quote: string;
  /**
   * May be missing, as before a first quote; a dash stands in when there is no formatted price.
   */
  quoteAmount?: number | null;
};

export function InsuranceQuoteInfoSection({ iconName, loading, paymentFrequency, quote, quoteAmount }: Props) {
  const price = amountWithCurrency(quoteAmount, CurrencyCode.HKD);
  // SpokenValue stands outside the choice between skeleton and figure, so it stays mounted through
  // loading. It gets undefined meanwhile, because quoteAmount may still hold the old price: going
  // from 480 through loading to 620 announces only 620. The dash is visual and is not passed on.
  return (
    <View style={styles.row} testID="insuranceQuoteInfo">
      <InsuranceCircleIconInactiveState iconName={iconName} withBorder />
      <View style={styles.label}>
        <Text type="Label1MediumGrey700">{quote}</Text>
      </View>
      <View style={styles.price}>
        {loading ? (
          <RectangleLoadingSkeleton width={96} height={20} borderRadius="m" containerStyle={styles.skeleton} />
        ) : (
          <Text type="H3BoldBlack" hasTabularFigures>
            {price || '–'}
          </Text>
        )}
        <SpokenValue>{loading ? undefined : price}</SpokenValue>
        <Text type="Label2LightGrey700">{paymentFrequency}</Text>
      </View>
    </View>
  );
}

/**
 * The label takes the free width, which pushes the price to the right edge and lets a long label
 * wrap. The skeleton's margins add height around its bar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, backgroundColor: Colors.Primary.white },
  label: { flex: 1 },
  price: { alignItems: 'flex-end' },
  skeleton: { marginVertical: Spacings.XS },
});
