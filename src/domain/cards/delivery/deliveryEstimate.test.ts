import { formatDateRange } from '#/components/dates/formatDateRange';
import { LatestCardCreationAction } from '#/core/graphql/schema.generated';
import { type CardInThePost, getCardDeliveryStatusEstimation } from './deliveryEstimate';

// A Friday in Hong Kong: posted on Saturday, delivered from Monday to Wednesday.
const card: CardInThePost = {
  createdAt: '2026-03-06T10:00:00+08:00',
  createdByAction: LatestCardCreationAction.Onboarding,
  estimatedRenewalCardDeliveryEndDate: null,
  preparationDays: 1,
  minDeliveryDays: 1,
  maxDeliveryDays: 3,
};
const at = (time: string) => new Date(`2026-03-${time}:00+08:00`);
const estimatedDate = { from: at('09T18:00'), to: at('11T17:00') };

it.each([
  ['06T09:59', { status: 'IN_PROGRESS' }],
  ['07T16:59', { status: 'IN_PROGRESS' }],
  ['07T17:00', { status: 'MAILED', estimatedDate }],
  ['11T16:59', { status: 'MAILED', estimatedDate }],
  ['11T17:00', { status: 'DELIVERED', estimatedDate }],
])('estimates the delivery at %s', (now, estimate) => {
  expect(getCardDeliveryStatusEstimation(card, at(now))).toEqual(estimate);
});

it('takes the last day of a renewal from the bank', () => {
  const renewal = { ...card, createdByAction: LatestCardCreationAction.Renewal };
  expect(() => getCardDeliveryStatusEstimation(renewal, at('12T12:00'))).toThrow('Missing estimatedRenewal');
  const dated = { ...renewal, estimatedRenewalCardDeliveryEndDate: at('20T01:00').toISOString() };
  expect(getCardDeliveryStatusEstimation(dated, at('12T12:00')).estimatedDate?.to).toEqual(at('20T18:00'));
});

it.each([
  ['2026-05-03', '2026-05-09', '3 - 9 May 2026'],
  ['2026-05-05T00:00', '2026-05-05T23:59', '5 May 2026'],
  ['2026-04-28', '2026-05-02', '28 Apr - 2 May 2026'],
  ['2026-12-28', '2027-01-02', '28 Dec 2026 - 2 Jan 2027'],
])('writes the range from %s to %s', (from, to, text) => {
  expect(formatDateRange(from, to)).toBe(text);
});
