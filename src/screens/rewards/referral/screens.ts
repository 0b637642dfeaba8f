import { DiscoverMGMDetailScreen } from './page/DiscoverMGMDetailScreen';
import { DiscoverMGMSwitchRewardScreen } from './rewardChoice/DiscoverMGMSwitchRewardScreen';

export const screens = { DiscoverMGMDetailScreen, DiscoverMGMSwitchRewardScreen };
