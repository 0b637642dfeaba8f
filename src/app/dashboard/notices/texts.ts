import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.notice.title': { en: 'Notices', zh: '提示' },
  'dashboard.notice.seeAll': { en: 'See all notices', zh: '查看所有提示' },
  'dashboard.notice.none': { en: 'Nothing needs your attention', zh: '暫時沒有需要處理的事項' },
  'dashboard.notice.dismiss': { en: 'Dismiss this notice', zh: '關閉此提示' },
  'dashboard.notice.dismissed': { en: 'Notice dismissed', zh: '已關閉提示' },
  'dashboard.notice.recover': { en: 'Undo', zh: '復原' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
