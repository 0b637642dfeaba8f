import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.mgmRewardSelection.title': { en: 'Choose what you earn', zh: '選擇你的獎賞' },
  'discover.mgmRewardSelection.description': {
    en: 'For each friend who joins and completes the spending challenge.',
    zh: '每位成功開戶並完成簽賬任務的朋友，都為你帶來獎賞。',
  },
  'discover.mgmRewardSelection.CASH': { en: 'Cash', zh: '現金' },
  'discover.mgmRewardSelection.ZEPHYR': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'discover.mgmRewardSelection.note': {
    en: 'Your choice counts from the next reward on. Bonus challenges are always paid in cash.',
    zh: '選擇由下一份獎賞起生效。額外任務的獎賞一律以現金發放。',
  },
  'discover.mgmRewardSelection.saved': { en: 'Your choice is saved', zh: '已儲存你的選擇' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
