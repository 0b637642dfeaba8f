import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { WorkflowRequestStatus } from '#/core/graphql/schema.generated';
import type { RootState } from '#/core/state/types';

/** Whether an account can be opened with a mainland identity card. */
export const isMcvEnabledSelector = (state: RootState): boolean =>
  isGlobalFeatureFlagEnabled(state, 'onboarding_china_id') || state.onboarding.isMcvEnabledViaDeeplink;

/** Nothing uses it yet. */
export const isIdvRetryCreatedSelector = (state: RootState): boolean =>
  state.onboarding.idvRetry?.status === WorkflowRequestStatus.Pending;
