import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { Event } from '#/core/graphql/schema.generated';
import { refetchCumulativeCampaignsProgress } from './campaigns/cumulativeSpend/refetchCumulativeCampaignsProgress';
import { refetchCVP3RewardInfo, refetchUnlimitedCashbackInfo } from './programme/refetchProgramme';

export const rewardEvents: ServerEventHandlers = {
  [Event.UnlimitedCashbackUpdatedEvent]: [refetchUnlimitedCashbackInfo],
  [Event.CvpProgramUpdatedEvent]: [refetchCVP3RewardInfo],
  [Event.CumulativeSpendUpdatedEvent]: [refetchCumulativeCampaignsProgress],
};
