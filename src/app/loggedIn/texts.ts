/*
 * Holds the English and Chinese wording of the tabs, the actions menu, the drawer and the "more"
 * menu, and adds their keys to the app-wide type of texts. A text is looked up by its full key, so
 * the same words may stand under two keys, as "Time deposit" does for two menus, and can change in
 * one without the other.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A placeholder such as {version} has to be spelt alike in both languages. The entry for the other
 * language is crossed on purpose: English shows 中文 and Chinese shows English, since it names the
 * language one would switch to.
 */
const texts = defineTexts({
  'common.tabs.home': { en: 'Home', zh: '主頁' },
  'common.tabs.actions': { en: 'Actions', zh: '操作' },
  'common.tabs.more': { en: 'More', zh: '更多' },

  'actionsMenu.transfer': { en: 'Transfer', zh: '轉賬' },
  'actionsMenu.request': { en: 'Request', zh: '收款' },
  'actionsMenu.payBill': { en: 'Pay a bill', zh: '繳費' },
  'actionsMenu.addMoney': { en: 'Add money', zh: '存入款項' },
  'actionsMenu.exchange': { en: 'Exchange', zh: '兌換' },
  'actionsMenu.timeDeposit': { en: 'Time deposit', zh: '定期存款' },
  'actionsMenu.underMaintenance': { en: 'Back soon', zh: '維護中' },

  'drawer.label': { en: 'Menu', zh: '選單' },
  'drawer.close': { en: 'Close menu', zh: '關閉選單' },
  'drawer.editProfile': { en: 'Edit personal details', zh: '編輯個人資料' },
  'drawer.accounts': { en: 'Accounts', zh: '戶口' },
  'drawer.card': { en: 'Kiv card', zh: 'Kiv 卡' },
  'drawer.hideBalances': { en: 'Hide balances', zh: '隱藏結餘' },
  'drawer.settings': { en: 'Settings', zh: '設定' },
  'drawer.share': { en: 'Share Kiv', zh: '分享 Kiv' },
  'drawer.otherLanguage': { en: '中文', zh: 'English' },
  'drawer.logout.description': { en: 'All done? Log out to stay safe.', zh: '使用完畢請登出，保障戶口安全。' },
  'drawer.version': { en: 'Version {version}', zh: '版本 {version}' },

  'moreMenu.section.money': { en: 'Save and borrow', zh: '儲蓄及信貸' },
  'moreMenu.section.insurance': { en: 'Insurance', zh: '保險' },
  'moreMenu.section.rewards': { en: 'Enjoy', zh: '禮遇' },
  'moreMenu.timeDeposit': { en: 'Time deposit', zh: '定期存款' },
  'moreMenu.ramplet': { en: 'Ramplet', zh: 'Ramplet' },
  'moreMenu.borrow': { en: 'Borrow', zh: '借貸' },
  'moreMenu.credit': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  'moreMenu.insuranceHub': { en: 'Overview', zh: '保險總覽' },
  'moreMenu.travelInsurance': { en: 'Travel', zh: '旅遊保險' },
  'moreMenu.accidentInsurance': { en: 'Accident', zh: '意外保險' },
  'moreMenu.homeInsurance': { en: 'Household', zh: '家居保險' },
  'moreMenu.rewards': { en: 'Rewards', zh: '獎賞' },
});

/**
 * Merges these keys into the shared interface at compile time. The empty body is enough, as
 * everything comes from the extended type; without this block the keys above would be missing from
 * Texts.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
