/*
 * Centres the amount above a pill naming the kind of transfer. `kind` and `currency` are displayed
 * as passed, so the caller supplies a translated kind.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';

/** The amount at the top of a confirmation, over the way that it takes. */
export function ConfirmationHeadline({ amount, currency, kind }: { amount?: number; currency: string; kind: string }) {
  // A missing amount is handed on as `undefined`, not turned into zero here.
  return (
    <View style={styles.headline}>
      <Amount fontSize="l" amount={amount} currencyLabel={currency} />
      <Pill type={PillType.SUPPORTING} text={kind} containerStyle={styles.pill} />
    </View>
  );
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.M },
  pill: { alignSelf: 'center' },
});
