import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_CARD_102.title': { en: 'That code doesn’t match', zh: '啟動碼不符' },
  'errors.ERR_CARD_102.description': {
    en: 'Check the activation code on the letter that came with your card.',
    zh: '請核對隨卡附上的信件上的啟動碼。',
  },
  'errors.ERR_CARD_103.title': { en: 'Choose a stronger PIN', zh: '請選擇更安全的密碼' },
  'errors.ERR_CARD_103.description': {
    en: 'This PIN is too easy to guess. Avoid runs and repeated digits.',
    zh: '此密碼太易猜中，請避免連續或重複的數字。',
  },
  'errors.ERR_CARD_104.title': { en: 'This card can’t be used again', zh: '此卡已不能再使用' },
  'errors.ERR_CARD_104.description': {
    en: 'It has been replaced. Activate your new card when it arrives.',
    zh: '此卡已被更換，收到新卡後請啟動新卡。',
  },
  'errors.ERR_CARD_105.title': { en: 'We can’t switch your card', zh: '未能轉換消費戶口' },
  'errors.ERR_CARD_105.description': {
    en: 'Kiv Credit is not available for spending right now. Your card is unchanged.',
    zh: 'Kiv 信貸暫時不能用作消費，你的卡維持不變。',
  },
  'cards.activate': { en: 'Activate card', zh: '啟動卡' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
