import type { ReactNode } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';

/** What is on record decides what is sent, so it is read afresh. A retry shows as loading. */
export const FRESH_READ = { fetchPolicy: 'no-cache', notifyOnNetworkStatusChange: true } as const;

export type CustomerLoaderProps<Customer> = {
  query: { data?: { customer: Customer }; error?: unknown; loading: boolean; refetch: () => Promise<unknown> };
  /** For what else the page shows from its start. */
  isWaiting?: boolean;
  children: (customer: Customer) => ReactNode;
};

export function CustomerLoader<Customer>({ query, isWaiting, children }: CustomerLoaderProps<Customer>) {
  if (query.loading || isWaiting) return <FullscreenLoadingWheel withNavbar />;
  if (query.error || !query.data) return <FullscreenError withNavbar refetch={() => query.refetch()} />;
  return children(query.data.customer);
}
