/*
 * Shows the two accounts of a transfer side by side, with an arrow from source to target. It holds
 * no state and loads nothing: names, balances and currencies come from the accounts passed in.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CurrencyIcon } from '#/components/cornerIcon/CurrencyIcon';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { iconContainerSizes } from '#/designKit/iconSizes/iconSizes';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { OwnAccount } from './accountSections';

/**
 * The balance is formatted in the account's own currency, so the two sides may show different
 * currencies. It is the balance as passed in, with no transfer amount taken off or added.
 */
function Side({ label, account }: { label: string; account: OwnAccount }) {
  return (
    <View style={styles.side}>
      <Text type="Label2LightGrey700">{label}</Text>
      <CurrencyIcon primaryCurrency={account.currency} size={iconContainerSizes.SM} />
      <Text type="Label1MediumBlack" textAlign="center">
        {account.name}
      </Text>
      <Text type="Label2LightGrey700" textAlign="center" hasTabularFigures>
        {amountWithCurrency(account.balance, account.currency)}
      </Text>
    </View>
  );
}

/**
 * The order matters: `from` stands on the left, where the arrow begins.
 */
export function AccountPair({ from, to }: { from: OwnAccount; to: OwnAccount }) {
  const t = useTranslation();
  return (
    <View style={styles.pair}>
      <Side label={t('payment.transferMoney.from.label')} account={from} />
      <View style={styles.arrow}>
        <Icon name="arrow" size={20} color={Colors.Supporting.grey700} />
      </View>
      <Side label={t('payment.transferMoney.to.label')} account={to} />
    </View>
  );
}

/**
 * Both sides have `flex: 1` and so get equal widths, which keeps the arrow in the middle however
 * long a name is. The row aligns its children at the top, hence the margin that brings the arrow
 * down from the labels.
 */
const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    marginHorizontal: Spacings.L,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.grey100,
  },
  side: { flex: 1, alignItems: 'center', gap: Spacings.XS },
  arrow: { marginTop: Spacings.XL },
});
