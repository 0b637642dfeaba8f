import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_CARD_102.title': { en: 'That code doesn’t match', zh: '啟動碼不符' },
  'errors.ERR_CARD_102.description': {
    en: 'Check the activation code on the letter that came with your card.',
    zh: '請核對隨卡信件上的啟動碼。',
  },
  'errors.ERR_CARD_103.title': { en: 'Choose a stronger PIN', zh: '請選擇更安全的卡密碼' },
  'errors.ERR_CARD_103.description': {
    en: 'This PIN is too easy to guess. Avoid runs and repeated digits.',
    zh: '此卡密碼太易猜中，請避免連續或重複的數字。',
  },
  'errors.ERR_CARD_104.title': { en: 'This card can’t be used again', zh: '此卡已不能再使用' },
  'errors.ERR_CARD_104.description': {
    en: 'It has ended. Activate your new card when it arrives. If none is on its way, order one in Card settings.',
    zh: '此卡已終止，收到新卡後請啟動新卡。如未有訂製新卡，可於「卡設定」辦理。',
  },
  'errors.ERR_CARD_105.title': { en: 'We can’t switch your card', zh: '未能轉換消費戶口' },
  'errors.ERR_CARD_105.description': {
    en: 'Kiv Credit is not available for spending right now. Your card is unchanged.',
    zh: 'Kiv 信貸暫時不能用作消費，你的卡維持不變。',
  },
  'errors.ERR_CARD_108.title': { en: 'Your card stays locked for now', zh: '你的卡暫時維持鎖定' },
  'errors.ERR_CARD_108.description': {
    en: 'We’ve stopped a suspicious payment. First tell us whether it was you.',
    zh: '我們截停了一項可疑交易，請先確認是否由你本人進行。',
  },
  'errors.ERR_CARD_109.title': { en: 'Your account is being closed', zh: '你的戶口正辦理結束手續' },
  'errors.ERR_CARD_109.description': {
    en: 'If you decide to stay, we’ll unlock your card.',
    zh: '如你決定保留戶口，我們會為你的卡解鎖。',
  },
  'errors.ERR_CARD_203.title': { en: 'The time to confirm has passed', zh: '確認期限已過' },
  'errors.ERR_CARD_203.description': {
    en: 'Your new card goes to your mailing address.',
    zh: '新卡將寄往你的通訊地址。',
  },
  'errors.ERR_CARD_206.title': { en: 'The fee for this card has changed', zh: '此卡的費用已更改' },
  'errors.ERR_CARD_206.description': {
    en: 'We haven’t ordered or charged anything. Please start again to see the new fee.',
    zh: '我們未有訂製新卡，亦未有收費。請重新開始以查看新費用。',
  },
  'cards.activate': { en: 'Activate card', zh: '啟動卡' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
