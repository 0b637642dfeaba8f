import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';

function routeOf(productId: string) {
  if (productId === InsuranceProduct.TRAVEL) return Routes.TravelInsurancePolicyDetailsScreen;
  return productId === InsuranceProduct.HOME
    ? Routes.HomeInsurancePolicyDetailsScreen
    : Routes.InsurancePolicyDetailsScreen;
}

export const navigateToPolicyDetails = ({ policyId, productId }: { policyId: string; productId: string }) =>
  NavigationService.navigateWithParams(routeOf(productId), { policyId });
