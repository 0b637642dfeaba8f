/*
 * Loads the joined campaigns, the sets of codes and the content written for those codes, and makes
 * cards of them. Content is asked for last, since its variables are the codes found in the sets.
 * Records without a parent code get a card each, while those with the same parent are folded into
 * one. The status of the three queries is combined for the caller.
 */
import { useNow } from '#/components/dates/useNow';
import { useContentVariables } from '#/core/content/useContentVariables';
import { combineQueries, type QueryStatus, useQueryState } from '#/core/graphql/useQueryState';
import { type ProgressDataType, ProgressStatus, staticText } from '#/domain/rewards/campaigns/ProgressDataType';
import {
  useCampaignCodesQuery,
  useJoinedCampaignsQuery,
  useProgressContentQuery,
} from '#/domain/rewards/campaigns/progress.generated';
import { type CustomerInvitation, collectInvitationCodes, type ProgressContentEntry } from './CustomerInvitation';
import { getParallelCodeSummaryProgress, getProgressData } from './getProgressData';

export type ProgressSource = QueryStatus & { value: ProgressDataType[] };

type Entries = readonly ProgressContentEntry[];

/**
 * A record without a content entry gives nothing. The date added here is what
 * `sortByLastUpdatedDate` later orders by.
 */
function getItem(entries: Entries, record: CustomerInvitation, now: number): ProgressDataType | undefined {
  const item = getProgressData(
    entries.find(({ invitationCode }) => invitationCode === record.invitationCode),
    record,
    now,
  );
  return item && { ...item, extraData: { lastUpdatedOn: record.lastUpdatedOn } };
}

/** Codes that run side by side share a card, which names the one to go on with. */
function getSummary(
  entries: Entries,
  records: readonly CustomerInvitation[],
  now: number,
): ProgressDataType | undefined {
  const summary = getParallelCodeSummaryProgress(records);
  const item = summary && getItem(entries, summary, now);
  // The first record, in the order given, whose item is still active.
  const next = records
    .map((record) => getItem(entries, record, now))
    .find((stage) => stage?.status === ProgressStatus.Active);
  if (!item || !next || item.status !== ProgressStatus.Active) return item;
  // Titles and subtitles made by `getProgressData` are static, so their keys can be joined as
  // text: "Stage 2 · Spend 500", or "Stage 2" without a subtitle.
  return { ...item, bottomText: staticText([next.title.key, next.subtitle?.key].filter(Boolean).join(' · ')) };
}

function getCampaignProgress(
  entries: Entries,
  records: readonly CustomerInvitation[],
  now = Date.now(),
): ProgressDataType[] {
  // The empty list drops records without a parent, and the set keeps one of each code.
  const parents = new Set(records.flatMap(({ parentCode }) => parentCode || []));
  return [
    ...records.filter(({ parentCode }) => !parentCode).map((record) => getItem(entries, record, now)),
    ...[...parents].map((parent) =>
      getSummary(
        entries,
        records.filter(({ parentCode }) => parentCode === parent),
        now,
      ),
    ),
  ].filter((item) => item !== undefined);
}

/** The campaigns that the customer has joined with a code. */
export function useCampaignCodeProgress(): ProgressSource {
  const { locale, preview } = useContentVariables();
  // One moment for all records, so that their statuses agree within a render.
  const now = useNow();
  const joined = useQueryState(
    useJoinedCampaignsQuery({ fetchPolicy: 'cache-and-network' }),
    (data) => data.joinedCampaigns,
  );
  const sets = useQueryState(useCampaignCodesQuery({ fetchPolicy: 'cache-and-network' }), (data) => data.campaignCodes);

  const codes = (sets.data ?? []).flatMap((set) => {
    // The summary's code belongs to no record, so its content has to be asked for here.
    const summary = set.parallel.length > 0 && set.main?.invitationCode ? [`${set.main.invitationCode}_summary`] : [];
    return [...collectInvitationCodes(set), ...summary];
  });
  // Skipped until there are codes. Until content arrives the entries are empty, and no record
  // gives an item.
  const content = useQueryState(
    useProgressContentQuery({ variables: { codes, locale, preview }, skip: codes.length === 0 }),
    (data) => data.progressContent.filter((entry) => entry !== null),
  );

  return {
    ...combineQueries(joined, sets, content),
    value: getCampaignProgress(content.data ?? [], joined.data ?? [], now),
  };
}
