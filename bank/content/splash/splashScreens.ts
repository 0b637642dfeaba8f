/*
 * Defines the splash screens as data, in the shape that the resolver beside it filters and
 * translates. Segment, dates and isFor decide on the server who gets an entry, while the version
 * bounds and display counts are passed on in the answer.
 */
import { canTakeOut } from '../../insurance/eligibility.ts';
import { FIRST_SPEND } from '../../rewards/referral/programme.ts';
import { artwork } from '../artwork/artwork.ts';
import type { Banner, Wording } from '../DomainContent.ts';
import { grouped } from '../figures.ts';

export interface SplashScreen {
  readonly id: string;
  /**
   * Without a segment, the entry is a candidate whichever segments are asked for.
   */
  readonly segment?: string;
  /**
   * The resolver does not compare versions, so next-edition, with its minimum of 99.0.0, is still
   * part of the answer.
   */
  readonly iOsMinimumVersion?: string;
  readonly iOsMaximumVersion?: string;
  readonly androidMinimumVersion?: string;
  readonly androidMaximumVersion?: string;
  readonly maxDisplayTimes: number;
  readonly timesBeforeRotate: number;
  readonly title: Wording;
  readonly description: Wording;
  /** A path below the bank's address. */
  readonly picture: string;
  /**
   * Unlike the picture, the link is passed on as it stands, without the bank's address in front.
   */
  readonly cta: { readonly label: Wording; readonly link: string };
  /** ISO instants. */
  readonly from?: string;
  /**
   * The end is exclusive: at this very instant the entry is gone, whereas at `from` it is already
   * there. Both are compared as strings, so they must be written in the form that toISOString
   * gives.
   */
  readonly until?: string;
  /**
   * When absent, the entry is for every customer.
   */
  readonly isFor?: Banner['isFor'];
}

/** For those whom a friend has brought, on the day they join. */
export const REFERRAL_SPLASH = 'friends-bring-friends';

/**
 * The amount and days come from the referral programme, so the wording follows when its terms
 * change. This is computed once, when the module loads.
 */
const spend = grouped(FIRST_SPEND.amount);

/**
 * Filtering keeps this order. For the segments TRAVELLER and SAVER both long-weekend and
 * first-goal are candidates; for SAVER and FAMILY only the latter is, beside the entries without a
 * segment.
 */
export const SPLASH_SCREENS: readonly SplashScreen[] = [
  {
    id: 'long-weekend',
    segment: 'TRAVELLER',
    maxDisplayTimes: 3,
    timesBeforeRotate: 2,
    title: { en: 'Away for the long weekend?', zh: '長週末去旅行？' },
    description: {
      en: 'Take out travel cover in two minutes, before you board.',
      zh: '登機前，兩分鐘即可投保旅遊保險。',
    },
    picture: artwork('japan', 'coral'),
    cta: { label: { en: 'Get travel cover', zh: '投保旅遊保險' }, link: 'insurance-travel-product-detail' },
    isFor: canTakeOut('TRAVEL'),
  },
  {
    id: 'first-goal',
    segment: 'SAVER',
    maxDisplayTimes: 2,
    timesBeforeRotate: 1,
    title: { en: 'What are you saving for?', zh: '你正為甚麼儲蓄？' },
    description: {
      en: 'Give it a name and a date, and a rule that puts a little aside each week.',
      zh: '為目標命名並定下日期，再設定每週自動存入。',
    },
    picture: artwork('savings', 'jade'),
    cta: { label: { en: 'Set a goal', zh: '設定目標' }, link: 'product/add-goal' },
  },
  {
    id: 'bills-in-one-place',
    maxDisplayTimes: 2,
    timesBeforeRotate: 1,
    title: { en: 'All your bills in one place', zh: '所有賬單，一處搞掂' },
    description: {
      en: 'Electricity, rates, school fees: save a bill once and pay it in two taps from then on.',
      zh: '電費、差餉、學費：儲存賬單一次，以後輕按兩下即可繳付。',
    },
    picture: artwork('home', 'blue'),
    cta: { label: { en: 'Pay a bill', zh: '繳付賬單' }, link: 'product/bills' },
  },
  {
    id: 'next-edition',
    iOsMinimumVersion: '99.0.0',
    androidMinimumVersion: '99.0.0',
    maxDisplayTimes: 1,
    timesBeforeRotate: 1,
    title: { en: 'A new way to share costs', zh: '分賬新方法' },
    description: { en: 'Split a bill with friends in the app.', zh: '在應用程式內與朋友分賬。' },
    picture: artwork('friends', 'purple'),
    cta: { label: { en: 'Have a look', zh: '了解更多' }, link: 'product/transfer' },
  },
  {
    id: REFERRAL_SPLASH,
    maxDisplayTimes: 1,
    timesBeforeRotate: 1,
    title: { en: 'A friend brought you. Who will you bring?', zh: '朋友帶你加入，你又會帶誰來？' },
    description: {
      en: `Share your own code. When a friend joins with it and spends ${spend} HKD by card in ${FIRST_SPEND.days} days, you both get a reward.`,
      zh: `分享你的專屬邀請碼。朋友憑碼加入，並於 ${FIRST_SPEND.days} 日內以卡簽賬滿 ${spend} HKD，你們雙方都可獲獎賞。`,
    },
    picture: artwork('friends', 'amber'),
    cta: { label: { en: 'Invite a friend', zh: '邀請朋友' }, link: 'refer-a-friend' },
  },
];
