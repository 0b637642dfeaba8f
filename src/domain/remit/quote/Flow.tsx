import './texts';
import '../texts';
import '#/domain/fx/flow/texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency, SIGNIFICANT_FIGURES } from '#/components/numbers/money';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useFont } from '#/designKit/typography/useFont';
import { getRateSymbol } from '#/domain/fx/flow/RateRows';
import type { RemitQuote } from '../remitSlice';
import { useFeeInfo } from './fees';
import { InfoRow, VerticalLineRow } from './InfoRow';

export function describeRate({
  rate,
  sourceCurrency,
  targetCurrency,
}: Pick<RemitQuote, 'rate' | 'sourceCurrency' | 'targetCurrency'>) {
  const [one, other, figure] =
    rate < 1
      ? [sourceCurrency, targetCurrency, Decimal.div(1, rate)]
      : [targetCurrency, sourceCurrency, new Decimal(rate)];
  return `1 ${one} = ${figure.toSignificantDigits(SIGNIFICANT_FIGURES).toFixed()} ${other}`;
}

const MEMBERS_DISCOUNTS = { originalFeeAmount: 10_000, promotionalFeePercentage: 50, hasKivPlusFeeDiscount: true };

type Props = {
  quote?: RemitQuote;
  /** Another quote can take its place. The room for discounts stays, so that nothing below moves when one comes. */
  isLive?: boolean;
  onPressFees?: () => void;
};

/** The fees and the rate of a quote, with its discounts. */
export function Flow({ quote, isLive, onPressFees }: Props) {
  const t = useTranslation();
  const { lineHeight } = useFont('Label2LightGrey700');
  const lastDiscounts = useComponentLayout();
  const room = Math.max(lineHeight + Spacings.S, lastDiscounts.height);
  const fees = useFeeInfo(quote);
  // A member's discounts may take two lines. Their room is measured before the first quote comes.
  const hasKivPlus = useTypedSelector(({ kivPlus }) => kivPlus.hasKivPlus);
  const isMeasuring = isLive && !quote && hasKivPlus && lastDiscounts.height === 0;
  const { originalFeeAmount, promotionalFeePercentage, hasKivPlusFeeDiscount } = isMeasuring ? MEMBERS_DISCOUNTS : fees;
  const paid = (amount: Decimal.Value) => amountWithCurrency(new Decimal(amount).toNumber(), quote?.sourceCurrency);

  const discounts = originalFeeAmount !== undefined && (
    <View
      style={[styles.discounts, isMeasuring && styles.measured]}
      aria-hidden={isMeasuring}
      onLayout={lastDiscounts.onLayout}
    >
      <Text type="Label2LightGrey700" textDecorationLine="line-through" aria-hidden>
        {paid(originalFeeAmount)}
      </Text>
      {promotionalFeePercentage !== undefined && (
        <Pill type={PillType.POSITIVE} text={t('remit.fee.promotion', { percent: String(promotionalFeePercentage) })} />
      )}
      {hasKivPlusFeeDiscount && <Pill type={PillType.BLACK} text={t('remit.fee.kivPlus')} />}
    </View>
  );

  return (
    <View>
      <InfoRow
        asciiSymbol="−"
        label={t('remit.field.fees')}
        content={paid(fees.feeAmount)}
        isLoading={!quote}
        onPressInfo={quote && onPressFees}
      />
      <VerticalLineRow height={isLive ? room : Spacings.S} right={discounts} />
      <InfoRow
        asciiSymbol="="
        label={t('remit.field.converted')}
        content={quote && paid(Decimal.max(Decimal.sub(quote.sourceAmount, fees.feeAmount), 0))}
        isLoading={!quote}
      />
      <VerticalLineRow height={Spacings.S} />
      <InfoRow
        asciiSymbol={getRateSymbol(quote?.rate)}
        label={t('payment.fx.info.rate.short')}
        content={quote && describeRate(quote)}
        isLoading={!quote}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  discounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacings.XS,
    paddingBottom: Spacings.S,
  },
  measured: { opacity: 0 },
});
