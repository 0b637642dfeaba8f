/*
 * Defines the English and Chinese wording of the fees home page. A screen imports the module for
 * its effect, and the type augmentation makes the keys known to the rest of the app.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.feesCharges.title': { en: 'Fees and charges', zh: '服務收費' },
  'settings.feesCharges.heading': { en: 'No surprises', zh: '收費清晰透明' },
  'settings.feesCharges.description': {
    en: 'Everyday banking is free. Here is what the rest costs.',
    zh: '日常理財服務全部免費，其他收費詳列如下。',
  },
  'settings.feesCharges.general': { en: 'Banking', zh: '銀行服務' },
  'settings.feesCharges.general.description': {
    en: 'Accounts, transfers, card and credit',
    zh: '戶口、轉賬、卡及信貸',
  },
  'settings.feesCharges.invest': { en: 'Kiv Invest', zh: 'Kiv 投資' },
  'settings.feesCharges.invest.description': { en: 'Trading and custody', zh: '交易及託管' },
});

/**
 * Derived from the object above, so a new entry there needs no second list of keys.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
