/** What is known of a post before it has loaded. One of the first five finds it. */
export interface FeaturedPostMetadata {
  slug?: string;
  /** The entry's id. */
  entryId?: string;
  /** A campaign's parent code or invitation code. */
  campaignId?: string;
  websiteSlug?: string;
  scratchCardCampaignId?: string;
  title?: string;
  backgroundImage?: { uri?: string };
}
