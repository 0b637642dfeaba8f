import { useRegisteredInvitationCodesQuery } from './registration.generated';

/** The codes with which the customer has joined campaigns; nothing before they have arrived. */
export function useRegisteredInvitationMainCode(skip = false) {
  const { data, loading, error, refetch } = useRegisteredInvitationCodesQuery({
    skip,
    fetchPolicy: 'cache-and-network',
  });
  return { enrolledCodes: data?.registeredInvitationCodes, isLoading: loading, error, refetch };
}
