/*
 * Defines the texts of the policy notices in English and Chinese and adds their keys to the shared
 * `Texts` type. The failed payment note asks for its texts by fixed keys, while `PolicyInsight`
 * builds a key from the name of the insight. The middle part of those keys therefore has to match
 * `InsightKey` letter for letter.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The deadline is apart from the description of `paymentHasFailed` because it is added only when
 * the grace date is known. `canceled` and `refunded` share a title, and only the description tells
 * whether the premiums were given back. The 30 days of `coverageHasLapsed` are written out in both
 * languages, so a new period has to be changed in each by hand. `paymentHasFailed` and `unknown`
 * are not in `InsightKey`, so `PolicyInsight` doesn't accept them.
 */
const texts = defineTexts({
  'insurance.insightsBox.viewPolicy': { en: 'View policy', zh: '查看保單' },
  'insurance.insightsBox.paymentHasFailed.title': { en: 'We couldn’t take your premium', zh: '未能收取保費' },
  'insurance.insightsBox.paymentHasFailed.description': {
    en: 'You’re still covered for now, and we’ll try again each day. Add money or change how you pay.',
    zh: '你暫時仍受保障，我們會每日再試。請存入款項或更改付款方式。',
  },
  'insurance.insightsBox.paymentHasFailed.deadline': {
    en: 'Unless it is paid by {date}, your policy will lapse.',
    zh: '如未能於 {date}或之前繳付，保單將會失效。',
  },
  'insurance.insightsBox.coverageHasLapsed.title': { en: 'Your cover has lapsed', zh: '你的保障已失效' },
  'insurance.insightsBox.coverageHasLapsed.description': {
    en: 'A premium stayed unpaid for 30 days, so you’re no longer covered.',
    zh: '保費逾期 30 日仍未繳付，你已不再受保。',
  },
  'insurance.insightsBox.rejected.title': {
    en: 'Ostrel couldn’t accept your application',
    zh: 'Ostrel 未能接受你的申請',
  },
  'insurance.insightsBox.rejected.description': { en: 'Nothing has been charged.', zh: '我們沒有收取任何保費。' },
  'insurance.insightsBox.failed.title': { en: 'Your application didn’t go through', zh: '申請未能完成' },
  'insurance.insightsBox.failed.description': {
    en: 'We couldn’t take the first premium. Check the account that pays, then apply again.',
    zh: '未能收取首期保費，請檢查付款戶口，然後重新申請。',
  },
  'insurance.insightsBox.canceled.title': { en: 'This policy is cancelled', zh: '此保單已取消' },
  'insurance.insightsBox.canceled.description': { en: 'No more premiums will be taken.', zh: '我們不會再收取保費。' },
  'insurance.insightsBox.refunded.title': { en: 'This policy is cancelled', zh: '此保單已取消' },
  'insurance.insightsBox.refunded.description': {
    en: 'We’ve given back all that you had paid for it.',
    zh: '我們已全數退還你繳付的保費。',
  },
  'insurance.insightsBox.unknown.title': { en: 'Your policy needs a look', zh: '請查看你的保單' },
  'insurance.insightsBox.unknown.description': { en: 'Open it to see what to do.', zh: '打開保單即可了解詳情。' },
  'insurance.insightsBox.ending.title': { en: 'This policy is ending', zh: '此保單即將終止' },
  'insurance.insightsBox.ending.description': {
    en: 'You’re covered until {date}. No more premiums will be taken.',
    zh: '保障維持至 {date}，我們不會再收取保費。',
  },
  'insurance.insightsBox.inReview.title': { en: 'Ostrel is reviewing your application', zh: 'Ostrel 正審核你的申請' },
  'insurance.insightsBox.inReview.description': {
    en: 'The first premium is taken once it is approved.',
    zh: '申請獲批後才會收取首期保費。',
  },
});

/**
 * Several text files can extend this interface side by side, as long as they don't give one key
 * two different types.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
