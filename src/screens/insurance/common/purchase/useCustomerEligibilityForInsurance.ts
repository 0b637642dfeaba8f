import { useBancassuranceCustomerEligibilityQuery } from '#/domain/insurance/insurance.generated';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';

export function useCustomerEligibilityForInsurance(productId: InsuranceProduct = InsuranceProduct.PERSONAL_ACCIDENT) {
  const { data, error, loading, refetch } = useBancassuranceCustomerEligibilityQuery({
    variables: { input: { productId } },
    fetchPolicy: 'network-only',
  });
  return { data, error, isLoading: loading, refetch };
}
