import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

export const MartechRewardHubEventNames = {
  VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE: 'view_campaign_progress_detail_page',
} as const;

const section = {
  key: EventTaggingAttributeName.Section,
  description: 'Ongoing or Completed',
  isRequired: true,
} as const;

const { VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE } = MartechRewardHubEventNames;

export const rewardHubTaggings = {
  [VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE]: {
    ...definePressEvent(VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE, 'The customer looks at their campaigns', [section]),
    trigger: 'The list of campaigns is shown, or its other half',
  },
} as const;
