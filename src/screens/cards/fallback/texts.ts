import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cardSetting.card.authFallback.title': { en: 'Backup payment', zh: '後備付款' },
  'cards.cardSetting.card.authFallback.intro.title': { en: 'Have a backup ready', zh: '預備後備付款' },
  'cards.cardSetting.card.authFallback.intro.description': {
    en: 'When your Kiv Credit can’t cover a payment, your main account can step in.',
    zh: '當 Kiv 信貸額不足以付款時，可改由主要戶口支付。',
  },
  'cards.cardSetting.card.authFallback.intro.start': { en: 'Set it up', zh: '立即設定' },
  'cards.cardSetting.card.authFallback.howItWorks.title': { en: 'How it works', zh: '運作方式' },
  'cards.cardSetting.card.authFallback.howItWorks.credit': {
    en: 'We always try your Kiv Credit first.',
    zh: '我們會先使用你的 Kiv 信貸。',
  },
  'cards.cardSetting.card.authFallback.howItWorks.main': {
    en: 'If that isn’t enough, your main account pays the whole amount.',
    zh: '如信貸額不足，主要戶口會支付全數。',
  },
  'cards.cardSetting.card.authFallback.howItWorks.limits': {
    en: 'Your main account’s daily limits apply. There is no fee.',
    zh: '主要戶口的每日限額照常適用，不另收費。',
  },
  'cards.cardSetting.card.authFallback.setting.description': {
    en: 'Choose what happens when your available credit doesn’t cover a card payment.',
    zh: '選擇可用信貸額不足以支付卡交易時的安排。',
  },
  'cards.cardSetting.card.authFallback.setting.switch': { en: 'Pay from my main account', zh: '由主要戶口付款' },
  'cards.cardSetting.card.authFallback.setting.terms': { en: 'Terms', zh: '條款' },
  'cards.cardSetting.card.authFallback.TnC.footer': {
    en: 'By agreeing, you turn backup payment on.',
    zh: '同意即表示你開啟後備付款。',
  },
  'cards.cardSetting.card.authFallback.confirmation.title': { en: 'Turn off backup payment?', zh: '關閉後備付款？' },
  'cards.cardSetting.card.authFallback.confirmation.description': {
    en: 'Payments that your credit can’t cover will be declined.',
    zh: '信貸額不足的交易將被拒絕。',
  },
  'cards.cardSetting.card.authFallback.confirmation.confirm': { en: 'Turn off', zh: '關閉後備付款' },
  'cards.cardSetting.card.authFallback.confirmation.successMsg': { en: 'Backup payment is on', zh: '後備付款已開啟' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
