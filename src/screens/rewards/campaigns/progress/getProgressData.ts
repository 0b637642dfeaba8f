/*
 * Turns the record of a joined code, with the content entry written for it, into the item that a
 * card draws. `getProgressData` starts from the fields that all items share, then picks the shape
 * by display type and by whether the code has ended; texts and amounts are read from the record
 * through paths in the entry. `getParallelCodeSummaryProgress` goes before it: it folds several
 * records into one that can take the same path.
 */
import { Decimal } from 'decimal.js';
import { toDecimal } from '#/components/numbers/decimalText';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { InvitationRewardType, InvitationStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { hasEnded } from '#/domain/rewards/campaigns/getDaysCount';
import {
  type ProgressDataType,
  ProgressDataTypeType,
  type ProgressItemBase,
  ProgressStatus,
  staticText,
} from '#/domain/rewards/campaigns/ProgressDataType';
import type { CustomerInvitation, ProgressContentEntry } from './CustomerInvitation';
import { formatStringWithObject, readPath } from './formatStringWithObject';

const LOG_TAG = { squad: Squad.MARKETING_TECH, journey: Journey.REWARDS_HUB_PROGRESS };

/** By the names that editors choose from. */
const DISPLAY_TYPES = new Map<string, ProgressDataTypeType>([
  ['Text', ProgressDataTypeType.TextOnly],
  ['Progress bar', ProgressDataTypeType.Bar],
  ['Key value bar', ProgressDataTypeType.KeyValueBar],
  ['Stamp card', ProgressDataTypeType.Stamp],
]);

const isCompleted = ({ invitationStatus }: CustomerInvitation) =>
  invitationStatus === InvitationStatus.Achieved || invitationStatus === InvitationStatus.Rewarded;

/**
 * Completion is tested first, so a code achieved in time stays Completed after its end date. A
 * code whose end date has passed counts as Failed even if its own status does not say so.
 */
export function getStatus(record: CustomerInvitation, now = Date.now()): ProgressStatus {
  if (record.achievedOn || isCompleted(record)) return ProgressStatus.Completed;
  const hasFailed = record.invitationStatus === InvitationStatus.Failed || hasEnded(record.challengeEndDate, now);
  return hasFailed ? ProgressStatus.Failed : ProgressStatus.Active;
}

function openCampaign(campaignId: string) {
  NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
    featuredPostMetadata: { slug: '', campaignId },
    source: 'Rewards hub - Enrolled progress',
  });
}

function getBaseProgressData(entry: ProgressContentEntry, record: CustomerInvitation, now: number): ProgressItemBase {
  // A code with a parent opens the parent's campaign. With neither code there is no press handler.
  const campaignId = record.parentCode || record.invitationCode;
  return {
    thumbnail: { uri: entry.thumbnail?.url || entry.thumbnailUri || '' },
    title: staticText(formatStringWithObject(entry.title, record)),
    status: getStatus(record, now),
    onPress: campaignId ? () => openCampaign(campaignId) : undefined,
    startDay: record.challengeStartDate ?? undefined,
    periodEndDate: record.challengeEndDate ?? undefined,
    showDaysLeft: true,
    campaignId: entry.invitationCode ?? '',
  };
}

/**
 * Without a title the running one stays; an undefined subtitle means that there is none.
 */
type Ending = { title?: string | null; subtitle?: string };

/** A code that is over has texts of its own and counts no more days. */
function getEndedProgressData(base: ProgressItemBase, { title, subtitle }: Ending, record: CustomerInvitation) {
  const format = (text: string) => staticText(formatStringWithObject(text, record));
  return {
    ...base,
    type: ProgressDataTypeType.TextOnly,
    title: isNonEmptyString(title) ? format(title) : base.title,
    subtitle: subtitle === undefined ? undefined : format(subtitle),
    showDaysLeft: false,
  };
}

/**
 * The share of the total as a fraction: 30 of 120 gives 0.25, and 150 of 120 is held at 1.
 * Undefined means that no bar can be drawn, and the caller then shows texts alone.
 */
function getCappedPercentage(entry: ProgressContentEntry, record: CustomerInvitation): Decimal | undefined {
  const { barAmountPath: amountPath, barTotalPath: totalPath } = entry;
  const amount = readPath(record, amountPath);
  const total = readPath(record, totalPath);
  const details = { amountPath, totalPath, availableCriteria: record.criteria.criteriaName };
  // An absent value is a warning, while one that is there but cannot be used is logged as an error
  // below.
  if (amount === undefined || amount === null || total === undefined || total === null) {
    Logger.warn(`Missing data for ${record.invitationCode} progress`, details, LOG_TAG);
    return undefined;
  }

  const divisor = toDecimal(String(total));
  // A total of zero is turned away before the division. An amount of zero is fine: it gives a
  // Decimal, which is an object and so truthy, and the bar stands at 0.
  const share = divisor?.isZero() ? undefined : divisor && toDecimal(String(amount))?.div(divisor);
  if (!share) {
    Logger.error(`Failed to parse data for ${record.invitationCode} progress`, { ...details, amount, total }, LOG_TAG);
  }
  return share && Decimal.min(share, 1);
}

