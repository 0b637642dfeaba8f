import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'app.screen.loadFailed': {
    en: 'Check your connection, or try again in a moment.',
    zh: '請檢查網絡連線，或稍後再試。',
  },
  'app.screen.renderFailed.title': { en: 'This page ran into a problem', zh: '此頁面出現問題' },
  'app.screen.renderFailed.description': {
    en: 'If you were moving money, check your balance before you do it again.',
    zh: '如你剛才正在調動資金，請先查看結餘才再次操作。',
  },
  'app.newVersion.title': { en: 'There’s a new version of Kiv', zh: 'Kiv 已有新版本' },
  'app.newVersion.description': {
    en: 'Reload to go on. If you’re logged in, you’ll need to log in again.',
    zh: '請重新載入以繼續。如你已登入，屆時須再次登入。',
  },
  'app.newVersion.reload': { en: 'Reload', zh: '重新載入' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
