/*
 * Queries the promotions open to the signed-in customer for cash loans, and unwraps the list from
 * the response.
 */
import { useTypedSelector } from '#/core/state/hooks';
import { LoanType } from '#/domain/loans/loanTypes';
import { useGetEligiblePromotionsQuery } from './promotions.generated';

export function useGetEligiblePromotions(options: Partial<Parameters<typeof useGetEligiblePromotionsQuery>[0]>) {
  const customerId = useTypedSelector((state) => state.auth.customerId) ?? '';
  const variables = { input: { productTypes: [LoanType.CASH], customerId } };
  // Options are spread last, so variables given by a caller replace these entirely.
  const { data, error, loading } = useGetEligiblePromotionsQuery({ variables, ...options });
  return { data: data?.getEligiblePromotions, error, loading };
}
