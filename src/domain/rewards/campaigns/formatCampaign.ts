/*
 * Builds one `CampaignRecord` from a featured post and the list of eligible campaigns. The post
 * gives the texts, links and codes, while the eligible list decides the enrolment status and adds
 * the group and dates. A post that is null still yields a full record, with empty texts and the
 * status `hide`, so callers need no null check. No state is kept: the result depends on the
 * arguments alone.
 */
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { BoundedContext, CampaignEnrolment } from '#/core/graphql/schema.generated';
import { CampaignEnrolmentStatus, type CampaignRecord, type EligibleCampaign } from './CampaignRecord';

/**
 * `replace` with a string pattern cuts out the first match only, so 'TOUR_registration' becomes
 * 'TOUR' and a code without the suffix stays as it is.
 */
const REGISTRATION_SUFFIX = '_registration';

/**
 * Partial on purpose of the type: an enrolment value without an entry here gives an undefined
 * status, not `hide`.
 */
const STATUSES: Partial<Record<CampaignEnrolment, CampaignEnrolmentStatus>> = {
  [CampaignEnrolment.Open]: CampaignEnrolmentStatus.canJoin,
  [CampaignEnrolment.Enrolled]: CampaignEnrolmentStatus.joined,
  [CampaignEnrolment.Full]: CampaignEnrolmentStatus.quotaFull,
  [CampaignEnrolment.Closed]: CampaignEnrolmentStatus.hide,
};

/** What is read of a featured post. */
export interface CampaignPost {
  readonly sys?: { readonly id?: string | null } | null;
  readonly slug?: string | null;
  readonly title?: string | null;
  readonly subtitle?: string | null;
  readonly productCategories?: readonly (string | null)[] | null;
  readonly coverImage?: { readonly url?: string | null } | null;
  readonly deeplinkUrl?: string | null;
  readonly postType?: string | null;
  readonly invitationCode?: string | null;
  readonly invitationCodesConfigsCollection?: {
    readonly items: readonly ({ readonly invitationCode?: string | null } | null)[];
  } | null;
  readonly order?: number | null;
}

type Code = string | null | undefined;

/** The content service marks the codes that are registered with a suffix of its own. */
export const stripRegistrationInvitationCode = (code: Code) => code?.replace(REGISTRATION_SUFFIX, '');

/**
 * The order of the checks matters: a code already joined wins even when the post has no slug or
 * its campaign is no longer in the eligible list.
 */
export function formatEnrolmentStatus(
  slug: Code,
  eligibleCampaigns: readonly EligibleCampaign[],
  invitationCode: Code,
  enrolledCodes: readonly string[] = [],
): CampaignEnrolmentStatus | undefined {
  if (invitationCode && enrolledCodes.includes(invitationCode)) return CampaignEnrolmentStatus.joined;
  if (!slug) return CampaignEnrolmentStatus.hide;
  // Takes the first campaign in list order whose id equals the slug or the code. The guard on
  // `invitationCode` keeps an empty code from matching.
  const campaign = eligibleCampaigns.find(
    ({ campaignId }) => campaignId === slug || (invitationCode && campaignId === invitationCode),
  );
  // When no campaign was found the left side is undefined, so this line hides that case too.
  if (campaign?.boundedContext !== BoundedContext.Marketing) return CampaignEnrolmentStatus.hide;
  return STATUSES[campaign.enrolmentStatus];
}

export function formatCampaign(
  post: CampaignPost | null | undefined,
  eligibleCampaigns: readonly EligibleCampaign[],
  enrolledCodes?: readonly string[],
): CampaignRecord {
  const { slug, invitationCode, subtitle } = post ?? {};
  // Matched by slug alone. A campaign found only by its invitation code gets a status, but its
  // group stays empty and its dates undefined.
  const eligible = eligibleCampaigns.find(({ campaignId }) => campaignId === slug);
  const codes = post?.invitationCodesConfigsCollection?.items ?? [];

  return {
    id: post?.sys?.id ?? '',
    slug: slug ?? '',
    title: post?.title ?? '',
    subTitle: subtitle ?? '',
    category: '',
    productCategories: (post?.productCategories ?? []).filter((category) => isNonEmptyString(category)),
    coverImage: { uri: post?.coverImage?.url ?? '' },
    ctaLabel: subtitle ?? '',
    deepLinkUrl: post?.deeplinkUrl ?? '',
    postType: post?.postType ?? '',
    enrolmentStatus: formatEnrolmentStatus(slug, eligibleCampaigns, invitationCode, enrolledCodes),
    invitationCode: invitationCode ?? undefined,
    invitationCodesToRegister: codes.flatMap((config) => stripRegistrationInvitationCode(config?.invitationCode) || []),
    group: eligible?.group ?? '',
    order: post?.order ?? undefined,
    enrolmentStartDate: eligible?.enrolmentStartDate,
    enrolmentEndDate: eligible?.enrolmentEndDate,
  };
}
