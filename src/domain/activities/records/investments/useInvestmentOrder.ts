import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { isVASymbol } from '#/domain/investments/virtualAssets/symbols';
import { useBaseAsset } from '#/domain/investments/virtualAssets/useDigitalAssets';
import type { InvestmentOrderRecordFragment } from '../investments.generated';
import { hasTraded } from './orderLabels';

export type InvestmentOrder = InvestmentOrderRecordFragment['investmentOrder'];

/** What rows and pages of an order show, for stocks and virtual assets alike. */
export function useInvestmentOrder(order: InvestmentOrder) {
  const locale = useLocale();
  const baseAssetOf = useBaseAsset();
  const { ric, status, instrument, averagePrice, priceLimit, exchangeSharePrice } = order;
  const isVirtualAsset = isVASymbol(ric);
  const paidPrice = hasTraded(status, order.executedQuantity) ? averagePrice : undefined;
  const price = paidPrice ?? priceLimit?.amount ?? averagePrice ?? exchangeSharePrice;

  return {
    asset: isVirtualAsset ? baseAssetOf(ric) : undefined,
    name: getLocalized(locale, { english: instrument.stockNameEn, chinese: instrument.stockNameZhHk }),
    /** What was paid, or would be. */
    price,
    priceDecimalPlaces: getInvestmentPriceSupportedDecimalPlaces(
      mapRicToExchangeCountryCode(ric),
      price,
      !isVirtualAsset,
    ),
  };
}
