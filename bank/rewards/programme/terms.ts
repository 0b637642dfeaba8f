/*
 * Holds the card rewards terms as one bilingual section, with the cashback cap and the switching
 * fee filled in from the constants of the modules beside it. The text is put together once, when
 * the module loads. The other conditions, such as the free first choice or the half price during a
 * trial, are plain prose, so a change of those rules has to be written here in both languages.
 */
import type { DocumentSection } from '../../content/DomainContent.ts';
import { MONTHLY_CASHBACK_CAP } from './earning.ts';
import { SWITCHING_FEE } from './preference.ts';

/**
 * Shared by both languages, so that clause 4 can't quote two different fees.
 */
const fee = SWITCHING_FEE.toFixed();

export const terms: readonly DocumentSection[] = [
  {
    document: 'TermsAndConditionsKivCredit',
    id: 'cardRewardsTnC',
    title: { en: 'Card rewards', zh: 'Kiv 卡獎賞' },
    content: {
      en: `1. Your card earns cashback or Zephyr miles, never both. A new choice holds from your next purchase.
2. Cashback ends at ${MONTHLY_CASHBACK_CAP} HKD a month, unless your savings unlock unlimited cashback. Purchases at the supermarkets named in the app don’t count towards this limit.
3. Cash, transfers and bills earn nothing. A refund takes its share of the reward back.
4. Your first choice is free, and so is every change until the end of the month after you joined. After that, a change costs ${fee} HKD from your main account. KivPlus members pay nothing, and half during a trial.
5. We may change the rates with 30 days’ notice. What you have earned stays yours.`,
      zh: `1. 你的卡可賺取現金回贈或 Zephyr 里數，兩者不可同享。更改後由下一次簽賬起生效。
2. 現金回贈每月上限為 ${MONTHLY_CASHBACK_CAP} HKD，存款達標解鎖無上限回贈後除外。於應用程式所列超市的簽賬不計入此上限。
3. 提款、轉賬及繳費不獲獎賞。退款時會按比例扣回獎賞。
4. 首次選擇費用全免；開戶翌月月底前更改亦免費。其後每次更改收費 ${fee} HKD，從主要戶口扣除。KivPlus 會員免費，試用期內半價。
5. 我們可於 30 日前通知更改賺取比率，已賺取的獎賞不受影響。`,
    },
  },
];
