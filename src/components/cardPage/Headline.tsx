/*
 * Stacks a label, a large amount with its currency and optional further content in one centred
 * column.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { label: string; amount: number | string; currency: string; children?: ReactNode };

/**
 * `children` come last and stand at the same gap as the other parts; without them the column ends
 * at the amount.
 */
export function Headline({ label, amount, currency, children }: Props) {
  return (
    <View style={styles.headline}>
      <Text type="Label1LightGrey700" textAlign="center">
        {label}
      </Text>
      <Amount fontSize="l" amount={amount} currencyLabel={currency} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ headline: { alignItems: 'center', gap: Spacings.XS } });
