/*
 * Holds the fixed table of campaigns and the small builders that write their texts. Days in the
 * table count from the bank's opening day, so `[-5, 30]` starts five days before it. Texts are
 * filled in two rounds: `fillPrize` puts in what is known from the challenge, and names such as
 * `{criteria.data.done}` stay in braces for the progress record. Participations are stored by code
 * and looked up here by it, so a code must be unique, and changing one cuts customers off from
 * what they have joined.
 */
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import { DAYS_OF_REST } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import type { Campaign, Challenge, Stage, Telling } from './Campaign.ts';

/** Writes what a challenge asks and pays into its texts. */
export function fillPrize({ en, zh }: Wording, { prize, goal }: Pick<Challenge, 'prize' | 'goal'>): Wording {
  // Only a goal in dollars has an amount to show. For goals that count purchases or hold stages,
  // `{spend}` becomes blank, so their texts should not name it. The prize goes in as it is written
  // in the table: with '250', "You’ve earned {prize} HKD cash" reads "You’ve earned 250 HKD cash".
  // Names of progress values don't match either placeholder and pass through untouched.
  const spend = 'spend' in goal ? grouped(goal.spend) : '';
  const fill = (text: string) => text.replaceAll('{prize}', prize).replaceAll('{spend}', spend);
  return { en: fill(en), zh: fill(zh) };
}

/**
 * The paths point into the record that `joinedCampaigns` returns, where the figures stand under
 * `criteria.data`. They have to keep the names used there, in both languages, or the text loses
 * its figures. This wording fits goals in dollars; challenges that count visits, stamps or stops
 * bring a subtitle of their own.
 */
const SPEND = {
  en: '{criteria.data.spentShown} of {criteria.data.targetShown} HKD spent',
  zh: '已簽賬 {criteria.data.spentShown} / {criteria.data.targetShown} HKD',
};

/**
 * Tells a challenge with a spending goal, where only the title differs from one to the next. The
 * display type does more than name a look: for a challenge without stages, domain.ts picks the
 * paths of the bar's amount and total by it, and for 'bar' these are the dollars spent and the
 * target. A goal that counts purchases therefore needs another display type, as the treats and the
 * wellness visits have.
 */
const bar = (title: Telling['title']): Telling => ({
  displayType: 'bar',
  title,
  subtitle: SPEND,
  completed: {
    en: 'You’ve earned {prize} HKD cash, paid the next morning',
    zh: '你已賺取 {prize} HKD 現金獎賞，翌日早上存入',
  },
  failed: { en: 'The target wasn’t reached in time', zh: '未能在限期內達標' },
});

/**
 * Builds one part of a staged challenge, for example STOPEAT, which asks for 40 HKD spent on food
 * and drinks. The spread has to come first, so that the `completed` text after it replaces the one
 * of `bar`. That one names the prize, which belongs to the whole challenge: with it, each of the
 * three stops would seem to pay 150 HKD. A stage's code only labels its progress. Joining goes by
 * the code of the challenge, here STOPS.
 */
const stage = (code: string, categories: string[], spend: string, title: Telling['title']): Stage => ({
  code,
  goal: { categories, spend },
  telling: {
    ...bar(title),
    completed: { en: 'Done. This stop is in the bag', zh: '此站已完成' },
  },
});

/**
 * Whom a friend has brought since the last season. They can join until the day that the campaign's pages name. The
 * friend may have left since, or may invite nobody now.
 */
const isNewFriend: Campaign['isFor'] = ({ state }, { id }, { from }) =>
  state.referrals.some(({ refereeId, joinedAt }) => refereeId === id && joinedAt >= later(from, -DAYS_OF_REST * DAY));

