/*
 * Defines the English and Chinese wording for the first pages of signup, from the choice of an ID
 * document to the terms and their documents. The table is handed to defineTexts when the module
 * loads, and the declaration at the end adds its type to the shared Texts interface. Nothing is
 * exported, so the module is imported for these two effects alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each key needs both `en` and `zh`, and a placeholder such as {documentsLink} must keep its exact
 * name in both. The wording meant for that placeholder has its own key,
 * onboarding.terms.documentsLink, and must read well inside the sentence. The description of the
 * documents speaks of "the last two", which holds only while the two credit documents close the
 * list. The name of the Kiv Credit Key Facts Statement stands under two keys, so a new name has to
 * be entered twice.
 */
const texts = defineTexts({
  'onboarding.idDocument.title': { en: 'Which ID do you have?', zh: '你持有哪種身份證？' },
  'onboarding.idDocument.description': {
    en: 'Keep it at hand. You’ll scan it in a moment.',
    zh: '請準備好證件，稍後需要掃描。',
  },
  'onboarding.idDocument.HKID.title': { en: 'Hong Kong ID card', zh: '香港身份證' },
  'onboarding.idDocument.HKID.description': { en: 'Permanent or non-permanent', zh: '永久或非永久性居民均可' },
  'onboarding.idDocument.CNID.title': { en: 'Mainland China ID card', zh: '中國內地居民身份證' },
  'onboarding.idDocument.CNID.description': {
    en: 'With your travel permit, while you’re in Hong Kong',
    zh: '須持往來港澳通行證並身處香港',
  },
  'onboarding.idDocument.other.title': { en: 'Another document', zh: '其他證件' },
  'onboarding.idDocument.other.description': { en: 'Such as a passport', zh: '例如護照' },
  'onboarding.journeyType.title': { en: 'What would you like?', zh: '你想申請甚麼？' },
  'onboarding.journeyType.Debit.title': { en: 'An account', zh: '銀行戶口' },
  'onboarding.journeyType.Debit.description': {
    en: 'Spend, save and send, with a debit card',
    zh: '消費、儲蓄、轉賬，附扣賬卡',
  },
  'onboarding.journeyType.Credit.title': { en: 'An account with credit', zh: '戶口連信貸' },
  'onboarding.journeyType.Credit.description': { en: 'Debit and credit on one card', zh: '一卡兼備扣賬及信貸功能' },
  'onboarding.journeyType.Loan.title': { en: 'An account with a loan', zh: '戶口連貸款' },
  'onboarding.journeyType.Loan.description': {
    en: 'Credit, and cash in fixed monthly instalments',
    zh: '信貸加現金貸款，每月定額還款',
  },
  'onboarding.appUnavailable.title': { en: 'We can’t accept other documents yet', zh: '暫未接受其他證件' },
  'onboarding.appUnavailable.description': {
    en: 'Tell us where yours is from. It helps us decide where to open next.',
    zh: '請告訴我們你的證件簽發地，助我們決定下一步的服務範圍。',
  },
  'onboarding.appUnavailable.country': { en: 'Issued in', zh: '簽發地' },
  'onboarding.appUnavailable.interest': {
    en: 'I’d open an account if you accepted it',
    zh: '如接受此證件，我會考慮開戶',
  },
  'onboarding.terms.title': { en: 'About five minutes', zh: '約五分鐘即可完成' },
  'onboarding.terms.description': { en: 'Here’s what you need.', zh: '你只需準備以下各項。' },
  'onboarding.terms.need.HKID': { en: 'Your Hong Kong ID card', zh: '你的香港身份證' },
  'onboarding.terms.need.CNID': {
    en: 'Your ID card, travel permit and travel record',
    zh: '身份證、通行證及出入境紀錄',
  },
  'onboarding.terms.need.contact': { en: 'A mobile number and an email address', zh: '手機號碼及電郵地址' },
  'onboarding.terms.need.age': { en: 'To be 18 or older', zh: '年滿 18 歲' },
  'onboarding.terms.insight.deposit': {
    en: 'No minimum balance and no monthly fee. Eligible deposits are covered by the Deposit Protection Scheme.',
    zh: '不設最低結餘，亦無月費。合資格存款受存款保障計劃保障。',
  },
  'onboarding.terms.insight.credit': {
    en: 'We’ll check your credit record when you submit. If we can’t offer you credit, you can still get the account.',
    zh: '提交申請時我們會查閱你的信貸紀錄。即使信貸未獲批核，你仍可開立戶口。',
  },
  'onboarding.terms.agreement': {
    en: 'By continuing, you accept our {documentsLink}.',
    zh: '繼續即表示你接受我們的{documentsLink}。',
  },
  'onboarding.terms.documentsLink': { en: 'terms and privacy documents', zh: '條款及私隱文件' },
  'onboarding.terms.cta': { en: 'Agree and start', zh: '同意並開始' },
  'onboarding.documents.title': { en: 'Terms and privacy', zh: '條款及私隱' },
  'onboarding.documents.description': {
    en: 'The last two apply only if you take credit.',
    zh: '最後兩份文件只適用於信貸申請。',
  },
  'onboarding.documents.terms': { en: 'Terms and conditions', zh: '條款及細則' },
  'onboarding.documents.Pics': { en: 'Personal Information Collection Statement', zh: '收集個人資料聲明' },
  'onboarding.documents.privacyPolicy': { en: 'Privacy policy', zh: '私隱政策' },
  'onboarding.documents.keyFactStatement': { en: 'Kiv Credit Key Facts Statement', zh: 'Kiv 信貸產品資料概要' },
  'onboarding.documents.creditCardTAC': { en: 'Kiv Credit terms', zh: 'Kiv 信貸條款' },
  'onboarding.loanOnboarding.creditAndCashLoan.kfs.text': {
    en: 'Before you borrow, please read:',
    zh: '借款前請細閱：',
  },
  'onboarding.confirmation.loanEstimationKfsText.keyFactStatementLinkText': {
    en: 'Kiv Credit Key Facts Statement',
    zh: 'Kiv 信貸產品資料概要',
  },
  'lending.confirmation.kfsV2Link': { en: 'Cash loan Key Facts Statement', zh: '現金貸款產品資料概要' },
});

/**
 * TypeScript merges this interface with the one in defineTexts, so other modules can add their own
 * keys in the same way. Should two modules give one key incompatible types, the merge fails at
 * compile time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from the table itself: a key added above is typed
  // here with no second list to maintain.
  interface Texts extends TextsOf<typeof texts> {}
}
