/*
 * Shows an account's balance in white, with a button that hides the figures, an optional pill and
 * flag, the worth in HKD and whatever the caller adds below. Hiding comes from a hook that
 * `BalanceInfo` reads too, so one press masks both amounts. While the account loads, a placeholder
 * takes the place of the balance alone.
 */
import './texts';
import '#/domain/accounts/balance/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Flag } from '#/components/cornerIcon/Flag';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingBalance } from '#/domain/accounts/balance/LoadingBalance';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { BALANCE_INFO_HEIGHT, BalanceInfo } from './BalanceInfo';
import { ACCOUNT_HEADER_HORIZONTAL_PADDING } from './useDaysToGoOffset';

/**
 * A floor for the balance row, so that the lines below need not jump when the placeholder gives
 * way to the amount.
 */
const BALANCE_HEIGHT = 48;

export type AccountHeaderProps = {
  isLoading: boolean;
  balance: number | undefined;
  currencyCode: CurrencyCode;
  showCurrencyFlag?: boolean;
  /** `null` keeps its line free. */
  hkdEquivalent?: number | null;
  pillComponent?: ReactNode;
  informationComponent?: ReactNode;
};

export function AccountHeader({
  isLoading,
  balance,
  currencyCode,
  showCurrencyFlag,
  hkdEquivalent,
  pillComponent,
  informationComponent,
}: AccountHeaderProps) {
  const t = useTranslation();
  const { hasHiddenAccountBalance: isHidden, hideAccountBalance, iconName } = useHideAccountBalance();

  // The button's label names what a press will do, so it says show while the figures are hidden.
  // The HKD worth has three cases: undefined gives no line, null an empty one and a number the
  // text. The number is recognised by its type, so a worth of 0 still gets its line.
  return (
    <View style={styles.header} testID="AccountHeader">
      <View style={styles.row}>
        <Text type="Label1LightWhite">{t('accounts.detail.availableBalance')}</Text>
        <TouchableIcon
          iconName={iconName}
          accessibilityLabel={t(isHidden ? 'accounts.general.liveBalance.show' : 'accounts.general.liveBalance.hide')}
          size={18}
          color={Colors.Primary.white}
          onPress={hideAccountBalance}
        />
        <View style={styles.pill}>{pillComponent}</View>
      </View>
      <View aria-busy={isLoading} style={[styles.row, styles.balance]}>
        {showCurrencyFlag && <Flag currency={currencyCode} size={Spacings.XL} />}
        {isLoading ? (
          <LoadingBalance />
        ) : (
          <Amount amount={isHidden ? HIDDEN_AMOUNT : balance} currencyLabel={currencyCode} fontSize="l" theme="dark" />
        )}
      </View>
      {hkdEquivalent === null && <View style={styles.worth} />}
      {typeof hkdEquivalent === 'number' && (
        <BalanceInfo hkdEquivalent={hkdEquivalent} foreignCurrency={currencyCode} />
      )}
      {informationComponent}
    </View>
  );
}

/**
 * The empty line has the minimum height of the `BalanceInfo` row, so the worth can arrive without
 * moving what follows. The side padding is the constant that `useDaysToGoOffset` takes off twice
 * to get its track, which keeps the two in step.
 */
const styles = StyleSheet.create({
  header: { paddingTop: Spacings.M, paddingBottom: Spacings.L, paddingHorizontal: ACCOUNT_HEADER_HORIZONTAL_PADDING },
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: { marginLeft: 'auto' },
  balance: { minHeight: BALANCE_HEIGHT, gap: Spacings.M },
  worth: { height: BALANCE_INFO_HEIGHT },
});
