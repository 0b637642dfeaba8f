import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import { CvpProgramDataDocument } from '#/domain/rewards/programme/programme.generated';
import { refetchCVP3RewardInfo, refetchUnlimitedCashbackInfo } from '#/domain/rewards/programme/refetchProgramme';
import {
  JOINED_CAMPAIGNS,
  refetchCumulativeCampaignsProgress,
} from './campaigns/cumulativeSpend/refetchCumulativeCampaignsProgress';

export const rewardEvents: ServerEventHandlers = {
  [Event.UnlimitedCashbackUpdatedEvent]: [refetchUnlimitedCashbackInfo],
  [Event.CvpProgramUpdatedEvent]: [refetchCVP3RewardInfo],
  [Event.CumulativeSpendUpdatedEvent]: [refetchCumulativeCampaignsProgress],
};

/** The cashback figures come back with the balances. What no screen has asked for yet has nothing to catch up on. */
export const catchUpOnRewards = () =>
  Promise.all([
    apolloClient.readQuery({ query: CvpProgramDataDocument }) && refetchCVP3RewardInfo(),
    apolloClient.readQuery(JOINED_CAMPAIGNS) && refetchCumulativeCampaignsProgress(),
  ]);
