import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.earlier.title': { en: 'You’ve already applied for this', zh: '你早前已提交相同申請' },
  'loanOnCard.earlier.description': {
    en: 'We have decided on that application. See the result before you apply again.',
    zh: '該申請已有結果，請先查看，再決定是否重新申請。',
  },
  'loanOnCard.addName.heading': { en: 'Give your loan a name', zh: '為貸款命名' },
  'loanOnCard.addName.title': { en: 'Loan name', zh: '貸款名稱' },
  'loanOnCard.addName.taken': { en: 'Another of your loans has this name.', zh: '你已有另一筆貸款使用此名稱。' },
  'loanOnCard.success.name': { en: 'Loan', zh: '貸款' },
  'loanOnCard.success.firstInstalment': { en: 'First instalment', zh: '首期入賬日期' },
  'loanOnCard.success.reference': { en: 'Reference number', zh: '參考編號' },
  'loanOnCard.loanPurposeStep.title': { en: 'What is the loan for?', zh: '貸款用途是甚麼？' },
  'loanOnCard.purpose.PERSONAL_USE': { en: 'Personal use', zh: '個人用途' },
  'loanOnCard.purpose.HOME_RENOVATION': { en: 'Home renovation', zh: '家居裝修' },
  'loanOnCard.purpose.STUDIES': { en: 'Studies', zh: '進修' },
  'loanOnCard.purpose.TRAVEL_OR_LEISURE': { en: 'Travel or leisure', zh: '旅遊或消閒' },
  'loanOnCard.purpose.OTHER_NEEDS': { en: 'Other needs', zh: '其他需要' },
  'loanOnCard.occupation.title': { en: 'Is this still right?', zh: '以下資料仍然正確嗎？' },
  'loanOnCard.occupation.description': {
    en: 'We need your current job and income to decide on a loan.',
    zh: '我們需要你現時的工作及收入資料，以審批貸款。',
  },
  'loanOnCard.occupation.status': { en: 'Employment', zh: '就業狀況' },
  'loanOnCard.occupation.sector': { en: 'Industry', zh: '行業' },
  'loanOnCard.occupation.company': { en: 'Employer', zh: '僱主' },
  'loanOnCard.occupation.income': { en: 'Monthly income', zh: '每月入息' },
  'loanOnCard.occupation.update': { en: 'Update my details', zh: '更新資料' },
  'loanOnCard.occupation.confirm': { en: 'Yes, it’s right', zh: '資料正確' },
  'loanOnCard.legal.title': { en: 'Before you borrow', zh: '借貸前須知' },
  'loanOnCard.legal.text': {
    en: '- Each instalment is charged to **Kiv Credit**, and is due in full with that statement.\n- You can repay the whole loan early. A fee may apply.\n- Paying late costs fees and interest, and can harm your credit record.\n\n**To borrow or not to borrow? Borrow only if you can repay!**',
    zh: '- 每期還款會記入 **Kiv 信貸**，須連同該期月結單全數繳付。\n- 你可提早清還全數貸款，或須繳付費用。\n- 逾期還款須付費用及利息，並可能影響你的信貸紀錄。\n\n**借定唔借？還得到先好借！**',
  },
  'loanOnCard.legal.terms': { en: 'Loan terms', zh: '貸款條款' },
  'loanOnCard.legal.agreeKeyFacts': { en: 'I have read the Key Facts Statement', zh: '我已閱讀產品資料概要' },
  'loanOnCard.legal.agreeTerms': { en: 'I agree to the loan terms', zh: '我同意貸款條款' },
  'loanOnCard.cashLocLoanPending.title': { en: 'We’re working on your loan', zh: '我們正在處理你的貸款' },
  'loanOnCard.cashLocLoanPending.description': {
    en: 'We have your application, so there’s no need to apply again. We’ll let you know the result.',
    zh: '我們已收到你的申請，毋須再次提交。一有結果，我們會立即通知你。',
  },
  'loanOnCard.splitPurchaseLoanPending.title': { en: 'We’re setting up your instalments', zh: '我們正在為你安排分期' },
  'loanOnCard.splitPurchaseLoanPending.description': {
    en: 'We have your application, so there’s no need to apply again. We’ll let you know the result.',
    zh: '我們已收到你的申請，毋須再次提交。一有結果，我們會立即通知你。',
  },
  'loanOnCard.topUp.resultScreen.loanPending.title': {
    en: 'We’re working on your top-up',
    zh: '我們正在處理你的加借申請',
  },
  'loanOnCard.topUp.resultScreen.loanPending.description': {
    en: 'Your current loans stay as they are until we have decided. We’ll let you know the result.',
    zh: '有結果前，你現有的貸款維持不變。我們會通知你審批結果。',
  },
  'loanOnCard.cashLoan.applyFlow.loanVerify.title': { en: 'We need a little more', zh: '我們需要更多資料' },
  'loanOnCard.cashLoan.applyFlow.loanVerify.description': {
    en: 'To decide on your loan, we need proof of your income and your address.',
    zh: '我們需要查看你的入息證明及住址證明，才可審批貸款。',
  },
  'loanOnCard.cashLoan.applyFlow.loanVerify.stillDue': {
    en: 'To decide, we need proof of your income and your address. Until then, the amount stays due as before.',
    zh: '我們需要查看你的入息證明及住址證明才可審批。在此之前，有關款項仍須如期繳付。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
