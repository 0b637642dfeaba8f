import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.welcome.everyday.title': { en: 'Banking, made calm', zh: '理財，從容一點' },
  'onboarding.welcome.everyday.description': {
    en: 'Spend, save and send money from one account, and keep several currencies in it.',
    zh: '一個戶口，多種貨幣，收支一手掌握。',
  },
  'onboarding.welcome.savings.title': { en: 'Watch it grow', zh: '看着財富增長' },
  'onboarding.welcome.savings.description': {
    en: 'Goals, deposits and investments, with returns you can see every day.',
    zh: '儲蓄、定期存款、投資，回報日日看得見。',
  },
  'onboarding.welcome.rewards.title': { en: 'Get more back', zh: '消費更有賞' },
  'onboarding.welcome.rewards.description': {
    en: 'Cashback or miles on everyday spending. You choose which.',
    zh: '日常簽賬賺現金回贈或里數，任你選擇。',
  },
  'onboarding.welcome.nextStory': { en: 'Next highlight', zh: '下一個亮點' },
  'onboarding.welcome.cta.openAccount': { en: 'Open an account', zh: '開立戶口' },
  'onboarding.welcome.cta.alreadyCustomer': { en: 'I’m already a customer', zh: '我已是客戶' },
  'onboarding.welcome.cta.withLoan': { en: 'Open with a loan', zh: '開戶兼借貸' },
  'onboarding.welcome.cta.mainland': { en: 'Mainland ID card', zh: '內地身份證開戶' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
