/*
 * Supplies English and Chinese wording for account details, the investment card and credit
 * statements, with the times and dates in braces filled in by whoever shows them.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.general.rates.info': { en: 'For reference, as of {time}', zh: '僅供參考，更新於 {time}' },
  'investments.accountCard.title': { en: 'Investment account', zh: '投資戶口' },
  'accounts.noRules.title': {
    en: 'No saving rules or direct debits on this account.',
    zh: '此戶口未有儲蓄指示或直接扣賬。',
  },
  'lending.statement.amountDue': { en: 'Amount due', zh: '應繳金額' },
  'lending.statement.dueOn': { en: 'Due {date}', zh: '{date}到期' },
  'lending.statement.minimumPaid': { en: 'Minimum paid', zh: '已付最低還款額' },
  'lending.statement.nothingDue': { en: 'Nothing to pay', zh: '毋須還款' },
  'lending.statement.minimum': { en: 'Minimum payment', zh: '最低還款額' },
  'lending.statement.repay': { en: 'Repay', zh: '還款' },
  'lending.statement.nextStatementDate.label': { en: 'Next statement date', zh: '下期月結單日期' },
});

/**
 * Several modules extend this one interface, so their keys join a common set, in which prefixes
 * such as `lending.statement` keep them apart.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
