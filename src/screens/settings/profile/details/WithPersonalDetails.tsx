/*
 * Runs the personal details query and hands the loaded customer to a render function, with
 * `CustomerLoader` covering the loading and error states in between.
 */
import type { ReactNode } from 'react';
import type { PersonalDetailsScreenQuery } from '#/domain/customer/profile/details.generated';
import { usePersonalDetailsScreenQuery } from '#/domain/customer/profile/details.generated';
import { useIsWaitingForCountryNames } from '#/domain/customer/profile/useCountryName';
import { CustomerLoader } from '../staging/CustomerLoader';

export type PersonalDetails = PersonalDetailsScreenQuery['customer'];

/** Read from the bank when it opens. A committed edit then reaches it through the cache. */
export function WithPersonalDetails({ children }: { children: (customer: PersonalDetails) => ReactNode }) {
  const query = usePersonalDetailsScreenQuery({
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  // Waiting for the country names counts as loading, so `children` is not called until both they
  // and the customer are there.
  return (
    <CustomerLoader query={query} isWaiting={useIsWaitingForCountryNames()}>
      {children}
    </CustomerLoader>
  );
}
