import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_ONB_101.title': { en: 'Code missing', zh: '未有驗證碼' },
  'errors.ERR_ONB_101.description': { en: 'Enter the six digits that we sent you.', zh: '請輸入我們發送的 6 位數字。' },
  'errors.ERR_ONB_102.title': { en: 'Check your number', zh: '請檢查手機號碼' },
  'errors.ERR_ONB_102.description': {
    en: 'Go back and enter your mobile number again.',
    zh: '請返回並重新輸入手機號碼。',
  },
  'errors.ERR_ONB_103.title': { en: 'We have your application', zh: '申請已提交' },
  'errors.ERR_ONB_103.description': {
    en: 'It can’t be changed any more. Close the app and open it again to see how it’s going.',
    zh: '申請資料已不能更改。請關閉並重新開啟應用程式，查看申請進度。',
  },
  'errors.ERR_ONB_104.title': { en: 'This number is already in use', zh: '此號碼已被使用' },
  'errors.ERR_ONB_104.description': {
    en: 'It belongs to a Kiv Bank customer or application. Use another number, or choose “I’m already a customer” on the first screen.',
    zh: '此號碼已用於 Kiv Bank 戶口或申請。請改用其他號碼，或在開始畫面選擇「我已是客戶」。',
  },
  'errors.ERR_ONB_105.title': { en: 'Something is missing', zh: '申請尚未完成' },
  'errors.ERR_ONB_105.description': {
    en: 'Check each part of your application, then submit it again.',
    zh: '請檢查申請的各部分，然後再次提交。',
  },
  'errors.ERR_ONB_106.title': { en: 'You need to be in Hong Kong', zh: '你須身處香港' },
  'errors.ERR_ONB_106.description': {
    en: 'Your answers are saved. Submit your application once you’re in Hong Kong.',
    zh: '你的資料已儲存，請於抵港後提交申請。',
  },
  'errors.ERR_ONB_107.title': { en: 'This document has changed', zh: '文件已更新' },
  'errors.ERR_ONB_107.description': {
    en: 'Please read the current version, then try again.',
    zh: '請先閱讀最新版本，再試一次。',
  },
  'errors.ERR_ONB_108.title': { en: 'Credit needs a permanent home', zh: '申請信貸須有固定住址' },
  'errors.ERR_ONB_108.description': {
    en: 'Your home address is a hotel or a hall of residence. Change it first, or go on without credit.',
    zh: '你的住址是酒店或宿舍。請先更改住址，或選擇不申請信貸。',
  },
  'errors.ERR_ONB_109.title': { en: 'Is this number yours now?', zh: '此號碼現時由你使用嗎？' },
  'errors.ERR_ONB_109.description': {
    en: 'It’s on record for another Kiv Bank customer. If you say yes and apply, it becomes yours alone: their codes will no longer come to it. If you are that customer, choose “I’m already a customer” on the first screen.',
    zh: '此號碼現登記於另一位 Kiv Bank 客戶名下。如你確認並提交申請，號碼只會歸你使用，對方將不再以此收取驗證碼。如你就是該客戶，請在開始畫面選擇「我已是客戶」。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
