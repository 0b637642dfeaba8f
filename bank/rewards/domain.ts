/*
 * Ties the rewards handlers to the bank's events: a purchase goes to partner cashback, a refund
 * takes back what it had earned, and due work collects what customers still owe. The seed lays out
 * the state that earnings are kept in, and closing an account first asks for owed cashback, then
 * forgets the debt.
 */
import { CAST } from '../customer/cast.ts';
import type { Domain } from '../frame/domain.ts';
import { dueEarnings, earningRequirements, forgetOwedEarnings, takeBackOnRefund } from './earnings.ts';
import { membershipsOf } from './memberships.ts';
import { earnAtPartner } from './partnerCashback.ts';

export const rewards: Domain = {
  name: 'rewards',
  schema: new URL('./schema.graphql', import.meta.url),
  onPurchase: earnAtPartner,
  onRefund: takeBackOnRefund,
  dueWork: dueEarnings,
  closure: { requirements: earningRequirements, close: forgetOwedEarnings },
  seed({ state }) {
    state.cardEarnings = {};
    state.owedEarnings = [];
    state.formerMemberships = {};
    state.memberships = {
      [CAST.ada.id]: { programme: 'CASHBACK' },
      [CAST.ben.id]: { programme: 'ZEPHYR' },
      [CAST.carmen.id]: { kivPlusPlan: 'KIV_PLUS', hasKivPicks: true, programme: 'CASHBACK' },
      [CAST.daniel.id]: { programme: 'CASHBACK' },
      [CAST.emily.id]: { programme: 'ZEPHYR' },
      [CAST.frankie.id]: { programme: 'CASHBACK' },
    };
  },
  resolvers: {
    Customer: {
      // A membership that says nothing of `hasKivPicks` counts as not enrolled.
      isPCLOEnrolled: ({ id }, _, { bank }) => membershipsOf(bank, id).hasKivPicks ?? false,
    },
  },
};
