/*
 * Checks how campaigns are sorted around a default code and how the earliest date is picked from a
 * list with gaps.
 */
import { formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';
import { getLastDay, getMinDate, sortCampaignWithDefaultFirst } from './campaignOrder';

const campaign = (id: string, invitationCode: string, order?: number) =>
  formatCampaign({ sys: { id }, invitationCode, order }, []);

/**
 * Q stands before S although its order is higher: campaigns under the default code keep their
 * place in the list, and only the others are sorted.
 */
const CAMPAIGNS = [
  campaign('none', 'X'),
  campaign('P', 'X', 1),
  campaign('Q', 'D', 5),
  campaign('other', 'Y'),
  campaign('R', 'Y', 0),
  campaign('S', 'D', 2),
];

test.each([
  ['D', 'Q S R P none other'],
  ['', 'R P S Q none other'],
  ['unknown', 'R P S Q none other'],
])('with the default code "%s" the list reads %s', (code, expected) => {
  const ids = sortCampaignWithDefaultFirst(CAMPAIGNS, code).map(({ id }) => id);
  expect(ids.join(' ')).toBe(expected);
});

test('the last day to join is the earliest one that is known', () => {
  const now = new Date('2026-03-10T09:00:00+08:00');
  // The clock is frozen because unset dates count as the present moment, which toEqual compares
  // exactly.
  jest.useFakeTimers({ now });
  expect(getMinDate([])).toEqual(now);
  expect(getMinDate(['2027-01-01', undefined])).toEqual(now);
  expect(getMinDate([null, 'soon', '2027-01-01'])).toEqual(new Date('2027-01-01'));
  expect(getLastDay(CAMPAIGNS)).toBeUndefined();
});
