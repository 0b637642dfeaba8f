import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.statement.paymentDueDate.label': { en: 'Payment due date', zh: '到期還款日' },
  'lending.creditAccount.statementBalance': { en: 'Statement balance', zh: '月結單結欠' },
  'lending.credit.addRecurringRepaymentRule.aSpecificDate': { en: 'Another date', zh: '其他日期' },
  'lending.credit.amountHint.minimumPayment.v2': {
    en: 'If you pay only the minimum, interest runs on all that you owe, new spending included.',
    zh: '如只償還最低還款額，全部結欠均須計息，包括新簽賬。',
  },
  'lending.credit.amountHint.partOfStatement': {
    en: 'Repay {amount} by {date}, and you pay no interest. Otherwise it runs on all that you owe, new spending included.',
    zh: '於 {date}或之前償還 {amount}，即可免息；否則全部結欠均須計息，包括新簽賬。',
  },
  'lending.credit.amountHint.outstandingBalance': {
    en: 'Each time we’ll repay all that you owe on that day, including spending since your statement.',
    zh: '我們每次會償還你當日的全部結欠，包括月結單後的簽賬。',
  },
  'lending.credit.amountHint.outstandingBalance.once': {
    en: 'We’ll repay all that you owe on that day, which may be more than today.',
    zh: '我們會償還你當日的全部結欠，金額或會高於今日的結欠。',
  },
  'lending.credit.frequencyHint.dueDate': {
    en: 'On every payment due date, next on {date}.',
    zh: '於每個到期還款日還款，下次為 {date}。',
  },
  'lending.credit.frequencyHint.day': {
    en: 'On day {day} of every month, next on {date}.',
    zh: '於每月 {day} 日還款，下次為 {date}。',
  },
  'lending.credit.frequencyHint.monthEnd': {
    en: 'On day {day} of every month, or the last day of a shorter one, next on {date}.',
    zh: '於每月 {day} 日還款；如該月沒有此日，則為最後一日。下次為 {date}。',
  },
  'lending.credit.repay.home': { en: 'Repayments', zh: '還款' },
  'lending.credit.repay.tab.PAY': { en: 'Pay', zh: '即時還款' },
  'lending.credit.repay.tab.SCHEDULE': { en: 'Schedule', zh: '預設還款' },
  'lending.credit.repay.title': { en: 'Repay Kiv Credit', zh: '償還 Kiv 信貸' },
  'lending.credit.repay.amount': { en: 'Amount', zh: '還款額' },
  'lending.credit.repay.typedAmount': { en: 'Amount to repay', zh: '還款金額' },
  'lending.credit.repay.from': { en: 'From', zh: '付款戶口' },
  'lending.credit.repay.to': { en: 'To', zh: '收款戶口' },
  'lending.credit.repay.repeats': { en: 'How often', zh: '頻率' },
  'lending.credit.repay.everyDueDate': { en: 'Every due date', zh: '每個到期還款日' },
  'lending.credit.repay.everyMonth': { en: 'Every month', zh: '每月' },
  'lending.credit.repay.first': { en: 'Next repayment', zh: '下次還款' },
  'lending.credit.repay.now': { en: 'Repay now', zh: '立即還款' },
  'lending.credit.repay.schedule': { en: 'Schedule a repayment', zh: '預設還款' },
  'lending.credit.repay.review': { en: 'Review', zh: '核對' },
  'lending.credit.repay.viewDetails': { en: 'View details', zh: '查看詳情' },
  'lending.credit.repay.addMoney': { en: 'Add money', zh: '存入款項' },
  'lending.credit.repay.option.STATEMENT_BALANCE': {
    en: 'Pay it by the due date and it costs no interest',
    zh: '於到期日或之前還清即可免息',
  },
  'lending.credit.repay.option.CURRENT_AMOUNT_DUE': {
    en: 'Pay it by the due date and it costs no interest',
    zh: '於到期日或之前還清即可免息',
  },
  'lending.credit.repay.option.pastDue': {
    en: 'The sooner you pay it, the less interest it costs',
    zh: '愈早還清，利息愈少',
  },
  'lending.credit.repay.option.MINIMUM_PAYMENT': {
    en: 'Avoids a late fee, but not interest',
    zh: '可免逾期費用，但仍須付利息',
  },
  'lending.credit.repay.option.overdueMinimum': {
    en: 'Brings Kiv Credit up to date; the rest costs interest',
    zh: '可清還逾期款項，餘額將會計息',
  },
  'lending.credit.repay.option.OUTSTANDING_BALANCE': {
    en: 'Includes spending since your statement',
    zh: '包括月結單後的簽賬',
  },
  'lending.credit.repay.option.A_SPECIFIC_AMOUNT': { en: 'You choose how much', zh: '自訂還款額' },
  'lending.credit.repay.short.title': { en: 'You’re {amount} short', zh: '尚差 {amount}' },
  'lending.credit.repay.short.description': {
    en: 'Add money, choose another account or repay less.',
    zh: '請存入款項、選擇其他戶口或減少還款額。',
  },
  'lending.credit.repay.belowMinimum': {
    en: 'Repay at least {amount} by the due date to avoid a late fee.',
    zh: '請於到期日或之前最少償還 {amount}，以免被收取逾期費用。',
  },
  'lending.credit.repay.partOverdue': {
    en: '{amount} is overdue. Repay at least that much, and Kiv Credit is up to date again.',
    zh: '{amount} 已逾期。償還此金額或以上，即可清還逾期款項。',
  },
  'lending.credit.repay.belowOverdue': {
    en: 'That’s less than the overdue {amount}. Until you’ve repaid all of it, Kiv Credit stays overdue.',
    zh: '此金額低於逾期的 {amount}。未全數償還前，Kiv 信貸仍屬逾期。',
  },
  'lending.credit.repay.surplus': {
    en: 'That’s {amount} more than you owe. It stays on Kiv Credit, to spend or move out.',
    zh: '此金額比結欠多 {amount}。多繳的款項會留在 Kiv 信貸，可供簽賬或轉出。',
  },
  'lending.credit.repay.hasRules': {
    en: 'Your repayment rules still run. Those that follow your statement only take what’s left.',
    zh: '你的還款指示會照常執行；按月結單還款的指示只會扣取尚欠的金額。',
  },
  'lending.credit.repay.confirm.instant': { en: 'Confirm your repayment', zh: '確認還款' },
  'lending.credit.repay.confirm.scheduled': { en: 'Confirm your repayment rule', zh: '確認還款指示' },
  'lending.credit.repay.TRANSFER_SUCCESS.title': { en: 'Repayment made', zh: '還款完成' },
  'lending.credit.repay.TRANSFER_SUCCESS.description': {
    en: 'It’s on your Kiv Credit now.',
    zh: '款項已存入你的 Kiv 信貸。',
  },
  'lending.credit.repay.stillOverdue': {
    en: '{amount} is still overdue. Repay it too, and Kiv Credit is up to date again.',
    zh: '尚有 {amount} 已逾期。請一併償還，以清還逾期款項。',
  },
  'lending.credit.repay.SCHEDULE_REPAYMENT_SUCCESS.title': { en: 'Repayment scheduled', zh: '已設定還款指示' },
  'lending.credit.repay.SCHEDULE_REPAYMENT_SUCCESS.description': {
    en: 'Have the money in your account by 6 pm Hong Kong time on the day.',
    zh: '請於還款日香港時間下午 6 時前在戶口備妥款項。',
  },
  'lending.credit.repay.runsNow': {
    en: 'Today’s repayment is being made now.',
    zh: '今日的還款正在處理。',
  },
  'lending.credit.rule.new': { en: 'New repayment rule', zh: '新增還款指示' },
  'lending.credit.rule.edit': { en: 'Edit repayment rule', zh: '更改還款指示' },
  'lending.credit.rule.past': { en: 'Past repayment', zh: '過往還款' },
  'lending.credit.rule.status': { en: 'Status', zh: '狀態' },
  'lending.credit.rule.figureNow': { en: 'At present {amount}', zh: '現時為 {amount}' },
  'lending.credit.rule.duplicate': { en: 'You already have this repayment rule.', zh: '你已設有相同的還款指示。' },
  'lending.credit.rule.afterDueDate': {
    en: 'That’s after your payment due date, so a late fee and interest may apply.',
    zh: '此日期在到期還款日之後，或會產生逾期費用及利息。',
  },
  'lending.credit.rule.overdueNow': {
    en: '{amount} is already overdue. Please repay it now.',
    zh: '{amount} 已逾期，請立即償還。',
  },
  'lending.credit.rule.save': { en: 'Save changes', zh: '儲存更改' },
  'lending.credit.rule.save.question': { en: 'Save these changes?', zh: '儲存這些更改？' },
  'lending.credit.rule.delete': { en: 'Delete rule', zh: '刪除指示' },
  'lending.credit.rule.delete.question': { en: 'Delete this rule?', zh: '刪除此還款指示？' },
  'lending.credit.rule.delete.description': {
    en: 'We won’t make its repayments any more. Remember to repay by the due date.',
    zh: '我們將不再按此指示還款。請緊記於到期日或之前還款。',
  },
  'lending.credit.rule.delete.confirm': { en: 'Delete', zh: '刪除' },
  'lending.credit.rule.deleted': { en: 'Rule deleted', zh: '已刪除還款指示' },
  'lending.credit.rules.past': { en: 'Past repayments', zh: '過往還款' },
  'lending.credit.rules.footer': {
    en: 'Rules in use: {count} of {max}. They run at 6 pm Hong Kong time.',
    zh: '已使用 {count} 項指示，上限為 {max} 項。指示於香港時間下午 6 時執行。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
