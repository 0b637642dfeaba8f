/*
 * Defines the English and Chinese texts of the intro, the application progress, the cancel
 * question and the approval page, and adds their keys to the app's shared text type. The
 * components that use them import this module for its side effect, so the texts are defined before
 * the components look them up. Each entry pairs both languages under one key, which keeps a change
 * of wording in one place.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Several keys are put together at run time, so a search for the full key may find no use of it:
 * the feature and eligibility entries end in names from lists in the intro code, the document
 * entries in a status from the schema, and the state entries in a key of the looks table. Renaming
 * one side means renaming the other. The {document} placeholder is filled with the name of the
 * document and has to stay in both languages, though its position may differ. A requested address
 * proof becomes "Proof of address needed", wording that the screen test looks for literally.
 */
const texts = defineTexts({
  'investments.onboarding.intro.cta.eligibility': { en: 'Who can apply?', zh: '誰可申請？' },
  'investments.onboarding.intro.hero.title': { en: 'Your money, at work', zh: '讓資金為你增值' },
  'investments.onboarding.intro.hero.subtitle': {
    en: 'Hong Kong and US stocks, funds and more, beside your savings',
    zh: '港股、美股、基金等，與儲蓄戶口一站式管理',
  },
  'investments.onboarding.intro.cta.start': { en: 'Open an investment account', zh: '開立投資戶口' },
  'investments.onboarding.intro.feature.small.title': { en: 'Start small', zh: '小額起步' },
  'investments.onboarding.intro.feature.small.body': {
    en: 'Buy a fraction of a US share, or set aside a fixed amount each month.',
    zh: '可買入美股零碎股份，或每月以固定金額投資。',
  },
  'investments.onboarding.intro.feature.one.title': { en: 'One app, one login', zh: '一個應用程式，一次登入' },
  'investments.onboarding.intro.feature.one.body': {
    en: 'Cash moves between your accounts at once, day and night.',
    zh: '資金可隨時在戶口之間即時互轉。',
  },
  'investments.onboarding.intro.feature.fees.title': { en: 'Fees that fall', zh: '收費遞減' },
  'investments.onboarding.intro.feature.fees.body': {
    en: 'The more you invest with us, the less a trade costs.',
    zh: '投資愈多，交易費用愈低。',
  },
  'investments.onboarding.intro.risk': {
    en: 'Investments can fall as well as rise. You may lose what you invest.',
    zh: '投資價格可升可跌，你可能損失投資本金。',
  },
  'investments.onboarding.eligibility.title': { en: 'Who can apply?', zh: '誰可申請？' },
  'investments.onboarding.eligibility.description': {
    en: 'You can open an investment account if you:',
    zh: '你須符合以下條件：',
  },
  'investments.onboarding.eligibility.age': {
    en: 'are 18 to 64 years old (if you’re 65 or over, an adviser opens the account with you)',
    zh: '年齡介乎 18 至 64 歲（65 歲或以上客戶由專員協助開戶）',
  },
  'investments.onboarding.eligibility.customer': { en: 'have a Kiv main account', zh: '持有 Kiv 主要戶口' },
  'investments.onboarding.eligibility.us': {
    en: 'are not a US citizen, resident or green card holder',
    zh: '並非美國公民、居民或綠卡持有人',
  },
  'investments.applicationProgress.title': { en: 'Your application', zh: '申請進度' },
  'investments.applicationProgress.continue.title': { en: 'Pick up where you left off', zh: '繼續申請' },
  'investments.applicationProgress.continue.description': {
    en: 'Your answers are saved. It takes a few more minutes.',
    zh: '你的答案已儲存，只需數分鐘便可完成。',
  },
  'investments.applicationProgress.continue.cta': { en: 'Continue', zh: '繼續' },
  'investments.applicationProgress.submitted': { en: 'We have your application', zh: '已收到你的申請' },
  'investments.applicationProgress.documents.REQUESTED': { en: '{document} needed', zh: '請提供{document}' },
  'investments.applicationProgress.documents.RECEIVED': { en: '{document} received', zh: '已收到{document}' },
  'investments.applicationProgress.documents.ACCEPTED': { en: '{document} accepted', zh: '{document}已獲接納' },
  'investments.applicationProgress.review': { en: 'We’re reviewing it', zh: '正在審核' },
  'investments.applicationProgress.review.description': {
    en: 'This takes up to two working days. We’ll send you a message.',
    zh: '最多需兩個工作天，完成後會通知你。',
  },
  'investments.applicationProgress.review.waiting': { en: 'Then we review it', zh: '收齊文件後審核' },
  'investments.applicationProgress.rejected': { en: 'We can’t open this account', zh: '未能開立戶口' },
  'investments.applicationProgress.rejected.DETAILS_UNCONFIRMED': {
    en: 'We couldn’t confirm all the details that you gave us. Please check them and apply again.',
    zh: '我們未能核實你提供的部分資料。請核對後再次申請。',
  },
  'investments.applicationProgress.cta.upload': { en: 'Upload documents', zh: '上載文件' },
  'investments.applicationProgress.cancel': { en: 'Cancel application', zh: '取消申請' },
  'investments.applicationProgress.cancel.title': { en: 'Cancel this application?', zh: '取消此申請？' },
  'investments.applicationProgress.cancel.description': {
    en: 'You can apply again at any time, from the first question.',
    zh: '你可隨時由第一條問題開始，重新申請。',
  },
  'investments.applicationProgress.cancel.confirm': { en: 'Yes, cancel it', zh: '確定取消' },
  'investments.applicationProgress.cancel.keep': { en: 'Keep it', zh: '保留申請' },
  'investments.applicationProgress.cta.gotIt': { en: 'Got it', zh: '知道了' },
  'investments.applicationProgress.state.done': { en: 'Done', zh: '已完成' },
  'investments.applicationProgress.state.failed': { en: 'Declined', zh: '未獲批核' },
  'investments.applicationProgress.state.warning': { en: 'Open', zh: '待處理' },
  'investments.applicationApproved.title': { en: 'Welcome to Invest', zh: '歡迎使用投資服務' },
  'investments.applicationApproved.description': {
    en: 'Your investment account is open. Move some money in, and find your first investment.',
    zh: '你的投資戶口已開立。存入款項，開始你的第一項投資。',
  },
  'investments.applicationApproved.cta': { en: 'Start investing', zh: '開始投資' },
});

/**
 * Merges the keys into the shared interface through module augmentation. This exists for the type
 * checker alone and adds nothing at run time; defining the texts is the work of the call above. A
 * key removed from the table also leaves the type, so places that still name it stop compiling.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from the type of the table. It has to be an
  // interface, since a type alias can't merge with the existing declaration.
  interface Texts extends TextsOf<typeof texts> {}
}
