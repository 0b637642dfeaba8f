import type { DomainContent } from '../../content/DomainContent.ts';
import { faq } from '../../content/published/faqs.ts';
import { keyFactsOf } from '../card/content.ts';

const document = 'PersonalLoan';
const keyFacts = { en: 'Key Facts Statement', zh: '產品資料概要' };

export const content: DomainContent = {
  faqs: [
    faq(
      'personal-loan-instalments',
      ['main-lending-personal-loan'],
      [
        'How do I pay my instalments?',
        'We take each instalment from your main account at 22:00 Hong Kong time on its day, unless you pay by direct debit. If the money isn’t there, the instalment is overdue and we try again every day.',
      ],
      [
        '如何繳付每期還款？',
        '除非你以直接扣賬還款，我們會在還款日香港時間 22:00 從你的主要戶口扣賬。如結餘不足，該期會被視為逾期，我們會每日再嘗試扣賬。',
      ],
    ),
    faq(
      'personal-loan-early-repayment',
      ['main-lending-personal-loan'],
      [
        'Can I repay a personal loan early?',
        'Yes, in full. Open the loan and choose **Repay early** to see today’s amount: the outstanding principal, the interest so far and the early repayment fee.',
      ],
      [
        '私人貸款可以提早還款嗎？',
        '可以全數提早清還。打開貸款並選擇**提早還款**，即可查看今日的金額，包括未償還本金、累計利息及提早還款手續費。',
      ],
    ),
  ],
  documentSections: [
    {
      document,
      id: 'personalInstalmentLoanKeyFactsStatement',
      title: keyFacts,
      content: keyFactsOf('INSTALMENT_LOAN'),
    },
    {
      document,
      id: 'debtConsolidationKeyFactsStatement',
      title: keyFacts,
      content: keyFactsOf('BALANCE_CONSOLIDATION'),
    },
    {
      document,
      id: 'termsAndConditions',
      title: { en: 'Personal loan terms', zh: '私人貸款條款' },
      content: {
        en: `1. We decide on each application, and may ask for documents or offer another amount. We consult a credit reference agency to do so.
2. An instalment loan is paid into your main account. A debt consolidation first pays your debts at other lenders, as your offer lists them. Anything left stays in your main account.
3. The rate and the instalments are those that you confirm. They stay the same for the whole term.
4. We take each instalment on its day from your main account, or by the direct debit that you set up.
5. An instalment that cannot be taken is overdue, and we try again every day. We may then ask you to repay the whole loan, and tell a credit reference agency.
6. You may repay the whole loan early, with the interest so far and the fee in the Key Facts Statement.
7. You may cancel the loan within seven days of its payout by contacting us and repaying the principal in full.
8. You confirm that what you tell us about your job, income and debts is true and complete.`,
        zh: `1. 我們會逐一審批申請，並可要求你提供文件或批出不同金額。審批時我們會查閱信貸資料服務機構的紀錄。
2. 分期貸款會存入你的主要戶口；清卡數貸款會先按貸款方案所列清還你在其他機構的欠款，餘額留在你的主要戶口。
3. 利率及每期還款額以你確認的為準，在整個還款期內不變。
4. 我們會在還款日從你的主要戶口，或按你設定的直接扣賬收取每期還款。
5. 未能扣取的還款即屬逾期，我們會每日再嘗試扣賬，並可要求你清還全數貸款及通知信貸資料服務機構。
6. 你可提早清還全數貸款，並繳付累計利息及產品資料概要所列的費用。
7. 你可在貸款發放後七日內聯絡我們，全數清還本金以取消貸款。
8. 你確認所提供的工作、收入及債務資料真確完整。`,
      },
    },
  ],
};
