import { Decimal } from 'decimal.js';
import type { DocumentSection, DomainContent, Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import { faq } from '../../content/published/faqs.ts';
import { costOfRepayingEarly } from '../pricing/costOfRepayingEarly.ts';
import { priceLoan } from '../pricing/priceLoan.ts';
import { type LoanKind, TARIFFS } from '../pricing/tariffs.ts';

const EXAMPLE_AMOUNT = 100_000;

const percent = (rate: Decimal.Value) => `${Decimal.mul(rate, 100).toFixed(2)}%`;

/** As `flatRateOf` has them. */
function ratesOf(kind: LoanKind): Wording {
  const { rates } = TARIFFS[kind];
  if (rates.length === 1) return { en: '', zh: '' };
  const rows = (smaller: string, from: (amount: string) => string) =>
    rates.map(([amount, rate]) => `| ${amount ? from(grouped(amount)) : smaller} | ${percent(rate)} |`).join('\n');
  return {
    en: `

The monthly flat rate depends on the amount. Just below one of these amounts, it’s lower than in the table, so that you don’t pay more interest than on that larger loan.

| Amount | Monthly flat rate |
|---|---|
${rows('Smaller loans', (amount) => `From ${amount} HKD`)}`,
    zh: `

每月平息按貸款額而定。貸款額如略低於表中某一金額，平息會較表列為低，令利息不會多於該金額的貸款。

| 貸款額 | 每月平息 |
|---|---|
${rows('較小額貸款', (amount) => `${amount} HKD 或以上`)}`,
  };
}

/** The figures come from the table that prices the loans. */
export function keyFactsOf(kind: LoanKind): Wording {
  const { tenors, initialFeeRate, holidayMonths } = TARIFFS[kind];
  const [rates, early] = [ratesOf(kind), costOfRepayingEarly(kind)];
  const examples = tenors.filter((tenor) => [1, 3, 6, 12, 24].includes(tenor));
  const rows = (unit: string) =>
    examples.map((tenor) => `| ${tenor} ${unit} | ${percent(priceLoan(kind, EXAMPLE_AMOUNT, tenor).apr)} |`).join('\n');
  const [shortest, longest] = [Math.min(...tenors), Math.max(...tenors)];
  return {
    en: `This is an instalment loan. Your own rate and repayments are shown before you confirm.

### Interest

For a loan of 100,000 HKD:

| Term | APR |
|---|---|
${rows('months')}

The annualised percentage rate (APR) includes interest and fees. Interest is charged at a monthly flat rate on the amount borrowed, and spread over the instalments by the Rule of 78.${rates.en}

### Repayment

You repay monthly, in ${shortest} to ${longest} instalments.${holidayMonths ? ` Nothing is due in the first ${holidayMonths} months.` : ''}

### Fees

- **One-time fee:** ${initialFeeRate ? `${percent(initialFeeRate)} of the amount, charged with the first instalment` : 'none'}.
- **Early repayment:** you pay ${early.en}.

**To borrow or not to borrow? Borrow only if you can repay!**`,
    zh: `此產品屬分期貸款。確認前，我們會列明你的利率及還款額。

### 利息

以貸款額 100,000 HKD 計算：

| 還款期 | 實際年利率 |
|---|---|
${rows('個月')}

實際年利率已包括利息及費用。利息按貸款額以每月平息計算，並按「78 法則」分攤至各期。${rates.zh}

### 還款

每月還款，共 ${shortest} 至 ${longest} 期。${holidayMonths ? `首 ${holidayMonths} 個月毋須還款。` : ''}

### 費用

- **一次性手續費：**${initialFeeRate ? `貸款額的 ${percent(initialFeeRate)}，於第一期收取` : '不設'}。
- **提早還款：**須繳付${early.zh}。

**借定唔借？還得到先好借！**`,
  };
}

const KEY_FACTS: Record<string, LoanKind> = {
  cashLoanKeyFacts: 'CASH',
  splitPurchaseKeyFacts: 'SPLIT_PURCHASE',
  splitStatementKeyFacts: 'SPLIT_STATEMENT',
  balanceTransferKeyFacts: 'BALANCE_TRANSFER',
  paymentHolidaysKeyFacts: 'PAYMENT_HOLIDAYS',
};

const keyFacts = Object.entries(KEY_FACTS).map(
  ([id, kind]): DocumentSection => ({
    document: 'LoanOnCard',
    id,
    title: { en: 'Key Facts Statement', zh: '產品資料概要' },
    content: keyFactsOf(kind),
  }),
);

export const content: DomainContent = {
  faqs: [
    faq(
      'loan-instalments',
      ['main-lending', 'main-lending-instant-loan'],
      [
        'How do I repay a loan on Kiv Credit?',
        'Each instalment is charged to Kiv Credit and appears on your statement. It is part of the minimum payment in full.',
      ],
      ['如何償還 Kiv 信貸的貸款？', '每期還款會記入你的 Kiv 信貸並列於月結單，全數計入最低還款額。'],
    ),
    faq(
      'loan-declined',
      ['main-lending', 'main-lending-instant-loan', 'main-payments'],
      [
        'Why was my loan declined?',
        'We look at your income, your other debts and how you have repaid so far. A smaller amount or a longer term may help.',
      ],
      ['為甚麼我的貸款未獲批核？', '我們會考慮你的收入、其他債務及過往還款紀錄。你可嘗試減少貸款額或延長還款期。'],
    ),
  ],
  documentSections: [
    ...keyFacts,
    {
      document: 'LoanOnCard',
      id: 'loanOnCardTnC',
      title: { en: 'Terms of loans on Kiv Credit', zh: 'Kiv 信貸貸款條款' },
      content: {
        en: `1. We may approve or decline an application, offer less, or ask for documents first.
2. The rate and the instalments are those that you confirm. They hold for the whole term.
3. A loan takes up your credit limit, and frees it as you repay. A credit boost carries the part above the limit.
4. Each instalment is charged to Kiv Credit, and is due in full with that statement's minimum payment.
5. You may repay the whole loan early, with the interest so far and the fee in the Key Facts Statement.
6. If you pay late, the charges of Kiv Credit apply. We may ask for the whole loan back and inform credit reference agencies.
7. You confirm that what you have told us about your job, income and debts is true and complete.`,
        zh: `1. 我們可批准或拒絕申請、批出較低金額，或先要求你提供文件。
2. 利率及每期還款額以你確認的為準，在整個還款期內不變。
3. 貸款會佔用你的信貸額，並隨還款逐步釋放。超出信貸額的部分由額外信貸承擔。
4. 每期還款會記入 Kiv 信貸，並須連同該期月結單的最低還款額全數繳付。
5. 你可提早清還全數貸款，並繳付累計利息及產品資料概要所列的費用。
6. 如逾期還款，Kiv 信貸的收費將適用。我們可要求你清還全數貸款，並通知信貸資料服務機構。
7. 你確認所提供的工作、收入及債務資料真確完整。`,
      },
    },
    {
      document: 'LoanOnCard',
      id: 'cashLoanPromotionTnC',
      title: { en: 'Cash reward terms', zh: '現金獎賞條款' },
      content: {
        en: `1. The reward is for invited customers, and is given once.
2. It depends on the amount and the term of a new cash loan, as the reward table shows. Top-ups do not count.
3. We pay it into your main account together with the loan.
4. The reward is not part of the APR.`,
        zh: `1. 獎賞只適用於獲邀客戶，每人限享一次。
2. 獎賞按新現金貸款的金額及還款期而定，詳見獎賞表。加借不計算在內。
3. 獎賞會連同貸款存入你的主要戶口。
4. 實際年利率並未計入獎賞。`,
      },
    },
  ],
};
