/*
 * Tests how a post becomes a campaign record, and how such records are ordered and grouped. The
 * first table covers enrolment status and group, the next test the registration codes and missing
 * fields, and the last the two helpers of `campaignGroups`.
 */
import { BoundedContext, CampaignEnrolment } from '#/core/graphql/schema.generated';
import { CampaignEnrolmentStatus, type EligibleCampaign } from '#/domain/rewards/campaigns/CampaignRecord';
import { formatCampaign, stripRegistrationInvitationCode } from '#/domain/rewards/campaigns/formatCampaign';
import { collectCampaignsWithGroup, sortCampaignsBySlugOrder } from './campaignGroups';

/**
 * An open marketing campaign in the group "summer"; a row changes just what it is about.
 */
const eligible = (campaignId: string, more?: Partial<EligibleCampaign>): EligibleCampaign => ({
  campaignId,
  boundedContext: BoundedContext.Marketing,
  enrolmentStatus: CampaignEnrolment.Open,
  group: 'summer',
  enrolmentEndDate: '2026-08-31',
  ...more,
});

/**
 * Slug and code differ in case, so a row shows by which of them the post was matched.
 */
const post = { slug: 'tour', invitationCode: 'TOUR' };
const { hide, canJoin, joined, quotaFull } = CampaignEnrolmentStatus;

// The group is taken from a match by slug, not from one by code. A match in another domain hides
// the enrolment but still gives its group.
test.each([
  ['a registered code, without eligibility', [], ['TOUR'], joined, ''],
  ['no eligible campaign', [], [], hide, ''],
  ['a match by slug', [eligible('tour')], [], canJoin, 'summer'],
  ['a match by code', [eligible('TOUR', { enrolmentStatus: CampaignEnrolment.Full })], [], quotaFull, ''],
  ['a campaign of another domain', [eligible('tour', { boundedContext: BoundedContext.Card })], [], hide, 'summer'],
])('a post with %s', (_, eligibleCampaigns, enrolledCodes, enrolmentStatus, group) => {
  expect(formatCampaign(post, eligibleCampaigns, enrolledCodes)).toMatchObject({ enrolmentStatus, group });
});

test('a post gives the codes to register, and survives missing fields', () => {
  // A code that is nothing but the suffix is dropped, as are null codes and null items.
  const codes = ['A_registration', '_registration', 'B', null];
  const items = [...codes.map((invitationCode) => ({ invitationCode })), null];
  const record = formatCampaign({ order: 0, invitationCodesConfigsCollection: { items } }, []);
  expect(record).toMatchObject({ id: '', title: '', coverImage: { uri: '' }, order: 0 });
  expect(record.invitationCodesToRegister).toEqual(['A', 'B']);
  // One suffix is taken off at a time.
  expect(stripRegistrationInvitationCode('A_registration_registration')).toBe('A_registration');
});

/**
 * `group` follows the spread and so replaces the one from `formatCampaign`.
 */
const record = (id: string, group = '') => ({ ...formatCampaign({ sys: { id }, slug: id }, []), group });

test('campaigns are ordered by slug and folded by group', () => {
  const campaigns = [record('c', 'g'), record('a', ' '), record('b', 'g')];
  // "x" matches nothing and leaves no gap; "c" is not named and comes last.
  expect(sortCampaignsBySlugOrder(campaigns, ['b', 'x', 'a']).map(({ id }) => id)).toEqual(['b', 'a', 'c']);
  const { list, groups } = collectCampaignsWithGroup(campaigns);
  expect(list.map((members) => members.map(({ id }) => id))).toEqual([['c', 'b'], ['a']]);
  // A blank group is not listed, though its campaign has a list of its own.
  expect(groups).toEqual(['g']);
});
