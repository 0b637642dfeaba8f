/*
 * Tests how campaign progress is worked out: placeholders in texts, days left, the choice between
 * bar, stamps and plain text, the status, the summary of parallel stages and the merging of
 * several sources. The cases share two builders, `record` for the customer's side and `entry` for
 * the content side, and change only the fields they are about. The clock stands still at `NOW`,
 * and the expected days and statuses hold only for that moment.
 */
import { InvitationRewardType, InvitationStatus } from '#/core/graphql/schema.generated';
import type { CustomerInvitation, ProgressContentEntry } from '#/screens/rewards/campaigns/progress/CustomerInvitation';
import { formatStringWithObject } from '#/screens/rewards/campaigns/progress/formatStringWithObject';
import { gatherProgress } from '#/screens/rewards/campaigns/progress/gatherProgress';
import {
  getParallelCodeSummaryProgress,
  getProgressData,
  getStatus,
} from '#/screens/rewards/campaigns/progress/getProgressData';
import { getDaysCount } from './getDaysCount';

/**
 * 09:00 in Hong Kong, which leaves about 15 hours of 10 March.
 */
const NOW = '2026-03-10T09:00:00+08:00';

// Cases that pass no `now` depend on this frozen clock.
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));

/**
 * `more` is spread last, so a field given as undefined also replaces its default. `data` fills
 * only the criteria, which the paths of `entry` read.
 */
const record = (more?: Partial<CustomerInvitation>, data: unknown = { done: 50, total: 200 }): CustomerInvitation => ({
  invitationCode: 'TOUR',
  campaignType: 'CARD_SPEND',
  invitationRewardType: InvitationRewardType.FixedReward,
  invitationStatus: InvitationStatus.Onboarded,
  lastUpdatedOn: NOW,
  challengeEndDate: '2026-03-12',
  criteria: { criteriaName: 'card-spend', data },
  ...more,
});

/**
 * With the default record these paths lead to 50 and 200.
 */
const entry = (more?: Partial<ProgressContentEntry>): ProgressContentEntry => ({
  displayType: 'Progress bar',
  title: 'Tour',
  subtitle: '{criteria.data.done} of {criteria.data.total}',
  barAmountPath: 'criteria.data.done',
  barTotalPath: 'criteria.data.total',
  ...more,
});

// In these rows a dollar sign before a path with the `data.` prefix belongs to the placeholder,
// while without the prefix it is printed. Inherited names such as `constructor` and `toString`,
// and paths that lead nowhere, must stay in the text unchanged.
test.each([
  // biome-ignore lint/suspicious/noTemplateCurlyInString: a placeholder of the content service
  ['${data.criteria.data.done} of { criteria.data.total }', '50 of 200'],
  // biome-ignore lint/suspicious/noTemplateCurlyInString: a placeholder of the content service
  ['costs ${criteria.data.done}', 'costs $50'],
  ['{criteria.data.list[1].name}', 'second'],
  ['{criteria[constructor]} {criteria.toString} {_x} {1}', '{criteria[constructor]} {criteria.toString} {_x} {1}'],
])('%s reads %s', (text, expected) => {
  const data = { done: 50, total: 200, list: [{}, { name: 'second' }] };
  expect(formatStringWithObject(text, record({}, data))).toBe(expected);
});

// Counted to the end of the day and cut towards zero: 11 March is about 39 hours off and gives 1,
// 9 March is 9 hours past and gives 0, and 8 March is 33 hours past and gives -1. `toBe` tells -0
// from 0, so it also guards the clean-up of the sign. A day that does not exist gives -1, yet a
// ready count of 5 wins over any end day.
test.each([
  ['2026-03-10', 0],
  ['2026-03-11', 1],
  ['2026-03-09', 0],
  ['2026-03-08', -1],
  ['2026-02-30', -1],
  [undefined, -1],
])('the days left until %s: %s', (endDay, days) => {
  expect(getDaysCount(endDay)).toBe(days);
  expect(getDaysCount(endDay, 5)).toBe(5);
});

