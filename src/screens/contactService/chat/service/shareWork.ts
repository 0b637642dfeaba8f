import type { AppThunk } from '#/core/state/types';

/**
 * For work that several callers wait for together: it starts when none is under way. The next customer does not wait
 * for what a logout has left behind.
 */
export function shareWork() {
  let underWay: { logoutCount: number; done: Promise<void> } | undefined;

  return (start: (() => Promise<void>) | null): AppThunk<Promise<void>> =>
    async (_dispatch, getState) => {
      const { logoutCount } = getState().auth;
      if (underWay?.logoutCount !== logoutCount) underWay = undefined;
      if (!underWay && start) {
        const work = {
          logoutCount,
          done: start().finally(() => {
            if (underWay === work) underWay = undefined;
          }),
        };
        underWay = work;
      }
      await underWay?.done;
    };
}
