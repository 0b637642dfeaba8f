import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.wallet.add.title': { en: 'Pay with {wallet}', zh: '以 {wallet} 付款' },
  'cards.wallet.add.description': {
    en: 'Add your card and tap to pay with this phone.',
    zh: '加入你的卡，以此手機拍卡付款。',
  },
  'cards.wallet.another.description': {
    en: 'Your card is in another wallet. Add it to this phone too.',
    zh: '你的卡已加入另一個錢包，你亦可加入此手機。',
  },
  'cards.wallet.inProgress.description': {
    en: 'Another device is waiting to be approved. You can still add this phone.',
    zh: '另一部裝置正等待批准，你仍可加入此手機。',
  },
  'cards.wallet.added.description': {
    en: 'Your card is in {wallet} on this phone.',
    zh: '你的卡已加入此手機的 {wallet}。',
  },
  'cards.wallet.button': { en: 'Add to {wallet}', zh: '加入 {wallet}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
