/*
 * Holds the English and Chinese wording of the repayment schedule and merges its keys into the
 * shared text types.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The total has a separate key for a single instalment, and the list picks it when there is
 * exactly one row. With 12 rows, {count} gives "Total of 12 instalments".
 */
const texts = defineTexts({
  'loanOnCard.instalment.note2': {
    en: 'The last instalment takes up the rounding.',
    zh: '最後一期已計入四捨五入的差額。',
  },
  'lending.instalmentBreakdown.title': { en: 'Repayment schedule', zh: '還款表' },
  'lending.instalmentBreakdown.total': { en: 'Total of {count} instalments', zh: '{count} 期還款總額' },
  'lending.instalmentBreakdown.total.one': { en: 'Total of 1 instalment', zh: '1 期還款總額' },
  'lending.instalmentBreakdown.charged': { en: 'Charged', zh: '已入賬' },
  'lending.instalmentBreakdown.overdue': { en: 'Overdue', zh: '已逾期' },
  'lending.instalmentBreakdown.principal': { en: 'Principal', zh: '本金' },
  'lending.instalmentBreakdown.interest': { en: 'Interest', zh: '利息' },
  'lending.instalmentBreakdown.fee': { en: 'One-time fee', zh: '一次性手續費' },
  'lending.instalmentBreakdown.remaining': { en: 'Outstanding principal', zh: '未償還本金' },
});

/**
 * Types only; the wording itself is registered by the call above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
