/*
 * Builds the posts about the bank's own products: salary, deposits, exchange, credit and calls.
 * The figures in their texts come from the domains that apply them, and are put into both
 * languages once, when the module loads, so prose and rules can't drift apart. Most entries are
 * plain literals, while the two salary posts share a helper. Where a post has an isFor, canBorrow
 * makes it while the list is built. The two languages may name figures in a different order: the
 * yen offer gives the promotional markup first in English, but the base markup first in Chinese.
 */
import { BALANCE_CAP, PAYROLL } from '../../accounts/missions.ts';
import { BASE_MARKUP, YEN_PROMOTION } from '../../fx/pricing.ts';
import { canBorrow } from '../../loans/borrowing/mayBorrow.ts';
import { TARIFFS } from '../../loans/pricing/tariffs.ts';
import { artwork } from '../artwork/artwork.ts';
import type { Wording } from '../DomainContent.ts';
import { grouped, inPercent } from '../figures.ts';
import type { Post } from './Post.ts';
import { SHARED_TERMS } from './sharedTerms.ts';

/**
 * The closing part of both salary posts, kept once so that their instructions stay the same. It
 * starts with a heading and has no blank line before it; payroll() adds that. The numbered lines
 * are Markdown, so their line breaks matter.
 */
const STEPS: Wording = {
  en: '## How to switch\n\n1. Copy your Kiv account details.\n2. Give them to your employer’s payroll team.\n3. The bonus starts in the month that your first salary arrives.',
  zh: '## 如何轉用\n\n1. 複製你的 Kiv 戶口資料。\n2. 把資料交給僱主的出糧部門。\n3. 首次出糧的月份起即享額外利息。',
};

/**
 * Makes a salary post from what differs, its slug, title and offer, and fixes the rest. The body
 * joins the offer and STEPS language by language with a blank line between them, so that the
 * heading in STEPS doesn't run on from the offer's paragraph. The terms are looked up by key when
 * the module loads: if 'promotions' were renamed in SHARED_TERMS, get would return undefined and
 * both posts would silently carry no terms.
 */
const payroll = (slug: string, title: Wording, offer: Wording): Post => ({
  slug,
  title,
  cover: artwork('savings', 'jade'),
  body: { en: `${offer.en}\n\n${STEPS.en}`, zh: `${offer.zh}\n\n${STEPS.zh}` },
  ctaText: { en: 'Get my account details', zh: '取得戶口資料' },
  ctaUrl: 'product/payroll',
  terms: SHARED_TERMS.get('promotions'),
});

/**
 * Taken from the tariff itself, so a repayment period that is added or dropped there changes the
 * range in the balance transfer post, in both languages, without an edit here.
 */
const { tenors } = TARIFFS.BALANCE_TRANSFER;
/**
 * Taking the minimum and maximum means that the order of the tariff's list doesn't matter: periods
 * of 24, 6 and 12 would read "From 6 to 24 months". The list must not be empty, because Math.min
 * and Math.max of nothing give Infinity and -Infinity, which would end up in the text. A single
 * period of 12 would read "From 12 to 12 months".
 */
const [shortestTransfer, longestTransfer] = [Math.min(...tenors), Math.max(...tenors)];

/**
 * The least monthly salary, formatted once for four texts: two posts in two languages. The texts
 * add the currency themselves, after the figure, because each language writes it differently.
 */
const salary = grouped(PAYROLL.threshold);
/**
 * The same BALANCE_CAP goes into the 'promotions' terms that these posts carry, so an offer and
 * its small print name one amount. Taking the figure from elsewhere would let them contradict each
 * other.
 */
const cap = grouped(BALANCE_CAP);

