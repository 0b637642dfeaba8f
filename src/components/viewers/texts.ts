/*
 * Defines the English and Chinese texts of the viewers, which import this module for its effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces must match the values passed in: PdfDocument passes its position, which supplies
 * page and pageCount.
 */
const texts = defineTexts({
  'components.pdf.page': { en: 'Page {page} of {pageCount}', zh: '第 {page} 頁，共 {pageCount} 頁' },
  'components.pdf.zoomIn': { en: 'Zoom in', zh: '放大' },
  'components.pdf.zoomOut': { en: 'Zoom out', zh: '縮小' },
  'components.pdf.error.title': { en: 'We can’t open this document', zh: '未能開啟此文件' },
  'components.pdf.shareFailed': {
    en: 'We couldn’t share the document. Please try again.',
    zh: '未能分享文件，請再試一次。',
  },
  'components.video.title': { en: 'Video', zh: '影片' },
  'components.video.play': { en: 'Play video', zh: '播放影片' },
  'components.video.failed': { en: 'The video didn’t load. Tap to try again.', zh: '未能載入影片，請輕按再試。' },
});

/**
 * Merges these keys into the shared Texts interface for type checking.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
