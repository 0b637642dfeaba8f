import '#/domain/investments/texts';
import './texts';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';

type PriceRange = { min?: number | null; max?: number | null; currency?: string | null };

/**
 * "10.000 – 12.500 HKD", or one price where there is only one. With `hasPlaceholders` the names in braces stay, for
 * a caller that sets elements in their place.
 */
export function useIpoIssuePriceRangeFormatter(formatPrice: (price: number) => string, hasPlaceholders = false) {
  const t = useTranslation();

  return ({ min, max, currency }: PriceRange): string => {
    const asText = (name: 'min' | 'max', price: number) => (hasPlaceholders ? `{${name}}` : formatPrice(price));
    const label = hasPlaceholders && currency ? '{currency}' : currency;

    if (isDefined(min) && isDefined(max) && min !== max) {
      return t('investments.ipo.field.issuePriceRange.formatter', {
        min: asText('min', min),
        max: asText('max', max),
        currency: label,
      });
    }
    if (!isDefined(min) && !isDefined(max)) return t('investments.unknown');
    const price = isDefined(min) ? asText('min', min) : asText('max', max ?? 0);
    return t('investments.ipo.field.issuePriceRange.single', { price, currency: label });
  };
}
