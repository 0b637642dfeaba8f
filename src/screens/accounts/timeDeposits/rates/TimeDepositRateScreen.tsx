/*
 * Shows the rates of one currency at a time and lets the customer switch. The chosen currency
 * drives the rest: the last heading, the rows, the new funds and the exchange drawer all follow
 * it. Products come with the route and are not fetched here, while new funds are, with the route's
 * figures standing in until the query has an answer. The banner and the exchange drawer share one
 * visibility state, through which the first can open the second.
 */
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { DepositExchangeDrawer } from '../DepositExchangeDrawer';
import { getHighTicketThreshold } from './getRateProducts';
import { KivPlusPillBanner } from './KivPlusPillBanner';
import { NewFundsExchangeBanner } from './NewFundsExchangeBanner';
import { RateColumnHeadings, useThresholdLabel } from './RateColumnHeadings';
import { RateTableRows } from './RateTableRows';

/**
 * These two are always offered. The initial currency goes behind them if it is another one, and
 * the Set drops the repeat if it is HKD or USD, so the toggle shows two or three choices.
 */
const CURRENCIES = [CurrencyCode.HKD, CurrencyCode.USD];

export function TimeDepositRateScreen({ route }: ScreenProps<'TimeDepositRate'>) {
  const { products, currency: initialCurrency, fromAccountId, thresholdValue } = route.params;
  const t = useTranslation();
  // The route sets only the starting value; a later change of the param does not move the toggle.
  const [currency, setCurrency] = useState(initialCurrency);
  const exchangeDrawer = useIsVisible();
  // An exchange in the drawer adds to them.
  const newFunds = useNewFunds({ denominations: Object.values(CurrencyCode) }).newFunds ?? route.params.newFunds;
  // A goal that would fund the deposit holds no other currency; the main account then takes what is bought.
  const buyingAccountId = currency === initialCurrency ? fromAccountId : undefined;
  // The products' own boundary comes first, and the route's thresholdValue serves when no product
  // in this currency has one. With neither, the label shows 0.
  const thresholdLabel = useThresholdLabel(currency, getHighTicketThreshold(products, currency) ?? thresholdValue);

  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('accounts.timeDeposit.rates.title')}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <CurrencyToggle
          currencies={[...new Set([...CURRENCIES, initialCurrency])]}
          selected={currency}
          onSelect={setCurrency}
        />
        <View style={styles.headings}>
          <RateColumnHeadings thresholdLabel={thresholdLabel} />
        </View>
        <Card disableShadow mb="M">
          <KivPlusPillBanner />
          <RateTableRows products={products} currency={currency} />
        </Card>
        <NewFundsExchangeBanner newFunds={newFunds} selectedCurrency={currency} showExchange={exchangeDrawer.show} />
        <Text type="Label2LightGrey700" mt="M">
          {t('accounts.timeDeposit.rates.note')}
        </Text>
      </ScrollView>
      <DepositExchangeDrawer drawer={exchangeDrawer} currency={currency} accountId={buyingAccountId} />
    </View>
  );
}

/**
 * The headings sit at the bottom of a minimum height, so they stay next to the card, and the card
 * moves less when a label takes a second line.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { paddingTop: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  headings: { minHeight: 2 * Spacings.XXL, justifyContent: 'flex-end' },
});
