/*
 * Makes the texts that describe a fund on its trade screens: its translated name, its share class,
 * and a subtitle that joins the share class with the current price.
 */
import { Journey } from '#/core/log/logTags';
import { formatNAV } from '#/domain/funds/fundFigures';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import type { TradeScreenParams } from '../common/gates/useFundTradeActions';

export function useFundTradeTexts({ productDetails, currentNav }: TradeScreenParams) {
  const translateShareClass = useShareClassTranslation(Journey.MF_PRODUCT_TRADE);
  const { translateFundName } = useFundInfoTranslation({
    fundDetails: productDetails,
    journey: Journey.MF_PRODUCT_TRADE,
  });
  const shareClass = translateShareClass(productDetails.shareClass, productDetails.currency);
  // The separator belongs to the price, so without a current value the subtitle is the share class
  // alone, with no dot left hanging.
  const price = currentNav ? ` · ${formatNAV(currentNav.nav)} ${productDetails.currency}` : '';
  return { fundName: translateFundName(), shareClass, subtitle: `${shareClass}${price}` };
}
