/*
 * Words the referral page and the bonus challenges in English and Chinese, taking amounts and days
 * from the programme's own table so that the text follows what is offered. pageSections puts the
 * page together at each call, depending on KivPlus. challengeLists is built once at load, with two
 * lists for a bonus challenge: one for the friend, one for the referrer. Their slugs contain the
 * challenge's id, as in mgm_SPENDING_REFEREE_timeline_v2, and serve as lookup keys, so renaming an
 * id also renames its lists.
 */
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import type { TermsSection, Timeline } from '../../content/posts/Post.ts';
import { CHALLENGES, type Challenge, FIRST_SPEND } from './programme.ts';

interface PageSection {
  readonly slug: string;
  /** Markdown. */
  readonly text?: Wording;
  /**
   * Required even where a section is text alone; such a section passes an empty array.
   */
  readonly lists: readonly Timeline[];
}

/**
 * The last step quotes the referrer's figures for both sides, which holds as long as FIRST_SPEND
 * gives the two the same: 200 HKD or 2000 miles. The fallback to 0 is there because miles are
 * optional in the type; FIRST_SPEND sets them.
 */
const HOW_IT_WORKS: Timeline = {
  slug: 'mgm_how_it_works',
  title: { en: 'How it works', zh: '推薦步驟' },
  orderedList: true,
  items: [
    {
      title: { en: '**Share your code** with a friend who is new to Kiv', zh: '與從未開戶的朋友**分享邀請碼**' },
    },
    {
      title: { en: 'Your friend **opens an account** with it', zh: '朋友以邀請碼**開立戶口**' },
    },
    {
      title: {
        en: `They spend **${grouped(FIRST_SPEND.amount)} HKD** by card within ${FIRST_SPEND.days} days`,
        zh: `朋友於 ${FIRST_SPEND.days} 日內以卡簽賬滿 **${grouped(FIRST_SPEND.amount)} HKD**`,
      },
    },
    {
      title: {
        en: `You **both get ${grouped(FIRST_SPEND.referrer.cash)} HKD**, or ${grouped(FIRST_SPEND.referrer.miles ?? 0)} Zephyr miles`,
        zh: `**你們各得 ${grouped(FIRST_SPEND.referrer.cash)} HKD** 或 ${grouped(FIRST_SPEND.referrer.miles ?? 0)} Zephyr 里數`,
      },
    },
  ],
};

const KIV_PLUS: PageSection = {
  slug: 'mgm_member_benefits_KIV_PLUS_STYLED',
  lists: [
    {
      slug: 'mgm_member_benefits',
      title: { en: 'Better together', zh: '同享尊尚禮遇' },
      items: [
        {
          title: { en: 'More to share', zh: '分享更多' },
          content: {
            en: 'Tell your friends what you like best about KivPlus. They can join it with their savings.',
            zh: '與朋友分享你最喜愛的 KivPlus 禮遇，他們存款達標即可加入。',
          },
          iconName: 'gift',
        },
        {
          title: { en: 'No limit on friends', zh: '推薦人數不限' },
          content: {
            en: 'Each friend who joins and completes a challenge earns you a reward.',
            zh: '每位成功開戶並完成任務的朋友，都為你帶來獎賞。',
          },
          iconName: 'user',
        },
      ],
    },
  ],
};

/**
 * The rules here are prose and not tied to code, so they have to be kept in step by hand with how
 * spending is counted.
 */
const WHO_COUNTS: PageSection = {
  slug: 'mgm_good_to_know',
  text: {
    en: '### Good to know\n\nYour friend enters the code while applying; it can’t be added later. Refunds, transfers and cash withdrawals don’t count as spending.',
    zh: '### 溫馨提示\n\n朋友須於申請開戶時輸入邀請碼，其後不能補交。退款、轉賬及提款不計算為簽賬。',
  },
  lists: [],
};

/**
 * The order of the array is the order of the sections. KivPlus adds its benefits in front and
 * leaves the others as they are.
 */
export const pageSections = (hasKivPlus: boolean): readonly PageSection[] => [
  ...(hasKivPlus ? [KIV_PLUS] : []),
  { slug: 'mgm_steps', lists: [HOW_IT_WORKS] },
  WHO_COUNTS,
];

/**
 * Swaps the two rewards so that the reader's own comes first. For NEW_FUND, the friend reads 100
 * HKD for themselves and 150 for the other, and the referrer reads 150 and then 100. Miles are
 * left out, which suits the bonus challenges because they offer cash alone.
 */
