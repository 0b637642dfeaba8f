import type { Banner, Wording } from '../DomainContent.ts';

/** Days from the one on which the bank was set up: 0 is that day, and negative ones lie before it. */
export type Days = { readonly from?: number; readonly until?: number };

/** What has both ends comes round (`seasonAt`), after as many days of rest. */
export type Season = Days & { readonly rest?: number };

type VersionBounds = Partial<
  Record<'iOsMinimumVersion' | 'iOsMaximumVersion' | 'androidMinimumVersion' | 'androidMaximumVersion', string>
>;

/** A path on the bank's own address, such as `artwork('travel', 'blue')` gives. */
type Picture = `/${string}`;

export interface OfferCard {
  readonly id: string;
  readonly title: Wording;
  readonly description?: Wording;
  readonly condition?: Wording;
  readonly iconName?: string;
  /** A gradient of the app. */
  readonly iconGradient?: string;
  readonly runs?: Season;
  readonly referralCode?: string;
  readonly ctaText?: Wording;
  readonly ctaUrl?: string;
}

export interface Timeline {
  readonly slug?: string;
  readonly title?: Wording;
  readonly titleGradient?: string;
  readonly orderedList?: boolean;
  readonly items: readonly {
    readonly title: Wording;
    /** Markdown. */
    readonly content?: Wording;
    readonly iconName?: string;
    readonly iconGradient?: string;
    /** All of them, if left out. */
    readonly envs?: readonly string[];
    /** Of a referral's step: what its hint explains. */
    readonly type?: 'SPENDING' | 'NEW_FUND';
  }[];
}

interface RewardOption {
  /** The campaign that the customer joins with it. */
  readonly invitationCode?: string;
  /** The campaign's days: the post offers it on no others. */
  readonly runs?: Season;
  readonly title: Wording;
  readonly description?: Wording;
  readonly picture?: Picture;
}

export type TermsSection = { readonly title: Wording; readonly content: Wording };

/** Where the app lists a post. One without a place is found by its slug alone. */
export type PostLocation =
  'discover' | 'insurance hub' | 'bank offers' | 'kiv picks' | 'zephyr hub' | 'kiv+ hub' | 'lumen hub';

export interface Post {
  readonly slug: string;
  /** The entry's id: the slug, if left out. */
  readonly id?: string;
  readonly tag?: Wording;
  readonly title: Wording;
  readonly subtitle?: Wording;
  /** Markdown. */
  readonly body?: Wording;
  readonly cover: Picture;
  readonly merchantLogo?: Picture;
  readonly ctaText?: Wording;
  /** A link of the app, with or without its scheme, or a web address. */
  readonly ctaUrl?: string;
  readonly theme?: 'kiv_plus';
  readonly locations?: readonly PostLocation[];
  /** The place among the fixed posts. */
  readonly order?: number;
  readonly isShuffled?: boolean;
  readonly versions?: VersionBounds;
  readonly deeplinkUrl?: string;
  readonly postType?: 'General' | 'Personalised' | 'Featured' | 'Zephyr' | 'Zephyr General' | 'Lumen';
  readonly productCategories?: readonly string[];
  readonly invitationCode?: string;
  readonly scratchCardCampaignId?: string;
  /** The post's address on the web site. */
  readonly websiteSlug?: string;
  /** The days of the promotion, which the post shows. */
  readonly promotion?: Season;
  /** The days on which the post can be seen. */
  readonly published?: Season;
  /** May hold `{referralCode}`. */
  readonly shareText?: Wording;
  readonly sharePosition?: 'TOP' | 'BOTH';
  readonly rewardOptions?: readonly RewardOption[];
  readonly offers?: readonly OfferCard[];
  readonly timelines?: readonly Timeline[];
  /** Slugs of highlights. */
  readonly highlights?: readonly string[];
  /** Texts by slug, for pages that have a place for each. `{origin}` becomes the bank's address. */
  readonly sections?: Readonly<Record<string, Wording>>;
  readonly terms?: readonly TermsSection[];
  readonly isFor?: Banner['isFor'];
}

export interface PostGroup {
  readonly slug: string;
  /** The title of the list that the group opens, where it has one. */
  readonly title?: Wording;
  readonly headerTitle: Wording;
  readonly headerSubtitle?: Wording;
  readonly cover?: Picture;
  readonly versions?: VersionBounds;
  readonly published?: Season;
  /** The Discover home leaves out a group without sections: it only names its campaigns elsewhere. */
  readonly sections?: readonly {
    readonly id: string;
    readonly title: Wording;
    readonly description?: Wording;
    /** Slugs. */
    readonly posts: readonly string[];
    /** Ids of merchants, which follow the posts. */
    readonly merchants?: readonly string[];
  }[];
}

declare module '../DomainContent.ts' {
  interface DomainContent {
    readonly posts?: readonly Post[];
    readonly postGroups?: readonly PostGroup[];
  }
}
