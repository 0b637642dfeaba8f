/*
 * Draws a card with a bar split between spent credit, loans and unused credit, and below it a line
 * with the amount of each part. One list gives names, colours and shown amounts, while a separate
 * record gives the widths in the bar. The two are joined by name, so a new part needs an entry in
 * both and a text of its own.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useCreditAccountBaseData } from '#/domain/credit/account/creditAccountHooks';
import { getUnusedCredit } from '#/domain/credit/account/getUnusedCredit';

const LOANS_COLOR = 'rgb(155, 80, 251)';

/** How the limit is shared between spending, loans and what is left. */
export function CreditBar() {
  const t = useTranslation();
  const { creditAccount } = useCreditAccountBaseData();
  // Both hooks have run by now, so leaving here keeps their order the same between renders.
  if (!creditAccount) return null;
  const { creditSpentBalance, loanOutstandingBalance, owedOnLoans, availableBalance } = creditAccount.balances;
  // The order counts, both along the bar and down the lines. Spending loses its sign, so -1200
  // reads as 1200, and an available balance of -50 reads as 0.
  const parts = [
    { name: 'spent', amount: Math.abs(creditSpentBalance.amount), color: Colors.Primary.brand },
    { name: 'loans', amount: owedOnLoans.amount, color: LOANS_COLOR },
    { name: 'available', amount: Math.max(availableBalance.amount, 0), color: Colors.Supporting.grey200 },
  ] as const;
  // Segments grow from a basis of 0 by these numbers: 3000, 1000 and 6000 in a bar 300 wide give
  // 90, 30 and 180.
  const shares = {
    spent: Math.abs(creditSpentBalance.amount),
    loans: loanOutstandingBalance.amount,
    available: Math.max(getUnusedCredit(creditAccount), 0),
  };

  // zIndex falls from 0 to -2, so that the tip of a segment lies over the one after it.
  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.bar}>
        {parts.map(({ name, color }, place) => (
          <View
            key={name}
            style={[
              styles.segment,
              { flexGrow: shares[name], zIndex: -place, backgroundColor: color },
              name === 'available' && styles.faint,
            ]}
          >
            {name !== 'available' && <View style={[styles.tip, { backgroundColor: color }]} />}
          </View>
        ))}
      </View>
      {parts.map(({ name, amount, color }) => (
        <View key={name} style={styles.line}>
          <CircleView size={8} backgroundColor={color} />
          <View style={styles.label}>
            <Text type="Label2LightGrey700">{t(`loanOnCard.loanHub.bar.${name}`)}</Text>
          </View>
          <Text type="Label2MediumBlack" hasTabularFigures>
            {inHkd(amount)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The minWidth of a segment keeps a part with a share of 0 visible.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.XS,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.L,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  bar: { flexDirection: 'row', height: 12, marginBottom: Spacings.S, borderRadius: 6, overflow: 'hidden' },
  segment: { minWidth: 15, flexBasis: 0, justifyContent: 'center' },
  faint: { opacity: 0.6 },
  tip: { position: 'absolute', right: -4, width: 9, height: 9, transform: [{ rotate: '45deg' }] },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  label: { flex: 1 },
});
