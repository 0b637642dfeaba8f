import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.activation.title': { en: 'Activate your card', zh: '啟動你的卡' },
  'cards.activation.manual.title.v2': {
    en: 'Enter the {codeLength}-digit activation code',
    zh: '輸入 {codeLength} 位數字的啟動碼',
  },
  'cards.activation.manual.description': {
    en: 'You’ll find it on the letter that comes with your card.',
    zh: '啟動碼印於隨卡附上的信件上。',
  },
  'cards.activation.manual.label': { en: 'Activation code', zh: '啟動碼' },
  'cards.activation.manual.wrong': {
    en: 'That code isn’t for your card ending {last4}. Please check your letter.',
    zh: '此啟動碼不適用於尾號 {last4} 的卡，請核對信件。',
  },
  'cards.activation.pin.title': { en: 'Choose your card PIN', zh: '設定卡密碼' },
  'cards.activation.pin.description': {
    en: 'You’ll need these 6 digits at cash machines.',
    zh: '在自動櫃員機需要輸入這 6 位數字。',
  },
  'cards.activation.success.title': { en: 'Your card is ready to use', zh: '你的卡已可使用' },
  'cards.activation.auto.title': { en: 'Your new card already works online', zh: '你的新卡已可在網上使用' },
  'cards.activation.auto.description': {
    en: 'When it arrives, activate it to use it in shops, in phone wallets and at cash machines.',
    zh: '收到新卡後，啟動即可加入手機錢包，並在商店及自動櫃員機使用。',
  },
  'cards.activation.reminder.merchants': {
    en: 'Give your new card’s number to merchants who billed the old one.',
    zh: '請向從舊卡定期扣款的商戶提供新卡號碼。',
  },
  'cards.activation.reminder.pin': {
    en: 'Keep your PIN to yourself. We will never ask for it.',
    zh: '切勿向他人透露卡密碼，我們絕不會向你索取。',
  },
  'cards.activation.reminder.lock': {
    en: 'Can’t find your card? Lock it in the app at once.',
    zh: '找不到卡？請即時在應用程式內鎖卡。',
  },
  'cards.activation.reminder.abroad': {
    en: 'To take out cash abroad, set an overseas limit first.',
    zh: '在海外提款前，請先設定海外提款限額。',
  },
  'cards.pin.set.enter': { en: 'Enter PIN', zh: '輸入卡密碼' },
  'cards.pin.set.reEnter': { en: 'Enter PIN again', zh: '再次輸入卡密碼' },
  'cards.pin.rule.length': { en: '6 digits', zh: '6 位數字' },
  'cards.pin.rule.consecutiveness': {
    en: 'No 3 digits in sequence, such as 123 or 321',
    zh: '不可有 3 個連續數字，如 123 或 321',
  },
  'cards.pin.rule.duplication': { en: 'No digit 4 times in a row', zh: '同一數字不可連續出現 4 次' },
  'cards.pin.validation.duplication': { en: 'Repeated digits are too easy to guess.', zh: '重複數字太易猜中。' },
  'cards.pin.validation.mismatch': { en: 'The two PINs don’t match.', zh: '兩次輸入的卡密碼不相符。' },
  'cards.pin.change.title': { en: 'Change PIN', zh: '更改卡密碼' },
  'cards.pin.change.submit': { en: 'Save PIN', zh: '儲存卡密碼' },
  'cards.pin.change.done': { en: 'Your card PIN has been changed', zh: '你的卡密碼已更改' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
