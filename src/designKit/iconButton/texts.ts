/*
 * Defines the spoken names of common icons in English and Chinese, for buttons that show no words.
 * Importing the module runs the definition.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'designKit.icon.add': { en: 'Add', zh: '新增' },
  'designKit.icon.chat': { en: 'Chat with us', zh: '與我們對話' },
  'designKit.icon.clear': { en: 'Clear', zh: '清除' },
  'designKit.icon.copy': { en: 'Copy', zh: '複製' },
  'designKit.icon.delete': { en: 'Delete', zh: '刪除' },
  'designKit.icon.filter': { en: 'Filter', zh: '篩選' },
  'designKit.icon.help': { en: 'Help', zh: '幫助' },
  'designKit.icon.menu': { en: 'Menu', zh: '選單' },
  'designKit.icon.more': { en: 'More', zh: '更多' },
  'designKit.icon.moreInfo': { en: 'More information', zh: '更多資料' },
  'designKit.icon.refresh': { en: 'Refresh', zh: '重新整理' },
  'designKit.icon.settings': { en: 'Settings', zh: '設定' },
  'designKit.icon.history': { en: 'History', zh: '紀錄' },
  'designKit.icon.notifications': { en: 'Notifications', zh: '通知' },
  'designKit.icon.statements': { en: 'Statements', zh: '月結單' },
});

/**
 * Adds the keys above to the shared Texts type, which useIconLabel relies on when it declares its
 * table with TextKey; this part has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
