import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { addDays, DAY, endOfDay, firstOfMonth, later } from '../../frame/time.ts';
import { content } from './content.ts';
import { dueMonth, duePlanReviews, kivPlusInfoOf, MINIMUM_AVERAGE_BALANCE, startPlan, startTrial } from './plans.ts';
import { redeemVoucher, vouchersOf } from './vouchers.ts';

export const kivPlus: Domain = {
  name: 'kivPlus',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    const { state, clock } = bank;
    state.kivPlusPlans = {};
    state.kivPlusMonth = firstOfMonth(clock.today());
    startPlan(bank, CAST.carmen.id);

    const coffee = (number: number, daysLeft: number) => ({
      id: `coffee-carmen-${number}`,
      customerId: CAST.carmen.id,
      qrCode: `KIV-COFFEE-7QX4-${2_048 + 611 * number}`,
      expiresAt: endOfDay(addDays(clock.today(), daysLeft)),
    });
    state.loyaltyVouchers = [
      { ...coffee(1, 3), status: 'REDEEMED', redeemedAt: later(clock.now(), -12 * DAY) },
      { ...coffee(2, 34), status: 'ASSIGNED' },
      { ...coffee(3, 64), status: 'ASSIGNED' },
    ];
  },
  content,
  dueWork: (bank) => [...duePlanReviews(bank), dueMonth(bank)],
  resolvers: {
    Query: {
      kivPlusInfo: (_, __, context) => kivPlusInfoOf(context.bank, currentCustomer(context).id),
      kivPlusCriteria: () => ({ aum: { minimumAverageDailyBalanceInHkd: MINIMUM_AVERAGE_BALANCE } }),
      loyaltyVouchers: (_, { input }, context) => vouchersOf(context.bank, currentCustomer(context).id, input.statuses),
    },
    Mutation: {
      redeemKivPlusLoyaltyVoucher: (_, { input }, context) =>
        redeemVoucher(context.bank, currentCustomer(context).id, input.voucherId),
    },
  },
  scenarios: [
    {
      name: 'kivplus-trial',
      group: 'Rewards',
      description: 'Starts a KivPlus trial.',
      apply: (bank, { id }) => startTrial(bank, id),
    },
  ],
};