/**
 * `??` keeps a written 0; the fallback serves just for what gives no number.
 */
const getNumberOrDefault = (text: string | undefined, fallback: number) =>
  toDecimal(text?.trim())?.toNumber() ?? fallback;

/**
 * Reads "rows/columns/lastAsText": "3/5/0" gives 3 rows of 5 without a goal cell, "3" gives 3 rows
 * of 4 with one, and no layout gives 2 rows of 4 with one.
 */
function getStampLayout(layout: string | null | undefined) {
  const [rows, columns, lastAsText] = layout?.split('/') ?? [];
  return {
    rows: getNumberOrDefault(rows, 2),
    columns: getNumberOrDefault(columns, 4),
    lastAsText: getNumberOrDefault(lastAsText, 1) > 0,
  };
}

/** The progress item of one joined code; nothing when the content service has no usable entry for it. */
export function getProgressData(
  entry: ProgressContentEntry | null | undefined,
  record: CustomerInvitation,
  now = Date.now(),
): ProgressDataType | undefined {
  // The name must match exactly; an unknown one gives no item.
  const type = DISPLAY_TYPES.get(entry?.displayType ?? '');
  if (!entry || !type) return undefined;
  const base = getBaseProgressData(entry, record, now);
  const subtitle = staticText(formatStringWithObject(entry.subtitle, record));

  // Stamp cards are settled before the ended states, so a completed or failed one keeps its grid.
  // For them `barTotalPath` holds the layout and not a path. An amount of null still gives a card,
  // on which `StampGrid` counts 0.
  if (type === ProgressDataTypeType.Stamp) {
    const amount = readPath(record, entry.barAmountPath);
    return amount === undefined
      ? undefined
      : { ...base, type, subtitle, amount, ...getStampLayout(entry.barTotalPath) };
  }
  // Without a completed subtitle the running one is used. One made of spaces is trimmed to '',
  // which leaves the card without a subtitle.
  if (isCompleted(record)) {
    const running = isNonEmptyString(entry.subtitle) ? entry.subtitle : undefined;
    const ending = {
      title: entry.titleCompleted,
      subtitle: entry.subtitleCompleted ? entry.subtitleCompleted.trim() : running,
    };
    return getEndedProgressData(base, ending, record);
  }
  // Looks at the record's own status alone: a code that merely passed its end date goes on below
  // with its running texts, though `getStatus` marks it Failed. A missing failed subtitle does not
  // fall back to the running one.
  if (record.invitationStatus === InvitationStatus.Failed) {
    return getEndedProgressData(
      base,
      { title: entry.titleFailed, subtitle: entry.subtitleFailed || undefined },
      record,
    );
  }
  // From here on the code has not ended by its status, and this type has an item only for those
  // that have.
  if (type === ProgressDataTypeType.KeyValueBar) return undefined;

  // A bar without a usable percentage becomes a card of texts.
  const percentage = type === ProgressDataTypeType.Bar ? getCappedPercentage(entry, record) : undefined;
  return percentage
    ? { ...base, type: ProgressDataTypeType.Bar, subtitle, percentage, isBarRounded: true }
    : { ...base, type: ProgressDataTypeType.TextOnly, subtitle };
}

/**
 * Skips empty and unreadable dates; among equal ones the first stays. Gives undefined when none is
 * left.
 */
const getLatestDate = (dates: readonly (string | null | undefined)[]): string | undefined =>
  dates
    .filter((date) => isNonEmptyString(date) && !Number.isNaN(Date.parse(date)))
    .reduce((latest, date) => (latest && date && Date.parse(latest) >= Date.parse(date) ? latest : date), undefined) ??
  undefined;

/** One record that stands for codes which run side by side. */
export function getParallelCodeSummaryProgress(records: readonly CustomerInvitation[]): CustomerInvitation | undefined {
  const [first] = records;
  // An empty list must stop here, or 0 done of 0 would count as all done.
  if (!first) return undefined;
  const done = records.filter(isCompleted).length;
  // Two codes done of three give `done` 2, `total` 3 and the status Onboarded; the third makes it
  // Rewarded. Texts can show the counts through paths such as `criteria.data.done`. The `_summary`
  // ending must match the one that `useCampaignCodeProgress` asks content for. With the latest end
  // date, the summary runs as long as its last code.
  return {
    invitationCode: `${first.parentCode}_summary`,
    parentCode: first.parentCode,
    campaignType: first.campaignType,
    campaignSubType: first.campaignSubType,
    invitationRewardType: InvitationRewardType.FixedReward,
    invitationStatus: done === records.length ? InvitationStatus.Rewarded : InvitationStatus.Onboarded,
    lastUpdatedOn: getLatestDate(records.map(({ lastUpdatedOn }) => lastUpdatedOn)) ?? first.lastUpdatedOn,
    challengeEndDate: getLatestDate(records.map(({ challengeEndDate }) => challengeEndDate)),
    criteria: { criteriaName: 'FE-generated-parallel-code-summary', data: { done, total: records.length } },
  };
}
