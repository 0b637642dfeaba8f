/*
 * Defines the English and Chinese wording for adding a mainland payee, and merges its keys into
 * the shared `Texts` interface so that they are known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.crossBorder.addPayee': { en: 'Add a mainland payee', zh: '新增內地收款人' },
  'payment.crossBorder.nameFormatReminder.row.1': {
    en: 'Write the holder’s name as their bank has it, in Simplified Chinese or in English.',
    zh: '請按收款銀行的紀錄，以簡體中文或英文填寫戶口持有人姓名。',
  },
  'payment.crossBorder.nameFormatReminder.row.2': {
    en: 'Mainland banks send a payment back if the name doesn’t match.',
    zh: '如姓名不符，內地銀行會退回款項。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
