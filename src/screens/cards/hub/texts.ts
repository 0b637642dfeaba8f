import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.hub.title': { en: 'Kiv card', zh: 'Kiv 卡' },
  'cards.hub.settings': { en: 'Card settings', zh: '卡設定' },
  'cards.hub.rewards': { en: 'Rewards', zh: '獎賞' },
  'cards.hub.noCard.title': { en: 'Your card is on its way', zh: '你的卡正在準備中' },
  'cards.hub.noCard.description': { en: 'It will appear here as soon as it is ready.', zh: '準備好後便會在此顯示。' },

  'cards.cvp.entry.title': { en: 'Card rewards', zh: 'Kiv 卡獎賞' },
  'cards.cvp.tooltip.freeUntil': {
    en: 'You can still change your reward for free, until {date}.',
    zh: '{date}或之前可免費更改獎賞。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
