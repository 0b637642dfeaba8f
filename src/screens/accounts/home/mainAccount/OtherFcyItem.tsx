/*
 * Draws the row that stands for the folded currencies of the main account: some flags, their
 * count, their combined worth and a chevron. It keeps no state; MainAccountCard owns isExpanded
 * and changes it through onPress. The worth is left out when a part of it is unknown, and masked
 * when the customer hides balances.
 */
import '../texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CurrencyBalanceFragment } from '#/domain/accounts/accounts.generated';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { FlagsPreview } from '../FlagsPreview';

/**
 * MainAccountCard renders this row only when something is folded, and arrangeBalances then folds
 * at least two entries.
 */
type Props = { balances: readonly CurrencyBalanceFragment[]; isExpanded: boolean; onPress: () => void };

export function OtherFcyItem({ balances, isExpanded, onPress }: Props) {
  const t = useTranslation();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // Null counts as 0 merely to keep the sum computable. For 120.5 and 30 the note shows 150.5; for
  // 120.5 and null the sum is 120.5, but isWorthKnown is false and no note appears.
  const worth = highPrecisionSumValues(balances.map(({ balanceHkdEquivalent }) => balanceHkdEquivalent ?? 0));
  // A sum that leaves a currency out would be wrong.
  const isWorthKnown = balances.every(({ balanceHkdEquivalent }) => balanceHkdEquivalent !== null);

  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <FlagsPreview currencies={balances.map(({ currencyCode }) => currencyCode)} flagSize={28} maxShownFlags={3} />
      <View style={styles.texts}>
        <Text type="Label1MediumBlack" textAlign="right">
          {t('accounts.mainAccountCard.otherCurrencies', { count: balances.length })}
        </Text>
        {isWorthKnown && (
          <RowNote>
            {hasHiddenAccountBalance ? HIDDEN_AMOUNT : `≈ ${amountWithCurrency(worth, CurrencyCode.HKD)}`}
          </RowNote>
        )}
      </View>
      <Icon name={isExpanded ? 'chevronUp' : 'chevronDown'} size={16} color={Colors.Supporting.grey700} />
    </Pressable>
  );
}

/**
 * Height and side padding come from COMPACT_ROW, so this hand-built row lines up with the account
 * rows around it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: COMPACT_ROW.itemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: COMPACT_ROW.sidePadding,
  },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  texts: { flex: 1, alignItems: 'flex-end' },
});