const rewardsText = ({ referee, referrer }: Challenge, isReferee: boolean): Wording => {
  const [own, friend] = isReferee ? [referee, referrer] : [referrer, referee];
  return {
    en: `**${grouped(own.cash)} HKD** for you, and ${grouped(friend.cash)} HKD for your friend.`,
    zh: `你可獲 **${grouped(own.cash)} HKD**，朋友可獲 ${grouped(friend.cash)} HKD。`,
  };
};

/**
 * Words the task for whoever reads it: the friend is addressed directly, the referrer is told what
 * the friend does. New funds are a balance judged at the end of one day, so their text names that
 * day and not a span.
 */
function taskOf({ id, amount, days }: Challenge, isReferee: boolean): Timeline['items'][number] {
  if (id === 'NEW_FUND') {
    return {
      title: isReferee
        ? { en: `Keep ${grouped(amount)} HKD with us`, zh: `存款達 ${grouped(amount)} HKD` }
        : { en: `Your friend keeps ${grouped(amount)} HKD with us`, zh: `朋友存款達 ${grouped(amount)} HKD` },
      content: {
        en: `What counts is the total of all savings at the end of day ${days} after joining.`,
        zh: `以開戶後第 ${days} 日完結時的總存款結餘計算。`,
      },
      iconName: 'wallet',
      type: 'NEW_FUND',
    };
  }
  // Whatever is not NEW_FUND is worded as card spending. Through challengeLists that is SPENDING
  // alone, since FIRST_SPEND is no bonus; a new kind of bonus challenge would need a branch of its
  // own above.
  return {
    title: isReferee
      ? { en: `Spend ${grouped(amount)} HKD by card`, zh: `以卡簽賬滿 ${grouped(amount)} HKD` }
      : { en: `Your friend spends ${grouped(amount)} HKD by card`, zh: `朋友以卡簽賬滿 ${grouped(amount)} HKD` },
    content: {
      en: `Within ${days} days of joining, in shops and online.`,
      zh: `於開戶後 ${days} 日內，實體店及網上簽賬均可。`,
    },
    iconName: 'creditCard',
    type: 'SPENDING',
  };
}

/** The steps of the bonus challenges, told to either side. */
export const challengeLists: readonly Timeline[] = CHALLENGES.filter(({ isBonus }) => isBonus).flatMap((challenge) =>
  [true, false].map((isReferee) => ({
    slug: `mgm_${challenge.id}${isReferee ? '_REFEREE' : ''}_timeline_v2`,
    items: [
      taskOf(challenge, isReferee),
      {
        title: isReferee
          ? { en: 'Get your reward', zh: '獲取獎賞' }
          : { en: 'You’re both rewarded', zh: '你們同獲獎賞' },
        content: rewardsText(challenge, isReferee),
        iconName: 'gift',
      },
    ],
  })),
);

/**
 * The promise that bonus challenges pay cash rests on their entries in CHALLENGES having no miles.
 * Adding miles there would make this clause untrue.
 */
export const TERMS: readonly TermsSection[] = [
  {
    title: { en: 'Who can take part', zh: '參加資格' },
    content: {
      en: '1. The referrer is a customer of Kiv Bank with an open account.\n2. The friend has never held an account with us, and enters the invitation code in their application.\n3. Nobody can refer themselves.',
      zh: '1. 推薦人須為持有有效戶口的 Kiv Bank 客戶。\n2. 被推薦的朋友從未持有本行戶口，並於申請時輸入邀請碼。\n3. 客戶不可推薦自己。',
    },
  },
  {
    title: { en: 'Rewards', zh: '獎賞' },
    content: {
      en: '1. Each challenge is rewarded once for each friend, as soon as it is completed.\n2. Rewards are paid in cash or miles as chosen at that time. Bonus challenges are paid in cash.\n3. If refunds take the friend’s spending below a challenge’s amount, we take back the reward of both. It can be earned again within the challenge’s days.',
      zh: '1. 每位朋友的每項任務只獎賞一次，完成後即時發放。\n2. 獎賞按發放時所選的現金或里數支付，額外任務的獎賞以現金支付。\n3. 如因退款令朋友的簽賬低於任務金額，本行會收回雙方的獎賞；於任務期限內再次達標，可重新獲得。',
    },
  },
  {
    title: { en: 'Changes', zh: '更改' },
    content: {
      en: 'We may change or end the programme with 30 days’ notice. Friends who have joined by then still count.',
      zh: '本行可給予 30 日通知更改或終止推廣，已開戶的朋友仍計算在內。',
    },
  },
];
