/*
 * Sums up the bill being paid in one row: the merchant's icon and name, with the bill type and
 * account number below. The confirmation and the success page both show it.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import type { ChosenBill } from '../transferChoices';

export function PaymentInformationsDetails({ chosen: { merchant, bill, billAccount } }: { chosen: ChosenBill }) {
  const locale = useLocale();
  // The bill type is missing when none was chosen. Filtering it out leaves the account number
  // alone, without a separator in front of it.
  const details = [getEpscoTranslation(locale, bill?.typeDescription), billAccount].filter(Boolean);
  return (
    <View style={styles.row}>
      <MerchantIcon merchant={merchant} />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack">{getEpscoTranslation(locale, merchant.merchantName)}</Text>
        <Text type="Label2LightGrey700">{details.join(' · ')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.S },
  texts: { flex: 1 },
});
