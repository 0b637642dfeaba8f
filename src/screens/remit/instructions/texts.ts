import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.showMore': { en: 'Show more', zh: '顯示更多' },
  'remit.showLess': { en: 'Show less', zh: '收起' },
  'remit.instruction.title': { en: 'Scheduled transfer', zh: '預設匯款' },
  'remit.instruction.input.title': { en: 'Schedule a transfer', zh: '設定預設匯款' },
  'remit.instruction.confirm': { en: 'Confirm your schedule', zh: '確認預設匯款' },
  'remit.instruction.fix.source': { en: 'You send', zh: '固定匯出金額' },
  'remit.instruction.fix.target': { en: 'They get', zh: '固定收款金額' },
  'remit.instruction.reminder.source': {
    en: 'You always pay the same. What they get follows the rate and fees of the day.',
    zh: '你每次支付相同金額，對方收到的金額按當日匯率及收費而定。',
  },
  'remit.instruction.reminder.target': {
    en: 'They always get the same. What you pay follows the rate and fees of the day.',
    zh: '對方每次收到相同金額，你支付的金額按當日匯率及收費而定。',
  },
  'remit.instruction.limitReminder': {
    en: 'We send at 07:00 Hong Kong time. If your balance or daily limit doesn’t cover it, we skip that transfer and tell you.',
    zh: '匯款於香港時間早上 7 時執行。如結餘或每日限額不足，我們會略過該次匯款並通知你。',
  },
  'remit.instruction.startDate': { en: 'First transfer', zh: '首次匯款' },
  'remit.instruction.startDate.format': {
    en: '{startDateString} ({startDate})',
    zh: '{startDateString}（{startDate}）',
  },
  'remit.instruction.endDate': { en: 'End date', zh: '結束日期' },
  'remit.instruction.endBeforeStart': {
    en: 'Choose a day on or after the first transfer.',
    zh: '結束日期不可早於首次匯款日期。',
  },
  'remit.instruction.count': { en: 'Number of transfers', zh: '匯款次數' },
  'remit.instruction.next': { en: 'Next: {date}', zh: '下次：{date}' },
  'remit.instruction.nextTransfer': { en: 'Next transfer', zh: '下次匯款' },
  'remit.instruction.createdAt': { en: 'Set up on', zh: '設定日期' },
  'remit.instruction.reference': { en: 'Reference', zh: '英文附言' },
  'remit.instruction.atTheDaysRate': { en: '{currency}, at the day’s rate', zh: '{currency}，按當日匯率' },
  'remit.instruction.details.title': { en: 'Details', zh: '詳情' },
  'remit.instruction.executions': { en: 'Transfers so far', zh: '匯款紀錄' },
  'remit.instruction.status.completed': { en: 'Completed', zh: '已完成' },
  'remit.instruction.status.cancelled': { en: 'Cancelled', zh: '已取消' },
  'remit.instruction.status.failed': { en: 'Not sent', zh: '未能匯出' },
  'remit.instruction.cancel': { en: 'Cancel schedule', zh: '取消預設匯款' },
  'remit.instruction.cancel.title': { en: 'Cancel this scheduled transfer?', zh: '取消此預設匯款？' },
  'remit.instruction.cancel.description': {
    en: 'We won’t send any more. Money that has already left isn’t affected.',
    zh: '我們不會再執行此匯款，已匯出的款項不受影響。',
  },
  'remit.instruction.cancel.success': { en: 'The schedule is cancelled', zh: '已取消預設匯款' },
  'remit.instruction.cancelledTip': {
    en: 'Nothing more will be sent. To start again, set up a new schedule.',
    zh: '此預設匯款不會再執行。如要繼續，請重新設定。',
  },
  'remit.instruction.list.drawer.title': { en: 'Scheduled transfers', zh: '預設匯款' },
  'remit.instruction.list.drawer.button': { en: 'Schedule a transfer', zh: '設定預設匯款' },
  'remit.instruction.list.empty': { en: 'Nothing is scheduled for this payee.', zh: '此收款人沒有預設匯款。' },
  'remit.instruction.expiration.NEVER_EXPIRES': { en: 'until you cancel', zh: '直至取消' },
  'remit.instruction.expiration.EXPIRE_ON_DATE': { en: 'until {date}', zh: '直至 {date}' },
  'remit.instruction.expiration.EXPIRE_ON_EXECUTIONS': { en: '{count} in all', zh: '共 {count} 次' },
  'remit.instructionList.weekly.description': {
    en: 'Every {startFrom}, {expiration}',
    zh: '逢{startFrom}，{expiration}',
  },
  'remit.instructionList.fortnightly.description': {
    en: 'Every other {startFrom}, {expiration}',
    zh: '每兩週逢{startFrom}，{expiration}',
  },
  'remit.instructionList.monthly.description': {
    en: 'On the {startFrom} of each month, {expiration}',
    zh: '每月 {startFrom}，{expiration}',
  },
  'remit.instructionList.monthly.lateDay.description': {
    en: 'On the {startFrom} of each month or the last day of a shorter one, {expiration}',
    zh: '每月 {startFrom}（較短的月份則於最後一日），{expiration}',
  },
  'remit.instructionList.monthly.lastDay.description': {
    en: 'On the last day of each month, {expiration}',
    zh: '每月最後一日，{expiration}',
  },
  'remit.instructionList.yearly.description': {
    en: 'Every year on {startFrom}, {expiration}',
    zh: '每年 {startFrom}，{expiration}',
  },
  'remit.instructionList.yearly.endOfFebruary.description': {
    en: 'Every year on the last day of February, {expiration}',
    zh: '每年 2 月最後一日，{expiration}',
  },
  'remit.instructionList.adhoc.description': { en: 'Once, on {startFrom}', zh: '於 {startFrom}匯款一次' },
  'remit.expiryType.drawer.title': { en: 'Runs', zh: '有效期' },
  'remit.expiryType.drawer.NEVER': { en: 'Until I cancel', zh: '直至取消' },
  'remit.expiryType.drawer.ONDATE': { en: 'Until a date', zh: '直至指定日期' },
  'remit.expiryType.drawer.ONTIME': { en: 'A number of times', zh: '指定次數' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
