/*
 * Wraps the generated customer query, passing on four of its fields, and names the customer type
 * that the confirmation rows take.
 */
import { type CustomerForInsuranceFormQuery, useCustomerForInsuranceFormQuery } from '../accident.generated';

export type InsuredCustomer = CustomerForInsuranceFormQuery['customer'];

export function useCustomerInfoForInsurance(options?: Parameters<typeof useCustomerForInsuranceFormQuery>[0]) {
  const { data, loading, error, refetch } = useCustomerForInsuranceFormQuery(options);
  return { data, loading, error, refetch };
}
