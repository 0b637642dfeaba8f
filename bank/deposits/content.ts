/*
 * Holds the published texts about time deposits: two answered questions and a section of the
 * terms, each in English and Chinese. The fees and the number of days are filled in from the
 * constants that the calculations use, so the wording follows when a figure changes.
 */
import type { DomainContent } from '../content/DomainContent.ts';
import { faq } from '../content/published/faqs.ts';
import { MIN_FEE_IN_HKD, YEARLY_FEE_IN_PERCENT } from './earlyClosureFee.ts';
import { NEW_FOR_DAYS } from './newFunds.ts';

/**
 * The strings are built once, when the module loads. Only the figures are shared between the
 * languages, so a change to a rule has to be made in both texts. Line breaks inside the backticks
 * are part of the content, which is why the numbered terms start at the margin: indenting them
 * would put spaces into the published text.
 */
export const content: DomainContent = {
  faqs: [
    faq(
      'deposit-early',
      ['main-accounts'],
      [
        'Can I take money out of a time deposit early?',
        `You can close the whole deposit before it matures, but you lose its interest or miles and pay a fee of at least ${MIN_FEE_IN_HKD} HKD. We show the amount before you confirm.`,
      ],
      [
        '可以提早提取定期存款嗎？',
        `你可在到期前結束整筆存款，但不會獲得利息或里數，並須繳付最少 ${MIN_FEE_IN_HKD} 港元的費用。確認前我們會列明金額。`,
      ],
    ),
    faq(
      'deposit-new-funds',
      ['main-accounts'],
      [
        'What counts as new funds?',
        `Money that has come from outside Kiv in the last ${NEW_FOR_DAYS} days, less what has gone out or been used for a bonus in that time. Moving money between your own Kiv accounts does not count.`,
      ],
      [
        '甚麼是新資金？',
        `指過去 ${NEW_FOR_DAYS} 日內從 Kiv 以外存入的款項，並扣除其間轉出或已用作賺取獎賞的金額。在你的 Kiv 戶口之間調動的款項不計算在內。`,
      ],
    ),
  ],
  documentSections: [
    {
      document: 'TermsAndConditionsKivCredit',
      id: 'timeDepositTnC',
      title: { en: 'Time deposits', zh: '定期存款' },
      content: {
        en: `1. The rate is fixed when the deposit opens, and holds until it matures.
2. At maturity we pay the interest or miles, and return the principal unless you have chosen to renew it. You can choose to renew the interest with it.
3. A renewal runs for the same period, at the rate on offer that day. You can turn it off before maturity.
4. If you close a deposit early, you earn nothing on it and pay a fee of ${YEARLY_FEE_IN_PERCENT}% a year of it for the time that is left, and at least ${MIN_FEE_IN_HKD} HKD.
5. A deposit in a foreign currency may lose value in Hong Kong dollars as exchange rates move.`,
        zh: `1. 利率於開立存款時釐定，直至到期日維持不變。
2. 我們會在到期日支付利息或里數，並退還本金；如你選擇續期，本金會轉入新的存款期。你亦可選擇將利息一併續期。
3. 續期的存款期不變，利率以當日提供的為準。你可在到期前取消續期。
4. 如提早結束存款，你不會獲得任何回報，並須按剩餘存款期繳付每年本金 ${YEARLY_FEE_IN_PERCENT}% 的費用，最少為 ${MIN_FEE_IN_HKD} 港元。
5. 外幣存款的港元價值可能因匯率波動而下跌。`,
      },
    },
  ],
};
