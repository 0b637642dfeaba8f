/*
 * The English and Chinese wording for the add-on step, its list, banner and drawer. Loading the
 * file registers the texts through defineTexts, so each component that uses them imports it, and
 * the declaration at the end adds the keys to the type of known texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A placeholder such as {names} or {amount} must be spelled alike in both languages and in the
 * call. The banner's two keys differ only by the ending hasPromotion, and just that one takes an
 * amount.
 */
const texts = defineTexts({
  'insurance.travel.addOns.title': { en: 'Anything to add?', zh: '需要附加保障嗎？' },
  'insurance.travel.addOns.description': {
    en: 'All optional. One price covers everybody on the policy.',
    zh: '全部可自由選擇，一個價錢保障保單內所有旅客。',
  },
  'insurance.travel.addOns.type.boost': { en: 'Higher limit', zh: '提升保額' },
  'insurance.travel.addOns.type.coverage': { en: 'Extra cover', zh: '額外保障' },
  'insurance.travel.addOns.included': { en: 'Included', zh: '已包括' },
  'insurance.travel.addOns.free': { en: 'Free', zh: '免費' },
  'insurance.travel.addOns.drawer.link': { en: 'How do add-ons work?', zh: '附加保障如何運作？' },
  'insurance.travel.addOns.drawer.title': { en: 'About add-ons', zh: '關於附加保障' },
  'insurance.travel.addOns.drawer.description': {
    en: 'An add-on raises a limit of your plan or covers something that it leaves out. It lasts for the whole trip, and can’t be added once the policy is issued.',
    zh: '附加保障可提升計劃的保額，或涵蓋計劃以外的項目。保障適用於整個旅程，保單簽發後不可再加購。',
  },
  'insurance.travel.addOns.drawer.selected': { en: 'You chose: {names}', zh: '已選：{names}' },
  'insurance.travel.addOns.drawer.noneSelected': {
    en: 'You haven’t chosen any add-ons.',
    zh: '你尚未選擇任何附加保障。',
  },
  'insurance.travel.addOn.promotionBanner.select': {
    en: 'Some add-ons are free or cost less this month.',
    zh: '本月部分附加保障免費或設有優惠價。',
  },
  'insurance.travel.addOn.promotionBanner.select.hasPromotion': {
    en: 'You’re saving {amount} on add-ons.',
    zh: '附加保障為你節省 {amount}。',
  },
});

/**
 * Type information only: without the import of this file elsewhere, the keys would pass the type
 * check but not be registered.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
