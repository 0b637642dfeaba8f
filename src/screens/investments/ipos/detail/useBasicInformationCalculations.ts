import '#/domain/investments/texts';
import './texts';
import { Decimal } from 'decimal.js';
import { formatMillions } from '#/components/numbers/largeNumber';
import { amountWithCurrency } from '#/components/numbers/money';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIpoQuantityAndLotsFormatter } from '#/domain/investments/ipos/useIpoQuantityAndLotsFormatter';
import type { IpoItem } from '../ipoStatuses';

export function useBasicInformationCalculations(ipo: IpoItem['ipo']) {
  const t = useTranslation();
  const locale = useLocale();
  const formatQuantity = useIpoQuantityAndLotsFormatter();
  const { minimumNumberOfShares, boardLotSize, maxOfferPrice, currency, globalShares } = ipo;

  return {
    minQuantityValue: formatQuantity({
      numberOfShares: minimumNumberOfShares,
      numberOfLots: Decimal.div(minimumNumberOfShares, boardLotSize).toNumber(),
    }),
    // An application pays the highest price, and gets back what is left over.
    minAmountValue: amountWithCurrency(Decimal.mul(minimumNumberOfShares, maxOfferPrice), currency),
    sharesOfferedFormatted: globalShares
      ? t('investments.ipo.field.sharesOffered.formatter', {
          sharesOfferedInMillions: formatMillions(locale, globalShares),
        })
      : t('investments.unknown'),
  };
}
