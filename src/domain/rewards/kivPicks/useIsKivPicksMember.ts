import { useTypedSelector } from '#/core/state/hooks';
import '#/domain/customer/customerSlice';
import { useGetPcloEnrollmentStatusDuringLoginQuery } from './kivPicks.generated';

/**
 * Null while the login asks. When that gets no answer it takes nobody for a member, so whoever is none by its word is
 * asked about again. As a rule the answer is known already.
 */
export function useIsKivPicksMember(): boolean | null {
  const isEnrolled = useTypedSelector(({ customer }) => customer.isPCLOEnrolled);
  const { data } = useGetPcloEnrollmentStatusDuringLoginQuery({ skip: isEnrolled !== false });
  return isEnrolled === false ? (data?.customer.isPCLOEnrolled ?? false) : isEnrolled;
}
