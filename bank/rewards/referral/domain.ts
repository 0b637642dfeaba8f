/*
 * Connects the referral programme to the bank: it seeds past referrals, passes purchases, refunds
 * and due work on to the referral logic, and answers the queries and the mutation of its schema.
 * Referrals, reward choices and paused referrers live in bank.state, where seed sets up all three
 * lists before resolvers read them. The page's wording is static content, turned into the reader's
 * language on request.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import { languageOf } from '../../content/DomainContent.ts';
import { toTimeline } from '../../content/posts/toTimeline.ts';
import { setting } from '../../content/texts.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { notifyMissingMembership } from '../partnerMemberships/notifications.ts';
import { zephyrMembershipOf } from '../partnerMemberships/zephyr.ts';
import { challengeLists, pageSections, TERMS } from './content.ts';
import { pastReferrals } from './pastReferrals.ts';
import { CHALLENGES, type Challenge, periodOf, referralCodeOf } from './programme.ts';
import { choiceOf, countPurchase, countRefund, dueFundChecks, isMgmOn, isOpen } from './referrals.ts';

/**
 * Having miles is what makes a reward selectable. FIRST_SPEND gives USER_SELECTION with 200 in
 * cash or 2000 miles; the bonus challenges give CASH, and their mileage stays undefined.
 */
const rewardOf = ({ cash, miles }: Challenge['referee']) => ({
  type: miles === undefined ? ('CASH' as const) : ('USER_SELECTION' as const),
  rewardAmount: cash,
  rewardMileage: miles,
});

export const referral: Domain = {
  name: 'referral',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    const { state, clock } = bank;
    state.referrals = pastReferrals(bank);
    // Oldest first, the order that later pushes continue. Ada turned to cash 220 days ago, before
    // her first friend joined 212 days ago, which agrees with her past rewards being in HKD.
    state.referrerChoices = [
      { customerId: CAST.ada.id, rewardType: 'ZEPHYR', updatedAt: later(clock.now(), -240 * DAY) },
      { customerId: CAST.ada.id, rewardType: 'CASH', updatedAt: later(clock.now(), -220 * DAY) },
    ];
    state.pausedReferrers = [];
  },
  texts: {
    // The home screen points at the referral page in the first three logins, then in every fifth.
    'dashboard.referral.pill.logins': setting('3/5'),
  },
  onPurchase: countPurchase,
  // Passes on whose refund it was, but not the refund itself.
  onRefund: (bank, { customerId }) => countRefund(bank, customerId),
  dueWork: dueFundChecks,
  resolvers: {
    Query: {
      // The period and the challenges are the same for everyone; isMgmOn is worked out for the
      // customer who asks.
      mgmCurrentCampaign(_, __, context) {
        const { bank } = context;
        return {
          ...periodOf(bank),
          isMgmOn: isMgmOn(bank, currentCustomer(context).id),
          challenges: CHALLENGES.map((challenge) => ({
            id: challenge.id,
            criteria: {
              additionalBonusType: challenge.isBonus ? challenge.id : null,
              days: challenge.days,
              amount: challenge.amount,
            },
            refereeReward: rewardOf(challenge.referee),
            referrerReward: rewardOf(challenge.referrer),
          })),
        };
      },
      // Newest friend first. The reverse works on the array that filter and map have made, so the
      // stored order stays untouched. Whether a referral is open is worked out at each read.
      mgmProfile(_, __, context) {
        const { id: customerId } = currentCustomer(context);
        const { bank } = context;
        return {
          mgmCode: referralCodeOf(customerId),
          friends: bank.state.referrals
            .filter(({ referrerId }) => referrerId === customerId)
            .map((item) => ({ ...item, isOpen: isOpen(bank, item) }))
            .reverse(),
        };
      },
      // The whole history in stored order, oldest first, with the two constant fields added to
      // copies of the entries.
      rewardSelectionHistories(_, __, context) {
        const { id } = currentCustomer(context);
        const items = context.bank.state.referrerChoices
          .filter(({ customerId }) => customerId === id)
          .map((choice) => ({ ...choice, codeType: 'MGM_CODE' as const, campaignId: 'REFERRER' }));
        return { items };
      },
      // The KivPlus look follows the argument of the query, not the customer's membership. It has
      // a picture as its header and the plain page an animation, so one of the two is null.
      // Sections without text give undefined content.
      mgmContent(_, { hasKivPlus, locale }, { origin }) {
        const language = languageOf(locale);
        return {
          id: hasKivPlus ? 'mgm-kiv-plus' : 'mgm',
          theme: hasKivPlus ? 'kiv_plus' : null,
          headerPicture: hasKivPlus ? { url: origin + artwork('friends', 'night') } : null,
          headerAnimation: hasKivPlus ? null : { url: `${origin}/static/animations/referral.json` },
          sections: pageSections(hasKivPlus).map(({ slug, text, lists }) => ({
            id: slug,
            slug,
            content: text?.[language],
            items: lists.map((list) => toTimeline(list, language)),
          })),
          terms: TERMS.map(({ title, content }) => ({ title: title[language], content: content[language] })),
        };
      },
      // Lists come back in the order of challengeLists, not of the slugs asked for, and an unknown
      // slug is passed over without an error.
      contentfulListTimelineCollection: (_, { slugs, locale }) => ({
        items: challengeLists
          .filter(({ slug }) => slug && slugs.includes(slug))
          .map((list) => toTimeline(list, languageOf(locale))),
      }),
    },
    Mutation: {
      selectReferrerReward(_, { rewardType }, context) {
        const { id: customerId } = currentCustomer(context);
        const { bank } = context;
        // Has to be read before the push below, while the previous choice is still the latest.
        // Choosing ZEPHYR a second time is then no new start and sends no further message.
        const startsMiles = rewardType === 'ZEPHYR' && choiceOf(bank, customerId) !== 'ZEPHYR';
        const choice = { customerId, rewardType, updatedAt: bank.clock.now().toISOString() };
        // Choices are added and not replaced, since rewardSelectionHistories shows them all.
        bank.state.referrerChoices.push(choice);
        if (startsMiles && !zephyrMembershipOf(bank, customerId)) notifyMissingMembership(bank, customerId);
        return { ...choice, codeType: 'MGM_CODE', campaignId: 'REFERRER' };
      },
    },
  },
  scenarios: [
    {
      name: 'referral-off',
      group: 'Rewards',
      description: 'The referral programme is paused.',
      // The void drops the new length that push returns.
      apply: ({ state }, { id }) => void state.pausedReferrers.push(id),
    },
  ],
};
