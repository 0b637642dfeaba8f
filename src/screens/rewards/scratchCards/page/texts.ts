/*
 * Defines the English and Chinese texts of the scratch cards page and adds their keys to the
 * app-wide text type. Components import the module for its side effect, then look the texts up by
 * key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller and must match in both languages. Nothing here picks
 * a plural: the caller chooses between none, one and many, and only many takes a count.
 */
const texts = defineTexts({
  'discover.scratchCards.available.none': { en: 'No cards to scratch right now', zh: '暫無待刮卡' },
  'discover.scratchCards.available.one': { en: 'You have a card to scratch', zh: '你有 1 張待刮卡' },
  'discover.scratchCards.available.many': { en: 'You have {count} cards to scratch', zh: '你有 {count} 張待刮卡' },
  'discover.scratchCards.available.cta': { en: 'Scratch now', zh: '立即刮卡' },
  'discover.scratchCards.rewardProgress.totalRewards': { en: 'You’ve won', zh: '累計贏得' },
  'discover.scratchCards.rewardProgress.counterLabel': { en: 'Scratched', zh: '已刮開' },
  'discover.scratchCards.over.title': { en: 'This campaign is over', zh: '此推廣已結束' },
  'discover.scratchCards.over.description': {
    en: 'New scratch cards come with new campaigns. What you’ve won stays yours.',
    zh: '新推廣將帶來新的刮刮卡，你已贏得的獎賞不受影響。',
  },
  'discover.scratchCards.more.title': { en: 'Get more cards', zh: '賺取更多刮刮卡' },
  'discover.scratchCards.more.text': {
    en: 'Until {date}, each card purchase of {amount} or more brings you one, up to {count} in all. Every card wins.',
    zh: '{date}或之前，每次以卡簽賬滿 {amount} 可獲一張，最多 {count} 張，張張有獎。',
  },
  'discover.scratchCards.more.link': {
    en: 'Link your Zephyr membership first, so that your miles have somewhere to go.',
    zh: '請先連結你的 Zephyr 會籍，以便收取里數。',
  },
  'discover.scratchCards.others.cash': { en: 'My cards with cash ({count})', zh: '現金刮刮卡（{count} 張）' },
  'discover.scratchCards.others.miles': { en: 'My cards with miles ({count})', zh: '里數刮刮卡（{count} 張）' },
  'discover.scratchCards.deadline': { en: 'Scratch them by {date}.', zh: '請於 {date}或之前刮卡。' },
});

/**
 * Declaration merging: the keys are derived from the object above, so a new text needs no second
 * entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
