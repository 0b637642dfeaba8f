import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.settings.title': { en: 'Card settings', zh: '卡設定' },
  'cards.settings.action.lock': { en: 'Lock', zh: '鎖卡' },
  'cards.settings.action.unlock': { en: 'Unlock', zh: '解鎖' },
  'cards.settings.action.replace': { en: 'Replace', zh: '換卡' },
  'cards.settings.action.limits': { en: 'Limits', zh: '限額' },
  'cards.settings.replacementUnavailable': {
    en: 'A new card was ordered today. If you need another, you can order it from tomorrow.',
    zh: '今日已安排製作新卡。如需再次換卡，請於明日或之後申請。',
  },
  'cards.settings.lock.title': { en: 'Lock your card?', zh: '鎖定你的卡？' },
  'cards.settings.lock.description': {
    en: 'Purchases and cash withdrawals will be declined, also from phone wallets and with any supplementary cards. You can unlock it at any time.',
    zh: '所有簽賬及提款（包括手機錢包及附屬卡）將被拒絕。你可隨時解鎖。',
  },
  'cards.settings.lock.confirm': { en: 'Lock card', zh: '鎖定' },
  'cards.settings.lock.success': { en: 'Your card is locked', zh: '你的卡已鎖定' },
  'cards.settings.unlock.title': { en: 'Unlock your card?', zh: '解鎖你的卡？' },
  'cards.settings.unlock.description': {
    en: 'Only unlock it if you have it with you and nobody else has seen its details.',
    zh: '請確定卡在你手上，而且沒有其他人看過卡資料。',
  },
  'cards.settings.unlock.confirm': { en: 'Unlock card', zh: '解鎖此卡' },
  'cards.settings.unlock.success': { en: 'Your card is ready to use again', zh: '你的卡已可再次使用' },
  'cards.settings.lockedForClosure': {
    en: 'If you decide to stay, we’ll unlock it again.',
    zh: '如你決定保留戶口，我們會為你解鎖。',
  },
  'cards.detail.block.promptTitle': { en: 'Seen a payment you don’t know?', zh: '發現不明交易？' },
  'cards.detail.block.promptDescription': { en: 'Tell us and we’ll look into it.', zh: '請通知我們跟進。' },
  'cards.detail.block.contactUs': { en: 'Contact us', zh: '聯絡我們' },
  'cards.settings.option.renewed': { en: 'Your renewed card', zh: '你的續期新卡' },
  'cards.settings.option.delivery': { en: 'Card delivery', zh: '郵寄進度' },
  'cards.settings.option.spendingAccount': { en: 'Spend from', zh: '消費戶口' },
  'cards.settings.option.fallback': { en: 'Backup payment', zh: '後備付款' },
  'cards.settings.option.cardOnFile': { en: 'Switch bills', zh: '轉移賬單' },
  'cards.settings.option.supplementary': { en: 'Supplementary cards', zh: '附屬卡' },
  'cards.settings.option.pin': { en: 'Change PIN', zh: '更改卡密碼' },
  'cards.settings.on': { en: 'On', zh: '已開啟' },
  'cards.settings.off': { en: 'Off', zh: '已關閉' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