// The share is 50 / 200 = 0.25 and stops at 1 when more than the total is done. A total of zero or
// an amount that is no number leaves no bar, only text.
test.each([
  [50, 200, 'Bar', 0.25],
  [150, 100, 'Bar', 1],
  [1, 0, 'TextOnly', undefined],
  ['x', 100, 'TextOnly', undefined],
  [null, 100, 'TextOnly', undefined],
])('%s of %s gives a %s', (done, total, type, share) => {
  const item = getProgressData(entry(), record({}, { done, total }));
  expect(item?.type).toBe(type);
  expect(item?.type === 'Bar' ? item.percentage.toNumber() : undefined).toBe(share);
});

// For stamps the total path holds a layout and not a path: rows, columns and a last part that '0'
// turns off. Parts left out fall back to 2 rows, 4 columns and true. Unlike a bar, a stamp card
// keeps its type after failing, but without an amount path there is no item.
test.each([
  ['3/5/0', { rows: 3, columns: 5, lastAsText: false }],
  ['3//', { rows: 3, columns: 4, lastAsText: true }],
  [null, { rows: 2, columns: 4, lastAsText: true }],
])('stamps in the layout %s, also once the card is over', (barTotalPath, layout) => {
  const stamps = entry({ displayType: 'Stamp card', barTotalPath });
  const item = getProgressData(stamps, record({ invitationStatus: InvitationStatus.Failed }));
  expect(item).toMatchObject({ ...layout, type: 'Stamp', status: 'failed', showDaysLeft: true });
  expect(getProgressData({ ...stamps, barAmountPath: null }, record())).toBeUndefined();
});

const { Achieved, Failed } = InvitationStatus;

// An achieved campaign falls back to the usual title and subtitle. A failed one falls back for the
// title only, as the running subtitle would no longer fit. Blank texts count as missing, and
// others are trimmed.
test.each([
  [Achieved, {}, 'Tour', '50 of 200'],
  [Achieved, { titleCompleted: 'Done', subtitleCompleted: ' Well done ' }, 'Done', 'Well done'],
  [Failed, { titleFailed: ' ' }, 'Tour', undefined],
  [Failed, { titleFailed: 'Over', subtitleFailed: 'Next time' }, 'Over', 'Next time'],
])('%s with the texts %j', (invitationStatus, texts, title, subtitle) => {
  const item = getProgressData(entry(texts), record({ invitationStatus }));
  expect([item?.type, item?.title.key, item?.subtitle?.key]).toEqual(['TextOnly', title, subtitle]);
});

// `achievedOn` outweighs a failed invitation status. The last day itself is still active, the day
// after is failed, and no end date means active.
test.each([
  [{ achievedOn: NOW, invitationStatus: Failed }, 'completed'],
  [{ challengeEndDate: '2026-03-10' }, 'active'],
  [{ challengeEndDate: '2026-03-09' }, 'failed'],
  [{ challengeEndDate: undefined }, 'active'],
])('%j is %s', (more, status) => {
  expect(getStatus(record(more))).toBe(status);
});

// Of three stages only the achieved one counts, hence 1 of 3. The stage that still runs keeps the
// summary onboarded, and its 20 March is shown over the default 12 March of the other two.
test('a failed stage is not a done one', () => {
  const stages = [{ invitationStatus: Achieved }, { invitationStatus: Failed }, { challengeEndDate: '2026-03-20' }];
  const summary = getParallelCodeSummaryProgress(stages.map((stage) => record({ parentCode: 'STOPS', ...stage })));
  expect(summary).toMatchObject({
    invitationCode: 'STOPS_summary',
    invitationStatus: 'ONBOARDED',
    challengeEndDate: '2026-03-20',
    criteria: { data: { done: 1, total: 3 } },
  });
});

// In the last case one source failed and the other loaded empty: with nothing to show and nothing
// loading, that counts as a failure.
test('a source that has failed keeps what it has, and no failure shows while others still load', () => {
  const item = getProgressData(entry(), record());
  const failed = { value: [], isLoading: false, hasError: true };
  const loading = { value: [], isLoading: true, hasError: false };
  const partial = { ...failed, value: item ? [item] : [] };
  expect(gatherProgress([failed, partial])).toEqual({ value: [item], isLoading: false, allErrored: false });
  expect(gatherProgress([failed, loading])).toMatchObject({ isLoading: true, allErrored: false });
  expect(gatherProgress([failed, { ...loading, isLoading: false }])).toMatchObject({ allErrored: true });
});
