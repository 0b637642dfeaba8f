/*
 * Holds the words of the pages for an undecided submission, in English and Chinese.
 * `UndecidedPage` builds the title and description keys from the page name, so a search for a full
 * key does not find that use.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each page name needs both a `.title` and a `.description` here. `{time}` must keep its name in
 * both languages, since the page passes the sending time under it.
 */
const texts = defineTexts({
  'submission.processing.title': { en: 'We’re working on it', zh: '正在處理你的指示' },
  'submission.processing.description': {
    en: 'There’s no need to send it again. The result will appear here and on your home screen.',
    zh: '毋須再次提交。結果會在這裏及主頁顯示。',
  },
  'submission.unanswered.title': { en: 'We haven’t heard back yet', zh: '暫時未能確認結果' },
  'submission.unanswered.description': {
    en: 'This may or may not have gone through. It’s safe to try again here: it will never be carried out twice.',
    zh: '指示可能已經完成。你可放心在這裏再試，我們不會重複執行。',
  },
  'submission.earlierDone.title': { en: 'You’ve already sent this one', zh: '你早前已提交這項指示' },
  'submission.earlierDone.description': {
    en: 'We have the same instruction from {time}, and it counts once only. See how it stands.',
    zh: '我們已於{time} 收到相同指示，並只會計算一次。你可查看其狀況。',
  },
  'submission.earlierProcessing.title': { en: 'We already have this one', zh: '我們已收到這項指示' },
  'submission.earlierProcessing.description': {
    en: 'You sent the same instruction earlier and we’re still working on it. It will be carried out once only.',
    zh: '你早前提交的相同指示仍在處理中，只會執行一次。',
  },
  'submission.checkLater': { en: 'Check later', zh: '稍後查看' },
  'submission.showEarlier': { en: 'See the details', zh: '查看詳情' },
  'submission.makeAnother': { en: 'Make another one', zh: '另外再提交一次' },
});

/**
 * Merges these keys into the shared interface; it has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
