/*
 * Turns a basket template into the name shown to customers, by putting its translated title into
 * the theme label: a title "Robotics" reads "Robotics basket" in English. `useBasketName` wraps
 * the same function for a caller that has one template name and perhaps no source.
 */
import './texts';
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { BasketTemplateIdentifier } from './BasketTemplateIdentifier';
import { ASSET_BASKET_DEFAULT_SOURCE } from './constants';
import { useAssetBasketTemplateTranslations } from './useAssetBasketTemplateTranslations';

export function useBasketDisplayName() {
  const t = useTranslation();
  const translate = useAssetBasketTemplateTranslations();

  return {
    // Accepts a missing template so that callers can pass data that has not loaded yet; they get
    // undefined and choose their own fallback.
    getBasketDisplayName: (template: BasketTemplateIdentifier | null | undefined): string | undefined =>
      template
        ? t('investments.assetBasket.order.basketName.themeLabel', { themeName: translate(template).title })
        : undefined,
  };
}

/**
 * `basketName` stays the raw template name, while `basketDisplayName` is translated and changes
 * with the language, so it does not suit as an identifier.
 */
export function useBasketName({
  templateName,
  source = ASSET_BASKET_DEFAULT_SOURCE,
}: {
  templateName: string;
  source?: InvestmentBasketTemplateSource;
}) {
  const { getBasketDisplayName } = useBasketDisplayName();
  return {
    basketName: templateName,
    basketDisplayName: getBasketDisplayName({ name: templateName, source }) ?? templateName,
    isBasketNameValid: true,
  };
}
