import type { ReactNode } from 'react';
import { Refreshable } from './Refreshable';
import type { RefreshableProps } from './types';

export type PullToRefreshProps = RefreshableProps & {
  enabled?: boolean;
  /** Says that a refresh has failed. */
  errorAlert?: ReactNode;
};

/** Screens hand in what `usePullToRefresh` returns, as a whole. */
export function PullToRefresh({ enabled = true, errorAlert, ...props }: PullToRefreshProps) {
  if (!enabled) return props.children;
  return (
    <>
      <Refreshable {...props} />
      {errorAlert}
    </>
  );
}
