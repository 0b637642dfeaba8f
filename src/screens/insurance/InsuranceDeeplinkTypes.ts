/** The hosts of this feature's links on the app's scheme. */
export const InsuranceDeeplinkTypes = {
  InsuranceHub: 'insurance-hub',
  InsuranceProductDetail: 'insurance-product-detail',
  InsuranceTravelProductDetail: 'insurance-travel-product-detail',
} as const;
