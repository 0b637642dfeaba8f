/*
 * Collects the image URLs for six carousel places from optional texts, where a missing text
 * becomes an empty string before cleanImageUrls gets the list.
 */
import { useOptionalText } from '#/core/texts/optionalText';
import { cleanImageUrls } from '../../common/productPage/cleanImageUrls';

export const HOME_HIGHLIGHTS = 'insurance.home.productHighlightsCarousel.items';

export function useHomeInsuranceProductHighlightItems(): string[] {
  const optionalText = useOptionalText();
  return cleanImageUrls([1, 2, 3, 4, 5, 6].map((place) => optionalText(`${HOME_HIGHLIGHTS}.${place}`) ?? ''));
}
