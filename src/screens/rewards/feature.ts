/*
 * Describes the rewards feature to the rest of the app in one object: its routes, reducers, login
 * work, errors, events, pushes and deep links. Route tables, reducers and pushes are imported up
 * front, while handlers sit behind dynamic imports and load when first called. Some entries
 * resolve to a function for the caller to run, others run the work themselves, so the trailing
 * parentheses matter.
 */
import type { Feature } from '#/core/features/feature';
import { kivPlusReducer } from '#/domain/rewards/kivPlus/kivPlusSlice';
import { cashbackReducer } from '#/domain/rewards/zephyr/cashbackSlice';
import { cumulativeSpendRoutes } from './campaigns/cumulativeSpend/routes';
import { invitationCodeReducer } from './campaigns/registration/invitationCodeSlice';
import { campaignRoutes } from './campaigns/routes';
import { earningsRoutes } from './earnings/routes';
import { hubRoutes } from './hub/routes';
import { kivPlusRoutes } from './kivPlus/routes';
import { lumenRoutes } from './lumen/routes';
import { kivPicksReducer } from './offers/kivPicks/kivPicksSlice';
import { offerRoutes } from './offers/routes';
import { programmeRoutes } from './programme/routes';
import { RewardsDeeplinkTypes } from './RewardsDeeplinkTypes';
import { referralRoutes } from './referral/routes';
import { rewardPushes } from './rewardPushes';
import { scratchCardRoutes } from './scratchCards/routes';
import { zephyrRoutes } from './zephyr/routes';

/**
 * Shared by the two Lumen link types below, which therefore end in the same handler.
 */
const loadLumenLinks = async () => (await import('./lumen/handleLumenEvent')).handleLumenEvent;

/**
 * Route tables are spread into one object, so names must be unique across them: on a duplicate,
 * the later table silently wins.
 */
export const rewardsFeature: Feature = {
  name: 'rewards',
  routes: {
    ...campaignRoutes,
    ...hubRoutes,
    ...offerRoutes,
    ...referralRoutes,
    ...scratchCardRoutes,
    ...zephyrRoutes,
    ...programmeRoutes,
    ...earningsRoutes,
    ...kivPlusRoutes,
    ...lumenRoutes,
    ...cumulativeSpendRoutes,
  },
  reducers: {
    cashback: cashbackReducer,
    invitationCode: invitationCodeReducer,
    kivPicks: kivPicksReducer,
    kivPlus: kivPlusReducer,
  },
  // Resolves to the function itself, without calling it.
  fetchKivPlusInfo: async () => (await import('#/domain/rewards/kivPlus/fetchKivPlusInfo')).fetchKivPlusInfo,
  // Loads the module and runs it at once, so the promise settles when the login work does.
  onLogin: async () => (await import('./loadRewardsAtLogin')).loadRewardsAtLogin(),
  // The three error tables load one after another and are merged; for a code found in two of them,
  // the later table wins.
  errors: async () => ({
    ...(await import('./programme/CVPErrors')).CVPGqlErrors,
    ...(await import('./offers/offerErrors')).offerErrors,
    ...(await import('./scratchCards/ScratchCardErrors')).ScratchCardErrors,
  }),
  events: async () => (await import('./rewardEvents')).rewardEvents,
  // Comes from the same module as `events`, but is called here instead of being handed over.
  catchUp: async () => (await import('./rewardEvents')).catchUpOnRewards(),
  push: rewardPushes,
  links: {
    // Each link entry resolves to a handler, and the caller passes it the link. Importing inside
    // the function keeps the target's code out of startup.
    [RewardsDeeplinkTypes.Referral]: async () => (await import('./referral/handleReferralLink')).handleReferralLink,
    [RewardsDeeplinkTypes.ScratchCards]: async () =>
      (await import('./scratchCards/handleScratchCardsLink')).handleScratchCardsLink,
    [RewardsDeeplinkTypes.CumulativeSpend]: async () =>
      (await import('./campaigns/cumulativeSpend/handleCumulativeSpendLink')).handleCumulativeSpendLink,
    [RewardsDeeplinkTypes.LumenAccountLinkage]: loadLumenLinks,
    [RewardsDeeplinkTypes.LumenHub]: loadLumenLinks,
    [RewardsDeeplinkTypes.WelcomeBonus]: async () =>
      (await import('./campaigns/welcomeBonus/openWelcomeBonus')).openWelcomeBonus,
    [RewardsDeeplinkTypes.Zephyr]: async () => (await import('./zephyr/handleZephyrDeepLink')).handleZephyrDeepLink,
  },
};
