/*
 * Checks how `verdictOfOrder` judges an order by its status and the shares traded: 200 traded
 * shares make even a rejected order `done`, while a cancelled one with 0 is `refused`.
 */
import { ActivityInvestmentOrderStatus as Status } from '#/core/graphql/schema.generated';
import { verdictOfOrder } from './placedOrder';

test.each([
  [Status.Cancelled, 0, { kind: 'refused', isOver: true }],
  [Status.Expired, 0, { kind: 'refused', isOver: true }],
  [Status.Cancelled, 200, { kind: 'done' }],
  [Status.Expired, 200, { kind: 'done' }],
  [Status.Rejected, 200, { kind: 'done' }],
  [Status.Cancelling, 0, { kind: 'done' }],
])('an order that is %s with %i shares traded counts as %j', (status, executedQuantity, verdict) => {
  // `toMatchObject` leaves the other fields of a verdict unchecked.
  expect(verdictOfOrder({ status, executedQuantity })).toMatchObject(verdict);
});
