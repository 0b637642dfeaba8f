import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cardRenewal.title': { en: 'Card renewal', zh: '續發新卡' },
  'cards.cardRenewal.verifyAddress.title': { en: 'Is this still your address?', zh: '你的地址是否正確？' },
  'cards.cardRenewal.verifyAddress.description': {
    en: 'Your card expires in {cardExpiryDate}. Please confirm by {addressConfirmationDeadline} where we should send the new one.',
    zh: '你的卡將於 {cardExpiryDate}到期。請於 {addressConfirmationDeadline}或之前確認新卡的郵寄地址。',
  },
  'cards.cardRenewal.verifyAddress.confirm': { en: 'Confirm address', zh: '確認地址' },
  'cards.cardRenewal.verifyAddress.success.title': { en: 'Address confirmed', zh: '已確認地址' },
  'cards.cardRenewal.verifyAddress.success.description': {
    en: 'We’ll let you know when your new card is on its way.',
    zh: '新卡寄出時，我們會通知你。',
  },
  'cards.cardRenewal.activated.title': { en: 'Your new card already works', zh: '新卡現可使用' },
  'cards.cardRenewal.activated.description': {
    en: 'Pay online with the card ending {last4} from today. For shops, phone wallets and cash machines, activate it when it arrives.',
    zh: '尾號 {last4} 的新卡即日起可用於網上付款。收到實體卡並啟動後，便可加入手機錢包，並在商店及自動櫃員機使用。',
  },
  'cards.cardRenewal.activated.delivery': { en: 'Where is my card?', zh: '查看郵寄進度' },
  'cards.cardRenewal.none.title': { en: 'Nothing to confirm', zh: '暫無需要確認的事項' },
  'cards.cardRenewal.none.description': {
    en: 'No renewal is waiting for your address.',
    zh: '目前沒有等待確認地址的續卡安排。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
