/*
 * Gives the title and icon that stand for a product in policy rows and offers.
 */
import '../../common/productTexts';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { InsuranceProduct, toInsuranceProduct } from '#/domain/insurance/insuranceConstants';

const PRODUCTS = {
  PERSONAL_ACCIDENT: { name: 'personalAccident', icon: 'error' },
  TRAVEL: { name: 'travel', icon: 'travel' },
  HOME: { name: 'home', icon: 'Homecontent' },
  LIFE: { name: 'life', icon: 'salary' },
} as const;

export function getPolicyListItemProps(t: TranslationFunction, product: string | null | undefined) {
  // A product that toInsuranceProduct does not recognise, or a missing one, is shown as personal
  // accident, so callers always get a title and an icon.
  const { name, icon } = PRODUCTS[toInsuranceProduct(product) ?? InsuranceProduct.PERSONAL_ACCIDENT];
  return { title: t(`insurance.common.productName.${name}`), icon };
}

/**
 * A hook for components that have no translation function at hand.
 */
export const useGetPolicyListItemProps = (product: string | null | undefined) =>
  getPolicyListItemProps(useTranslation(), product);
