/*
 * Defines the English and Chinese wording for the debit card body and the credit card footer.
 * Names in braces are filled in by the caller, so renaming one means changing both languages and
 * the call.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cvp.entry.debit.title': { en: 'Spend and earn', zh: '簽賬賺獎賞' },
  'cards.cvp.entry.earnedThisMonth': { en: 'Earned this month', zh: '本月已賺取' },
  'cards.cvp.entry.earned.unavailable': { en: 'Not available now', zh: '暫時未能顯示' },
  'cards.cvp.spendingBenefit.cashBack.unlocked': {
    en: 'Unlimited cashback: you keep {amount} {currency} or more in savings.',
    zh: '已解鎖無上限回贈：你的存款已達 {amount} {currency}。',
  },
  'cards.cvp.spendingBenefit.cashBack.lockedOnCard.locked': {
    en: '{targetBalance} {currency} more in savings unlocks unlimited cashback.',
    zh: '再存入 {targetBalance} {currency}，即可解鎖無上限回贈。',
  },
});

/**
 * Merges these keys into the shared Texts type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
