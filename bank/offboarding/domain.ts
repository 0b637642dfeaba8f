import { languageOf } from '../content/DomainContent.ts';
import { CAST } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { accountRequirements } from './accountRequirements.ts';
import { checklistOf } from './DomainClosure.ts';
import {
  blockCards,
  cancelOffboarding,
  closureLockOf,
  dueInterestOfLeavers,
  initOffboarding,
  saveReasons,
  submitOffboarding,
} from './offboardings.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    /** By customer: cashback that waits for its payout. */
    unpaidCashback: Record<string, string>;
  }
}

export const offboarding: Domain = {
  name: 'offboarding',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.unpaidCashback = { [CAST.frankie.id]: '38.60' };
  },
  closure: {
    requirements: accountRequirements,
    unpaidRewards: ({ state }, customerId) => state.unpaidCashback[customerId],
    close: ({ state }, customerId) => void delete state.unpaidCashback[customerId],
  },
  cardLock: closureLockOf,
  dueWork: dueInterestOfLeavers,
  resolvers: {
    Query: {
      offboardingChecklist(_, { locale }, context) {
        const language = languageOf(locale);
        const { items, obstacles, ineligibleCashback } = checklistOf(context.bank, currentCustomer(context).id);
        return {
          items: items.map((item) => ({ ...item, title: item.title[language], advice: item.advice[language] })),
          isClear: obstacles.length === 0,
          ineligibleCashback,
        };
      },
    },
    Mutation: {
      initOffboarding: (_, __, context) => initOffboarding(currentCustomer(context)),
      updateOffboarding: (_, { input }, context) => saveReasons(currentCustomer(context), input),
      blockOffboardingCard: (_, { offboardingId }, context) =>
        blockCards(context.bank, currentCustomer(context), offboardingId),
      cancelOffboarding: (_, { offboardingId }, context) =>
        cancelOffboarding(context.bank, currentCustomer(context), offboardingId),
      submitOffboarding: (_, { offboardingId, reviewedCashback }, context) =>
        submitOffboarding(context.bank, currentCustomer(context), offboardingId, reviewedCashback),
    },
  },
};
