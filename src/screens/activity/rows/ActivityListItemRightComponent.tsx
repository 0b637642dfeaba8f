/*
 * Stacks a row's amount over an optional status line, both aligned to the right edge. Signs and
 * colour are on unless the caller turns them off.
 */
import { StyleSheet, View } from 'react-native';
import { Amount, type Sign } from '#/components/amount/Amount';
import { Text } from '#/designKit/text/Text';

export type RightProps = {
  /** Signed. A text stands in for an amount that is hidden. */
  amount: number | string;
  currency: string;
  showAmountSign?: Sign;
  showAmountColor?: boolean;
  isDisabled?: boolean;
  forcedDecimalPlaces?: number;
  status?: string;
};

/**
 * The rest object holds the amount together with isDisabled and forcedDecimalPlaces. It is spread
 * first, so the props named after it win.
 */
export function ActivityListItemRightComponent({
  currency,
  showAmountSign = 'all',
  showAmountColor = true,
  status,
  ...amount
}: RightProps) {
  return (
    <View style={styles.column}>
      <Amount
        {...amount}
        currencyLabel={currency}
        signType={showAmountSign}
        showColor={showAmountColor}
        fontType="Label1BoldBlack"
        currencyFontType="Label2LightGrey700"
      />
      {status ? (
        <Text type="Label2LightGrey700" allowFontScaling={false}>
          {status}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' } });
