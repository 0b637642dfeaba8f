/*
 * Holds the English and Chinese wording of the login history, from the screen's title to the names
 * of event types, results and methods. Importing the module runs defineTexts, which is why the
 * components import it without naming anything from it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, such as 'iam.authenticationEvents.eventType.' with
 * LOGIN, so their last part has to match the schema's value exactly. Otherwise a fallback shows:
 * the 'other' title in a row, the raw value in the filter, and nothing for a method. The row picks
 * its status text itself, as SUCCESS or FAILED, so those two keys have to stay. The {ipAddress}
 * placeholder must match the parameter name that the row passes, in both languages.
 */
const texts = defineTexts({
  'iam.authenticationEvents.title': { en: 'Login history', zh: '登入紀錄' },
  'iam.authenticationEvents.infoDrawer.title': { en: 'About your history', zh: '關於登入紀錄' },
  'iam.authenticationEvents.infoDrawer.markdown': {
    en: 'Here are your logins and security checks, whether or not they succeeded. Times are Hong Kong time.\n\n- **Login:** you logged in to the app.\n- **New phone:** a phone was linked to your account.\n- **Security check:** you approved a sensitive action.\n- **Passcode reset, biometric or selfie set-up:** a way to prove it’s you was changed.\n\n---\n\n**Don’t recognise something?**\n\nReset your passcode, turn off Biometrics and contact us straight away.',
    zh: '這裏列出你的登入及驗證紀錄，包括未能成功的嘗試，時間均為香港時間。\n\n- **登入**：你登入了應用程式。\n- **連結新手機**：有手機連結到你的戶口。\n- **安全驗證**：你批准了一項重要操作。\n- **重設密碼、設定生物認證或自拍驗證**：你的驗證方式有所更改。\n\n---\n\n**發現不明紀錄？**\n\n請立即重設密碼、關閉「生物認證」並聯絡我們。',
  },
  'iam.authenticationEvents.eventList.emptyView.title': { en: 'Nothing to show', zh: '沒有相關紀錄' },
  'iam.authenticationEvents.eventsList.endOfList': { en: 'That’s everything', zh: '已顯示所有紀錄' },
  'iam.authenticationEvents.eventsList.moreFailed': {
    en: 'We couldn’t load earlier events.',
    zh: '未能載入較早的紀錄。',
  },
  'iam.authenticationEvents.ipAddress': { en: 'IP address {ipAddress}', zh: 'IP 地址 {ipAddress}' },
  'iam.authenticationEvents.filter.all': { en: 'All', zh: '全部' },
  'iam.authenticationEvents.filter.eventType': { en: 'Type', zh: '類別' },
  'iam.authenticationEvents.filter.status': { en: 'Result', zh: '結果' },

  'iam.authenticationEvents.eventType.LOGIN': { en: 'Login', zh: '登入' },
  'iam.authenticationEvents.eventType.DEVICE_BINDING': { en: 'New phone', zh: '連結新手機' },
  'iam.authenticationEvents.eventType.PASSCODE_RESET': { en: 'Passcode reset', zh: '重設密碼' },
  'iam.authenticationEvents.eventType.STEP_UP': { en: 'Security check', zh: '安全驗證' },
  'iam.authenticationEvents.eventType.BIOMETRIC_SETUP': { en: 'Biometric set-up', zh: '設定生物認證' },
  'iam.authenticationEvents.eventType.SELFIE_SETUP': { en: 'Selfie set-up', zh: '設定自拍驗證' },
  'iam.authenticationEvents.eventType.other': { en: 'Identity check', zh: '身份核實' },
  'iam.authenticationEvents.status.SUCCESS': { en: 'Successful', zh: '成功' },
  'iam.authenticationEvents.status.FAILED': { en: 'Failed', zh: '失敗' },
  'iam.authenticationEvents.method.PASSCODE': { en: 'Passcode', zh: '密碼' },
  'iam.authenticationEvents.method.BIOMETRICS': { en: 'Biometrics', zh: '生物認證' },
  'iam.authenticationEvents.method.SELFIE': { en: 'Selfie', zh: '自拍驗證' },
  'iam.authenticationEvents.method.SMS': { en: 'SMS code', zh: '短訊驗證碼' },
  'iam.authenticationEvents.method.VIDEO_CALL': { en: 'Video call', zh: '視像通話' },
});

declare module '#/core/texts/defineTexts' {
  // Taken from the object above, so the key types follow it when a text is added, renamed or
  // removed.
  interface Texts extends TextsOf<typeof texts> {}
}
