/*
 * Defines the messages for customers who can't trade yet because of their address or an unverified
 * e-mail. `openForceEmailVerification` and `useForceEmailVerificationAction` import it for its
 * effect alone and name the keys as strings, so a renamed key must be changed there too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.stockDetails.error.noCryptoDerivativesPermission.hasNonHkResidentialAddress': {
    en: 'This product is only for customers who live in Hong Kong. Update your home address if you have moved.',
    zh: '此產品只供香港居民買賣。如你已遷居，請更新住址。',
  },
  'investments.stockDetails.error.emailVerifying.title': { en: 'Nearly there', zh: '即將可以買賣' },
  'investments.stockDetails.error.emailVerifying.description': {
    en: 'Your email address is verified. It may take a minute until you can trade.',
    zh: '你的電郵地址已驗證，約一分鐘後即可進行買賣。',
  },
  'investments.forceEmailVerification.description': {
    en: 'You need a verified email address to trade this product.',
    zh: '你須先驗證電郵地址，方可買賣此產品。',
  },
  'investments.forceEmailVerification.cta.goBack': { en: 'Not now', zh: '稍後再說' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
