/*
 * Opens the screen that matches a deep link's hostname and returns true; for a hostname it does
 * not know, it opens nothing and returns false.
 */
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { InsuranceDeeplinkTypes } from './InsuranceDeeplinkTypes';

export function handleInsuranceEvent({ hostname, open }: FeatureLink): boolean {
  if (hostname === InsuranceDeeplinkTypes.InsuranceHub) open(Routes.InsuranceHub);
  else if (hostname === InsuranceDeeplinkTypes.InsuranceProductDetail) open(Routes.InsuranceProductDetailsScreen);
  else if (hostname === InsuranceDeeplinkTypes.InsuranceTravelProductDetail)
    open(Routes.TravelInsuranceProductDetailStack);
  else return false;
  return true;
}
