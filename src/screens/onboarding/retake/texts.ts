/*
 * Registers the English and Chinese wording of the repeated identity check, from the introduction
 * to the closing page. The retake screens load this module for its side effect and refer to the
 * texts by key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The tips pages hand these keys over as plain strings typed as TextKey, so renaming one means
 * changing it in the screens too. The two selfie pages have separate groups, selfieTips and
 * selfieTipsTwo.
 */
const texts = defineTexts({
  'settings.retakeApplication.title': { en: 'We need to check your identity again', zh: '我們需要再次核實你的身份' },
  'settings.retakeApplication.description': {
    en: 'Scan your ID card and take a selfie to keep using your account. It takes about a minute.',
    zh: '請掃描身份證並自拍，以繼續使用戶口，約需一分鐘。',
  },
  'settings.retakeApplication.cta': { en: 'Get started', zh: '立即開始' },
  'settings.retakeApplication.hkidTips.title': { en: 'First, your ID card', zh: '首先掃描身份證' },
  'settings.retakeApplication.hkidTips.original': {
    en: 'Use the card itself, not a copy',
    zh: '請使用證件正本，而非副本',
  },
  'settings.retakeApplication.hkidTips.glare': { en: 'Avoid glare and shadows', zh: '避免反光及陰影' },
  'settings.retakeApplication.selfieTips.title': { en: 'Then, a selfie', zh: '然後自拍' },
  'settings.retakeApplication.selfieTips.lightingAndBg': {
    en: 'Find good light and a plain background',
    zh: '找個光線充足、背景簡單的地方',
  },
  'settings.retakeApplication.selfieTipsTwo.title': { en: 'Let us see your face', zh: '讓我們看清你的面容' },
  'settings.retakeApplication.selfieTipsTwo.uncovered': {
    en: 'Take off your hat, mask and glasses',
    zh: '請除下帽子、口罩及眼鏡',
  },
  'settings.retakeApplication.selfieTipsTwo.eyeLevel': { en: 'Hold the phone at eye level', zh: '將手機舉至視線水平' },
  'settings.retakeApplication.submitted.title': { en: 'Thank you, that’s all', zh: '多謝你，已經完成' },
  'settings.retakeApplication.submitted.description': {
    en: 'You can use your account as usual.',
    zh: '你可如常使用戶口。',
  },
});

/**
 * Adds the keys above to the shared Texts interface for type checking only; registering the
 * wording at run time is the work of defineTexts.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
