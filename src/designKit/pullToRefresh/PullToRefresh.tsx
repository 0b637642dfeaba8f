import { Refreshable } from './Refreshable';
import type { RefreshableProps } from './types';

export type PullToRefreshProps = RefreshableProps & { enabled?: boolean };

/** Screens drive it with `usePullToRefresh`. */
export function PullToRefresh({ enabled = true, ...props }: PullToRefreshProps) {
  return enabled ? <Refreshable {...props} /> : props.children;
}
