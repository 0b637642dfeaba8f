import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.limits.errors.ERR_PAY_801.title': { en: 'Limit too high', zh: '限額過高' },
  'settings.limits.errors.ERR_PAY_801.description': {
    en: 'We can’t set a limit this high. Please choose a lower one.',
    zh: '未能設定此限額，請選擇較低的金額。',
  },
  'settings.limits.errors.ERR_PAY_802.title': { en: 'Your transfer limits are locked', zh: '轉賬限額已鎖定' },
  'settings.limits.errors.ERR_PAY_802.description': {
    en: 'Unlock them in Payment controls to make a change.',
    zh: '如需更改，請先在「付款保障」解除鎖定。',
  },
  'settings.limits.errors.ERR_PAY_803.title': { en: 'Amount too low', zh: '金額過低' },
  'settings.limits.errors.ERR_PAY_803.description': {
    en: 'The first amount you lock in a currency must reach its minimum.',
    zh: '每種貨幣首次鎖定的金額須達最低要求。',
  },
  'settings.limits.errors.ERR_PAY_804.title': { en: 'Above your same-name limit', zh: '超出同名轉賬限額' },
  'settings.limits.errors.ERR_PAY_804.description': {
    en: 'Transfers with your own accounts at other banks have a daily limit of their own. Choose a smaller amount, or unlock more under Daily limits.',
    zh: '與你在其他銀行的同名戶口之間轉賬設有獨立的每日限額。請減少金額，或在「每日限額」解鎖更多。',
  },
  'settings.limits.errors.ERR_PAY_805.title': { en: 'Not eligible yet', zh: '暫未符合資格' },
  'settings.limits.errors.ERR_PAY_805.description': {
    en: 'Your balance doesn’t reach the amount needed for this limit.',
    zh: '你的結餘未達解鎖此限額所需的金額。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
