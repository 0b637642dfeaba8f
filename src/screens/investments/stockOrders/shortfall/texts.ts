/*
 * Defines the texts of the shortfall card. getAmountShortFallInsightBoxParams picks the
 * description: the one that mentions a little extra for new orders, the one without a buffer for
 * changed orders. Both need the {amount} placeholder, which the card fills with the formatted sum.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.order.amountInput.transferMoneyDescription': {
    en: 'You need more cash for this order. Move {amount} to your investment account. That includes a little extra in case the price changes.',
    zh: '現金不足以完成此指示。可轉入 {amount} 至投資戶口，當中已預留少許應付價格變動。',
  },
  'investments.order.amountInput.transferMoneyDescription.withoutBuffer': {
    en: 'You need {amount} more cash for this change.',
    zh: '此更改尚欠 {amount} 現金。',
  },
  'investments.order.amountInput.transferMoney': { en: 'Move money', zh: '轉入款項' },
  'investments.order.amountInput.exchange': { en: 'Exchange money', zh: '兌換外幣' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
