/*
 * Joins the customer's occupation with the reference data on occupation statuses, to tell a form
 * which further details that status calls for.
 */
import { useGetReferenceDataQuery } from '#/core/referenceData/referenceData.generated';
import { useCustomerOccupationQuery } from './steps.generated';

export function useDisplayOccupationDetails() {
  const customer = useCustomerOccupationQuery();
  const reference = useGetReferenceDataQuery();
  const occupation = customer.data?.customer.occupation;
  // Should an id occur twice, the last entry counts. Without a match, as while either query loads,
  // the three flags below are false.
  const status = reference.data?.referenceData.occupationStatuses.filter(({ id }) => id === occupation?.status).pop();
  return {
    occupation,
    isOccupationSectorRequired: Boolean(status?.occupationSectorRequired),
    isOccupationIncomeRequired: Boolean(status?.avgMonthlyIncomeRequired),
    isCompanyRequired: Boolean(status?.companyRequired),
    isLoading: customer.loading || reference.loading,
    hasError: Boolean(customer.error ?? reference.error),
    // `allSettled` does not reject, so one failed refetch neither stops the other nor goes
    // unhandled.
    refetch: () => void Promise.allSettled([customer.refetch(), reference.refetch()]),
  };
}
