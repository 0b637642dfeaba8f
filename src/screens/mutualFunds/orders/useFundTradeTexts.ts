/*
 * Builds the texts that name a fund on its trade screens: translated fund name, translated share
 * class and a subtitle.
 */
import { Journey } from '#/core/log/logTags';
import { useShareClassTranslation } from '#/screens/activity/orders/useShareClassTranslation';
import { formatNAV } from '../common/fundFigures';
import type { TradeScreenParams } from '../common/gates/useFundTradeActions';
import { useFundInfoTranslation } from '../common/useFundInfoTranslation';

export function useFundTradeTexts({ productDetails, currentNav }: TradeScreenParams) {
  const translateShareClass = useShareClassTranslation(Journey.MF_PRODUCT_TRADE);
  const { translateFundName } = useFundInfoTranslation({
    fundDetails: productDetails,
    journey: Journey.MF_PRODUCT_TRADE,
  });
  const shareClass = translateShareClass(productDetails.shareClass, productDetails.currency);
  // With a NAV, the separator, price and currency follow the share class; without one, the
  // subtitle is the share class alone.
  const price = currentNav ? ` · ${formatNAV(currentNav.nav)} ${productDetails.currency}` : '';
  return { fundName: translateFundName(), shareClass, subtitle: `${shareClass}${price}` };
}
