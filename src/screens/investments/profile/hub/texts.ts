/*
 * Holds the hub's wording in English and Chinese and adds its keys to the app's text type.
 * Components import the module for its side effect and then look texts up by key through the
 * translation hook.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces, such as {minutes} and {product}, are filled in by the caller. They must be
 * spelled the same in both languages, or one of them would lose its value.
 */
const texts = defineTexts({
  'investments.profile.hub.title': { en: 'Investment profile', zh: '投資概況' },
  'investments.profile.hub.answers.title': { en: 'Your answers', zh: '你的答案' },
  'investments.profile.hub.answers.edit': { en: 'Edit', zh: '更改' },
  'investments.profile.hub.answers.tooltip': { en: 'Why we ask', zh: '為何要回答？' },
  'investments.profile.hub.answers.tooltip.description': {
    en: 'Your answers tell us which products suit you. If something in your life changes, update them here.',
    zh: '你的答案有助我們判斷哪些產品適合你。如個人情況有變，請在此更新。',
  },
  'investments.profile.hub.employer.title': { en: 'Your employer', zh: '你的僱主' },
  'investments.profile.hub.employer.label': { en: 'Licensed by the SFC', zh: '證監會持牌或註冊機構' },
  'investments.profile.hub.employer.note': {
    en: 'To change this, contact us: we may need your employer’s consent.',
    zh: '如需更改，請與我們聯絡；我們或需要僱主同意書。',
  },
  'investments.profile.hub.products.title': { en: 'What you can invest in', zh: '你可買賣的產品' },
  'investments.profile.hub.products.enable': { en: 'Enable ({minutes} min)', zh: '啟用（約 {minutes} 分鐘）' },
  'investments.profile.hub.products.select': { en: 'Choose {product}', zh: '選擇{product}' },
  'investments.profile.hub.drawer.title': { en: 'What has changed?', zh: '哪些資料有變？' },
  'investments.profile.hub.drawer.banner': {
    en: 'Tick the answers that are no longer right.',
    zh: '請剔選需要更新的答案。',
  },
  'investments.profile.hub.drawer.restricted': { en: 'Why can’t I change this?', zh: '為何不能更改？' },
  'investments.profile.hub.restricted.title': { en: 'This answer is locked', zh: '此答案暫時未能更改' },
});

/**
 * Merges these keys into the shared interface, so a new entry above becomes a known key without
 * being listed again here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
