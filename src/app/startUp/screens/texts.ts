import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'startUp.checkAgain': { en: 'Check again', zh: '再檢查一次' },
  'startUp.failure.CONNECTION_ERROR.title': { en: 'We can’t reach Kiv', zh: '未能連接 Kiv' },
  'startUp.failure.CONNECTION_ERROR.description': {
    en: 'Check your Wi-Fi or mobile data, then try again.',
    zh: '請檢查 Wi-Fi 或流動數據，然後再試一次。',
  },
  'startUp.failure.TIMEOUT.title': { en: 'This is taking too long', zh: '等候時間過長' },
  'startUp.failure.TIMEOUT.description': {
    en: 'Your connection may be slow, or we may be busy. Please try again.',
    zh: '可能是網絡較慢或系統繁忙，請再試一次。',
  },
  'startUp.failure.GENERIC.title': { en: 'Kiv couldn’t start', zh: '未能啟動 Kiv' },
  'startUp.failure.GENERIC.description': {
    en: 'Something went wrong on our side. Your money is safe. Please try again in a moment.',
    zh: '系統出了點問題，你的資金不受影響。請稍後再試。',
  },
  'startUp.failure.restart': { en: 'Restart the app', zh: '重新啟動應用程式' },
  'startUp.failure.stillFailing': {
    en: 'That didn’t work. Please try again in a moment.',
    zh: '仍然未能啟動，請稍後再試。',
  },
  'startUp.maintenance.title': { en: 'We’ll be back soon', zh: '我們很快回來' },
  'startUp.maintenance.description': {
    en: 'We’re carrying out maintenance. Please try again later.',
    zh: '系統正在進行維護，請稍後再試。',
  },
  'startUp.maintenance.notOver': { en: 'We’re not quite finished yet.', zh: '維護尚未完成。' },
  'startUp.update.title': { en: 'Time to update', zh: '請更新應用程式' },
  'startUp.update.description': {
    en: 'This version of Kiv is no longer supported. Update to keep banking safely.',
    zh: '此版本已不再支援，請更新以繼續安全理財。',
  },
  'startUp.update.button': { en: 'Update now', zh: '立即更新' },
  'startUp.update.currentVersion': { en: 'Your version: {version}', zh: '你的版本：{version}' },
  'startUp.malware.title': { en: 'Kiv is paused for your safety', zh: '為保障你，Kiv 已暫停使用' },
  'startUp.malware.description': {
    en: 'These apps didn’t come from an official store and can see or control your screen.',
    zh: '以下應用程式並非來自官方商店，而且可以查看或控制你的畫面。',
  },
  'startUp.malware.uninstall': { en: 'Uninstall them from this phone.', zh: '從此手機解除安裝這些應用程式。' },
  'startUp.malware.revoke': {
    en: 'Or turn off their accessibility permissions in Settings.',
    zh: '或在「設定」中關閉它們的無障礙權限。',
  },
  'startUp.malware.contact': {
    en: 'If someone asked you to install them, contact us right away.',
    zh: '如有人要求你安裝，請立即聯絡我們。',
  },
  'startUp.malware.stillThere': {
    en: 'We can still see them on this phone.',
    zh: '仍然在此手機上偵測到這些應用程式。',
  },
  'startUp.malware.close': { en: 'Close Kiv', zh: '關閉 Kiv' },
  'startUp.screenProtector.title': { en: 'Your screen is being shared', zh: '你的畫面正被分享' },
  'startUp.screenProtector.description': {
    en: 'Stop recording or mirroring your screen to use Kiv.',
    zh: '請停止錄影或鏡像輸出畫面，以繼續使用 Kiv。',
  },
  'startUp.denied.title': { en: 'We can’t offer you an account', zh: '我們未能為你提供戶口' },
  'startUp.denied.description': {
    en: 'We’re sorry. After careful review, we’re unable to provide you with an account at this time. You can apply again at any time. If you have questions, please call our hotline.',
    zh: '很抱歉，經審慎考慮後，我們暫時未能為你提供戶口服務。你可隨時再次申請。如有查詢，請致電我們的熱線。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
