/*
 * Holds the English and Chinese texts of the permission pages and registers them when the module
 * is loaded. PermissionRequestModal imports it for that effect alone and builds its keys at run
 * time. Renaming a key here therefore has to follow the permission's name.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each permission needs both a title and a description: for Camera the page looks up
 * permission.request.Camera.title and permission.request.Camera.description. The last part but one
 * must match the permission's spelling, capitals included.
 */
const texts = defineTexts({
  'permission.request.Camera.title': { en: 'Allow camera access', zh: '允許使用相機' },
  'permission.request.Camera.description': {
    en: 'Kiv uses your camera to scan codes and documents, and for video calls.',
    zh: 'Kiv 會使用相機掃描二維碼及文件，以及進行視像通話。',
  },
  'permission.request.Microphone.title': { en: 'Allow microphone access', zh: '允許使用咪高風' },
  'permission.request.Microphone.description': {
    en: 'So that we can hear you when you call us.',
    zh: '讓我們在通話時聽到你的聲音。',
  },
  'permission.request.Storage.title': { en: 'Allow access to your files', zh: '允許存取檔案' },
  'permission.request.Storage.description': {
    en: 'So that you can save statements and upload documents.',
    zh: '讓你儲存月結單及上載文件。',
  },
  'permission.request.Bluetooth.title': { en: 'Allow Bluetooth access', zh: '允許使用藍牙' },
  'permission.request.Bluetooth.description': {
    en: 'So that you can use your headset when you call us.',
    zh: '讓你在通話時使用耳機。',
  },
  'permission.request.AdTracking.title': { en: 'See offers that suit you', zh: '查看適合你的優惠' },
  'permission.request.AdTracking.description': {
    en: 'Allow tracking so that the Kiv ads you see are more relevant. You can change this at any time.',
    zh: '允許追蹤，讓你看到更切合需要的 Kiv 廣告。你可隨時更改設定。',
  },
  'permission.request.Contacts.title': { en: 'Find people in your contacts', zh: '從通訊錄尋找朋友' },
  'permission.request.Contacts.description': {
    en: 'Choose whom to pay or invite by name. Your contacts stay on this phone: we only see the ones that you choose.',
    zh: '按名稱即可選擇收款人或受邀人。通訊錄只會留在此手機，我們只會看到你選擇的聯絡人。',
  },
  'permission.request.Location.title': { en: 'Confirm where you are', zh: '確認你的位置' },
  'permission.request.Location.description': {
    en: 'We read your location to check that you’re in Hong Kong when you apply.',
    zh: '我們會讀取你的位置，以確認你申請時身處香港。',
  },
});

/**
 * Merges these keys into the shared Texts interface, so that the compiler knows them wherever that
 * type is used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
