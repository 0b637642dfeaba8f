/*
 * Explains a quote in drawers: its arrival time, its fees and how it compares with other
 * providers. They share one sheet wrapper, and the caller controls each through isVisible and
 * hide. The fee and comparison drawers turn the quote they are given into key and value rows on
 * each render. The comparison drawer can also open the fee disclaimer, and keeps track of that by
 * itself.
 */
import '#/domain/remit/quote/texts';
import './texts';
import type { ReactNode } from 'react';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { getRecipientFeeRate, getRemitFeeRate, useFeeInfo } from '#/domain/remit/quote/fees';
import type { RemitQuote } from '#/domain/remit/remitSlice';
import { usePriceComparison } from './usePriceComparison';

type DrawerProps = { isVisible: boolean; hide: () => void };

/**
 * Dismissing the sheet and pressing back both call hide, so the owner's state stays in step with
 * the screen. The tabIndex lets the scroll area take keyboard focus.
 */
function Sheet({ title, isVisible, hide, children }: DrawerProps & { title: string; children: ReactNode }) {
  return (
    <ScrollViewDrawer
      title={title}
      isVisible={isVisible}
      onDismiss={hide}
      onBackButtonPress={hide}
      scrollViewProps={{ tabIndex: 0 }}
    >
      {children}
    </ScrollViewDrawer>
  );
}

export function EtaDisclaimerDrawer(drawer: DrawerProps) {
  const t = useTranslation();
  return (
    <Sheet {...drawer} title={t('remit.inputScreen.etaDisclaimer.title')}>
      <Text type="BodyLightBlack" mx="L">
        {t('remit.inputScreen.etaDisclaimer.body')}
      </Text>
    </Sheet>
  );
}

export function FeeDisclaimerDrawer(drawer: DrawerProps) {
  const t = useTranslation();
  return (
    <Sheet {...drawer} title={t('payment.priceComparison.feeComparison.disclaimer.title')}>
      <Text type="BodyLightBlack" mx="L">
        {t('payment.priceComparison.feeComparison.disclaimer.description')}
      </Text>
    </Sheet>
  );
}

export function RemitFeeDetailsDrawer({ quote, ...drawer }: DrawerProps & { quote: RemitQuote }) {
  const t = useTranslation();
  const { feeAmount, feeRate, originalFeeAmount, originalFeeRate } = useFeeInfo(quote);
  // Each entry is a text key suffix, an amount and a rate. A null amount drops its row, so a
  // remittance or recipient fee without a type is left out even if the quote carries an amount for
  // it. The const assertion keeps the names literal, which the text key built from them relies on.
  const fees = [
    ['exchange', quote.fxFeeAmount, quote.fxFeeRate],
    ['remittance', quote.remittanceFeeType ? quote.remittanceFeeAmount : null, getRemitFeeRate(quote)],
    ['recipient', quote.recipientFeeType ? quote.recipientFeeAmount : null, getRecipientFeeRate(quote)],
    ['total', feeAmount, feeRate],
    ['original', originalFeeAmount, originalFeeRate],
  ] as const;
  // Rows keep the order above: the parts, their total, then the price before discounts. Amounts
  // are in the currency being sent.
  const keyValues = fees
    .filter(([, amount]) => isDefined(amount))
    .map(
      ([name, amount, rate]): KeyValueItemType => ({
        keyTitle: t(`remit.fee.${name}`, { rate: floatToPercent(rate, 2) }),
        value: amountWithCurrency(amount, quote.sourceCurrency),
        valueFontType: name === 'total' ? 'Label1BoldBlack' : undefined,
        dynamicFlex: { key: 2, value: 1 },
      }),
    );

  return (
    <Sheet {...drawer} title={t('remit.fee.title')}>
      <KeyValueItems keyValues={keyValues} />
      <Text type="Label2LightGrey700" mx="L" mt="M">
        {t('remit.fee.note')}
      </Text>
    </Sheet>
  );
}

export function PriceComparisonDrawer({ quote, ...drawer }: DrawerProps & { quote: RemitQuote }) {
  const t = useTranslation();
  // Kept apart from the drawer's own visibility, so closing the disclaimer brings the comparison
  // back.
  const disclaimer = useIsVisible();
  const { sortedComparisons, positiveComparison } = usePriceComparison(quote);
  // The sign picks the wording and is then dropped: a delta of -25 reads as 25 more, since that
  // provider is dearer, and 25 reads as 25 less.
  const keyValues = sortedComparisons.map(({ provider, amounts: { amountDelta } }) => ({
    keyTitle: provider,
    value: t(amountDelta < 0 ? 'remit.comparison.dearer' : 'remit.comparison.cheaper', {
      amount: amountWithCurrency(Math.abs(amountDelta), quote.sourceCurrency),
    }),
  }));

  // The comparison hides while the disclaimer is open, so the two sheets do not show together. The
  // disclaimer is a sibling and not a child, or it would vanish with the sheet that opened it.
  return (
    <>
      <Sheet {...drawer} isVisible={drawer.isVisible && !disclaimer.isVisible} title={t('remit.comparison.title')}>
        <Text type="Label1LightGrey700" mx="L" mb="S">
          {t('remit.comparison.description')}
        </Text>
        <KeyValueItems keyValues={keyValues} />
        {positiveComparison && (
          <Text type="Label2LightGrey700" mx="L" mt="M">
            {t('remit.comparison.notCheapest', { provider: positiveComparison.provider })}
          </Text>
        )}
        <Button
          type="tertiary"
          size="SM"
          mt="S"
          label={t('payment.priceComparison.feeComparison.disclaimer.title')}
          onPress={disclaimer.show}
        />
      </Sheet>
      <FeeDisclaimerDrawer isVisible={disclaimer.isVisible} hide={disclaimer.hide} />
    </>
  );
}
