/*
 * Defines the two analytics events of the grouped campaigns screen, one for the view and one for a
 * press on a campaign. The screen passes them to Tagger.track with the values they require: id for
 * the view, slug for the press.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { required } from '#/core/analytics/parameters';
import { config } from '#/core/config/config';

const { groupedCampaignScreenView, groupedCampaignClickPost } = config.adjust.events;

/**
 * The satisfies check tests each entry against EventDefinition, while as const keeps the literal
 * names in the type.
 */
export const GroupedCampaignsTagging = {
  grouped_campaigns_screen: {
    eventName: 'martech_grouped_featured_post_screen_view',
    trigger: 'View Grouped Campaigns Screen',
    description: 'Triggered when the user views the Grouped Campaigns Screen',
    adjust: { eventToken: groupedCampaignScreenView, parameters: [required('id', 'group')] },
  },
  grouped_campaigns_click_post: {
    eventName: 'martech_groupedFeaturedPost_clickPost_event',
    trigger: 'Click Featured Post in Group Campaigns Screen',
    description: 'Triggered when the user click post in Grouped Campaigns Screen',
    adjust: { eventToken: groupedCampaignClickPost, parameters: [required('slug', 'slug id')] },
  },
} as const satisfies Record<string, EventDefinition>;
