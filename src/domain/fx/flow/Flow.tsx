import './texts';
import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { FxPricingMode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ExchangeAmounts } from '../calculator/ExchangeAmounts';
import { Exact } from '../calculator/ExchangeAmounts';
import { getMarkupInfo } from '../calculator/priceInfo';
import type { Quote } from '../order/useRequestFx';
import { RateDetailsDrawer } from './RateDetailsDrawer';
import { Figure, getRateSymbol, RateRows } from './RateRows';
import { InfoRow, Skeleton, VerticalLineRow } from './rows';

const DISCOUNT_FEE_HEIGHT = 28;

type Props = {
  sellCurrency: string;
  buyCurrency: string;
  pricingMode: FxPricingMode;
  quote: Quote | undefined;
  inputData: ExchangeAmounts;
};

/** The steps from what is sold to what is bought. */
export function Flow({ sellCurrency, buyCurrency, pricingMode, quote, inputData }: Props) {
  const t = useTranslation();
  const details = useIsVisible();
  const pair = { sellCurrency, buyCurrency };
  const markupInfo = getMarkupInfo(quote);
  const originalRate =
    markupInfo.hasMarkupDiscount && quote?.baseRate
      ? Exact.add(1, markupInfo.baseMarkup ?? 0)
          .times(quote.baseRate)
          .toNumber()
      : undefined;

  return (
    <View>
      <FeeRows currency={sellCurrency} quote={quote} inputData={inputData} hasFee={pricingMode === FxPricingMode.Fee} />
      <VerticalLineRow height={Spacings.S} hasVerticalMargin={false} />
      <RateRows
        {...pair}
        title={t('payment.fx.info.rate.short')}
        asciiSymbol={getRateSymbol(quote?.rate)}
        rate={quote?.rate}
        originalRate={originalRate}
        showRateDetails={details.show}
      />
      {quote && (
        <RateDetailsDrawer
          {...pair}
          isVisible={details.isVisible}
          hide={details.hide}
          rate={quote.rate}
          validFrom={quote.validFrom}
          rateProvider="kiv"
          drawerSource="exchange"
        />
      )}
    </View>
  );
}

export function FeeRows({
  currency,
  quote,
  inputData,
  hasFee,
}: Pick<Props, 'quote' | 'inputData'> & { currency: string; hasFee: boolean }) {
  const t = useTranslation();
  const { feeAmount, originalFeeAmount = 0 } = inputData;
  const label =
    hasFee && quote ? t('payment.fx.info.feeAt', { rate: floatToPercent(quote.fee) }) : t('payment.fx.info.fee');
  const charged = quote ? (
    <View style={styles.fee}>
      <Figure figure={formatCurrency(feeAmount, currency)} currency={currency} />
      {originalFeeAmount > feeAmount && (
        <Figure
          figure={formatCurrency(originalFeeAmount, currency)}
          currency={currency}
          textDecorationLine="line-through"
        />
      )}
    </View>
  ) : (
    <View style={styles.fee}>
      <Skeleton width="half" />
    </View>
  );

  return (
    <InfoRow
      asciiSymbol="−"
      left={
        <Text type="Label2LightGrey700" textAlign="right">
          {label}
        </Text>
      }
      right={hasFee ? charged : <Text type="Label1BoldBlack">{t('payment.fx.info.noFee')}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  fee: {
    minHeight: DISCOUNT_FEE_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: Spacings.S,
  },
});
