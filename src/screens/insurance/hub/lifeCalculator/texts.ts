/*
 * Defines the calculator's texts in English and Chinese and adds their keys to the shared `Texts`
 * type. The components import this module for its effect alone, before they look the texts up.
 * Names in braces, such as {min} or {rate}, are filled with the values given at the lookup.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together in code: those under `plan` end in a `LifePlanId` value and the
 * column headings in a name from `COLUMNS`, so a search for the full key won't find their use. The
 * example of 250 for 250,000 holds only while `MULTIPLY_FACTOR` is 1000. In the disclaimer, "- "
 * and the line breaks are Markdown that makes each sentence group a list item.
 */
const texts = defineTexts({
  'insurance.life.calculator.title': { en: 'Find your cover', zh: '計算所需保障' },
  'insurance.life.calculator.amount.title': { en: 'What your family needs', zh: '家人所需的保障額' },
  'insurance.life.calculator.amount.hint': {
    en: 'A rule of thumb: five years of income, plus what you owe.',
    zh: '參考做法：五年收入，加上尚欠的債務。',
  },
  'insurance.life.calculator.amount.range': {
    en: 'From {min} to {max}, in thousands: type 250 for 250,000.',
    zh: '{min} 至 {max}，以千元計：輸入 250 即 250,000。',
  },
  'insurance.life.calculator.card.perMonth': { en: 'a month, for', zh: '每月，保額' },
  'insurance.life.calculator.plan.L1': { en: 'Basic', zh: '基本計劃' },
  'insurance.life.calculator.plan.L2': { en: 'Value', zh: '優選計劃' },
  'insurance.life.calculator.plan.L3': { en: 'Max', zh: '尊尚計劃' },
  'insurance.life.calculator.results.title': { en: '{plan}, over the years', zh: '{plan}：逐年一覽' },
  'insurance.life.calculator.results.share': { en: 'Meets {share}% of your need', zh: '滿足你 {share}% 的需要' },
  'insurance.life.calculator.results.year': { en: 'After year', zh: '保單年度' },
  'insurance.life.calculator.results.paid': { en: 'Paid in (HKD)', zh: '已繳保費（HKD）' },
  'insurance.life.calculator.results.benefit': { en: 'Pays out (HKD)', zh: '身故賠償（HKD）' },
  'insurance.life.calculator.disclaimer': {
    en: '- Premiums and benefits are in Hong Kong dollars. Your need is converted at {rate} HKD to the US dollar.\n- The premium is fixed for the whole term. The policy has **no cash value**.\n- This is an illustration, not advice.',
    zh: '- 保費及賠償均以港元計算。所需保障按 1 美元兌 {rate} 港元換算。\n- 保費在整個保障期內不變，保單**沒有現金價值**。\n- 以上僅供說明，並非投保建議。',
  },
});

/**
 * Declaration merging lets this file add its keys without a change to the shared module.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
