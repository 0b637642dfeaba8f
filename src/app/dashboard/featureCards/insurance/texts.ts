/*
 * Defines the English and Chinese wording of the insurance card and adds its keys to the app-wide
 * Texts type. Components name a text by its dotted key, and the translation hook returns the
 * wording. The middle part of a hub key names the state of the card, and the last part says where
 * the text stands.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are placeholders and have to be spelled alike in both languages and by the
 * caller. The singular and the plural tagline are separate keys: 1 reads "1 active policy" and 3
 * reads "3 active policies". Chinese needs no plural form, so its wording is the same under both.
 */
const texts = defineTexts({
  'insurance.common.kivInsure': { en: 'Kiv Insure', zh: 'Kiv 保險' },
  'insurance.travel.cardTagline.singlePolicy': {
    en: '{numberOfPolicies} active policy',
    zh: '{numberOfPolicies} 份有效保單',
  },
  'insurance.travel.cardTagline.multiplePolicies': {
    en: '{numberOfPolicies} active policies',
    zh: '{numberOfPolicies} 份有效保單',
  },
  'insurance.insuranceHub.upcoming.tagline': { en: 'Cover starts soon', zh: '保障即將生效' },
  'insurance.insuranceHub.canceled.tagline': { en: 'Cover ended', zh: '保障已終止' },
  'insurance.insuranceHub.offer.tagline': { en: 'Explore cover', zh: '瀏覽保障計劃' },

  'insurance.insuranceHub.offer.title': { en: 'Cover for the what-ifs', zh: '為萬一做好準備' },
  'insurance.insuranceHub.offer.subtitle': { en: 'Apply in minutes', zh: '幾分鐘完成投保' },
  'insurance.insuranceHub.inReview.title': { en: 'In review', zh: '正在審核' },
  'insurance.insuranceHub.inReview.subtitle': { en: 'We’ll tell you the result', zh: '有結果後會通知你' },
  'insurance.insuranceHub.lapsed.title': { en: 'Your cover has lapsed', zh: '你的保障已失效' },
  'insurance.insuranceHub.lapsed.subtitle': { en: 'Apply again in minutes', zh: '幾分鐘即可重新投保' },
  'insurance.insuranceHub.canceled.title': { en: 'Your cover has ended', zh: '你的保障已終止' },
  'insurance.insuranceHub.canceled.subtitle': { en: 'Come back any time', zh: '歡迎隨時再投保' },
  'insurance.insuranceHub.failed.title': { en: 'It didn’t go through', zh: '你的申請未能完成' },
  'insurance.insuranceHub.failed.subtitle': { en: 'Try again in minutes', zh: '幾分鐘即可再試' },
  'insurance.insuranceHub.rejected.title': { en: 'Cover not approved', zh: '投保申請不獲批核' },
  'insurance.insuranceHub.rejected.subtitle': { en: 'See what else fits you', zh: '看看其他合適的保障' },
  'insurance.insuranceHub.hasCoverage.title': { en: 'Your cover', zh: '你的保障' },
  'insurance.insuranceHub.hasCoverage.sumInsured': { en: 'Highest cover', zh: '最高保額' },
  'insurance.insuranceHub.hasCoverage.premium': { en: 'Next premium', zh: '下期保費' },
  'insurance.insuranceHub.travelCover.title': { en: 'Covered on your trips', zh: '旅途有保障' },
  'insurance.insuranceHub.travelCover.subtitle': { en: 'Claim online from anywhere', zh: '身在外地也可網上索償' },
});

/**
 * TypeScript merges this interface with the one of the same name in that module, so the path has
 * to name the module that declares Texts.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
