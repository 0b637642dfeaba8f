import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.securitySettings.updateBiometric.title': { en: 'Biometrics', zh: '生物認證' },
  'settings.securitySettings.updateBiometric.toggle': { en: 'Log in with {name}', zh: '使用 {name} 登入' },
  'settings.securitySettings.updateBiometric.hint': {
    en: 'Anyone whose face or fingerprint is saved on this phone can then log in.',
    zh: '任何已在此手機登記面容或指紋的人都可以登入。',
  },
  'settings.securitySettings.updateBiometric.unavailable': {
    en: 'Set up a face or fingerprint in your phone’s settings first.',
    zh: '請先在手機的設定中登記面容或指紋。',
  },
  'settings.securitySettings.updateBiometric.passcode': {
    en: 'Then confirm with your face or fingerprint.',
    zh: '然後以面容或指紋確認。',
  },
  'settings.securitySettings.updateBiometric.turnedOn': { en: 'Biometric login is on', zh: '已開啟生物認證登入' },
  'settings.securitySettings.updateBiometric.turnedOff': { en: 'Biometric login is off', zh: '已關閉生物認證登入' },
  'settings.securitySettings.updateBiometric.pics.firstPart': {
    en: 'Your face and fingerprint never leave your phone. Our ',
    zh: '你的面容及指紋資料只會保存在手機內。請參閱',
  },
  'settings.securitySettings.updateBiometric.pics.link': {
    en: 'Personal Information Collection Statement',
    zh: '收集個人資料聲明',
  },
  'settings.securitySettings.updateBiometric.pics.secondPart': {
    en: ' explains how we look after your data.',
    zh: '，了解我們如何處理你的資料。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
