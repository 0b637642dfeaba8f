/*
 * Defines the English and Chinese wording of the home plans and their benefits, and adds its keys
 * to the shared text type. Modules that look these texts up import it for its side effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Part of a key is filled in at run time: basic, value or max from HOME_PLAN_ID_TO_TYPE, and the
 * last part of a benefit key from BENEFITS. A rename here has to be matched there.
 */
const texts = defineTexts({
  'insurance.home.planSelectItem.basic.title': { en: 'Basic', zh: '基本計劃' },
  'insurance.home.planSelectItem.value.title': { en: 'Value', zh: '優選計劃' },
  'insurance.home.planSelectItem.max.title': { en: 'Max', zh: '尊尚計劃' },
  'insurance.home.planSelectItem.basic.description': {
    en: 'The essentials, for a first home.',
    zh: '基本保障，適合初次置業或租樓。',
  },
  'insurance.home.planSelectItem.value.description': {
    en: 'Enough for most family homes.',
    zh: '足以保障大部分家庭。',
  },
  'insurance.home.planSelectItem.max.description': {
    en: 'Our highest limits, for finer things.',
    zh: '最高保額，貴重物品更安心。',
  },
  'insurance.home.planSelectItem.notOffered': {
    en: 'This plan isn’t offered for a home of this size.',
    zh: '此計劃不適用於這個面積的住所。',
  },
  'insurance.home.benefits.contents': { en: 'Contents', zh: '家居財物' },
  'insurance.home.benefits.valuables': { en: 'Valuables', zh: '貴重物品' },
  'insurance.home.benefits.liability': { en: 'Liability to others', zh: '第三者責任' },
  'insurance.home.benefits.accommodation': { en: 'Somewhere to stay', zh: '臨時住宿' },
  'insurance.home.benefits.assistance': {
    en: '**24-hour help** from a locksmith, plumber or electrician',
    zh: '**24 小時支援**：開鎖、水喉及電力維修',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
