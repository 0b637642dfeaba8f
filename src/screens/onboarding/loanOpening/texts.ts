/*
 * Defines the English and Chinese texts for the pages after an account was opened with a loan,
 * from the results through the debts to the success checklist. The components import this module
 * for its effect alone, so defineTexts has run before they render and look up a key. Some keys are
 * put together while rendering, which ties their names to values in the components.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Searching for the full key does not find each use. The parts declined, verify and pending come
 * from the payload's type; account, credit and loan from the success checklist; firstPart and
 * secondPart from the drawer. Renaming one of them means changing the matching value in its
 * component too. The placeholders {amount} and {count} are filled by name and need the same
 * spelling in both languages. The amount arrives already formatted by inHkd, so the text adds no
 * currency.
 */
const texts = defineTexts({
  'loanOnCard.loanOnboarding.debts.wanted': { en: '{amount} over {count} months', zh: '{amount}，分 {count} 個月償還' },
  'loanOnCard.loanOnboarding.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'loanOnCard.loanOnboarding.cardNumber': { en: 'Card number', zh: '卡號' },
  'loanOnCard.loanOnboarding.metalCardNumber': { en: 'Metal card number', zh: '金屬卡卡號' },
  'loanOnCard.loanOnboarding.cardOnItsWay': { en: 'Ready in a moment', zh: '即將備妥' },
  'loanOnCard.loanOnboarding.creditLimit': { en: 'Credit limit', zh: '信貸額' },
  'loanOnCard.loanOnboarding.creditLimitInfo': {
    en: 'This is the most that you can owe on Kiv Credit, your loan included. Part of it may only be available once your card is activated.',
    zh: '這是你在 Kiv 信貸的最高結欠（包括貸款）。部分信貸額或須啟動卡後才可使用。',
  },
  'loanOnCard.loanOnboarding.loanAmount': { en: 'Loan you asked for', zh: '申請貸款額' },
  'loanOnCard.loanOnboarding.loanTenor': { en: 'Repaid over', zh: '還款期' },
  'loanOnCard.loanOnboarding.months': { en: '{count} months', zh: '{count} 個月' },
  'loanOnCard.loanOnboarding.approved.title': { en: 'Your account and credit are ready', zh: '你的戶口及信貸已備妥' },
  'loanOnCard.loanOnboarding.approved.description': {
    en: 'Next, see how much you can borrow, and confirm your loan.',
    zh: '下一步：查看你可借的金額，並確認貸款。',
  },
  'loanOnCard.loanOnboarding.approved.continue': { en: 'Continue to my loan', zh: '繼續申請貸款' },
  'loanOnCard.loanOnboarding.approved.later': { en: 'Get the loan later', zh: '稍後再借' },
  'loanOnCard.loanOnboarding.declined.title': { en: 'Your account is open', zh: '你的戶口已開立' },
  'loanOnCard.loanOnboarding.declined.description': {
    en: 'We can’t offer you credit or a loan right now. See under Kiv Credit when you can apply again.',
    zh: '我們暫時未能批出信貸或貸款。你可到 Kiv 信貸頁面查看何時可再次申請。',
  },
  'loanOnCard.loanOnboarding.verify.title': { en: 'Your account is open', zh: '你的戶口已開立' },
  'loanOnCard.loanOnboarding.verify.description': {
    en: 'For your credit and loan we need a few documents. Upload them under Kiv Credit.',
    zh: '我們需要一些文件以審批信貸及貸款，請到 Kiv 信貸頁面上載。',
  },
  'loanOnCard.loanOnboarding.pending.title': { en: 'Your account is open', zh: '你的戶口已開立' },
  'loanOnCard.loanOnboarding.pending.description': {
    en: 'We’re still checking your credit and loan, and will let you know as soon as we’re done.',
    zh: '你的信貸及貸款仍在審批，完成後會立即通知你。',
  },
  'loanOnCard.loanOnboarding.notEligible.title': {
    en: 'We can’t offer this loan right now',
    zh: '我們暫時未能批出此貸款',
  },
  'loanOnCard.loanOnboarding.notEligible.description': {
    en: 'Your account and Kiv Credit are ready to use all the same.',
    zh: '你的戶口及 Kiv 信貸仍可如常使用。',
  },
  'loanOnCard.loanOnboarding.getInstantLoanLaterDrawer.title': { en: 'Get your loan later?', zh: '稍後再申請貸款？' },
  'loanOnCard.loanOnboarding.getInstantLoanLaterDrawer.description.firstPart': {
    en: 'Your account and Kiv Credit stay open, and nothing is borrowed.',
    zh: '你的戶口及 Kiv 信貸維持有效，亦不會借入任何款項。',
  },
  'loanOnCard.loanOnboarding.getInstantLoanLaterDrawer.description.secondPart': {
    en: 'You can apply for a cash loan under Borrow at any time. Its rate may be different then.',
    zh: '你可隨時在「借貸」申請現金貸款，屆時利率或有不同。',
  },
  'loanOnCard.loanOnboarding.debts.navTitle': { en: 'Your loan', zh: '你的貸款' },
  'loanOnCard.loanOnboarding.success.title': { en: 'You’re all set', zh: '一切準備就緒' },
  'loanOnCard.loanOnboarding.success.account': { en: 'Account opened', zh: '戶口已開立' },
  'loanOnCard.loanOnboarding.success.credit': { en: 'Kiv Credit approved', zh: 'Kiv 信貸已獲批' },
  'loanOnCard.loanOnboarding.success.loan': { en: 'Loan paid in', zh: '貸款已入賬' },
});

/**
 * Affects types only and leaves nothing behind at run time. A text added to the object above is
 * included here by itself, under the key it has there.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
