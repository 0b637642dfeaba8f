import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.fx.errors.ERR_FXTRD_004.title': { en: 'Exchange limit reached', zh: '已達兌換上限' },
  'payment.fx.errors.ERR_FXTRD_004.description': {
    en: 'This amount is over your exchange limit. Try a smaller amount, or try again later.',
    zh: '金額超出你的兌換上限，請減少金額或稍後再試。',
  },
  'payment.fx.errors.ERR_FXTRD_001.title': { en: 'We couldn’t take this order', zh: '未能接受此指示' },
  'payment.fx.errors.ERR_FXTRD_001.description': {
    en: 'No money has moved. Check the amount and the accounts, then try again.',
    zh: '款項並未轉出。請檢查金額及戶口，然後再試。',
  },
  'payment.fx.errors.ERR_FXTRD_002.title': { en: 'That rate has expired', zh: '匯率已過期' },
  'payment.fx.errors.ERR_FXTRD_002.description': {
    en: 'No money has moved. Please review your exchange at the new rate.',
    zh: '款項並未轉出。請按新匯率重新核對。',
  },
  'payment.fx.errors.ERR_FXTRD_003.title': { en: 'Not enough money', zh: '結餘不足' },
  'payment.fx.errors.ERR_FXTRD_003.description': {
    en: 'Sell a smaller amount, or choose another account.',
    zh: '請減少賣出金額，或選擇其他戶口。',
  },
  'payment.fx.errors.ERR_FXTRD_005.title': { en: 'Currency exchange is under maintenance', zh: '外幣兌換服務維護中' },
  'payment.fx.errors.ERR_FXTRD_005.description': {
    en: 'No money has moved. Please try again later.',
    zh: '款項並未轉出，請稍後再試。',
  },
  'payment.fx.errors.ERR_FXTRD_101.title': { en: 'You have 10 open orders', zh: '你已有 10 個未完成指示' },
  'payment.fx.errors.ERR_FXTRD_101.description': {
    en: 'That’s the most you can have. Cancel one to make room for this order.',
    zh: '指示數目已達上限，請先取消其中一個。',
  },
  'payment.fx.errors.ERR_FXTRD_102.title': { en: 'The rate has already reached your target', zh: '匯率已到目標價' },
  'payment.fx.errors.ERR_FXTRD_102.description': {
    en: 'The live rate is as good as your target. Exchange now, or set another price.',
    zh: '即時匯率已達你的目標價。你可即時兌換，或設定其他價格。',
  },
  'payment.fx.error.tryLater': { en: 'Try later', zh: '稍後再試' },
  'payment.fx.error.title': { en: 'We couldn’t exchange your money', zh: '未能完成兌換' },
  'payment.fx.error.subtitle': {
    en: 'Currency exchange isn’t available right now. Please try again later.',
    zh: '外幣兌換服務暫時未能使用，請稍後再試。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
