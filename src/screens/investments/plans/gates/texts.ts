import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.basketIntro.title': { en: 'What’s a basket?', zh: '甚麼是投資組合？' },
  'investments.basketIntro.description': {
    en: 'Several stocks around one idea, bought together in one go.',
    zh: '圍繞同一主題的多隻股票，一次過買入。',
  },
  'investments.basketIntro.spread': {
    en: 'One amount is spread over all stocks in the basket, with a fee for each.',
    zh: '投資金額會分配至組合內的所有股票，每隻股票分別收費。',
  },
  'investments.basketIntro.rhythm': {
    en: 'Buy once, or a little every month.',
    zh: '可一次過買入，或每月定額買入。',
  },
  'investments.basketIntro.yours': {
    en: 'The stocks are yours. Sell any of them when you like.',
    zh: '股票屬你所有，可隨時賣出任何一隻。',
  },
  'investments.basketIntro.risk': {
    en: 'Prices go up and down, and a theme can go out of fashion.',
    zh: '價格可升可跌，主題亦可能過時。',
  },
  'investments.basketIntro.cta': { en: 'See the baskets', zh: '查看投資組合' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
