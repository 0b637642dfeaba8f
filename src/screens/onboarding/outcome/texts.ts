/*
 * Holds the English and Chinese wording an applicant meets after sending the application: checks
 * in progress, a longer wait, a review over several days, an offer to apply for investments, a
 * repeated ID scan and a refusal. The table is passed to defineTexts when the module loads, and
 * the declaration at the end adds its keys to the shared Texts interface, so the type checker
 * knows them too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each entry pairs a key with both languages, so a change of meaning has to be made in en and zh
 * together. Times such as less than a minute or three working days are plain wording: no timer is
 * derived from them.
 */
const texts = defineTexts({
  'postOnboarding.inProgress.review.title': { en: 'We’re checking your application', zh: '正在審核你的申請' },
  'postOnboarding.inProgress.review.description': {
    en: 'This usually takes less than a minute.',
    zh: '通常一分鐘內即可完成。',
  },
  'postOnboarding.inProgress.opening.title': { en: 'We’re opening your account', zh: '正在為你開立戶口' },
  'postOnboarding.inProgress.opening.description': {
    en: 'Your application is approved. Nearly there.',
    zh: '你的申請已獲批核，即將完成。',
  },
  'postOnboarding.holding.title': { en: 'This is taking a little longer', zh: '需要多一點時間' },
  'postOnboarding.holding.description': {
    en: 'There’s nothing you need to do. You can close the app and come back later.',
    zh: '你毋須採取任何行動，可先關閉應用程式，稍後再回來。',
  },
  'postOnboarding.holding.allowNotificationTip': {
    en: 'Turn on notifications to hear from us as soon as there’s news.',
    zh: '開啟通知，一有消息即時知道。',
  },
  'postOnboarding.holding.allowNotificationCta': { en: 'Turn on notifications', zh: '開啟通知' },
  'postOnboarding.underReview.title': { en: 'We’re reviewing your application', zh: '我們正在審核你的申請' },
  'postOnboarding.underReview.description': {
    en: 'There’s nothing you need to do. It takes up to three working days.',
    zh: '你毋須採取任何行動，審核最多需時三個工作天。',
  },
  'postOnboarding.underReview.sent': { en: 'Application sent', zh: '已提交申請' },
  'postOnboarding.underReview.identity': { en: 'Documents received', zh: '已收到證件' },
  'postOnboarding.underReview.travelRecord': { en: 'Travel record received', zh: '已收到出入境紀錄' },
  'postOnboarding.underReview.review': { en: 'Under review', zh: '審核中' },
  'postOnboarding.underReview.open': { en: 'Account opened', zh: '開立戶口' },
  'postOnboarding.invest.title': { en: 'Get ready to invest', zh: '準備開始投資' },
  'postOnboarding.invest.description': {
    en: 'Apply for an investment account while you wait.',
    zh: '等候期間，可先申請投資戶口。',
  },
  'postOnboarding.invest.cta': { en: 'Open an investment account', zh: '開立投資戶口' },
  'postOnboarding.retry.title': { en: 'We need to check your ID again', zh: '我們需要再次核實你的身份' },
  'postOnboarding.retry.description': {
    en: 'We couldn’t confirm it from your last scan. Your answers are saved, so this takes just a minute.',
    zh: '上次掃描未能核實你的身份。你的資料已儲存，只需一分鐘即可完成。',
  },
  'postOnboarding.retry.cta': { en: 'Scan again', zh: '重新掃描' },
  'postOnboarding.ineligible.title': { en: 'We can’t offer you an account', zh: '我們未能為你提供戶口' },
  'postOnboarding.ineligible.description': {
    en: 'We’re sorry. You can apply again at any time. If you have questions, please call our hotline.',
    zh: '很抱歉。你可隨時再次申請。如有查詢，請致電我們的熱線。',
  },
});

/**
 * Interface declarations merge, so this extends Texts without replacing what other modules add.
 * The type comes from the table itself, so a new key needs no second edit here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
