/*
 * Draws one currency's average as a row: flag and name first, then the amount at the far end with
 * its value in Hong Kong dollars below. The clamp to zero and the replacement of a hidden amount
 * happen here, so the caller hands over the raw figures.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Flag } from '#/components/cornerIcon/Flag';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '../data/currencyTexts';
import { useHideAccountBalance } from '../data/useHideAccountBalance';
import { useShownAmount } from '../data/useShownAmount';
import type { CurrencyAverage } from './months';
import { facadeAmount } from './months';

export function CurrencyAmountListingItem({
  amount,
  currencyCode,
  hkdEquivalent,
  onPress,
}: CurrencyAverage & { onPress?: () => void }) {
  const getCurrencyLabel = useGetCurrencyLabel();
  const show = useShownAmount();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // An average of -20 passes through facadeAmount and shows as 0. The second line is left out for
  // HKD, where it would give the same currency twice.
  const row = (
    <View style={styles.row}>
      <Flag currency={currencyCode} size={40} />
      <View style={styles.name}>
        <Text type="Label1LightBlack">{getCurrencyLabel(currencyCode)}</Text>
      </View>
      <View style={styles.amounts}>
        <Amount
          amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : facadeAmount(amount)}
          currencyLabel={currencyCode}
          fontSize="s"
        />
        {currencyCode !== CurrencyCode.HKD && (
          <Text type="Label2LightGrey700">{show(facadeAmount(hkdEquivalent), CurrencyCode.HKD)}</Text>
        )}
      </View>
    </View>
  );
  // The handler decides whether the row is pressable at all: without one the bare row is returned
  // and does not react to touch.
  return onPress ? <PressableOpacity onPress={onPress}>{row}</PressableOpacity> : row;
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  name: { flex: 1 },
  amounts: { alignItems: 'flex-end' },
});
