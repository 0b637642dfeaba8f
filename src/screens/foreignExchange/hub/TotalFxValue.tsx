/*
 * Shows the customer's foreign currency total in Hong Kong dollars, next to a few overlapping
 * flags of the currencies held. The balances go through getForeignExchange, which yields both the
 * amount and the accounts that the flags come from. Missing balances give a skeleton or, after an
 * error, a dash; present ones give the amount or its mask, as the shared deposits state asks. The
 * info button opens a drawer whose visibility is kept apart from the total.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Flag } from '#/components/cornerIcon/Flag';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { HubBalance } from './getForeignExchange';
import { getForeignExchange } from './getForeignExchange';

const FLAG_SIZE = 24;
const SHOWN_FLAGS = 3;
const TOTAL_WIDTH = 200;

/**
 * Undefined balances mean that none have arrived, which differs from an empty list: that one
 * counts as loaded and shows an amount. hasError matters only while the balances are undefined.
 */
type Props = { currencyBalances: readonly HubBalance[] | undefined; hasError?: boolean };

/** Without balances it keeps the room that the total will take. */
export function TotalFxValue({ currencyBalances, hasError = false }: Props) {
  const t = useTranslation();
  const isHidden = useTypedSelector((state) => state.deposits.hasHiddenAccountBalance);
  const { amount, accountList = [] } = getForeignExchange(currencyBalances);
  // Several accounts can share a currency, so duplicates go before the cut. Accounts in USD, USD,
  // EUR, JPY and GBP give the flags USD, EUR and JPY; cutting first would leave just two.
  const currencies = [...new Set(accountList.map(({ currencyCode }) => currencyCode))].slice(0, SHOWN_FLAGS);

  // The test ID exists only once there are balances, so a test that finds it knows the total has
  // loaded.
  return (
    <View style={styles.total} testID={currencyBalances && 'FxTotalValue'}>
      <View style={styles.line}>
        <Text type="Label1LightGrey700">{t('accounts.fx.hub.totalValue')}</Text>
        <TotalFxValueDrawer />
      </View>
      <View style={[styles.line, styles.summary]}>
        <CurrencyIconSeries currencies={currencies} />
        {!currencyBalances &&
          (hasError ? (
            <Text type="H2BoldBlack">–</Text>
          ) : (
            <RectangleLoadingSkeleton width={TOTAL_WIDTH} height={Spacings.L} borderRadius="circular" />
          ))}
        {currencyBalances &&
          (isHidden ? (
            <Text type="H2BoldBlack">{HIDDEN_AMOUNT}</Text>
          ) : (
            <View style={styles.amount}>
              <Amount amount={amount} currencyLabel={CurrencyCode.HKD} fontSize="m" fontType="H2BoldBlack" />
            </View>
          ))}
      </View>
    </View>
  );
}

/**
 * Returning null for no currencies also spares the row an empty child, which would add a column
 * gap before the amount.
 */
function CurrencyIconSeries({ currencies }: { currencies: readonly CurrencyCode[] }) {
  if (currencies.length === 0) return null;
  return (
    <View style={styles.line}>
      {currencies.map((currency, index) => (
        <View key={currency} style={[styles.rim, index > 0 && styles.overlap]}>
          <Flag currency={currency} size={FLAG_SIZE} />
        </View>
      ))}
    </View>
  );
}

function TotalFxValueDrawer() {
  const t = useTranslation();
  const drawer = useIsVisible();
  return (
    <>
      <InfoButton paddingLeft={Spacings.S} color={Colors.Primary.black} onPress={drawer.show} />
      <MoreInfoDrawer
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        title={t('accounts.fx.hub.drawer.totalValue')}
        infoText={t('accounts.fx.hub.drawer.totalValue.description')}
      />
    </>
  );
}

/**
 * Each flag after the first moves left over its neighbour, and the white rim keeps the two apart.
 * The minimum height of the summary steadies the row while its content changes.
 */
const styles = StyleSheet.create({
  total: { gap: Spacings.XS, padding: Spacings.M },
  line: { flexDirection: 'row', alignItems: 'center' },
  summary: { minHeight: Spacings.XL, columnGap: Spacings.S },
  amount: { flexShrink: 1 },
  rim: { borderWidth: 1, borderColor: Colors.Primary.white, borderRadius: FLAG_SIZE },
  overlap: { marginLeft: -Spacings.XS },
});
