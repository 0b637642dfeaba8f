/*
 * Shows a merchant's icon and name in the reader's language, with an optional line of details
 * under the name.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';

/** Whose bill a step is about. */
export function BillCard({ merchant, details }: { merchant: BillMerchant; details?: string }) {
  const locale = useLocale();
  // `accessible` makes the row one element for a screen reader, so icon, name and details aren't
  // visited one by one. The ternary on `details` turns an empty string into null; with `&&` the
  // empty string itself would be left outside a Text.
  return (
    <Card disableShadow>
      <View accessible style={styles.row}>
        <MerchantIcon merchant={merchant} />
        <View style={styles.texts}>
          <Text type="H4MediumBlack">{getEpscoTranslation(locale, merchant.merchantName)}</Text>
          {details ? <Text type="Label2LightGrey700">{details}</Text> : null}
        </View>
      </View>
    </Card>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the icon, so a long name wraps inside the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
