/*
 * Defines the title and description, in English and Chinese, for four error codes of a stock
 * transfer. Each key is `investments.errors.`, then the code, then `.title` or `.description`, so
 * a new code needs both.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The descriptions of 002 and 004 tell the customer that nothing has been transferred, so those
 * codes must not stand for a partly completed transfer.
 */
const texts = defineTexts({
  'investments.errors.ERR_INVEST_STO_001.title': { en: 'Some shares aren’t available', zh: '部分股份不可用' },
  'investments.errors.ERR_INVEST_STO_001.description': {
    en: 'They’ve been sold, or an open order holds them. Check your stocks and try again.',
    zh: '部分股份已售出，或被未完成的買賣指示預留。請檢查股票後再試。',
  },
  'investments.errors.ERR_INVEST_STO_002.title': { en: 'Check your broker’s details', zh: '請檢查券商資料' },
  'investments.errors.ERR_INVEST_STO_002.description': {
    en: 'We couldn’t use them. Nothing has been transferred.',
    zh: '我們未能使用這些資料，並無任何股票轉出。',
  },
  'investments.errors.ERR_INVEST_STO_003.title': { en: 'Choose whole board lots', zh: '請選擇完整手數' },
  'investments.errors.ERR_INVEST_STO_003.description': {
    en: 'Hong Kong stocks can only be transferred in whole board lots.',
    zh: '香港股票只可按完整手數轉出。',
  },
  'investments.errors.ERR_INVEST_STO_004.title': { en: 'Use an account in your own name', zh: '請使用本人戶口' },
  'investments.errors.ERR_INVEST_STO_004.description': {
    en: 'Stocks can only go to your own account. Enter your name as Kiv Bank knows it. Nothing has been transferred.',
    zh: '股票只可轉至你本人的戶口。請輸入你在 Kiv Bank 登記的姓名。並無任何股票轉出。',
  },
});

/**
 * Merges the keys into the shared `Texts` interface; a text added above is included without a
 * change here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
