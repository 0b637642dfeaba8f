/*
 * Defines the dashboard's texts in English and Chinese, and adds their keys to the app-wide Texts
 * type. The modules that show these texts import this one for its side effect, so that the
 * definitions have run before a key is looked up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A {count} in a text is filled from the parameter of that name which the caller passes to t, so
 * the name must be the same in both languages. The deposit protection address is kept as a text
 * too, which lets it follow the language.
 */
const texts = defineTexts({
  'dashboard.title': { en: 'Home', zh: '主頁' },
  'dashboard.openMenu': { en: 'Open profile menu', zh: '開啟個人選單' },
  'dashboard.openMenu.unread': {
    en: 'Open profile menu, {count} unread in chat',
    zh: '開啟個人選單，對話有 {count} 則未讀訊息',
  },
  'dashboard.helpCentre': { en: 'Help centre', zh: '支援中心' },
  'dashboard.scan': { en: 'Scan a code', zh: '掃描二維碼' },
  'dashboard.chat': { en: 'Chat with us', zh: '與我們對話' },
  'dashboard.chat.unread': { en: 'Chat with us, {count} unread', zh: '與我們對話，{count} 則未讀訊息' },
  'dashboard.openMyWallet': { en: 'Open My Wallet', zh: '開啟我的錢包' },
  'dashboard.kivPlus.member': { en: 'Plus benefits', zh: 'Plus 禮遇' },
  'dashboard.kivPlus.trial': { en: 'KivPlus trial', zh: 'KivPlus 試用中' },
  'dashboard.kivPlus.member.short': { en: 'Plus', zh: 'Plus' },
  'dashboard.kivPlus.trial.short': { en: 'Trial', zh: '試用' },
  'dashboard.balanceUnavailable': { en: 'Your balance isn’t available right now', zh: '暫時未能顯示你的結餘' },
  'dashboard.loadFailed': { en: 'We couldn’t load your accounts', zh: '未能載入你的戶口' },
  'dashboard.refreshFailed': { en: 'These balances may be out of date.', zh: '結餘可能並非最新。' },
  'dashboard.notifications': { en: 'Notifications', zh: '通知' },
  'dashboard.notifications.unread': { en: 'Notifications, {count} unread', zh: '通知，{count} 則未讀' },
  'dashboard.discover': { en: 'Discover', zh: '探索' },
  'dashboard.discover.news': { en: 'Discover, something new', zh: '探索，有新內容' },
  'dashboard.depositProtection': {
    en: 'Member of the Deposit Protection Scheme',
    zh: '存款保障計劃成員',
  },
  'dashboard.depositProtection.url': {
    en: 'https://www.depositprotection.example/en',
    zh: 'https://www.depositprotection.example/zh',
  },
});

/**
 * Merges the keys above into the shared interface. This is type information alone and does nothing
 * at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
