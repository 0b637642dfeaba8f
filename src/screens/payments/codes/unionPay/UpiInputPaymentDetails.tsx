/*
 * Lets the customer complete a UnionPay payment that the bank has already prepared: an amount if
 * the code has none, a tip if it asks for one, and the account to pay from. The form asks for an
 * exchange rate, turns order and tip into Hong Kong dollars and writes the result to the payments
 * slice. A quote lives until it expires or the bank refuses it; then the figures are withdrawn
 * from the slice and the main button asks for a new rate.
 */
import '#/domain/payments/texts';
import '../../transfer/details/texts';
import './texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useNow } from '#/components/dates/useNow';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import type { UpiPaymentData } from '#/domain/payments/transfers/PaymentData';
import {
  paymentDataSelector,
  setDataBatch,
  setErrorCode,
  setIsConfirming,
} from '#/domain/payments/transfers/paymentsSlice';
import { SourceAccountCard } from '../../transfer/account/SourceAccountCard';
import { usePaymentForm } from '../../transfer/details/usePaymentForm';
import type { PaymentStepProps } from '../../transfer/flow/PaymentStepProps';
import { CodeErrorCodes } from '../CodeErrors';
import { TipChoices } from './TipChoices';
import { UnionPayIcon } from './UnionPayIcon';
import { UpiMerchantKeyValueFields } from './UpiMerchantKeyValueFields';
import { UpiPaymentExchangeBanner } from './UpiPaymentExchangeBanner';
import { getTip, getUpiTotals } from './upiAmounts';
import { useIsUnionPayEnabled } from './useIsUnionPayEnabled';
import { useRequestUpiFxQuote } from './useRequestUpiFxQuote';

export function UpiInputPaymentDetails(props: PaymentStepProps) {
  const isEnabled = useIsUnionPayEnabled();
  const { upiPaymentData } = useTypedSelector(paymentDataSelector);
  const { data, loading, refetch } = useGetCustomerQuery();

  // Comes after the hooks, which have to run in the same order on each render.
  if (!isEnabled) return null;
  if (loading || !upiPaymentData) return <FullscreenLoadingWheel />;
  // The customer is just a gate here and isn't handed on; without one the form doesn't open.
  return data?.customer ? <UpiForm {...props} prepared={upiPaymentData} /> : <FullscreenError refetch={refetch} />;
}

/**
 * Kept apart from the loading states so that it mounts with `prepared` at hand. Its first request
 * for a rate therefore waits until there is a payment to price.
 */
function UpiForm({ accounts, limits, prepared }: PaymentStepProps & { prepared: UpiPaymentData }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isSending = useTypedSelector((state) => state.payments.isLoading);
  const isQuoteRefused = useTypedSelector((state) => state.payments.errorCode === CodeErrorCodes.QuoteExpired);
  const { data, fee, source, amountCheck, isValid } = usePaymentForm({ accounts, limits });
  const feeText = fee ? t('payment.inputDetails.fee', { fee: amountWithCurrency(fee, data.currency) }) : undefined;
  const quote = useRequestUpiFxQuote();
  const [typedAmount, setTypedAmount] = useState<number>();
  const [tipPercentage, setTipPercentage] = useState(0);

  const { latestQuote } = quote;
  const now = useNow(latestQuote?.expiresAt);
  // In the merchant's currency. An amount set by the code wins over a typed one.
  const orderAmount = prepared.orderAmount ?? typedAmount;
  // A fixed tip wins over a percentage, which is rounded up to the cent: 10% of 33.33 is 3.333, so
  // the tip is 3.34.
  const tipAmount = getTip(prepared, orderAmount ?? 0, tipPercentage);
  // Missing until there are both a rate and an amount. An order of 33.33 CNY with a tip of 3.34
  // makes 36.67; at 0.92 CNY to the Hong Kong dollar that is 39.858…, rounded up to 39.86 HKD.
  const totals =
    latestQuote && orderAmount ? getUpiTotals(prepared, orderAmount, tipAmount, latestQuote.fxInfo.rate) : undefined;
  const amount = totals?.hkd;

  useEffectOnce(() => void quote.requestUpiFxQuote());

  // The checks of balance and limit, the confirmation and the order all read the flow's data.
  useEffect(() => {
    // Goes back to undefined together with `amount` when the quote or the order amount goes, so no
    // stale quote stays in the slice.
    const upiOrder =
      latestQuote && orderAmount
        ? { quoteId: latestQuote.fxInfo.quoteId, expiresAt: latestQuote.expiresAt, orderAmount, tipAmount }
        : undefined;
    dispatch(setDataBatch({ amount, upiOrder }));
  }, [dispatch, amount, latestQuote, orderAmount, tipAmount]);

  // A payment that is on its way keeps its figures.
  const expire = useEffectEvent(() => {
    // Dropping the quote makes the effect above clear the order, so the confirmation is closed
    // too. As an effect event this needn't be listed as a dependency.
    dispatch(setIsConfirming(false));
    quote.resetLatestQuote();
  });
  const hasExpired = latestQuote !== undefined && latestQuote.expiresAt <= now;
  useEffect(() => {
    // `isSending` is a dependency so that a quote which ran out during sending is dropped once the
    // sending ends.
    if (hasExpired && !isSending) expire();
  }, [hasExpired, isSending]);

  // The bank's clock has the last word.
  useEffect(() => {
    if (!isQuoteRefused) return;
    expire();
    // Clearing the code turns `isQuoteRefused` false again; otherwise a second refusal would
    // change nothing and this effect wouldn't run.
    dispatch(setErrorCode(null));
  }, [dispatch, isQuoteRefused]);

  function review() {
    Keyboard.dismiss();
    dispatch(setIsConfirming(true));
  }

  // Without a quote the one thing to do is get a rate. With one, a button from the amount check
  // takes precedence over the review button.
  const next = latestQuote
    ? (amountCheck.primaryButton ?? { label: t('payment.inputDetails.review'), isDisabled: !isValid, onPress: review })
    : {
        label: t('payment.upiPayment.exchange.refresh'),
        isLoading: quote.isRequesting,
        onPress: quote.requestUpiFxQuote,
      };

  return (
    <StepTemplate
      topContent={<UpiPaymentExchangeBanner {...quote} totals={totals} />}
      primaryBtn={next}
      hasFooterShadow
      footerStyle={styles.footer}
      footerFallbackBackgroundColor={Colors.Primary.white}
    >
      <UnionPayIcon />
      <UpiMerchantKeyValueFields identifier={prepared.merchantInfo} />
      <HeadlineAmountInput
        label={t('payment.inputDetails.amount')}
        currency={prepared.currency}
        value={orderAmount}
        isDisabled={Boolean(prepared.orderAmount)}
        onChange={setTypedAmount}
        helperText={amountCheck.helperText}
        errorMessage={amountCheck.errorMessage}
      />
      {prepared.asksForTip && <TipChoices value={tipPercentage} onChange={setTipPercentage} />}
      {!prepared.asksForTip && tipAmount > 0 && (
        <Text type="Label1MediumBlack" textAlign="center">
          {t('payment.upiPayment.tip.set', { tip: amountWithCurrency(tipAmount, prepared.currency) })}
        </Text>
      )}
      {feeText && (
        <Text type="Label1MediumBlack" textAlign="center">
          {feeText}
        </Text>
      )}
      <SpokenValue>{feeText}</SpokenValue>
      <SourceAccountCard {...source} />
    </StepTemplate>
  );
}

const styles = StyleSheet.create({
  footer: { borderTopLeftRadius: Theme.borderRadius.xl, borderTopRightRadius: Theme.borderRadius.xl },
});
