import { HIGHEST_CREDIT_FEE_RATE } from '../bills/merchants.ts';
import type { DocumentSection } from '../content/DomainContent.ts';
import { inHkd, inPercent } from '../content/figures.ts';
import { DAYS_TO_OBJECT } from '../statements/checking.ts';
import { DAYS_TO_PAY } from '../statements/periods.ts';
import { REAPPLY_DAYS } from './applications.ts';
import { APR, INTEREST_RATE, MINIMUM } from './billing.ts';
import { BLOCKED_ABOVE_DPD, FPS_TERMS } from './creditAccounts.ts';
import { HIGHEST_LATE_FEE } from './dayEnd.ts';
import { LEAST_INCOME, MOST_WITHOUT_PROOF } from './declaredIncome.ts';
import { TARGET_SPEND } from './limits/fpsThreshold.ts';

const KEY_FACTS = {
  en: `| What | Cost |
|---|---|
| Annualised percentage rate (APR) | ${inPercent(APR)} |
| Interest on purchases | ${inPercent(INTEREST_RATE)} a year, worked out by the day. None if you pay each statement in full and on time. |
| Time to pay | ${DAYS_TO_PAY} days from the statement date |
| Minimum payment | All interest, fees, instalments and overdue amounts, plus ${inPercent(MINIMUM.share)} of the rest. At least ${inHkd(MINIMUM.least)}. |
| Annual fee | None |
| Late fee | The minimum payment or ${inHkd(HIGHEST_LATE_FEE)}, whichever is lower |
| FPS transfers | Free up to ${inHkd(FPS_TERMS.monthlyFree)} a month, then ${inPercent(FPS_TERMS.chargeRate)}, at least ${inHkd(FPS_TERMS.fixedFee)}. For some customers, the free amount begins once they have spent ${inHkd(TARGET_SPEND)} by card from Kiv Credit in one month. |
| Bills | Up to ${inPercent(HIGHEST_CREDIT_FEE_RATE)}, shown before you confirm |

**Who can apply:** anybody with a monthly income of at least ${inHkd(LEAST_INCOME)}, and students. We ask for documents if you state more than ${inHkd(MOST_WITHOUT_PROOF)} a month, or no income and aren’t a student. If you don’t pass our credit assessment, you can apply again in ${REAPPLY_DAYS} days.

Paying only the minimum costs more, and takes far longer.

**To borrow or not to borrow? Borrow only if you can repay!**`,
  zh: `| 項目 | 收費 |
|---|---|
| 實際年利率 | ${inPercent(APR)} |
| 簽賬利息 | 年利率 ${inPercent(INTEREST_RATE)}，按日計算。每期準時全數還款則毋須付息。 |
| 還款期限 | 月結單日起計 ${DAYS_TO_PAY} 日 |
| 最低還款額 | 所有利息、費用、分期供款及逾期款項，另加其餘結欠的 ${inPercent(MINIMUM.share)}，最少 ${inHkd(MINIMUM.least)}。 |
| 年費 | 全免 |
| 逾期費用 | 最低還款額或 ${inHkd(HIGHEST_LATE_FEE)}，以較低者為準 |
| 轉數快轉賬 | 每月首 ${inHkd(FPS_TERMS.monthlyFree)} 免費，其後收取 ${inPercent(FPS_TERMS.chargeRate)}，最少 ${inHkd(FPS_TERMS.fixedFee)}。部分客戶須先於一個月內以 Kiv 信貸簽賬滿 ${inHkd(TARGET_SPEND)}，方可享免費額度。 |
| 繳費 | 最高 ${inPercent(HIGHEST_CREDIT_FEE_RATE)}，確認前會顯示 |

**申請資格：**每月入息達 ${inHkd(LEAST_INCOME)} 的人士及學生均可申請。如每月入息超過 ${inHkd(MOST_WITHOUT_PROOF)}，或並非學生而沒有申報入息，須提供證明文件。如未能通過信貸評估，可於 ${REAPPLY_DAYS} 日後再次申請。

只繳付最低還款額，利息會更多，還款期亦會更長。

**借定唔借？還得到先好借！**`,
};

const TERMS = {
  en: `1. **Your limit.** You may use Kiv Credit up to the limit shown in the app. We may lower it, and raise it only with your consent.
2. **Your statement.** Check it each month, and tell us of any error within ${DAYS_TO_OBJECT.credit} days.
3. **Paying.** Pay at least the minimum by the due date. From the ${BLOCKED_ABOVE_DPD + 1}th day overdue you cannot spend on credit.
4. **Lost cards.** Block your card in the app at once. You are not liable for a payment that you did not authorise, unless you acted fraudulently or with gross negligence.
5. **Credit records.** We share your repayment record with credit reference agencies.
6. **Set-off.** We may use money in your other accounts with us to pay what is overdue.
7. **Ending it.** You may close Kiv Credit at any time by repaying all that you owe. We give 60 days’ notice of higher fees or rates.`,
  zh: `1. **信貸額。** 你可在應用程式所示的信貸額內使用 Kiv 信貸。我們可調低信貸額，但只會在你同意下提高。
2. **月結單。** 請每月查閱，如有錯誤須於 ${DAYS_TO_OBJECT.credit} 日內通知我們。
3. **還款。** 你須於到期日或之前繳付不少於最低還款額。逾期第 ${BLOCKED_ABOVE_DPD + 1} 日起，你將不能以信貸簽賬。
4. **失卡。** 請立即在應用程式內鎖卡。除非你有欺詐或嚴重疏忽行為，否則毋須為未經授權的交易負責。
5. **信貸紀錄。** 我們會向信貸資料服務機構提供你的還款紀錄。
6. **抵銷。** 我們可動用你其他戶口的款項，償還逾期欠款。
7. **終止。** 你可隨時清還所有欠款以終止 Kiv 信貸。如調高費用或利率，我們會於 60 日前通知你。`,
};

const document = 'CreditApplication';

export const legalSections: DocumentSection[] = [
  { document, id: 'keyFactStatement', title: { en: 'Key Facts Statement', zh: '產品資料概要' }, content: KEY_FACTS },
  { document, id: 'creditCardTAC', title: { en: 'Kiv Credit terms', zh: 'Kiv 信貸條款' }, content: TERMS },
  {
    document,
    id: 'keyFactStatementPlusTnC',
    title: { en: 'Key Facts Statement and terms', zh: '產品資料概要及條款' },
    content: { en: `${KEY_FACTS.en}\n\n## Terms\n\n${TERMS.en}`, zh: `${KEY_FACTS.zh}\n\n## 條款\n\n${TERMS.zh}` },
  },
];
