/*
 * Defines the English and Chinese wording for activity titles, statuses and category labels.
 * Loading the module passes the table to defineTexts, and the declaration at the end adds the
 * table's keys to the shared Texts type. The table is not exported, so modules that need these
 * texts import this one for its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Placeholders such as {name} have to match the argument names given to t, in both languages:
 * describeTransfer passes name, so a goal called Trip gives "To Trip". The Chinese wording puts
 * the name inside the phrase, which is why each entry is a whole sentence and not a prefix.
 */
const texts = defineTexts({
  'payment.field.from': { en: 'From', zh: '由' },
  'payment.field.to': { en: 'To', zh: '至' },
  'transactions.activityList.transfer.to': { en: 'To {name}', zh: '轉至「{name}」' },
  'transactions.activityList.transfer.from': { en: 'From {name}', zh: '由「{name}」轉入' },
  'transactions.activityList.timeDeposit.placed': { en: 'To time deposit', zh: '轉至定期存款' },
  'transactions.activityList.timeDeposit.returned': { en: 'From time deposit', zh: '由定期存款轉入' },
  'transactions.activityList.timeDeposit.reward': { en: 'Time deposit earnings', zh: '定期存款收益' },
  'transactions.activityList.miles': { en: 'miles', zh: '里' },
  'accounts.newFunds.activityListItem.reward.label': {
    en: 'Ramplet bonus ({currency})',
    zh: 'Ramplet 獎賞（{currency}）',
  },

  'transactions.activityStatus.pending': { en: 'Pending', zh: '處理中' },
  'transactions.activityStatus.failed': { en: 'Unsuccessful', zh: '未能完成' },

  'common.icons.transactionCategory.BillsUtilities.label': { en: 'Bills and utilities', zh: '賬單及公用事業' },
  'common.icons.transactionCategory.Entertainment.label': { en: 'Entertainment', zh: '娛樂' },
  'common.icons.transactionCategory.FoodDrinks.label': { en: 'Food and drinks', zh: '餐飲' },
  'common.icons.transactionCategory.Groceries.label': { en: 'Groceries', zh: '日常雜貨' },
  'common.icons.transactionCategory.Interest.label': { en: 'Interest', zh: '利息' },
  'common.icons.transactionCategory.OwnAccountTransfer.label': { en: 'Own transfer', zh: '戶口互轉' },
  'common.icons.transactionCategory.PeerTransfer.label': { en: 'Transfers', zh: '轉賬' },
  'common.icons.transactionCategory.Rent.label': { en: 'Rent', zh: '租金' },
  'common.icons.transactionCategory.Salary.label': { en: 'Salary', zh: '薪金' },
  'common.icons.transactionCategory.Shopping.label': { en: 'Shopping', zh: '購物' },
  'common.icons.transactionCategory.TimeDeposit.label': { en: 'Time deposit', zh: '定期存款' },
  'common.icons.transactionCategory.TransportAuto.label': { en: 'Transport', zh: '交通' },
  'common.icons.transactionCategory.Travel.label': { en: 'Travel', zh: '旅遊' },
  'common.icons.transactionCategory.Wellness.label': { en: 'Health and wellness', zh: '健康' },
  'common.icons.transactionCategory.Zephyr.label': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'common.icons.transactionCategory.Others.label': { en: 'Other', zh: '其他' },
});

/**
 * Merges with the interface in defineTexts. The keys come from typeof texts, so a new entry above
 * needs no change here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
