/*
 * Holds the English and Chinese texts for an exchange that fails.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The error map refers to these keys as plain strings, so a key must be renamed in both places.
 */
const texts = defineTexts({
  'payment.fx.errors.ERR_FXTRD_004.title': { en: 'Exchange limit reached', zh: '已達兌換上限' },
  'payment.fx.errors.ERR_FXTRD_004.description': {
    en: 'This amount is over your exchange limit. Try a smaller amount, or try again later.',
    zh: '金額超出你的兌換上限，請減少金額或稍後再試。',
  },
  'payment.fx.error.tryLater': { en: 'Try later', zh: '稍後再試' },
  'payment.fx.error.title': { en: 'We couldn’t exchange your money', zh: '未能完成兌換' },
  'payment.fx.error.subtitle': {
    en: 'Currency exchange isn’t available right now. Please try again later.',
    zh: '外幣兌換服務暫時未能使用，請稍後再試。',
  },
});

/**
 * Merges the keys above into the shared `Texts` interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