/** Posts that a product's own screens open. Nothing leads to the last one, which asks for consent to calls. */
export const productPosts: readonly Post[] = [
  payroll(
    'payroll',
    { en: 'Get paid into Kiv', zh: '用 Kiv 出糧' },
    {
      en: `Receive a monthly salary of **${salary} HKD** or more, and the first ${cap} HKD in your main account earns bonus interest.`,
      zh: `每月出糧 **${salary} 港元**或以上，主要戶口首 ${cap} 港元即享額外利息。`,
    },
  ),
  payroll(
    'payroll-v2',
    { en: 'Your salary can earn more', zh: '出糧賺更多' },
    {
      en: `Receive a monthly salary of **${salary} HKD** or more, and the first ${cap} HKD in your main account earns an extra **${inPercent(PAYROLL.rate)} a year**, or ${inPercent(PAYROLL.kivPlusRate)} with KivPlus.`,
      zh: `每月出糧 **${salary} 港元**或以上，主要戶口首 ${cap} 港元可享額外 **${inPercent(PAYROLL.rate)} 年利率**，KivPlus 會員更可享 ${inPercent(PAYROLL.kivPlusRate)}。`,
    },
  ),
  {
    slug: 'fx-time-deposit',
    title: { en: 'Exchange, then earn', zh: '兌換再做定期' },
    cover: artwork('savings', 'blue'),
    body: {
      en: 'Open a time deposit, choose **USD**, and buy US dollars under **Interest rates (p.a.)**: our markup there is lower than in the rest of the app. Exchange rates go down as well as up, and changing the money back can cost more than a short deposit earns.',
      zh: '開立定期存款時選擇 **USD**，再按**年利率一覽**，即可買入美元，差價較應用程式其他頁面低。匯率可升可跌，而把款項兌換回來的成本，或會高於短期存款所得利息。',
    },
    ctaText: { en: 'Open a deposit', zh: '開立定期存款' },
    ctaUrl: 'product/time-deposit/USD',
  },
  {
    slug: 'fx-yen-offer',
    title: { en: 'Yen at a lower markup', zh: '日圓差價優惠' },
    cover: artwork('japan', 'coral'),
    body: {
      en: `Our markup when you buy Japanese yen is at most **${inPercent(YEN_PROMOTION)}**, instead of ${inPercent(BASE_MARKUP)}. You see the cost before you confirm. Your card always pays in Hong Kong dollars, never from the yen that you hold.`,
      zh: `買入日圓的差價由 ${inPercent(BASE_MARKUP)} 減至最多 **${inPercent(YEN_PROMOTION)}**，確認前會顯示實際成本。Kiv 卡一律以港元扣賬，不會動用你持有的日圓。`,
    },
    ctaText: { en: 'Buy yen', zh: '買入日圓' },
    ctaUrl: 'product/exchange/JPY',
  },
  {
    slug: 'APPLY_CREDIT',
    tag: { en: 'Credit line', zh: '信貸' },
    title: { en: 'A credit line for the days between', zh: '周轉靈活的信貸額' },
    subtitle: { en: 'Apply in five minutes, and pay only for what you use', zh: '五分鐘申請，只為已用金額付息' },
    cover: artwork('cards', 'purple'),
    body: {
      en: 'Your Kiv card can spend from a credit line as well as from your account. Repay each statement in full by its due date, and your purchases bear no interest.\n\nTo borrow or not to borrow? Borrow only if you can repay.',
      zh: 'Kiv 卡除了從戶口扣賬，亦可使用信貸額。每期於到期日或之前全數還款，簽賬毋須付息。\n\n借定唔借？還得到先好借！',
    },
    ctaText: { en: 'Apply now', zh: '立即申請' },
    ctaUrl: 'product/credit',
    isFor: canBorrow('CREDIT_LINE'),
  },
  {
    slug: 'BALANCE-TRANSFER',
    tag: { en: 'Credit line', zh: '信貸' },
    title: { en: 'Bring your card debts to one place', zh: '卡數集中處理' },
    subtitle: { en: 'One payment a month, at a lower rate', zh: '每月一筆還款，利率更低' },
    cover: artwork('savings', 'purple'),
    body: {
      en: 'We pay off what you owe on other cards, and you repay us in instalments that stay the same.\n\nTo borrow or not to borrow? Borrow only if you can repay.',
      zh: '我們替你清還其他信用卡結欠，你再按固定金額分期還款。\n\n借定唔借？還得到先好借！',
    },
    timelines: [
      {
        items: [
          {
            title: { en: 'See the full cost first', zh: '先看清總成本' },
            content: { en: 'Interest and fees stand there before you apply.', zh: '申請前已列明所有利息及費用。' },
            iconName: 'calculator',
          },
          {
            title: { en: 'Choose how long you take', zh: '自選還款期' },
            content: {
              en: `From ${shortestTransfer} to ${longestTransfer} months.`,
              zh: `由 ${shortestTransfer} 至 ${longestTransfer} 個月。`,
            },
            iconName: 'date',
          },
          { title: { en: 'We pay the other banks for you', zh: '由我們代你清還他行結欠' }, iconName: 'tick' },
        ],
      },
    ],
    ctaText: { en: 'Get a quote', zh: '查看報價' },
    ctaUrl: 'product/balance-transfer',
    isFor: canBorrow('BALANCE_TRANSFER'),
  },
  {
    slug: 'instant-loan',
    tag: { en: 'Credit line', zh: '信貸' },
    title: { en: 'Cash in your account within minutes', zh: '幾分鐘內現金到賬' },
    cover: artwork('gifts', 'amber'),
    body: {
      en: 'Turn part of your credit line into cash and repay it in fixed instalments. You see the monthly amount and the full cost before you confirm.\n\nTo borrow or not to borrow? Borrow only if you can repay.',
      zh: '把部分信貸額變成現金，並以固定金額分期還款。確認前可看清每月還款及總成本。\n\n借定唔借？還得到先好借！',
    },
    ctaText: { en: 'See your amount', zh: '查看可借金額' },
    ctaUrl: 'product/borrow',
  },
  {
    slug: 'split-purchase',
    tag: { en: 'Credit line', zh: '信貸' },
    title: { en: 'Split a big purchase into small ones', zh: '大額簽賬，分期輕鬆付' },
    cover: artwork('shopping', 'coral'),
    body: {
      en: 'A new laptop, a sofa, a course. Choose a purchase from your activities, and spread it over the months that suit you.\n\nTo borrow or not to borrow? Borrow only if you can repay.',
      zh: '新電腦、梳化或課程。在交易紀錄選擇一項簽賬，按你的步伐分期支付。\n\n借定唔借？還得到先好借！',
    },
    ctaText: { en: 'See what you can split', zh: '查看可分期簽賬' },
    ctaUrl: 'product/borrow',
    isFor: canBorrow('SPLIT_PURCHASE'),
  },
  {
    slug: 'TELE-MARKETING-CONSENT-offers',
    tag: { en: 'Keep in touch', zh: '保持聯絡' },
    title: { en: 'Some offers are better explained in person', zh: '有些優惠，親口解釋更清楚' },
    cover: artwork('phone', 'jade'),
    body: {
      en: 'May we call you now and then, when an offer really suits you? We call from our own number, keep it short, and never ask for a code.\n\nYou can change your mind at any time in the settings, under Marketing preferences.',
      zh: '遇到真正適合你的優惠，我們可以偶爾致電嗎？我們只用銀行的號碼來電，長話短說，亦絕不索取驗證碼。\n\n你可隨時在「設定」的「推廣訊息偏好」更改選擇。',
    },
    ctaText: { en: 'Yes, call me', zh: '好，歡迎致電' },
  },
];
