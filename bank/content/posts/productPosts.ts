import { artwork } from '../artwork/artwork.ts';
import type { Wording } from '../DomainContent.ts';
import type { Post } from './Post.ts';

const STEPS: Wording = {
  en: '## How to switch\n\n1. Copy your Kiv account details.\n2. Give them to your employer’s payroll team.\n3. The bonus starts in the month that your first salary arrives.',
  zh: '## 如何轉用\n\n1. 複製你的 Kiv 戶口資料。\n2. 把資料交給僱主的出糧部門。\n3. 首次出糧的月份起即享額外利息。',
};

const payroll = (slug: string, title: Wording, offer: Wording): Post => ({
  slug,
  title,
  cover: artwork('savings', 'jade'),
  body: { en: `${offer.en}\n\n${STEPS.en}`, zh: `${offer.zh}\n\n${STEPS.zh}` },
  ctaText: { en: 'Get my account details', zh: '取得戶口資料' },
  ctaUrl: 'product/payroll',
});

/** Posts that a product's own screens open. */
export const productPosts: readonly Post[] = [
  payroll(
    'payroll',
    { en: 'Get paid into Kiv', zh: '用 Kiv 出糧' },
    {
      en: 'Receive a monthly salary of **HKD 10,000** or more, and your savings earn bonus interest.',
      zh: '每月出糧 **10,000 港元**或以上，存款即享額外利息。',
    },
  ),
  payroll(
    'payroll-v2',
    { en: 'Your salary can earn more', zh: '出糧賺更多' },
    {
      en: 'Receive a monthly salary of **HKD 10,000** or more, and the first HKD 100,000 in your main account earns an extra **0.75% a year**, or 1% with KivPlus.',
      zh: '每月出糧 **10,000 港元**或以上，主要戶口首 100,000 港元可享額外 **0.75% 年利率**，KivPlus 會員更可享 1%。',
    },
  ),
  {
    slug: 'fx-time-deposit',
    title: { en: 'Exchange, then earn', zh: '兌換再做定期' },
    cover: artwork('savings', 'blue'),
    body: {
      en: 'Buy US dollars in the app, and we’ll show you the time deposits that you can open with them straight away. Exchange rates go down as well as up.',
      zh: '在應用程式買入美元後，即可查看並開立美元定期存款。匯率可升可跌。',
    },
    ctaText: { en: 'Buy US dollars', zh: '買入美元' },
    ctaUrl: 'product/exchange',
  },
  {
    slug: 'fx-yen-offer',
    title: { en: 'Yen at half the markup', zh: '日圓差價減半' },
    cover: artwork('japan', 'coral'),
    body: {
      en: 'Our markup on Japanese yen is **0.1%** instead of 0.2%. It is already in the rate that you see.',
      zh: '買入日圓的差價由 0.2% 減至 **0.1%**，優惠已反映在顯示的匯率中。',
    },
    ctaText: { en: 'Buy yen', zh: '買入日圓' },
    ctaUrl: 'product/exchange',
  },
];