/** What the bank runs by itself. Offers of partners and the card scheme have domains of their own. */
export const CAMPAIGNS: readonly Campaign[] = [
  {
    id: 'weekend-away',
    boundedContext: 'MARKETING',
    days: [-20, 18],
    picture: 'luggage',
    challenge: {
      code: 'WEEKEND',
      goal: { categories: ['Travel'], spend: '5000' },
      prize: '250',
      telling: bar({ en: 'A weekend away', zh: '週末小旅行' }),
    },
  },
  {
    id: 'eight-treats',
    boundedContext: 'MARKETING',
    days: [-12, 25],
    picture: 'hot-beverage',
    challenge: {
      code: 'TREATS',
      goal: { purchases: 8, minimum: '30' },
      prize: '40',
      telling: {
        displayType: 'stamps',
        title: { en: 'Eight little treats', zh: '八個小確幸' },
        subtitle: {
          en: 'Each purchase of 30 HKD or more earns a stamp',
          zh: '每次簽賬滿 30 HKD 可獲一個印花',
        },
        completed: {
          en: 'Card full. You get {prize} HKD cash the next morning',
          zh: '集齊印花，{prize} HKD 現金獎賞於翌日早上存入',
        },
        failed: { en: 'The card has expired', zh: '印花卡已到期' },
      },
    },
  },
  {
    id: 'three-stops',
    boundedContext: 'MARKETING',
    days: [-9, 11],
    picture: 'world-map',
    challenge: {
      code: 'STOPS',
      goal: {
        stages: [
          stage('STOPEAT', ['FoodDrinks'], '40', { en: 'First stop: a bite to eat', zh: '第一站：吃點東西' }),
          stage('STOPSEE', ['Entertainment'], '800', { en: 'Second stop: a night out', zh: '第二站：精彩節目' }),
          stage('STOPSHOP', ['Shopping'], '9000', { en: 'Third stop: something new', zh: '第三站：添置新裝' }),
        ],
      },
      prize: '150',
      telling: {
        displayType: 'bar',
        title: { en: 'Three stops, one reward', zh: '三站任務' },
        subtitle: {
          en: '{criteria.data.done} of {criteria.data.total} stops done',
          zh: '已完成 {criteria.data.done} / {criteria.data.total} 站',
        },
        completed: {
          en: 'All three done. You’ve earned {prize} HKD cash, paid the next morning',
          zh: '三站全完成，你已賺取 {prize} HKD 現金獎賞，翌日早上存入',
        },
        failed: { en: 'Not all stops were reached in time', zh: '未能在限期內完成所有任務' },
      },
    },
  },
  {
    id: 'autumn-table',
    boundedContext: 'MARKETING',
    days: [-120, -80],
    picture: 'pot-of-food',
    challenge: {
      code: 'TABLE',
      goal: { categories: ['FoodDrinks'], spend: '500' },
      prize: '200',
      telling: bar({ en: 'Round the table', zh: '圍爐聚餐' }),
    },
  },
  {
    id: 'night-market',
    boundedContext: 'MARKETING',
    days: [-30, -1],
    picture: 'red-paper-lantern',
    challenge: {
      code: 'LANTERN',
      goal: { categories: ['Entertainment'], spend: '3000' },
      prize: '120',
      telling: bar({ en: 'Lights of the night', zh: '夜色燈火' }),
    },
  },
  {
    id: 'everyday-groceries',
    boundedContext: 'MARKETING',
    group: 'everyday',
    days: [-5, 30],
    picture: 'shopping-cart',
    challenge: {
      code: 'BASKET',
      goal: { categories: ['Groceries'], spend: '1500' },
      prize: '60',
      telling: bar({ en: 'A fuller basket', zh: '滿載而歸' }),
    },
  },
  {
    id: 'everyday-rides',
    boundedContext: 'MARKETING',
    group: 'everyday',
    days: [-5, 14],
    picture: 'tram',
    quota: { places: 2000, taken: 2000 },
    challenge: {
      code: 'RIDES',
      goal: { categories: ['TransportAuto'], spend: '800' },
      prize: '50',
      telling: bar({ en: 'Getting around', zh: '暢遊全城' }),
    },
  },
  {
    id: 'everyday-wellness',
    boundedContext: 'MARKETING',
    group: 'everyday',
    days: [-5, 22],
    picture: 'person-in-lotus-position',
    quota: { places: 5000, taken: 3180 },
    challenge: {
      code: 'BREATHE',
      goal: { categories: ['Wellness'], purchases: 3, minimum: '100' },
      prize: '70',
      telling: {
        displayType: 'text',
        title: { en: 'Time for yourself', zh: '善待自己' },
        subtitle: {
          en: '{criteria.data.purchases} of {criteria.data.target} visits to a gym, studio or spa',
          zh: '健身室、瑜伽中心或水療：{criteria.data.purchases} / {criteria.data.target} 次',
        },
        completed: {
          en: 'Three visits done. You’ve earned {prize} HKD cash, paid the next morning',
          zh: '已完成三次，你已賺取 {prize} HKD 現金獎賞，翌日早上存入',
        },
        failed: { en: 'Three visits weren’t reached in time', zh: '未能在限期內完成三次' },
      },
    },
  },
  {
    id: 'learn-more',
    boundedContext: 'MARKETING',
    group: 'studies',
    days: [-3, 40],
    picture: 'books',
    challenge: {
      code: 'LEARN',
      goal: { categories: ['Education'], spend: '2000' },
      prize: '100',
      telling: bar({ en: 'Learn something new', zh: '學習新事物' }),
    },
  },
  {
    id: 'friend-first-month',
    boundedContext: 'MARKETING',
    group: 'refer-a-friend',
    days: [-60, 90],
    picture: 'shopping-bags',
    isFor: isNewFriend,
    challenge: {
      code: 'HELLOCARD',
      goal: { spend: '2000' },
      prize: '100',
      telling: bar({ en: 'Your first purchases by card', zh: '新卡簽賬' }),
    },
  },
  {
    id: 'friend-city-tour',
    boundedContext: 'MARKETING',
    group: 'refer-a-friend',
    days: [-60, 60],
    picture: 'cityscape',
    isFor: isNewFriend,
    challenge: {
      code: 'HELLOCITY',
      goal: { categories: ['FoodDrinks', 'TransportAuto', 'Entertainment'], spend: '1200' },
      prize: '80',
      telling: bar({ en: 'Out in the city', zh: '城中漫遊' }),
    },
  },
  {
    id: 'friend-dinner',
    boundedContext: 'MARKETING',
    group: 'refer-a-friend',
    days: [-60, 45],
    picture: 'steaming-bowl',
    challenge: {
      code: 'DINNER',
      goal: { categories: ['FoodDrinks'], spend: '600' },
      prize: '60',
      telling: bar({ en: 'Dinner with a friend', zh: '與朋友共晉晚餐' }),
    },
  },
];
