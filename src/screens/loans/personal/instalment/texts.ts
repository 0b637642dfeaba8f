/*
 * Holds the English and Chinese wording of the instalment loan journey, from the introduction
 * through the calculator and the confirmation to the outcome pages. The call to defineTexts runs
 * when the module is loaded, which is why the legal steps import it for its side effect alone. The
 * declaration at the end adds the same keys to the shared Texts interface, so wording and types
 * come from one object. Keys for the application steps start with personalLoan.topup.application,
 * and those for the outcomes with personalLoan.instalmentLoan.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so they must be spelled alike in both languages and
 * in the calling code. With tenor 24, the tenor option reads "24 months". The sentence about the
 * legal documents takes its two links as placeholders, which lets each language put them where its
 * grammar wants them. Of the two texts about the repayment day, the longer one suits a day that
 * some months lack: for day 31, April's repayment falls on the 30th. The amount hint speaks of
 * thousands, so its example of typing 50 means 50,000.
 */
const texts = defineTexts({
  'personalLoan.topup.application.title': { en: 'Instalment loan', zh: '分期貸款' },
  'personalLoan.topup.application.next': { en: 'Next', zh: '下一步' },
  'personalLoan.topup.application.agree': { en: 'I agree', zh: '我同意' },
  'personalLoan.topup.application.intro.title': { en: 'For your bigger plans', zh: '實現更大計劃' },
  'personalLoan.topup.application.intro.description': {
    en: 'Borrow once, and repay the same amount every month.',
    zh: '一次過借款，每月定額還款。',
  },
  'personalLoan.topup.application.intro.payout': {
    en: 'Paid into your main account once approved',
    zh: '批核後即存入主要戶口',
  },
  'personalLoan.topup.application.intro.rate': {
    en: 'A fixed rate, shown before you apply',
    zh: '利率固定，申請前已列明',
  },
  'personalLoan.topup.application.intro.limit': { en: 'Takes nothing from your credit limit', zh: '不佔用你的信貸額' },
  'personalLoan.topup.application.bottomText': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'personalLoan.topup.application.kfsAndTncText': {
    en: 'Please read the {kfsLink} and the {tncLink}.',
    zh: '請細閱{kfsLink}及{tncLink}。',
  },
  'personalLoan.topup.application.kfsLinkText': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'personalLoan.topup.application.tncLinkText': { en: 'terms', zh: '條款及細則' },
  'personalLoan.topup.application.calculator.title': { en: 'How much would you like?', zh: '你想借多少？' },
  'personalLoan.topup.application.calculator.label.amount': {
    en: 'Loan amount ({currency})',
    zh: '貸款額（{currency}）',
  },
  'personalLoan.topup.application.calculator.label.hint': {
    en: 'From {min} to {max} HKD, in thousands: type 50 for 50,000.',
    zh: '{min} 至 {max} HKD，以千元計：輸入 50 即 50,000。',
  },
  'personalLoan.topup.application.calculator.label.tenor': { en: 'Repay over', zh: '還款期' },
  'personalLoan.topup.application.calculator.option.tenor': { en: '{tenor} months', zh: '{tenor} 個月' },
  'personalLoan.topup.application.confirmation.title': { en: 'Check your application', zh: '核對你的申請' },
  'personalLoan.topup.application.confirmation.principal': { en: 'You borrow', zh: '貸款額' },
  'personalLoan.topup.application.confirmation.repayment': {
    en: '{amount} a month, for {tenor} months',
    zh: '每月 {amount}，共 {tenor} 個月',
  },
  'personalLoan.topup.application.confirmation.day': {
    en: 'If the loan is paid out today, we take this from your main account on the {day} of each month, or on the last day of a shorter month.',
    zh: '如貸款於今日發放，每月 {day} 日會從主要戶口扣賬；該月沒有此日則於月底扣賬。',
  },
  'personalLoan.topup.application.confirmation.usualDay': {
    en: 'If the loan is paid out today, we take this from your main account on the {day} of each month.',
    zh: '如貸款於今日發放，每月 {day} 日會從主要戶口扣賬。',
  },
  'personalLoan.topup.application.confirmation.purpose': { en: 'Purpose', zh: '用途' },
  'personalLoan.topup.application.confirmation.monthlySecuredDebt': {
    en: 'Secured debts, each month',
    zh: '有抵押債務每月還款額',
  },
  'personalLoan.topup.application.confirmation.monthlyUnsecuredDebt': {
    en: 'Unsecured debts, each month',
    zh: '無抵押債務每月還款額',
  },
  'personalLoan.topup.application.confirmation.totalUnsecuredDebt': {
    en: 'Unsecured debts, total owed',
    zh: '無抵押債務總結欠',
  },
  'personalLoan.topup.application.confirmation.submit': { en: 'Confirm and apply', zh: '確認申請' },
  'personalLoan.instalmentLoan.applicationApproved.title': {
    en: 'Your loan is in your account',
    zh: '貸款已存入你的戶口',
  },
  'personalLoan.instalmentLoan.applicationApproved.firstInstalment': { en: 'First instalment', zh: '首期還款日' },
  'personalLoan.instalmentLoan.applicationApproved.reference': { en: 'Reference number', zh: '參考編號' },
  'personalLoan.instalmentLoan.applicationRejected.title': {
    en: 'We can’t offer you this loan',
    zh: '未能批出這筆貸款',
  },
  'personalLoan.instalmentLoan.applicationRejected.description': {
    en: 'We looked at your application carefully and can’t approve it this time. Your other accounts stay as they are.',
    zh: '經仔細審核，我們今次未能批核你的申請。你的其他戶口不受影響。',
  },
  'personalLoan.instalmentLoan.applicationRejected.cta': { en: 'Done', zh: '完成' },
  'personalLoan.instalmentLoan.applicationPending.title': { en: 'We have your application', zh: '已收到你的申請' },
  'personalLoan.instalmentLoan.applicationPending.description': {
    en: 'The decision is taking a little longer. There’s no need to apply again: we’ll let you know the result.',
    zh: '審批需要多一點時間。你毋須再次申請，我們會通知你審批結果。',
  },
  'personalLoan.instalmentLoan.applicationPending.cta': { en: 'Done', zh: '完成' },
  'personalLoan.instalmentLoan.applicationVerify.title': {
    en: 'We need to check a few things',
    zh: '我們需要核實一些資料',
  },
  'personalLoan.instalmentLoan.applicationVerify.description': {
    en: 'Before we decide, we need proof of your income and address.',
    zh: '審批前，我們需要查看你的入息及住址證明。',
  },
  'personalLoan.instalmentLoan.applicationVerify.cta': { en: 'Next', zh: '下一步' },
  'personalLoan.instalmentLoan.applicationTimeout.title': {
    en: 'Your application didn’t go through',
    zh: '未能提交申請',
  },
  'personalLoan.instalmentLoan.applicationTimeout.description': {
    en: 'We couldn’t take it this time, and you haven’t borrowed anything. Please try again later.',
    zh: '我們暫時未能處理申請，你並未借入任何款項。請稍後再試。',
  },
  'personalLoan.instalmentLoan.applicationTimeout.cta': { en: 'Close', zh: '關閉' },
});

/**
 * TypeScript merges this interface with the other declarations of Texts in the same module, so the
 * keys above join the shared set without being listed twice. A key added to or removed from the
 * object changes the type with it, and code that still uses a removed key then fails to compile
 * unless another declaration supplies it. The const is needed for this typeof, although nothing
 * else here reads it. The block produces no code at run time, so a screen still has to import the
 * module for the wording itself to be loaded.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
