/*
 * Holds wording for the update flow in English and Chinese: its title, the confirmation, the
 * warning about the virtual asset limit and the message for a failed save. The screens and the
 * warning hook import it for its effect alone and fetch entries by key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.profile.updateFlow.title': { en: 'Update your profile', zh: '更新投資概況' },
  'investments.profile.updateFlow.confirmation.title': { en: 'Are these right?', zh: '資料是否正確？' },
  'investments.profile.updateFlow.confirmation.description': {
    en: 'Your answers decide what you can invest in.',
    zh: '你的答案會影響可買賣的產品。',
  },
  'investments.profile.updateFlow.confirmation.disclaimer': {
    en: 'By confirming, you declare that your answers are true and complete.',
    zh: '按確認即表示你聲明所提供的資料真實及完整。',
  },
  'investments.profile.updateFlow.confirmation.exposureLimit.description': {
    en: 'A different net worth changes how much you can hold in virtual assets. If you hold more than the new limit, you can only sell.',
    zh: '資產淨值改變會影響你可持有虛擬資產的上限。如持有量超過新上限，你只可賣出。',
  },
  'investments.profile.updateFlow.failed': {
    en: 'We couldn’t save your answers. Please try again.',
    zh: '未能儲存你的答案，請再試一次。',
  },
});

/**
 * Without this merge the keys would be missing from the Texts type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
