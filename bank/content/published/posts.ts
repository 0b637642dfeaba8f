/*
 * Holds the wording of posts and of terms in two maps that are looked up by key, with each text in
 * English and Chinese. The insurance posts are merged in under their own slugs, and the two
 * payroll posts are put together from an offer and shared steps. The longer texts are Markdown,
 * with headings, numbered lists and bold figures.
 */
import { INSURANCE_POSTS } from '../../insurance/servicing/posts.ts';
import type { Wording } from '../DomainContent.ts';

type Post = { title: Wording; body: Wording; ctaText: Wording };
/**
 * Terms have no call to action, and one key can hold several sections, unlike a post.
 */
type Section = { title: Wording; content: Wording };

/**
 * Both payroll posts end with these steps, so a change here shows in each of them.
 */
const STEPS: Wording = {
  en: '## How to switch\n\n1. Copy your Kiv account details.\n2. Give them to your employer’s payroll team.\n3. The bonus starts in the month that your first salary arrives.',
  zh: '## 如何轉用\n\n1. 複製你的 Kiv 戶口資料。\n2. 把資料交給僱主的出糧部門。\n3. 首次出糧的月份起即享額外利息。',
};

/**
 * The blank line between offer and steps matters: it closes the offer's paragraph before the steps
 * open with a heading.
 */
const payrollPost = (title: Wording, offer: Wording): Post => ({
  title,
  body: { en: `${offer.en}\n\n${STEPS.en}`, zh: `${offer.zh}\n\n${STEPS.zh}` },
  ctaText: { en: 'Get my account details', zh: '取得戶口資料' },
});

/**
 * A Map keeps the last value for a repeated key, so a post below would replace an insurance post
 * with the same slug. The figures are typed into the texts and are not computed from any setting
 * here: the HKD 100,000 in payroll-v2 also stands in the promotions terms, and both must change
 * together, in both languages. On that full amount, 0.75% comes to HKD 750 a year and 1% to HKD
 * 1,000.
 */
export const POSTS = new Map<string, Post>([
  ...INSURANCE_POSTS.map((post): [string, Post] => [post.slug, post]),
  [
    'payroll',
    payrollPost(
      { en: 'Get paid into Kiv', zh: '用 Kiv 出糧' },
      {
        en: 'Receive a monthly salary of **HKD 10,000** or more, and your savings earn bonus interest.',
        zh: '每月出糧 **10,000 港元**或以上，存款即享額外利息。',
      },
    ),
  ],
  [
    'payroll-v2',
    payrollPost(
      { en: 'Your salary can earn more', zh: '出糧賺更多' },
      {
        en: 'Receive a monthly salary of **HKD 10,000** or more, and the first HKD 100,000 in your main account earns an extra **0.75% a year**, or 1% with KivPlus.',
        zh: '每月出糧 **10,000 港元**或以上，主要戶口首 100,000 港元可享額外 **0.75% 年利率**，KivPlus 會員更可享 1%。',
      },
    ),
  ],
  [
    'fx-time-deposit',
    {
      title: { en: 'Exchange, then earn', zh: '兌換再做定期' },
      body: {
        en: 'Buy US dollars in the app, and we’ll show you the time deposits that you can open with them straight away. Exchange rates go down as well as up.',
        zh: '在應用程式買入美元後，即可查看並開立美元定期存款。匯率可升可跌。',
      },
      ctaText: { en: 'Buy US dollars', zh: '買入美元' },
    },
  ],
  [
    'fx-yen-offer',
    {
      title: { en: 'Yen at half the markup', zh: '日圓差價減半' },
      body: {
        en: 'Our markup on Japanese yen is **0.1%** instead of 0.2%. It is already in the rate that you see.',
        zh: '買入日圓的差價由 0.2% 減至 **0.1%**，優惠已反映在顯示的匯率中。',
      },
      ctaText: { en: 'Buy yen', zh: '買入日圓' },
    },
  ],
]);

/**
 * Sections keep the order of their array. Clause numbers match between the languages, so a clause
 * added to one needs its counterpart in the other. Under the first bonus clause, a mission
 * completed in March counts for March and April.
 */
export const TERMS = new Map<string, Section[]>([
  [
    'fee-waiver',
    [
      {
        title: { en: 'Fee waivers', zh: '費用豁免' },
        content: {
          en: '1. Join in the app before the promotion ends.\n2. Only settled purchases count. Cash, transfers, bills and refunded purchases do not.\n3. The fee is refunded within 30 days after the promotion, once for each customer.',
          zh: '1. 須於推廣結束前在 App 內登記。\n2. 只計算已入賬的簽賬，不包括提款、轉賬、繳費及已退款的交易。\n3. 費用於推廣結束後 30 日內退還，每位客戶只限一次。',
        },
      },
    ],
  ],
  [
    'promotions',
    [
      {
        title: { en: 'Bonus interest', zh: '額外利息' },
        content: {
          en: '1. A mission counts in the calendar month in which you complete it, and in the next.\n2. The bonus is worked out on the daily closing balance in Hong Kong dollars of your main account, up to HKD 100,000.\n3. We pay it on the first of the following month, apart from your base interest.\n4. Transfers between your own Kiv accounts are not new funds.',
          zh: '1. 任務於完成的曆月及其後一個月有效。\n2. 額外利息按主要戶口每日的港元結餘計算，上限為 100,000 港元。\n3. 額外利息於翌月首日與基本利息分開存入。\n4. 你的 Kiv 戶口之間的轉賬不屬新資金。',
        },
      },
      {
        title: { en: 'Changes', zh: '更改' },
        content: {
          en: 'We may change or end a promotion with 30 days’ notice. What you have earned by then stays yours.',
          zh: '我們可給予 30 日通知更改或終止推廣，你已賺取的獎賞不受影響。',
        },
      },
    ],
  ],
]);
