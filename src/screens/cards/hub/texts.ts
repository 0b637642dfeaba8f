import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.hub.title': { en: 'Kiv card', zh: 'Kiv 卡' },
  'cards.hub.settings': { en: 'Card settings', zh: '卡設定' },
  'cards.hub.rewards': { en: 'Rewards', zh: '獎賞' },
  'cards.hub.noCard.title': { en: 'Your card is on its way', zh: '你的卡正在準備中' },
  'cards.hub.noCard.description': { en: 'It will appear here as soon as it is ready.', zh: '準備好後便會在此顯示。' },
  'cards.notice.seeAll': { en: 'See all {count} notices', zh: '查看全部 {count} 則提示' },
  'cards.notice.dismiss': { en: 'Dismiss: {title}', zh: '關閉：{title}' },
  'cards.notice.delivery.text': {
    en: 'See where it is, and activate it when it arrives.',
    zh: '查看郵寄進度，並在收到後啟動。',
  },
  'cards.notice.activation.text': { en: 'Activate it and choose your PIN.', zh: '啟動你的卡並設定卡密碼。' },
  'cards.notice.renewed.title': { en: 'Your card has been renewed', zh: '你的卡已續期' },
  'cards.notice.renewed.text': { en: 'The new one already works online.', zh: '新卡已可在網上使用。' },
  'cards.notice.fallback.title': { en: 'Never be caught short', zh: '消費不再被拒' },
  'cards.notice.fallback.text': {
    en: 'Let your main account pay when your credit runs out.',
    zh: '信貸額不足時，由主要戶口付款。',
  },
  'cards.notice.wallet.title': { en: 'Tap to pay with this phone', zh: '以此手機拍卡付款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
