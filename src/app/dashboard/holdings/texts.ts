/*
 * Registers the English and Chinese texts of the holdings part of the dashboard and adds their
 * keys to the app-wide type of texts. The call does the work at run time, while the module
 * declaration only informs the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces, such as {count}, are filled in by the caller, so a placeholder must have the
 * same name in both languages. The keys directly under 'dashboard.group' end in the names of
 * AccountGroupKind; keep the two in step.
 */
const texts = defineTexts({
  'dashboard.holdings.accounts': { en: 'Accounts', zh: '戶口' },
  'dashboard.holdings.others': { en: 'Also yours', zh: '其他資產' },
  'dashboard.holdings.seeAll': { en: 'See all', zh: '查看全部' },
  'dashboard.holdings.seeAllCounted': { en: 'See all ({count})', zh: '查看全部（{count}）' },
  'dashboard.holdings.available': { en: 'Available', zh: '可用結餘' },

  'dashboard.group.main': { en: 'Main account', zh: '主要戶口' },
  'dashboard.group.goals': { en: 'Savings goals', zh: '儲蓄目標' },
  'dashboard.group.timeDeposits': { en: 'Time deposits', zh: '定期存款' },
  'dashboard.group.zuzuvOvuv': { en: 'Zuzuv Ovuv', zh: 'Zuzuv Ovuv' },
  'dashboard.group.ramplet': { en: 'Ramplet', zh: 'Ramplet' },
  'dashboard.group.credit': { en: 'Your money on Kiv Credit', zh: 'Kiv 信貸內的款項' },
  'dashboard.group.investments': { en: 'Investments', zh: '投資' },
  'dashboard.group.zuzuvOvuv.note': { en: 'Locked money', zh: '已鎖定資金' },
  'dashboard.group.ramplet.note': { en: 'New funds bonus', zh: '新資金獎賞' },
  'dashboard.group.ramplet.account': { en: 'Ramplet in {currency}', zh: 'Ramplet（{currency}）' },
  'dashboard.group.ramplet.placeAnother': { en: 'Add more new funds', zh: '存入更多新資金' },
  'common.totalAssets.cards.accountList.hkdEquiv': { en: 'HKD equivalent', zh: '港元等值' },

  'dashboard.addMoney': { en: 'Add money', zh: '存入款項' },
  'dashboard.addMoney.note': { en: 'From any other bank', zh: '從任何其他銀行轉入' },
  'dashboard.timeDeposit.open': { en: 'Open a time deposit', zh: '開立定期存款' },
  'dashboard.timeDeposit.open.note': { en: 'A fixed rate, in cash or miles', zh: '鎖定利率，賺取利息或里數' },
});

/**
 * An interface merges with its other declarations, so these keys join those declared elsewhere
 * instead of replacing them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
