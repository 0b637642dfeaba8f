/*
 * Draws the band that tells whether the customer's savings have unlocked unlimited cashback. The
 * caller passes in the state and both balances; format turns the one that applies into text for
 * the translation. The bare import of the texts makes their defineTexts call run.
 */
import './texts';
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * thresholdBalance shows only when eligible, targetBalance only when not. The latter is the sum
 * still missing: with 600,000 asked for and 450,000 held, it is 150,000.
 */
type Props = { isEligible: boolean; thresholdBalance: Decimal; targetBalance: Decimal };

const currency = 'HKD';
/**
 * The float from toNumber is for display only and enters no sum.
 */
const format = (amount: Decimal) => formatCurrency(amount.toNumber(), currency);

/** What the customer's savings do for their cashback. */
export function CreditCardFooter({ isEligible, thresholdBalance, targetBalance }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.band}>
      <Icon name="adHoc" size={16} />
      <View style={styles.text}>
        <Text type="Label2LightBlack">
          {isEligible
            ? t('cards.cvp.spendingBenefit.cashBack.unlocked', { amount: format(thresholdBalance), currency })
            : t('cards.cvp.spendingBenefit.cashBack.lockedOnCard.locked', {
                targetBalance: format(targetBalance),
                currency,
              })}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
    borderBottomLeftRadius: Theme.borderRadius.l,
    borderBottomRightRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.highlight,
  },
  text: { flex: 1 },
});
