/*
 * Asks for the last consent to a UnionPay payment, showing the total, the time left on the rate,
 * the merchant and the fees. The figures come from the flow's `data`, where `UpiForm` put them,
 * and nothing is calculated again here. The timer just displays; it is `UpiForm` that drops an
 * expired quote and with it `upiOrder`. Paying needs the checkbox ticked, and `onConfirm` does the
 * rest.
 */
import './texts';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { ConfirmationHeadline } from '#/domain/payments/transfers/confirmation/ConfirmationHeadline';
import {
  presentRows,
  ConfirmationKeyTitles as Titles,
} from '#/domain/payments/transfers/confirmation/confirmationRows';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import type { PaymentConfirmMenuModal } from '../../transfer/confirmation/PaymentConfirmMenuModal';
import { getFeeRows } from '../../transfer/confirmation/paymentRows';
import { BorrowingNote } from '../../transfer/fees/BorrowingNote';
import { QuoteTimer } from './QuoteTimer';

/**
 * Merchant, order and account as rows, in the order listed. The order and tip are in the
 * merchant's currency, unlike the converted total kept in `data.amount`.
 */
function getUpiKeyValues(t: TranslationFunction, { upiPaymentData, upiOrder, fromAccount }: PaymentData) {
  const { merchantName, merchantNameOther, merchantCategory, merchantId } = upiPaymentData?.merchantInfo ?? {};
  // Passes 0 and undefined through unformatted, so that the test below finds them falsy. A tip of
  // 0 thus gets no row.
  const money = (figure?: number) => figure && amountWithCurrency(figure, upiPaymentData?.currency);
  const rows = [
    [Titles.UPI_MERCHANT_NAME, merchantName],
    [Titles.UPI_MERCHANT_NAME_OTHER, merchantNameOther],
    [Titles.UPI_MERCHANT_CATEGORY, merchantCategory],
    [Titles.UPI_MERCHANT_ID, merchantId],
    [Titles.UPI_ORDER_AMOUNT, money(upiOrder?.orderAmount)],
    [Titles.UPI_TIPS_AMOUNT, money(upiOrder?.tipAmount)],
    [Titles.FROM, fromAccount && getAccountName(t, fromAccount)],
  ] as const;
  return presentRows(rows.map(([title, value]) => (value ? { keyTitle: t(title), value } : undefined)));
}

/**
 * Takes the same props as `PaymentConfirmMenuModal`, so the flow can show either one in the same
 * way.
 */
export function UpiPaymentConfirmMenuModal({
  data,
  onConfirm,
  isVisible,
  isLoading,
  onClose,
}: ComponentProps<typeof PaymentConfirmMenuModal>) {
  const t = useTranslation();
  const [isChecked, setIsChecked] = useState(false);
  // Unticks the box once the modal is hidden, so that each opening asks for consent anew. Setting
  // state during rendering is allowed here because the `isChecked` test stops it from repeating.
  if (isChecked && !isVisible) setIsChecked(false);

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isVisible}
      isLoading={isLoading}
      onClose={onClose}
      title={t('payment.upiPayment.confirm.title')}
      isFooterBlurred={false}
      footerComponent={<BorrowingNote data={data} />}
      primaryBtn={{ label: t('payment.upiPayment.confirm.pay'), isLoading, isDisabled: !isChecked, onPress: onConfirm }}
    >
      <ConfirmationHeadline amount={data.amount} currency={data.currency} kind={t('payment.upiPayment.confirm.kind')} />
      <View style={styles.terms}>
        <View style={styles.timer}>
          <Text type="Label1LightGrey700">{t('payment.upiPayment.exchange.timeLeft')}</Text>
          {data.upiOrder && <QuoteTimer expiresAt={data.upiOrder.expiresAt} />}
        </View>
        <Checkbox checked={isChecked} onChange={setIsChecked} text={t('payment.upiPayment.confirm.check')} />
      </View>
      <KeyValueItems keyValues={[...getUpiKeyValues(t, data), ...getFeeRows(t, data)]} />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  terms: { gap: Spacings.S, paddingHorizontal: Spacings.L, marginBottom: Spacings.S },
  timer: { flexDirection: 'row', justifyContent: 'space-between' },
});
