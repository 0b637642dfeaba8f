import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.card.errorOverlay.title': { en: 'We can’t show your card', zh: '未能顯示你的卡' },
  'cards.card.errorOverlay.subtitle': { en: 'Please try again in a moment.', zh: '請稍後再試。' },
  'cards.card.errorOverlay.buttonTitle': { en: 'Try again', zh: '再試一次' },
  'cards.card.endsIn': { en: 'Card ending {last4}', zh: '尾號 {last4} 的卡' },
  'cards.card.locked': { en: 'Card locked', zh: '卡已鎖定' },
  'cards.card.lockedForClosure': { en: 'Locked for closure', zh: '辦理結束戶口中' },
  'cards.card.closure': { en: 'View', zh: '查看' },
  'cards.card.notActivated': { en: 'Not activated yet', zh: '尚未啟動' },
  'cards.card.beingMade': { en: 'We’re making your card', zh: '正在製作你的卡' },
  'cards.card.delivery': { en: 'Delivery', zh: '郵寄進度' },
  'cards.card.onlineOnly': { en: 'Works online', zh: '可用於網上付款' },
  'cards.card.showDetails': { en: 'Show card details', zh: '顯示卡資料' },
  'cards.card.unlock': { en: 'Unlock card', zh: '解鎖此卡' },
  'cards.card.settings': { en: 'Details', zh: '卡資料' },
  'cards.card.replace': { en: 'Replace card', zh: '補發新卡' },
  'cards.card.available': { en: 'Available to spend', zh: '可用金額' },
  'cards.card.spent': { en: 'Spent: {amount}', zh: '已使用：{amount}' },
  'cards.card.showAccount': { en: 'Show what I can spend', zh: '顯示可用金額' },
  'cards.card.showFace': { en: 'Show the card', zh: '顯示卡面' },
  'cards.cardDetails.generalError.title': { en: 'We can’t show the details', zh: '未能顯示卡資料' },
  'cards.cardDetails.generalError.description': { en: 'Please try again.', zh: '請再試一次。' },
  'cards.cardDetails.generalError.retry': { en: 'Try again', zh: '再試一次' },
  'cards.cardDetails.expiry': { en: 'Expires', zh: '有效期' },
  'cards.cardDetails.cvv': { en: 'CVV', zh: '保安碼' },
  'cards.cardDetails.copy': { en: 'Copy card number', zh: '複製卡號' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
