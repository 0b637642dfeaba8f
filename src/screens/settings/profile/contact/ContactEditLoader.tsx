import type { ReactNode } from 'react';
import type { RouteName } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import {
  useClearCustomerErrorMessage,
  useClearCustomerStagingState,
  useSetInitialRouteStagingProfile,
} from '../staging/hooks';

/** What is on record decides whether it may be sent again, so it is read afresh. A retry shows as loading. */
export const FRESH_READ = { fetchPolicy: 'no-cache', notifyOnNetworkStatusChange: true } as const;

type Props<Customer> = {
  entryRoute: RouteName | undefined;
  query: { data?: { customer: Customer }; error?: unknown; loading: boolean; refetch: () => Promise<unknown> };
  children: (customer: Customer) => ReactNode;
};

/** Starts a fresh edit, and shows its form once the customer's record is there. */
export function ContactEditLoader<Customer>({ entryRoute, query, children }: Props<Customer>) {
  useClearCustomerStagingState();
  useClearCustomerErrorMessage();
  useSetInitialRouteStagingProfile(entryRoute);

  if (query.loading) return <FullscreenLoadingWheel withNavbar />;
  if (query.error || !query.data) return <FullscreenError withNavbar refetch={() => query.refetch()} />;
  return children(query.data.customer);
}
