/*
 * Tells the customer how the exchange rate stands: being fetched, missing, or held for a time that
 * counts down. It draws what `useRequestUpiFxQuote` returns and the totals from the form, and
 * changes neither. Asking for a new rate is left to the step's button below it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { QuoteTimer } from './QuoteTimer';
import type { useRequestUpiFxQuote } from './useRequestUpiFxQuote';

/**
 * Picked from the hook's return type, so the two can't drift apart. `totals` is absent while there
 * is no quote or no order amount.
 */
type Props = Pick<ReturnType<typeof useRequestUpiFxQuote>, 'latestQuote' | 'cnyEquivalent' | 'isRequesting'> & {
  totals?: { hkd: number; cny: number };
};

/** Stands above the step's button. */
export function UpiPaymentExchangeBanner({ latestQuote, cnyEquivalent, isRequesting, totals }: Props) {
  const t = useTranslation();
  const side = useDimensions().selectOnScreenHeightSize({ LARGE: 80, MEDIUM: 80, SMALL: 40 });

  function describe() {
    // `isRequesting` matters just while there is no quote; one in hand stays on show.
    if (!latestQuote) {
      return isRequesting
        ? [t('payment.upiPayment.exchange.loading'), t('payment.upiPayment.exchange.hint')]
        : [t('payment.upiPayment.exchange.missing'), t('payment.upiPayment.exchange.missing.description')];
    }
    const hkd = amountWithCurrency(totals?.hkd, PaymentCurrency.Hkd);
    const cny = amountWithCurrency(totals?.cny, PaymentCurrency.Cny);
    // The rate stands even before an amount is known. The sentence with both totals waits for
    // `totals.hkd`, and the hint fills its place until then.
    return [
      t('payment.upiPayment.exchange.rate', { rate: cnyEquivalent }),
      totals?.hkd ? t('payment.upiPayment.exchange.total', { hkd, cny }) : t('payment.upiPayment.exchange.hint'),
    ];
  }
  const [title, description] = describe();

  // The timer's `key` mounts it afresh for each new quote. Otherwise it would go on from its last
  // tick and could start up to a second out.
  return (
    <View style={styles.banner}>
      <Illustration imageType="exchangeRate" style={{ width: side, height: side }} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text type="Label1MediumBlack">{title}</Text>
          {latestQuote && <QuoteTimer key={latestQuote.expiresAt} expiresAt={latestQuote.expiresAt} />}
        </View>
        <Text type="Label2LightGrey700" aria-live="polite">
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingTop: Spacings.S,
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
});
