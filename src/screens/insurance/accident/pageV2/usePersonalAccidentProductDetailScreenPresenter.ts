/*
 * Gathers the content of the product detail screen: the chosen plan, the overview items and the
 * highlight images. The side-effect import runs the text definitions that the translated keys come
 * from.
 */
import '../texts';
import { useState } from 'react';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import { cleanImageUrls } from '../../common/productPage/cleanImageUrls';
import type { OverviewItem } from '../../common/productPage/LifeInsuranceProductOverviewModule';

/**
 * Each number ends two text keys and an image name: 2 gives `line1.2`, `line2.2` and
 * `paProductHighlights2`. A further item needs all three.
 */
const OVERVIEW_ITEMS = [1, 2, 3, 4] as const;
const HIGHLIGHTS = [1, 2, 3, 4, 5, 6];

export const ACCIDENT_HIGHLIGHTS = 'insurance.personalAccident.productHighlightsCarousel.items';

export function usePersonalAccidentProductHighlightItems(): string[] {
  const optionalText = useOptionalText();
  return cleanImageUrls(HIGHLIGHTS.map((place) => optionalText(`${ACCIDENT_HIGHLIGHTS}.${place}`)));
}

export function usePersonalAccidentProductDetailScreenPresenter() {
  const t = useTranslation();
  // Undefined until the customer picks a plan; the plan carousel then opens on B2 without
  // selecting it.
  const [selectedPlanId, setSelectedPlanId] = useState<Plan>();

  return {
    selectedPlanId,
    setSelectedPlanId,
    overviewModuleTitle: t('insurance.personalAccident.productDetail.overview.title'),
    overviewModuleItems: OVERVIEW_ITEMS.map(
      (place): OverviewItem => ({
        image: `paProductHighlights${place}`,
        line1Text: t(`insurance.personalAccident.overviewListItem.line1.${place}`),
        line2Text: t(`insurance.personalAccident.overviewListItem.line2.${place}`),
      }),
    ),
    productHighlightItems: usePersonalAccidentProductHighlightItems(),
  };
}
