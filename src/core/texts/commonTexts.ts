import { defineTexts, type TextsOf } from './defineTexts';

/** Words that every feature uses. This table is always loaded. */
const texts = defineTexts({
  'common.cta.ok': { en: 'OK', zh: '好' },
  'common.cta.gotIt': { en: 'Got it', zh: '知道了' },
  'common.cta.cancel': { en: 'Cancel', zh: '取消' },
  'common.cta.keep': { en: 'Keep it', zh: '保留' },
  'common.cta.close': { en: 'Close', zh: '關閉' },
  'common.back': { en: 'Back', zh: '返回' },
  'common.withDetail': { en: '{name} ({detail})', zh: '{name}（{detail}）' },
  'common.cta.next': { en: 'Next', zh: '下一步' },
  'common.cta.continue': { en: 'Continue', zh: '繼續' },
  'common.cta.apply': { en: 'Apply', zh: '套用' },
  'common.cta.confirm': { en: 'Confirm', zh: '確認' },
  'common.cta.dismiss': { en: 'Dismiss', zh: '不用了' },
  'common.cta.done': { en: 'Done', zh: '完成' },
  'common.cta.view': { en: 'View', zh: '查看' },
  'common.cta.edit': { en: 'Edit', zh: '編輯' },
  'common.skip': { en: 'Skip', zh: '略過' },
  'common.notNow': { en: 'Not now', zh: '稍後再說' },
  'common.cta.yes': { en: 'Yes', zh: '是' },
  'common.cta.no': { en: 'No', zh: '否' },
  'common.search': { en: 'Search', zh: '搜尋' },
  'common.share': { en: 'Share', zh: '分享' },
  'common.tryAgain': { en: 'Try again', zh: '再試一次' },
  'common.loading': { en: 'Loading', zh: '載入中' },
  'common.logOut': { en: 'Log out', zh: '登出' },
  'common.sessionTimeout.alert.countdown': { en: '{countdown}', zh: '{countdown}' },
  'common.dot': { en: '.', zh: '。' },
  'common.notApplicable': { en: 'N/A', zh: '不適用' },
  'common.cta.quitApp': { en: 'Close the app', zh: '關閉應用程式' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
