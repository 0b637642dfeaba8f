/*
 * Provides the general terms of the agreement in both languages, as sections that readDocument
 * picks by document type. The periods for reporting a statement error come from the statement
 * checks, so changing them there also changes this legal text. The other periods, such as 30 and
 * 60 days' notice, are written out in each language.
 */
import { DAYS_TO_OBJECT } from '../../statements/checking.ts';
import type { DocumentSection } from '../DomainContent.ts';

/**
 * Both sections belong to 'TermsAndConditionsKivCredit' and appear in this order. The first has
 * headings and is only shown as text. The second has isFile, so it also gets a PDF link, and its
 * id is part of that link's path. Each of its lines becomes a paragraph there. Line breaks and
 * leading spaces inside the template strings are part of the text, which is why those lines aren't
 * indented with the code.
 */
export const generalTerms: readonly DocumentSection[] = [
  {
    document: 'TermsAndConditionsKivCredit',
    id: 'majorTermsAndConditions',
    title: { en: 'Major terms', zh: '主要條款' },
    content: {
      en: `### Your account
Your account is for your personal use. You must be 18 or older, and tell us promptly when your details change.

### Keeping it safe
Keep your phone, passcode, card and PIN to yourself. Tell us at once if one is lost or known to somebody else. You are not liable for a payment that you did not authorise, unless you acted fraudulently or with gross negligence.

### Your instructions
We act on instructions given through the app on your registered phone. A payment cannot be recalled once it has been sent. We may delay or refuse one to protect you or to comply with the law.

### Statements
Check each statement, and tell us of any error within **${DAYS_TO_OBJECT.accounts} days**, or **${DAYS_TO_OBJECT.credit} days** for Kiv Credit.

### Changes and closure
We give 30 days’ notice of changes to fees or to these terms, and 60 days’ notice of higher fees or rates for Kiv Credit. You may close your account at any time. The app shows what has to be settled first, such as what you owe and what you still hold with us.

### Law
These terms are governed by the laws of Hong Kong.`,
      zh: `### 你的戶口
戶口只供你個人使用。你須年滿 18 歲，並在資料有變時盡快通知我們。

### 保障戶口安全
請妥善保管手機、登入密碼、Kiv 卡及卡密碼。如有遺失或外洩，請立即通知我們。除非你有欺詐或嚴重疏忽行為，否則毋須為未經授權的交易負責。

### 你的指示
我們會執行你透過已登記手機上的應用程式發出的指示。款項一經轉出即不能撤回。為保障你或遵守法律，我們可能延遲或拒絕執行指示。

### 月結單
請核對每份月結單，如有錯誤，須於 **${DAYS_TO_OBJECT.accounts} 日**內（Kiv 信貸為 **${DAYS_TO_OBJECT.credit} 日**內）通知我們。

### 修訂及結束戶口
如收費或本條款有變，我們會提前 30 日通知你；如調高 Kiv 信貸的費用或利率，則會提前 60 日通知。你可隨時結束戶口，應用程式會列出須先處理的事項，例如清還欠款及轉出餘額。

### 管轄法律
本條款受香港法律管轄。`,
    },
  },
  {
    document: 'TermsAndConditionsKivCredit',
    id: 'schedule3TnC',
    title: { en: 'Schedule 3: Kiv Credit', zh: '附表三：Kiv 信貸' },
    isFile: true,
    content: {
      en: `1. We set your credit limit and may review it. We raise it only with your consent.
2. Pay at least the minimum amount by the due date on each statement.
3. Purchases bear no interest if you pay each statement balance in full by its due date. Otherwise interest accrues daily at the rate in your Key Facts Statement.
4. Repayments go first to fees and interest, then to the balances with the highest rate.
5. If you pay late, we may charge a fee, suspend your credit and inform credit reference agencies.
6. You may end Kiv Credit at any time by repaying all that you owe.`,
      zh: `1. 我們會釐定並可檢討你的信貸額，只會在你同意下提高限額。
2. 你須於每份月結單的到期日或之前，繳付不少於最低還款額。
3. 如每期均於到期日或之前全數清還月結單結欠，簽賬毋須繳付利息；否則利息將按產品資料概要所列利率每日累計。
4. 還款會先用作支付費用及利息，再償還利率最高的結欠。
5. 如逾期還款，我們可收取費用、暫停你的信貸，並通知信貸資料服務機構。
6. 你可隨時清還所有欠款，以終止 Kiv 信貸。`,
    },
  },
];
