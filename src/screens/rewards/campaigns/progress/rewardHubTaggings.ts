/*
 * Describes two analytics events: opening the rewards hub, and showing one half of the campaign
 * list. Both are keyed by their event names.
 */
import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { ENTRY_POINT, required } from '#/core/analytics/parameters';

/**
 * `as const` keeps the names as literal types, so the computed keys below stay exact.
 */
export const MartechRewardHubEventNames = {
  VIEW_REWARDS_HUB: 'view_rewards_hub',
  VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE: 'view_campaign_progress_detail_page',
} as const;

const section = required(EventTaggingAttributeName.Section, 'Ongoing or Completed');

const { VIEW_REWARDS_HUB, VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE } = MartechRewardHubEventNames;

/**
 * `trigger` follows the spread, and so replaces one that `definePressEvent` might set.
 */
export const rewardHubTaggings = {
  [VIEW_REWARDS_HUB]: {
    ...definePressEvent(VIEW_REWARDS_HUB, 'The customer opens the rewards hub', [ENTRY_POINT]),
    trigger: 'The hub is opened',
  },
  [VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE]: {
    ...definePressEvent(VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE, 'The customer looks at their campaigns', [section]),
    trigger: 'The list of campaigns is shown, or its other half',
  },
} as const;
