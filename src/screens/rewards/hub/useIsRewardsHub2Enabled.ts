import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import '#/domain/rewards/kivPicks/getIsPCLOEnrolledDuringLogin';

/** The second hub has KivPicks, and its balances in one row. */
export const useIsRewardsHub2Enabled = () => useIsCustomerFeatureFlagEnabled('reward_hub_v2');
