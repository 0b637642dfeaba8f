import type { BoundedContext, CampaignEnrolment } from '#/core/graphql/schema.generated';

/** What a campaign's card offers the customer. */
export const CampaignEnrolmentStatus = {
  hide: 'hide',
  canJoin: 'join',
  joined: 'joined',
  quotaFull: 'noQuota',
} as const;
export type CampaignEnrolmentStatus = (typeof CampaignEnrolmentStatus)[keyof typeof CampaignEnrolmentStatus];

/** The `category` of a record that stands for a group of campaigns. */
export const GROUPED_CAMPAIGN = 'GROUPED_CAMPAIGN_KEY';

/** The kinds of post that the content service keeps, as it names them. */
export const PostType = {
  General: 'General',
  Personalised: 'Personalised',
  Featured: 'Featured',
  Zephyr: 'Zephyr',
  ZephyrGeneral: 'Zephyr General',
  Lumen: 'Lumen',
} as const;
export type PostType = (typeof PostType)[keyof typeof PostType];

export interface EligibleCampaign {
  /** The slug of the campaign's post, or its invitation code. */
  readonly campaignId: string;
  /** The slug of the group's post. */
  readonly group?: string;
  readonly boundedContext: BoundedContext;
  readonly enrolmentStatus: CampaignEnrolment;
  readonly enrolmentStartDate?: string;
  readonly enrolmentEndDate?: string;
}

/** What one card shows: a campaign, or a group of them. */
export interface CampaignRecord {
  readonly id: string;
  readonly slug: string;
  readonly title: string;
  readonly subTitle?: string;
  readonly category: string;
  readonly productCategories: readonly string[];
  readonly coverImage: { readonly uri?: string };
  readonly ctaLabel?: string;
  readonly deepLinkUrl?: string;
  readonly postType?: string;
  /** None for a status of the bank that the app does not know. */
  readonly enrolmentStatus?: CampaignEnrolmentStatus;
  readonly invitationCode?: string;
  readonly invitationCodesToRegister: readonly string[];
  readonly group: string;
  readonly order?: number;
  readonly enrolmentStartDate?: string;
  readonly enrolmentEndDate?: string;
  /** The members of a group. */
  readonly campaigns?: readonly CampaignRecord[];
  readonly listScreenTitle?: string;
}
