/*
 * Registers the English and Chinese wording for the scratch-card redeem screens, together with the
 * title and description shown for one error code. The call runs when the module is loaded, and the
 * type declaration at the end makes the same keys known to the compiler.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The many form carries a {count} placeholder for the caller to fill, while the form for one card
 * has no number in it, so the caller has to choose between the two keys.
 */
const texts = defineTexts({
  'discover.scratchCardsRedeem.title': { en: 'What’s behind it?', zh: '驚喜藏在卡下' },
  'discover.scratchCardsRedeem.left.one': { en: 'Your last card to scratch', zh: '最後一張待刮卡' },
  'discover.scratchCardsRedeem.left.many': { en: '{count} cards to scratch', zh: '還有 {count} 張待刮卡' },
  'discover.scratchCardsRedeem.wonTitle': { en: 'It’s yours', zh: '恭喜，獎賞屬於你' },
  'discover.scratchCardsRedeem.paid.cash': { en: 'The money is in your account.', zh: '獎金已存入你的戶口。' },
  'discover.scratchCardsRedeem.paid.miles': { en: 'The miles have been added.', zh: '里數已存入。' },
  'discover.scratchCardsRedeem.youWon': { en: 'You won', zh: '你贏得' },
  'discover.scratchCardsRedeem.card': { en: 'Scratch this card', zh: '刮開此卡' },
  'discover.scratchCardsRedeem.hint.tapToScratch': { en: 'Tap the card to scratch it', zh: '輕觸卡面刮開' },
  'discover.scratchCardsRedeem.hint.swipeToSeeNext': { en: 'Swipe for the next card', zh: '滑動查看下一張' },
  'discover.scratchCardsRedeemV2.hint.tapToScratch': { en: 'Tap the card to scratch it', zh: '輕觸卡面刮開' },
  'discover.scratchCardsRedeemV2.hint.swipeToSeeNext': { en: 'Swipe for the next card', zh: '滑動查看下一張' },
  'discover.scratchCardsRedeem.next': { en: 'Next card', zh: '下一張' },
  'discover.scratchCardsRedeem.share': { en: 'Share', zh: '分享' },
  'discover.scratchCardsRedeem.empty.title': { en: 'No cards to scratch', zh: '暫無待刮卡' },
  'errors.ERR_SCRATCH_001.title': { en: 'This card has expired', zh: '此卡已過期' },
  'errors.ERR_SCRATCH_001.description': {
    en: 'The last day to scratch it has passed. New cards come with your purchases while a campaign runs.',
    zh: '刮卡限期已過。推廣期內簽賬可獲新卡。',
  },
});

/**
 * Merges these keys into the shared Texts interface. The type is derived from the object above, so
 * a key added there needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
