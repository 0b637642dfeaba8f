/*
 * Defines the English and Chinese wording of the scratch cards and adds its keys to the app's text
 * types. The components import it for its effect alone, so that the texts are defined before they
 * are asked for.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces must match in both languages and in the values that ScratchCardProgress
 * passes: count for the limit and date for the deadline.
 */
const texts = defineTexts({
  'discover.featured.scratchCard.progressItem.title': { en: 'Your scratch cards', zh: '你的刮刮卡' },
  'discover.featured.scratchCard.progressItem.title.maxReachedPerCampaign': {
    en: 'All prizes have been given out',
    zh: '獎賞已全部送出',
  },
  'discover.featured.scratchCard.progressItem.title.maxReachedPerCustomer': {
    en: 'You have all your scratch cards',
    zh: '你已獲得全部刮刮卡',
  },
  'discover.featured.scratchCard.notRegistered': {
    en: 'You haven’t joined yet. Cards come with the purchases that you make after joining.',
    zh: '你尚未參加。參加後的簽賬才可獲得刮刮卡。',
  },
  'discover.featured.scratchCard.earned': { en: 'Won so far', zh: '已贏得' },
  'discover.featured.scratchCard.available': { en: 'Cards to scratch', zh: '待刮卡數' },
  'discover.featured.scratchCard.limit': {
    en: 'Up to {count} cards for each customer.',
    zh: '每位客戶最多 {count} 張。',
  },
  'discover.featured.scratchCard.deadline': { en: 'Scratch them by {date}.', zh: '請於 {date}或之前刮卡。' },
});

/**
 * Merges the keys into the shared interface, taken from the object above so that the two cannot
 * drift apart.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
