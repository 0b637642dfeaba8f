import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.selfieSetup.name': { en: 'Selfie set-up', zh: '自拍驗證' },
  'settings.selfieSetup.title': { en: 'Confirm it’s you with a selfie', zh: '以自拍確認身份' },
  'settings.selfieSetup.description': {
    en: 'Set it up once. After that, a quick selfie approves important changes, with no code to wait for.',
    zh: '只需設定一次，日後自拍即可確認重要操作，毋須等候驗證碼。',
  },
  'settings.selfieSetup.start': { en: 'Set up selfie', zh: '設定自拍驗證' },
  'settings.selfieSetup.guide.frame': { en: 'Fit your face in the frame', zh: '將面部對準框內' },
  'settings.selfieSetup.guide.holdStill': { en: 'Hold still for a moment', zh: '保持不動，稍候片刻' },
  'settings.selfieSetup.guide.done': { en: 'That’s all it takes', zh: '這樣就完成了' },
  'settings.selfieSetup.personalInformationStatement.bottomFirstPart': {
    en: 'We use your selfie as set out in our ',
    zh: '我們使用你的自拍照時，會遵照',
  },
  'settings.selfieSetup.personalInformationStatement.bottomLink': {
    en: 'Personal Information Collection Statement',
    zh: '收集個人資料聲明',
  },
  'settings.selfieSetup.done.title': { en: 'Your selfie is set up', zh: '自拍驗證已設定' },
  'settings.selfieSetup.done.description': {
    en: 'Next time we need to be sure it’s you, just look at the camera.',
    zh: '下次需要確認身份時，望向鏡頭即可。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
