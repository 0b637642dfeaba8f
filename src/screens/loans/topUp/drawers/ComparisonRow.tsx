/*
 * Compares two amounts in HKD side by side under a title, with a chevron pointing from the left
 * one to the right one. `ComparisonRow` lays out the line and leaves each half to `Side`.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';

/**
 * `color` sets more than the shade: 'Black' also aligns the half to the right edge. It completes
 * the font names too, so 'Black' gives `H4BoldBlack` and `H4LightBlack`.
 */
function Side({ amount, label, color }: { amount: number; label: string; color: 'Grey700' | 'Black' }) {
  return (
    <View style={[styles.side, color === 'Black' && styles.right]}>
      <Amount
        amount={amount}
        currencyLabel={CurrencyCode.HKD}
        fontType={`H4Bold${color}`}
        currencyFontType={`H4Light${color}`}
      />
      <Text type="Label2LightGrey700">{label}</Text>
    </View>
  );
}

type Props = {
  title: string;
  leftValue: number;
  rightValue: number;
  leftLabel: string;
  rightLabel: string;
  /**
   * Leaves out the divider, which would otherwise hang below the list.
   */
  lastRow?: boolean;
};

export function ComparisonRow({ title, leftValue, rightValue, leftLabel, rightLabel, lastRow = false }: Props) {
  return (
    <View>
      <Text type="H4MediumBlack" mb="XS">
        {title}
      </Text>
      <View style={styles.row}>
        <Side amount={leftValue} label={leftLabel} color="Grey700" />
        <Icon name="chevronForward" size={24} />
        <Side amount={rightValue} label={rightLabel} color="Black" />
      </View>
      {!lastRow && <Divider my="M" />}
    </View>
  );
}

/**
 * `flex: 1` gives both halves the same width, which keeps the chevron centred however long the
 * amounts are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
