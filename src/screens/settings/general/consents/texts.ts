/*
 * Registers the English and Chinese wording for the marketing consent, overseas consent and ad
 * tracking pages. The call to defineTexts runs when the module is first loaded, so a page has to
 * import this module for its side effect before it looks up one of these keys. The type
 * declaration at the end adds the same keys to the app-wide Texts interface, so wording and types
 * come from one object and can't drift apart.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Every entry carries both en and zh. The disclaimer is split in two so that its second half can
 * be a link: the English first half ends in an escaped space, which would be easy to lose as a
 * plain trailing blank, while the Chinese one needs none before the link text.
 */
const texts = defineTexts({
  'settings.marketing.heading': { en: 'How may we reach you?', zh: '你想以哪些方式接收推廣？' },
  'settings.marketing.description': {
    en: 'This is for offers and news only. Messages about your account always reach you.',
    zh: '此設定只適用於優惠及最新消息，你仍會收到有關戶口的通知。',
  },
  'settings.marketing.sms': { en: 'SMS', zh: '短訊' },
  'settings.marketing.phoneCalls': { en: 'Phone calls', zh: '電話' },
  'settings.marketing.push': { en: 'Push notifications', zh: '推送通知' },
  'settings.marketing.email': { en: 'Email', zh: '電郵' },
  'settings.marketing.social': { en: 'Post', zh: '郵寄' },
  'settings.marketing.reasons': { en: 'Tell us why, if you like', zh: '歡迎告訴我們原因' },
  'settings.marketing.reason.TOO_FREQUENT': { en: 'I get too many messages', zh: '訊息太多' },
  'settings.marketing.reason.NOT_RELEVANT': { en: 'They aren’t relevant to me', zh: '內容與我無關' },
  'settings.marketing.reason.PRIVACY': { en: 'I’m concerned about privacy', zh: '擔心私隱' },
  'settings.marketing.reason.OTHER': { en: 'Another reason', zh: '其他原因' },
  'settings.marketing.confirmUpdate.title': { en: 'Save your preferences?', zh: '儲存你的偏好？' },
  'settings.marketing.confirmUpdate.allowed': { en: 'Marketing by', zh: '推廣方式' },
  'settings.marketing.confirmUpdate.noConsent': { en: 'No marketing', zh: '不接收推廣' },
  'settings.marketing.success': { en: 'Preferences saved', zh: '已儲存偏好' },
  'settings.appSettings.marketing.disclaimerPics': {
    en: 'How we use your data for marketing is set out in our\u0020',
    zh: '有關我們如何使用你的資料作推廣，請參閱',
  },
  'settings.appSettings.marketing.disclaimerPicsLink': {
    en: 'Personal Information Collection Statement',
    zh: '收集個人資料聲明',
  },
  'settings.reverseMarketingConsent.switch': { en: 'Hear from us outside Hong Kong', zh: '在香港以外地區接收產品資訊' },
  'settings.reverseMarketingConsent.confirmMenu.title': { en: 'Change your consent?', zh: '更改你的選擇？' },
  'settings.reverseMarketingConsent.confirmMenu.description': {
    en: 'You can change it again at any time.',
    zh: '你可隨時再次更改。',
  },
  'settings.reverseMarketingConsent.confirmMenu.keyTitle': { en: 'Offers outside Hong Kong', zh: '海外產品資訊' },
  'settings.reverseMarketingConsent.confirmMenu.value.on': { en: 'On', zh: '開啟' },
  'settings.reverseMarketingConsent.confirmMenu.value.off': { en: 'Off', zh: '關閉' },
  'settings.reverseMarketingConsent.confirmMenu.checkbox': {
    en: 'I understand that I’ll no longer get product information while outside Hong Kong.',
    zh: '我明白身處香港以外地區時，將不再收到產品資訊。',
  },
  'settings.adTracking.title': { en: 'Ads that suit you better', zh: '更切合你的廣告' },
  'settings.adTracking.description': {
    en: 'With your permission we measure which of our ads bring you to Kiv. Your balances and transactions are never shared.',
    zh: '獲你允許後，我們會量度 Kiv 廣告的成效，但絕不會分享你的結餘及交易。',
  },
  'settings.adTracking.allow': { en: 'Allow tracking', zh: '允許追蹤' },
  'settings.adTracking.edit': { en: 'Change in phone settings', zh: '前往手機設定更改' },
});

/**
 * Module augmentation merges into the existing interface rather than replacing it, so other text
 * modules can add their own keys next to these.
 */
declare module '#/core/texts/defineTexts' {
  // Derived from the object above, so a key added or removed there changes the type with no edit
  // here.
  interface Texts extends TextsOf<typeof texts> {}
}
