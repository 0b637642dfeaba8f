import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.emergencyCardScreen.title': { en: 'Emergency card', zh: '緊急支援卡' },
  'insurance.emergencyCardScreen.headline': { en: 'Help, day and night', zh: '24 小時緊急支援' },
  'insurance.emergencyCardScreen.hotline': { en: 'Hotline', zh: '支援熱線' },
  'insurance.emergencyCardScreen.call': { en: 'Call the hotline', zh: '致電支援熱線' },
  'insurance.emergencyCardScreen.save': { en: 'Save as a picture', zh: '儲存為圖片' },
  'insurance.emergencyCardScreen.saveHint': {
    en: 'Keep a picture of this card for places without a connection.',
    zh: '把此卡存為圖片，沒有網絡時亦可查看。',
  },
  'insurance.emergencyCardScreen.saveFailed': {
    en: 'We couldn’t save the picture. Check your connection, or write down the number.',
    zh: '未能儲存圖片。請檢查網絡連線，或抄下熱線號碼。',
  },
  'insurance.emergencyCardScreen.disclaimer': {
    en: 'If a life is in danger, call the local emergency number first: 999 in Hong Kong.',
    zh: '如有生命危險，請先致電當地緊急求助電話（香港：999）。',
  },
  'insurance.emergencyCardScreen.service.title': { en: 'Ostrel arranges', zh: 'Ostrel 為你安排' },
  'insurance.emergencyCardScreen.service.1': { en: 'Medical advice by phone', zh: '電話醫療諮詢' },
  'insurance.emergencyCardScreen.service.2': { en: 'Emergency evacuation', zh: '緊急醫療運送' },
  'insurance.emergencyCardScreen.service.3': { en: 'Hospital deposit guarantee', zh: '住院按金保證' },
  'insurance.emergencyCardScreen.service.4': { en: 'Return to Hong Kong after treatment', zh: '治療後送返香港' },
  'insurance.emergencyCardScreen.service.5': { en: 'A visit from a family member', zh: '安排親屬探望' },
  'insurance.emergencyCardScreen.service.6': { en: 'Bringing your children home', zh: '護送子女回港' },
  'insurance.emergencyCardScreen.referral.title': { en: 'Ostrel can refer you to', zh: '轉介服務' },
  'insurance.emergencyCardScreen.referral.1': { en: 'Doctors and hospitals', zh: '醫生及醫院' },
  'insurance.emergencyCardScreen.referral.2': { en: 'Lawyers', zh: '律師' },
  'insurance.emergencyCardScreen.referral.3': { en: 'Interpreters', zh: '傳譯員' },
  'insurance.emergencyCardScreen.referral.4': { en: 'Embassies and consulates', zh: '大使館及領事館' },
  'insurance.home.emergencyCardScreen.referral.title': { en: 'Ostrel can refer you to', zh: '轉介服務' },
  'insurance.home.emergencyCardScreen.referral.1': { en: 'Locksmiths', zh: '鎖匠' },
  'insurance.home.emergencyCardScreen.referral.2': { en: 'Plumbers', zh: '水喉匠' },
  'insurance.home.emergencyCardScreen.referral.3': { en: 'Electricians', zh: '電工' },
  'insurance.home.emergencyCardScreen.referral.4': { en: 'Air-conditioner repairs', zh: '冷氣維修' },
  'insurance.home.emergencyCardScreen.referral.5': { en: 'Pest control', zh: '滅蟲服務' },
  'insurance.home.emergencyCardScreen.referral.6': { en: 'Cleaners', zh: '家居清潔' },
  'insurance.home.emergencyCardScreen.remark.1': {
    en: 'Referrals are free. You pay for the work itself, unless your policy covers it.',
    zh: '轉介服務免費。除非屬保障範圍，工程費用須由你支付。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
