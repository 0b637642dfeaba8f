import type { FeatureLink } from '#/core/links/FeatureLink';
import { DeeplinkTypes } from '#/core/links/linkTypes';
import { Routes } from '#/core/navigation/routes';

export function handleInsuranceEvent({ hostname, open }: FeatureLink): boolean {
  if (hostname === DeeplinkTypes.InsuranceHub) open(Routes.InsuranceHub);
  else if (hostname === DeeplinkTypes.InsuranceProductDetail) open(Routes.InsuranceProductDetailsScreen);
  else if (hostname === DeeplinkTypes.InsuranceTravelProductDetail) open(Routes.TravelInsuranceProductDetailStack);
  else return false;
  return true;
}
