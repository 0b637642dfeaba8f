/*
 * Writes what a foreign balance is worth in HKD, with an info button that opens the exchange rate
 * screen. The amount obeys the same hiding hook as the header, while the button works whether or
 * not the amount is hidden.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';

/** Room for a finger between its button and the one in the next line. */
export const BALANCE_INFO_HEIGHT = Spacings.XL;

/**
 * `getLatestRate` is not called here but travels with the navigation to the rate screen.
 */
type Props = { hkdEquivalent: number; foreignCurrency: CurrencyCode; getLatestRate?: () => unknown };

export function BalanceInfo({ hkdEquivalent, foreignCurrency, getLatestRate }: Props) {
  const t = useTranslation();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // The currency stays readable beside the mask; only the figure goes.
  const balance = hasHiddenAccountBalance
    ? `${HIDDEN_AMOUNT} ${CurrencyCode.HKD}`
    : amountWithCurrency(hkdEquivalent, CurrencyCode.HKD);

  // HKD is the side sold and the account's currency the side bought, so from a CNY balance the
  // screen opens on buying CNY.
  const openRate = () =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeRateDetail, {
      initSellCurrency: CurrencyCode.HKD,
      initBuyCurrency: foreignCurrency,
      showExchangeButton: true,
      getLatestRate,
    });

  return (
    <View style={styles.row}>
      <Text type="Label1LightWhite">{t('accounts.balance.hkdInfo.header', { balance })}</Text>
      <InfoButton color={Colors.Primary.white} paddingLeft={Spacings.S} onPress={openRate} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: BALANCE_INFO_HEIGHT },
});
