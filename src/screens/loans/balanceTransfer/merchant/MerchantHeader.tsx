/*
 * Shows the merchant's large icon above its name in the customer's language, as the heading shared
 * by the account and bill type steps. It holds no state: a change of locale or merchant simply
 * renders it anew.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';

export function MerchantHeader({ merchant }: { merchant: BillMerchant }) {
  const locale = useLocale();
  return (
    <View style={styles.header}>
      <MerchantIcon merchant={merchant} size="LG" />
      <Text type="H3MediumBlack" role="heading" textAlign="center">
        {getEpscoTranslation(locale, merchant.merchantName)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.S, marginVertical: Spacings.L, marginHorizontal: Spacings.SM },
});
