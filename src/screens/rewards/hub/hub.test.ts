/*
 * Checks the plain functions behind the hub's campaign lists: folding groups, combining ids,
 * filling the enrolment status and counting places. They take values and return values, so the
 * tests render no hook and send no query.
 */
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { fillEnrolmentStatus, haveQuota } from '#/domain/rewards/campaigns/useFillEnrolmentStatus';
import { collectCampaignsWithGroup } from '../campaigns/records/campaignGroups';
import { combineCampaignIds } from './data/useEligibleAndEnrolledCampaigns';
import { joinGroups } from './data/useGroupInfo';

/**
 * Id, slug and title are the same, so a title in a result tells which record it came from. The
 * overrides are spread last and win.
 */
const campaign = (id: string, more: Partial<CampaignRecord> = {}): CampaignRecord => ({
  id,
  slug: id,
  title: id,
  category: '',
  productCategories: [],
  coverImage: {},
  invitationCodesToRegister: [],
  group: '',
  ...more,
});

test('two campaigns of a group are one entry, unless nobody has described the group', () => {
  // 1 and 3 fold into the post known, at the place of 1. 4 keeps its own title although its group
  // has a post, because it is the only member. 5 and 6 have no post and stay two entries.
  const all = [
    campaign('1', { group: 'known' }),
    campaign('2'),
    campaign('3', { group: 'known' }),
    campaign('4', { group: 'alone' }),
    campaign('5', { group: 'unknown' }),
    campaign('6', { group: 'unknown' }),
  ];
  const posts = new Map(['known', 'alone'].map((slug) => [slug, { slug, headerTitle: slug }]));
  const titles = joinGroups(collectCampaignsWithGroup(all).list, posts).map(({ title }) => title);
  expect(titles).toEqual(['known', '2', '4', '5', '6']);
});

test('before the joined codes are known, every eligible campaign counts as not joined', () => {
  expect(combineCampaignIds(['a', 'b'], ['b', 'c'])).toEqual({
    eligibleAndNotEnrolled: ['a'],
    eligibleAndEnrolled: ['a', 'b', 'c'],
  });
  expect(combineCampaignIds(['a', 'b'], undefined).eligibleAndNotEnrolled).toEqual(['a', 'b']);
});

test.each([
  ['join', 'FULL', 'noQuota'],
  ['join', 'FREE', 'join'],
  ['join', undefined, 'join'],
  ['joined', 'FULL', 'joined'],
] as const)('a campaign to %s with the code %s reads %s', (enrolmentStatus, invitationCode, shown) => {
  // A used-up code changes only a campaign that is still to be joined: join with FULL becomes
  // noQuota, while joined stays. FREE and a missing code are not in the set, so the status is
  // kept.
  const [filled] = fillEnrolmentStatus([campaign('1', { enrolmentStatus, invitationCode })], new Set(['FULL']));
  expect(filled?.enrolmentStatus).toBe(shown);
});

// The limit itself counts as full: 2000 of 2000 leaves nothing, 1999 leaves one. A missing quota
// sets no limit, and a missing count of taken places leaves room.
test.each([
  [2000, 2000, false],
  [2000, 1999, true],
  [2000, undefined, true],
  [undefined, 5000, true],
])('of %s places, %s are taken: there are more: %s', (quota, usedQuota, hasMore) => {
  expect(haveQuota(quota, usedQuota)).toBe(hasMore);
});
