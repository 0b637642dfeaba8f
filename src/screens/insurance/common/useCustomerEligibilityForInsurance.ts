/*
 * Fetches a customer's eligibility for one insurance product, personal accident by default, and
 * asks the network rather than answering from the Apollo cache.
 */
import { useBancassuranceCustomerEligibilityQuery } from './insurance.generated';
import { InsuranceProduct } from './insuranceConstants';

export function useCustomerEligibilityForInsurance(productId: InsuranceProduct = InsuranceProduct.PERSONAL_ACCIDENT) {
  const { data, error, loading, refetch } = useBancassuranceCustomerEligibilityQuery({
    variables: { input: { productId } },
    fetchPolicy: 'network-only',
  });
  return { data, error, isLoading: loading, refetch };
}
