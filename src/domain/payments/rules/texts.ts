/*
 * Holds the English and Chinese wording for rules, along with a few account and payee texts, and
 * hands it to `defineTexts`. Modules that show these texts import this one for its effect alone,
 * with a bare `import './texts'`, so the call has run before they translate anything. The
 * declaration at the end derives its type from the same table, so a new entry here needs no second
 * listing for the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces must match the values the callers pass, in both languages, though their order
 * may differ: English has "{frequency} from {date}" where Chinese puts the date first. Some keys
 * are never written out in full where they are used: ruleTexts.ts appends `.undated` or
 * `.unscheduled` to a base key, so searching for the whole key finds no caller. Renaming a base
 * key means renaming its suffixed twin too. The `billPayment.summaryDescription` keys word direct
 * debits in `getPaymentDescription`; bill payments themselves use the `recurring.description` and
 * `scheduled.description` keys beside them.
 */
const texts = defineTexts({
  'payment.rules.label': { en: 'Rules', zh: '自動指示' },
  'payment.rules.incomplete': { en: 'We couldn’t load all of them', zh: '暫時未能載入全部指示' },
  'payment.rules.status.suspended': { en: 'Suspended', zh: '已暫停' },
  'payment.rules.savingRule.title': { en: '{amount} · {frequency}', zh: '{frequency} {amount}' },
  'payment.rules.savingRule.accounts': { en: '{from} to {to}', zh: '由「{from}」轉至「{to}」' },
  'payment.rules.savingRule.next': { en: 'Next on {date}', zh: '下次執行：{date}' },
  'payment.rules.edda.description': {
    en: 'Direct debit from account ending {last4}',
    zh: '從尾號 {last4} 的戶口直接扣賬',
  },
  'common.frequency.unit.DAILY': { en: 'Daily', zh: '每日' },
  'common.frequency.unit.WEEKLY': { en: 'Weekly', zh: '每週' },
  'common.frequency.unit.FORTNIGHTLY': { en: 'Every two weeks', zh: '每兩週' },
  'common.frequency.unit.MONTHLY': { en: 'Monthly', zh: '每月' },
  'common.frequency.unit.YEARLY': { en: 'Yearly', zh: '每年' },
  'common.frequency.unit.ONCE': { en: 'Once', zh: '單次' },
  'common.frequency.unit.ANNUAL': { en: 'Annually', zh: '每年' },
  'common.frequency.unit.QUARTERLY': { en: 'Quarterly', zh: '每季' },
  'common.frequency.unit.SEMI_ANNUAL': { en: 'Every six months', zh: '每半年' },
  'common.frequency.unit.ADHOC': { en: 'When billed', zh: '按賬單扣款' },
  'common.frequency.unit.INTRADAY': { en: 'Several times a day', zh: '每日多次' },
  'payment.frequency.drawer.title': { en: 'How often', zh: '頻率' },
  'payment.rules.frequency.unit': { en: '{frequency}', zh: '{frequency}' },
  'payment.rules.button.remove': { en: 'Remove', zh: '移除' },
  'payment.rules.recurringPayment.title': { en: 'Recurring transfer', zh: '定期轉賬' },
  'payment.rules.upcomingPayment.title': { en: 'Scheduled transfer', zh: '預設轉賬' },
  'payment.rules.payment.adhoc.title': { en: 'Direct debit', zh: '直接扣賬' },
  'payment.rules.payment.recurring.title': { en: 'Recurring direct debit', zh: '定期直接扣賬' },
  'payment.rules.payment.scheduled.title': { en: 'Scheduled direct debit', zh: '預設直接扣賬' },
  'payment.rules.billPayment.recurring.title': { en: 'Recurring bill payment', zh: '定期繳費' },
  'payment.rules.billPayment.scheduled.title': { en: 'Scheduled bill payment', zh: '預設繳費' },
  'payment.rules.fundsPull.title': { en: 'Money from another bank', zh: '從其他銀行轉入' },
  'payment.rules.creditPayment.description': {
    en: '{schedule} · {accountName}',
    zh: '{schedule} · {accountName}',
  },
  'payment.rules.recurringFx.title': { en: '{sellCurrency} to {buyCurrency}', zh: '{sellCurrency} 兌換 {buyCurrency}' },
  'payment.rules.recurringPayment.description': {
    en: '{frequency} from {date} · {accountName}',
    zh: '{date}起{frequency} · {accountName}',
  },
  'payment.rules.recurringPayment.description.undated': {
    en: '{frequency} · {accountName}',
    zh: '{frequency}從「{accountName}」轉出',
  },
  'payment.rules.upcomingPayment.description': {
    en: 'On {date} · {accountName}',
    zh: '{date} · {accountName}',
  },
  'payment.rules.upcomingPayment.description.undated': { en: 'From {accountName}', zh: '從「{accountName}」轉出' },
  'payment.rules.billPayment.summaryDescription': {
    en: '{frequency} · {fromAccount}',
    zh: '{frequency} · {fromAccount}',
  },
  'payment.rules.billPayment.summaryDescription.unscheduled': {
    en: 'From {fromAccount}',
    zh: '從「{fromAccount}」扣賬',
  },
  'payment.rules.billPayment.summaryDescription.unfixedAmount': { en: 'Up to', zh: '最多' },
  'payment.rules.billPayment.recurring.description': {
    en: '{frequency} from {date} · {accountName}',
    zh: '{date}起{frequency} · {accountName}',
  },
  'payment.rules.billPayment.scheduled.description': {
    en: 'On {date} · {accountName}',
    zh: '{date} · {accountName}',
  },
  'payment.rules.fundsPull.scheduled.description': {
    en: 'On {nextTransactionDate} · {toAccountName}',
    zh: '{nextTransactionDate} · {toAccountName}',
  },
  'payment.rules.fundsPull.recurring.hasStarted.description': {
    en: '{frequency}, next on {nextTransactionDate} · {toAccountName}',
    zh: '{frequency}存入「{toAccountName}」，下次為 {nextTransactionDate}',
  },
  'payment.rules.fundsPull.recurring.notYetStarted.description': {
    en: '{frequency} from {startDate} · {toAccountName}',
    zh: '{startDate}起{frequency} · {toAccountName}',
  },
  'accounts.savingRule.recurringSweep.add.title': { en: 'Add this saving rule?', zh: '新增此儲蓄指示？' },
  'payment.rules.fundsPull.remove.confirmation.title': { en: 'Remove this rule?', zh: '移除此指示？' },
  'payment.payee.editContact.confirmUpdate.title': { en: 'Save these changes?', zh: '儲存這些更改？' },
  'payment.payment.transferFields.category': { en: 'Category', zh: '類別' },
  'payment.rules.field.amount': { en: 'Amount', zh: '金額' },
  'payment.rules.field.start': { en: 'Starts', zh: '開始日期' },
  'payment.rules.field.from': { en: 'From', zh: '轉出戶口' },
  'payment.rules.field.to': { en: 'To', zh: '轉入戶口' },
  'accounts.savingRule.insufficientBalance.pill': { en: 'Not enough money', zh: '結餘不足' },
  'accounts.rules.add.description': { en: 'Save without thinking', zh: '自動儲蓄更輕鬆' },
});

/**
 * Because this file has an import of its own, the block extends the existing `defineTexts` module
 * and does not declare a new one. The path must stay the same as in the import above.
 */
declare module '#/core/texts/defineTexts' {
  // It has to be an interface named `Texts`: interfaces of one name merge, so these keys join
  // those declared elsewhere, while a type alias would clash. The body stays empty since the
  // members come from the table.
  interface Texts extends TextsOf<typeof texts> {}
}
