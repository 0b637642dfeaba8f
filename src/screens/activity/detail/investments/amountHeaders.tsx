import '#/domain/activities/detail/texts';
import '#/domain/activities/records/investments/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { addCommas } from '#/components/numbers/decimalText';
import { formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import {
  formatActivitySharesAmountTitle,
  getActivityShareUnit,
} from '#/domain/activities/records/investments/corporateActionLabels';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import { OrderType } from '#/domain/investments/orders/orders';

type SharesProps = { amount?: number | null; shares?: number | null; currency?: string; unit?: string };

/** What a dividend or distribution brought: cash, shares, or both. */
export function AmountAndShares({ amount, shares, currency, unit }: SharesProps) {
  const t = useTranslation();
  const drawShares = (isLarge: boolean) => {
    if (!shares) return null;
    const [positive, negative] = isLarge
      ? (['H1BoldPositive', 'H1BoldBlack'] as const)
      : (['H3BoldPositive', 'H3BoldBlack'] as const);
    return (
      <Text type={shares > 0 ? positive : negative} textAlign="center" hasTabularFigures>
        {shares > 0 ? '+' : ''}
        {formatActivitySharesAmountTitle(shares)}{' '}
        <Text type="H4LightGrey700">
          {unit ?? getActivityShareUnit(t, 'transactions.activityDetail.investmentStockDividend.shareUnit', shares)}
        </Text>
      </Text>
    );
  };
  if (!amount) return drawShares(true);
  return (
    <>
      <Amount amount={amount} currencyLabel={currency} signType="all" showColor fontSize="l" />
      {drawShares(false)}
    </>
  );
}

function TwoLines({ first, price, currency }: { first: string; price: string; currency?: string }) {
  const t = useTranslation();
  const at: ReactNode = t('transactions.activityDetail.investmentStockOrder.amountDescription.at');
  return (
    <View style={styles.lines}>
      <Text type="H2BoldBlack" textAlign="center" hasTabularFigures>
        {first}
      </Text>
      <Text type="H3LightGrey700" textAlign="center">
        {at}
        {/^[\u3400-\u9fff]/.test(price) ? '' : ' '}
        <Text type="H2BoldBlack" hasTabularFigures>
          {price}
        </Text>
        {currency ? ` ${currency}` : ''}
      </Text>
    </View>
  );
}

type SharePriceProps = {
  sharesQuantity: number;
  sharePrice: number;
  currency: string;
  isMarketOrder: boolean;
  stockPriceDecimalPlace: number;
};

export function AmountWithSharePrice(order: SharePriceProps) {
  const { sharesQuantity, sharePrice, currency, isMarketOrder, stockPriceDecimalPlace } = order;
  const t = useTranslation();
  return (
    <TwoLines
      first={t('transactions.activityDetail.investmentStockOrder.amountDescription.sharesPart', {
        sharesQuantity: addCommas(sharesQuantity),
        unit: getShareUnit(t, sharesQuantity),
      })}
      price={
        isMarketOrder
          ? t('investments.order.marketPrice')
          : formatCurrency(sharePrice, currency, undefined, stockPriceDecimalPlace)
      }
      currency={isMarketOrder ? undefined : currency}
    />
  );
}

type DigitalAssetProps = { orderType: OrderType; quantity: number; asset: string; price: number; currency: string };

export function DigitalAssetAmountWithPrice({ orderType, quantity, asset, price, currency }: DigitalAssetProps) {
  const t = useTranslation();
  const isLimit = orderType === OrderType.Limit;
  return (
    <TwoLines
      first={`${addCommas(quantity)} ${asset}`}
      price={
        isLimit
          ? formatCurrency(price, currency, undefined, getNonStockPriceSupportedDecimalPlaces(price))
          : t('investments.order.marketPrice')
      }
      currency={isLimit ? currency : undefined}
    />
  );
}

const styles = StyleSheet.create({ lines: { alignItems: 'center' } });
