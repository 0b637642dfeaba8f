import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.cardName.title': { en: 'Your name on the card', zh: '卡上的姓名' },
  'onboarding.cardName.description': { en: 'Choose how you’d like it printed.', zh: '請選擇姓名的排列方式。' },
  'onboarding.cardName.SURNAME_FIRST': { en: 'Surname first', zh: '姓氏在前' },
  'onboarding.cardName.GIVEN_NAME_FIRST': { en: 'Given name first', zh: '名字在前' },

  'onboarding.appSettings.title': { en: 'Language', zh: '語言' },
  'onboarding.appSettings.description': {
    en: 'You can change this at any time in Settings.',
    zh: '你可隨時在「設定」中更改。',
  },

  'onboarding.marketingUpdate.title': { en: 'Hear about offers?', zh: '想接收優惠資訊嗎？' },
  'onboarding.marketingUpdate.description.firstPart': {
    en: 'Choose how we may use your details for marketing, as our ',
    zh: '請選擇我們可透過哪些渠道，按照',
  },
  'onboarding.marketingUpdate.description.link': {
    en: 'Personal Information Collection Statement',
    zh: '收集個人資料聲明',
  },
  'onboarding.marketingUpdate.description.secondPart': {
    en: ' explains. Choosing none is fine.',
    zh: '使用你的資料作直接促銷。你亦可全部不選。',
  },
  'onboarding.marketingUpdate.push': { en: 'Push notifications', zh: '推送通知' },
  'onboarding.marketingUpdate.email': { en: 'Email', zh: '電郵' },
  'onboarding.marketingUpdate.sms': { en: 'SMS', zh: '短訊' },
  'onboarding.marketingUpdate.phoneCalls': { en: 'Phone calls', zh: '電話' },
  'onboarding.marketingUpdate.directMail': { en: 'Post', zh: '郵寄' },
  'onboarding.marketingUpdate.checklist.rates': { en: 'Deposit offers', zh: '存款優惠' },
  'onboarding.marketingUpdate.checklist.rewards': { en: 'Cashback and reward offers', zh: '現金回贈及獎賞優惠' },
  'onboarding.marketingUpdate.checklist.optOut': { en: 'Opt out at any time', zh: '可隨時取消' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
