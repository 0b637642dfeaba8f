/*
 * Shows the fee for changing programme in one right-aligned row that wraps when space is short.
 * Equal fees leave the first amount plain, a lower charge puts its own amount beside the struck
 * one, and a charge of zero puts the waive label there instead.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { originalFee: number; chargingFee: number };

/** The fee by the tariff, and what is charged where that is less. */
export function CVPSwitchingFee({ originalFee, chargingFee }: Props) {
  const t = useTranslation();
  // With 100 and 40, the 100 is struck through and hidden from screen readers, so only the 40 is
  // read out. With 100 and 0, the 100 stays readable beside the waive label.
  const isReduced = originalFee !== chargingFee;

  return (
    <View style={styles.row}>
      <Text
        type="Label1BoldBlack"
        textDecorationLine={isReduced ? 'line-through' : undefined}
        hasTabularFigures
        aria-hidden={isReduced && chargingFee !== 0}
      >
        {amountWithCurrency(originalFee, 'HKD')}
      </Text>
      {chargingFee === 0 && <Text type="Label1LightBlack">{t('cards.cvp3.selection.confirmation.waiveLabel')}</Text>}
      {isReduced && chargingFee !== 0 && (
        <Text type="Label1BoldBlack" hasTabularFigures>
          {amountWithCurrency(chargingFee, 'HKD')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: Spacings.S },
});
