/*
 * Holds the English and Chinese wording of the document upload flow and adds its keys to the
 * app-wide `Texts` type. Screens import the file for its effect and then look the wording up by
 * key through `useTranslation`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys are not always written out where they are used: the confirmation view builds
 * `confirm.replace` and `details.add` from a template, so a search for the full key misses that
 * use. `{name}` in `confirm.remove` is filled with the file name and has to stay in both
 * languages, or a screen reader would no longer say which file goes.
 */
const texts = defineTexts({
  'investments.onboarding.documentsUpload.topNavBar': { en: 'Upload documents', zh: '上載文件' },
  'investments.onboarding.documentsUpload.menu.quit': { en: 'Upload later', zh: '稍後上載' },
  'investments.onboarding.documentsUpload.prompt.title': { en: 'We need a little more', zh: '我們需要更多文件' },
  'investments.onboarding.documentsUpload.prompt.description': {
    en: 'Have this at hand. A clear photo or a PDF will do.',
    zh: '請準備以下文件，清晰的相片或 PDF 均可。',
  },
  'investments.onboarding.documentsUpload.prompt.cta': { en: 'Start', zh: '開始' },
  'investments.onboarding.documentsUpload.none': {
    en: 'There is nothing to upload. We’ll tell you if we need anything else.',
    zh: '你沒有文件需要上載。如有需要，我們會通知你。',
  },
  'investments.onboarding.documentsUpload.details.add': { en: 'Add document', zh: '加入文件' },
  'investments.onboarding.documentsUpload.confirm.title': { en: 'Is everything readable?', zh: '文件是否清晰？' },
  'investments.onboarding.documentsUpload.confirm.description': {
    en: 'Check that nothing is cut off or blurred.',
    zh: '請確認文件完整及沒有模糊。',
  },
  'investments.onboarding.documentsUpload.confirm.next': { en: 'Next document', zh: '下一份文件' },
  'investments.onboarding.documentsUpload.confirm.upload': { en: 'Upload', zh: '上載' },
  'investments.onboarding.documentsUpload.confirm.replace': { en: 'Choose another file', zh: '選擇其他檔案' },
  'investments.onboarding.documentsUpload.confirm.remove': { en: 'Remove {name}', zh: '移除 {name}' },
  'investments.onboarding.documentsUpload.uploadMenu.takePhoto': { en: 'Take a photo', zh: '拍照' },
  'investments.onboarding.documentsUpload.uploadMenu.photoAlbum': { en: 'Choose from photos', zh: '從相簿選擇' },
  'investments.onboarding.documentsUpload.uploadMenu.fromFiles': { en: 'Choose from files', zh: '從檔案選擇' },
  'investments.onboarding.documentsUpload.successModal.title': { en: 'We have your documents', zh: '已收到你的文件' },
  'investments.onboarding.documentsUpload.successModal.description': {
    en: 'We’ll look at them within two working days and let you know.',
    zh: '我們會於兩個工作天內審閱並通知你。',
  },
  'investments.onboarding.documentsUpload.failed': {
    en: 'Not all your documents reached us. Please try again.',
    zh: '部分文件未能上載，請再試一次。',
  },
});

/**
 * Declaration merging: the interface of the same name in `defineTexts` gains these keys at compile
 * time, and nothing is emitted at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because the members come from `texts` itself, so a key added above is
  // typed without a second edit.
  interface Texts extends TextsOf<typeof texts> {}
}
