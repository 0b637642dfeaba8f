import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_DEP_TIME_ACC_GENERIC.title': { en: 'That didn’t go through', zh: '未能完成這項指示' },
  'errors.ERR_DEP_TIME_ACC_GENERIC.description': {
    en: 'Your money stays where it was. Please check the details and try again.',
    zh: '你的款項並無變動。請核對資料後再試。',
  },
  'errors.ERR_DEP_TIME_ACC_GENERIC.primaryBtn.label': { en: 'Got it', zh: '知道了' },
  'errors.ERR_DEP_TIME_002.title': { en: 'This deposit can’t be withdrawn early', zh: '這筆存款不能提早提取' },
  'errors.ERR_DEP_TIME_002.description': {
    en: 'The fee of {feeAmount} would take the whole deposit.',
    zh: '手續費 {feeAmount} 已達到或高於存款本金。',
  },
  'errors.ERR_DEP_TIME_003.title': { en: 'The terms have changed', zh: '存款條件已更新' },
  'errors.ERR_DEP_TIME_003.description': {
    en: 'We haven’t opened your deposit. Please check the new figures, and confirm again if they suit you.',
    zh: '存款尚未開立。請核對最新資料，如接受請再次確認。',
  },
  'errors.ERR_DEP_TIME_004.title': { en: 'This deposit has been renewed', zh: '這筆存款已經續期' },
  'errors.ERR_DEP_TIME_004.description': {
    en: 'Your choice was for the term that has just ended, so we haven’t changed the new one. Please check it, and choose again.',
    zh: '你的指示適用於剛到期的存款期，因此新的存款期並無更改。請先查看，再作選擇。',
  },
  'errors.ERR_DEP_TIME_004.primaryBtn.label': { en: 'See the new term', zh: '查看新存款期' },
  'errors.ERR_DEP_TIME_006.title': { en: 'You’ve reached the limit', zh: '定期存款數目已達上限' },
  'errors.ERR_DEP_TIME_006.description': {
    en: 'Your money stays where it was. You can open another time deposit when one has ended.',
    zh: '你的款項並無變動。其中一筆定期存款結束後，便可再開立。',
  },
  'accounts.timeDeposit.detail.ended': { en: 'This deposit is no longer open', zh: '這筆存款已經結束' },
  'accounts.timeDeposit.detail.ended.description': {
    en: 'It has matured, was withdrawn or couldn’t be opened. Your activity shows where the money went.',
    zh: '存款已到期、已提取或未能開立。你可在交易紀錄查看款項去向。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
