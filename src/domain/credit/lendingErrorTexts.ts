/*
 * Holds the English and Chinese wording for lending errors. Each error code has a title and a
 * description, under keys that differ only in their last part.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The code sits in the middle of the key, so it must match the error's code letter for letter, and
 * a new code needs both entries. Several descriptions state that nothing was paid or that the
 * limit is unchanged. They are true only while the failed request really leaves money and limit
 * alone, so check them when that behaviour changes.
 */
const texts = defineTexts({
  'lending.errors.ERR_LEND_REP_201_002.title': { en: 'Too many repayment rules', zh: '還款指示已達上限' },
  'lending.errors.ERR_LEND_REP_201_002.description': {
    en: 'You’ve reached the maximum number of repayment rules. Delete one to add another.',
    zh: '你的還款指示數目已達上限，請先刪除一項再新增。',
  },
  'lending.errors.ERR_LEND_REP_201_003.title': { en: 'That’s more than we can take', zh: '還款額過高' },
  'lending.errors.ERR_LEND_REP_201_003.description': {
    en: 'What you pay beyond your balance can’t be more than your credit limit. Nothing was paid.',
    zh: '多繳的款項不可超過你的信貸額。我們並未扣款。',
  },
  'lending.errors.ERR_LEND_REP_201_004.title': { en: 'You owe less now', zh: '你的欠款已減少' },
  'lending.errors.ERR_LEND_REP_201_004.description': {
    en: 'Part of this was repaid after you chose the amount. Nothing was paid just now. Check what’s left, and try again.',
    zh: '在你選擇金額後，部分欠款已經清還。我們今次並未扣款，請查看餘下金額後再試。',
  },
  'lending.errors.ERR_LEND_CLOSE_001.title': { en: 'There’s more interest to pay', zh: '利息已增加' },
  'lending.errors.ERR_LEND_CLOSE_001.description': {
    en: 'Kiv Credit is still open, and nothing was paid. Check the interest as it is now, then close it again.',
    zh: 'Kiv 信貸仍然有效，我們並未扣款。請核對最新利息，然後再次取消。',
  },
  'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.title': {
    en: 'We couldn’t start your application',
    zh: '未能開始申請',
  },
  'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.description': {
    en: 'Your credit limit hasn’t changed. Please try again later.',
    zh: '你的信貸額維持不變，請稍後再試。',
  },
  'lending.errors.INVALID_FILE_FORMAT.title': { en: 'We can’t take this kind of file', zh: '不支援此檔案格式' },
  'lending.errors.INVALID_FILE_FORMAT.description': {
    en: 'Upload a PDF, JPG or PNG file.',
    zh: '請上載 PDF、JPG 或 PNG 檔案。',
  },
});

/**
 * Makes the keys above part of the shared interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
