/*
 * Holds how often the customer had logged in before, for each prompt, and whether the pill's
 * animation has been shown. Counts are merged by name, so news of one prompt leaves the others as
 * they were.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { isDefined } from '#/components/strings/isDefined';
import { withPayload } from '#/core/state/actionHelpers';

type MarketingState = {
  /** For each prompt, how many logins were counted before this one. */
  loginCounts: { mgmAnimatedPill: number } & Record<string, number>;
  mgmAnimationShownForThisLogin: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    marketing: MarketingState;
  }
}

/**
 * The 0 stands here before storage has answered, and it is also the count of a first login.
 */
const initialState: MarketingState = { loginCounts: { mgmAnimatedPill: 0 }, mgmAnimationShownForThisLogin: false };

export const setLoginCounts = createAction(
  'MARKETING/SET_LOGIN_COUNTS',
  (counts: Record<string, number | null | undefined>) => withPayload({ counts }),
);
export const setMgmPillAnimationShown = createAction('MARKETING/SET_MGM_PILL_ANIMATION_SHOWN');

export const marketingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLoginCounts, (state, { payload }) => {
      for (const [name, count] of Object.entries(payload.counts)) {
        // A missing count keeps the earlier one. A plain truth test would also drop a real 0.
        if (isDefined(count)) state.loginCounts[name] = count;
      }
    })
    .addCase(setMgmPillAnimationShown, (state) => ({ ...state, mgmAnimationShownForThisLogin: true })),
);
