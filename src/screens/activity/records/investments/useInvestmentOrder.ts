/*
 * Turns an investment order into the values its views show: name, price, decimal places and, for
 * virtual assets, the asset's symbol. The symbol code in ric decides which kind of order it is,
 * and the status decides which price is used.
 */
import { ActivityInvestmentOrderStatus } from '#/core/graphql/schema.generated';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { mapRicToExchangeCountryCode } from '#/screens/investments/common/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/screens/investments/common/priceDecimalPlaces';
import { isVASymbol } from '#/screens/investments/common/virtualAssets';
import { useSymbolInfo } from '#/screens/investments/virtualAssets/data/useDigitalAssets';
import type { InvestmentOrderRecordFragment } from '../investments.generated';

export type InvestmentOrder = InvestmentOrderRecordFragment['investmentOrder'];

/** What rows and pages of an order show, for stocks and virtual assets alike. */
export function useInvestmentOrder(order: InvestmentOrder) {
  const locale = useLocale();
  const findSymbol = useSymbolInfo();
  const { ric, status, instrument, averagePrice, priceLimit, exchangeSharePrice } = order;
  const isVirtualAsset = isVASymbol(ric);
  const paidPrice = status === ActivityInvestmentOrderStatus.Filled ? averagePrice : undefined;
  // A filled order averaging 10.2 with a limit of 10.5 gives 10.2; the same order unfilled gives
  // 10.5. The ?? steps skip null and undefined but keep a price of 0.
  const price = paidPrice ?? priceLimit?.amount ?? averagePrice ?? exchangeSharePrice;

  // The decimal places are worked out from the same price that is returned, so change the two
  // together.
  return {
    isVirtualAsset,
    asset: isVirtualAsset ? (findSymbol(ric)?.baseAsset ?? instrument.ticker) : undefined,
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
