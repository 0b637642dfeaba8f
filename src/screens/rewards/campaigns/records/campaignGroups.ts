/*
 * Folds campaigns that share a group into one record or list, and orders campaigns by slug. A
 * grouped record has the shape of a single campaign and carries its members in `campaigns`, so
 * lists can treat both alike; `isGroupedCampaign` tells them apart.
 */
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import {
  CampaignEnrolmentStatus,
  type CampaignRecord,
  GROUPED_CAMPAIGN,
} from '#/domain/rewards/campaigns/CampaignRecord';

/** What is read of a group's post. */
export interface CampaignGroupPost {
  readonly slug?: string | null;
  readonly headerTitle?: string | null;
  readonly headerSubtitle?: string | null;
  readonly title?: string | null;
  readonly coverImage?: { readonly url?: string | null } | null;
}

type Campaigns = readonly CampaignRecord[];

export const isGroupedCampaign = ({ category }: CampaignRecord) => category === GROUPED_CAMPAIGN;

/**
 * An empty group falls back to the id, which keeps campaigns without one apart.
 */
export const getGroupOrId = ({ group, id }: CampaignRecord) => group || id;

export const gatherUniqProductCategories = (campaigns: Campaigns) => [
  ...new Set(campaigns.flatMap(({ productCategories }) => productCategories)),
];

/** Those that `slugOrder` names come first, in its order. Nothing uses it yet. */
export function sortCampaignsBySlugOrder(campaigns: Campaigns | null | undefined, slugOrder: readonly string[]) {
  // A slug in the order that no campaign has is passed over; campaigns not named keep their own
  // order at the end.
  if (!campaigns) return [];
  return [
    ...slugOrder.flatMap((slug) => campaigns.find((campaign) => campaign.slug === slug) ?? []),
    ...campaigns.filter(({ slug }) => !slugOrder.includes(slug)),
  ];
}

export function mapGroupedCampaign(post: CampaignGroupPost, campaigns: Campaigns): CampaignRecord {
  // The slug serves as id and group too, so `getGroupOrId` gives the same key for the group's
  // record as for its members when they carry that slug as their group.
  const slug = post.slug ?? '';
  return {
    id: slug,
    slug,
    group: slug,
    title: post.headerTitle ?? '',
    category: GROUPED_CAMPAIGN,
    productCategories: gatherUniqProductCategories(campaigns),
    coverImage: { uri: post.coverImage?.url ?? undefined },
    ctaLabel: post.headerSubtitle ?? undefined,
    enrolmentStatus: CampaignEnrolmentStatus.hide,
    invitationCodesToRegister: [],
    campaigns,
    listScreenTitle: post.title ?? '',
  };
}

/** One list for each group, and one for each campaign that has none. */
export function collectCampaignsWithGroup(campaigns: Campaigns) {
  return {
    list: [...groupBy(campaigns, getGroupOrId).values()],
    groups: [...new Set(campaigns.map(({ group }) => group))].filter(isNonEmptyString),
  };
}

/**
 * A Map keeps the order of insertion: lists come in the order of their first members, and members
 * in the order given.
 */
function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string): Map<string, Item[]> {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const members = groups.get(keyOf(item));
    if (members) members.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}
