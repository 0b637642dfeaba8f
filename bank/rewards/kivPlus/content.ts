import { artwork } from '../../content/artwork/artwork.ts';
import type { DomainContent } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import { KIV_PLUS_FACTOR } from '../programme/earning.ts';
import { MINIMUM_AVERAGE_BALANCE, MONTHS_OF_A_PLAN } from './plans.ts';

const minimum = grouped(MINIMUM_AVERAGE_BALANCE);

export const content: DomainContent = {
  posts: [
    {
      slug: 'KIV_PLUS_COFFEE_VOUCHER',
      tag: { en: 'KivPlus', zh: 'KivPlus' },
      title: { en: 'Your next coffee is on us', zh: '下一杯咖啡，我們請' },
      subtitle: { en: 'For KivPlus members', zh: 'KivPlus 會員專享' },
      body: {
        en: 'Any drink, any size, at every **Pier Seven Coffee** in town. Open your voucher at the till and let the cashier scan it.',
        zh: '於全港**七號碼頭咖啡**換領任何飲品一杯，大小不限。結賬時出示咖啡券，讓店員掃描即可。',
      },
      cover: artwork('coffee', 'night'),
      theme: 'kiv_plus',
      locations: ['kiv+ hub'],
    },
  ],
  documentSections: [
    {
      document: 'TermsAndConditionsKivCredit',
      id: 'kivPlusTnC',
      title: { en: 'KivPlus', zh: 'KivPlus' },
      content: {
        en: `1. You become a member on the first of the month after one in which your average balance reached ${minimum} HKD. Investments and shared accounts don’t count.
2. A plan runs for ${MONTHS_OF_A_PLAN} full months. We renew it if you kept the balance in the last of them.
3. Members earn ${KIV_PLUS_FACTOR} times the cashback or miles on purchases by card. A refund takes its share back.
4. Full members get their first metal card free. Replacing it costs the fee in our list of charges.
5. Vouchers can be used once, and not exchanged for money.
6. We may change the benefits with 30 days’ notice.`,
        zh: `1. 如你在一個曆月的平均結餘達 ${minimum} 港元，翌月首日即成為會員。投資及共享戶口不計算在內。
2. 計劃為期 ${MONTHS_OF_A_PLAN} 個完整曆月。如最後一個月仍符合結餘要求，我們會自動續期。
3. 會員以卡簽賬可賺取 ${KIV_PLUS_FACTOR} 倍現金回贈或里數。退款時會按比例扣回。
4. 正式會員首張金屬卡費用全免，補發則按收費表收費。
5. 每張咖啡券只可使用一次，不可兌換現金。
6. 我們可於 30 日前通知更改禮遇。`,
      },
    },
  ],
};
