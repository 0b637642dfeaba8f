/*
 * Picks the pill for a campaign from two tables, one by progress and one by enrolment, and
 * translates its text. Progress is looked up first, and enrolment fills in where it yields
 * nothing. The tables hold text keys; translated words enter in the last step.
 */
import '#/domain/rewards/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { CampaignEnrolmentStatus, type CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { ProgressStatus } from '#/domain/rewards/campaigns/ProgressDataType';
import './texts';

const ICON_SIZE = 16;

export interface StatusPillConfig {
  readonly type: 'PROGRESS' | 'POSITIVE' | 'FAILED' | 'BLACK' | 'SUPPORTING_BACKGROUND';
  readonly text: string;
  readonly prefixiIconProps?: { name: KivIconName; size: typeof ICON_SIZE };
}

const icon = (name: KivIconName) => ({ prefixiIconProps: { name, size: ICON_SIZE } }) as const;

const JOINED = { type: 'PROGRESS', text: 'discover.rewards.campaigns.enrolment.joined', ...icon('tick') } as const;

/**
 * An undefined entry does not hide the pill; it passes the decision on to the enrolment table.
 */
const BY_PROGRESS = {
  [ProgressStatus.Active]: JOINED,
  [ProgressStatus.Completed]: { type: 'POSITIVE', text: 'discover.rewards.campaigns.enrolment.completed' },
  [ProgressStatus.Failed]: { type: 'FAILED', text: 'discover.rewards.campaigns.enrolment.failed' },
  [ProgressStatus.Enrolled]: undefined,
  [ProgressStatus.Rolling]: undefined,
  [ProgressStatus.Rewarded]: undefined,
  [ProgressStatus.Expired]: undefined,
} as const;

/**
 * `hide` is the last word: with no pill from progress either, the hook returns undefined.
 */
const BY_ENROLMENT = {
  [CampaignEnrolmentStatus.canJoin]: { type: 'BLACK', text: 'discover.rewards.campaigns.enrolment.join' },
  [CampaignEnrolmentStatus.joined]: JOINED,
  [CampaignEnrolmentStatus.quotaFull]: {
    type: 'SUPPORTING_BACKGROUND',
    text: 'discover.rewards.campaigns.enrolment.noQuota',
    ...icon('moreInfo'),
  },
  [CampaignEnrolmentStatus.hide]: undefined,
} as const;

/** How far the customer is says more than whether they have joined. */
export function useCampaignStatusPillConfig(
  { enrolmentStatus }: Pick<CampaignRecord, 'enrolmentStatus'>,
  progressStatus?: ProgressStatus,
): StatusPillConfig | undefined {
  const t = useTranslation();
  // Completed progress with `canJoin` gives the POSITIVE pill, as progress comes first. Rolling
  // with `joined` finds undefined in the first table and ends at `JOINED`.
  const pill =
    (progressStatus && BY_PROGRESS[progressStatus]) ?? (enrolmentStatus && BY_ENROLMENT[enrolmentStatus]) ?? undefined;
  // The spread copies the shared constant, so the key in the table survives and a later render can
  // translate it again.
  return pill && { ...pill, text: t(pill.text) };
}
