/*
 * Supplies the English and Chinese wording for the reward choice, registered on import and added
 * to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The `CASH` and `ZEPHYR` keys are put together at run time from the reward type, so a search for
 * the full key finds no use. `{amount}` and `{days}` are filled in by the caller and must keep
 * these names in both languages.
 */
const texts = defineTexts({
  'onboarding.rewardType.title': { en: 'Choose your welcome gift', zh: '選擇迎新獎賞' },
  'onboarding.rewardType.description': {
    en: 'Your friend’s code comes with a reward.',
    zh: '朋友的邀請碼為你帶來一份獎賞。',
  },
  'onboarding.rewardType.CASH': { en: 'Cash', zh: '現金' },
  'onboarding.rewardType.ZEPHYR': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'onboarding.rewardType.challenge': {
    en: 'Spend {amount} with your card in your first {days} days to earn it.',
    zh: '開戶後 {days} 日內以卡簽賬滿 {amount} 即可獲得。',
  },
  'onboarding.rewardType.details.title': { en: 'How it works', zh: '了解詳情' },
  'onboarding.rewardType.details.text': {
    en: 'Card purchases in the {days} days after your account opens count towards the {amount}. Refunds, transfers and cash withdrawals don’t. For miles, link your Zephyr membership once your account is open.',
    zh: '開戶後 {days} 日內的簽賬可計入 {amount} 的要求，退款、轉賬及提款除外。如選擇里數，請於開戶後連結你的 Zephyr 會籍。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
