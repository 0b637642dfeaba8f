import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.securitySettings.accountInformationSharing.title': { en: 'Account data sharing', zh: '戶口資料分享' },
  'settings.securitySettings.accountInformationSharing.description': {
    en: 'See who can read your Kiv accounts, and which other banks you’ve linked.',
    zh: '查看誰可讀取你的 Kiv 戶口資料，以及你已連結的銀行。',
  },
  'settings.securitySettings.accountInformationSharing.clients': { en: 'Apps you share with', zh: '獲授權的應用程式' },
  'settings.securitySettings.accountInformationSharing.banks': { en: 'Linked banks', zh: '已連結的銀行' },
  'settings.securitySettings.accountInformationSharing.reminder': {
    en: 'Sharing stops by itself on the expiry date. You can revoke it sooner at any time.',
    zh: '分享會於到期日自動停止，你亦可隨時提早撤銷。',
  },
  'settings.securitySettings.accountInformationSharing.button': { en: 'Link another bank', zh: '連結其他銀行' },
  'settings.securitySettings.accountInformationSharing.empty.title': {
    en: 'You aren’t sharing anything',
    zh: '你沒有分享任何資料',
  },
  'settings.securitySettings.accountInformationSharing.empty.description': {
    en: 'Apps that you allow to read your accounts, and banks that you link, will show here.',
    zh: '獲你授權讀取戶口資料的應用程式及已連結的銀行，會在此顯示。',
  },
  'settings.securitySettings.accountInformationSharing.item.pendingRenewal': { en: 'Pending Renewal', zh: '有待續期' },
  'settings.securitySettings.accountInformationSharing.item.consumer': {
    en: 'Allowing Kiv Bank to read your account details',
    zh: '允許 Kiv Bank 讀取你的戶口資料',
  },
  'settings.securitySettings.accountInformationSharing.item.provider': {
    en: 'Reading your Kiv Bank account details',
    zh: '正讀取你的 Kiv Bank 戶口資料',
  },
  'settings.securitySettings.accountInformationSharing.item.date.title': { en: 'Expiry date', zh: '到期日' },
  'settings.securitySettings.accountInformationAccess.title': {
    en: 'See your other banks in Kiv',
    zh: '在 Kiv 查看其他銀行戶口',
  },
  'settings.securitySettings.accountInformationAccess.description': {
    en: 'Choose a bank and what we may read, then approve it with that bank.',
    zh: '選擇銀行及我們可讀取的資料，然後到該銀行確認。',
  },
  'settings.securitySettings.informationSharingDetails.accounts': { en: 'Accounts', zh: '戶口' },
  'settings.securitySettings.informationSharingDetails.accounts.closed': {
    en: 'The accounts you chose are closed, so nothing is shared any more.',
    zh: '你所選的戶口已結束，因此不會再分享任何資料。',
  },
  'settings.securitySettings.informationSharingDetails.transactions': { en: 'Latest transactions', zh: '最近交易' },
  'settings.securitySettings.informationSharingDetails.ending': { en: 'Ending in {last4}', zh: '尾號 {last4}' },
  'settings.securitySettings.informationSharingDetails.ended': { en: 'This consent has ended', zh: '此授權已結束' },
  'settings.securitySettings.informationSharingDetails.renewAtClient': {
    en: 'This consent is due for renewal. To renew it, connect Kiv again in {client}.',
    zh: '此授權有待續期。如要續期，請在{client}重新連結 Kiv。',
  },
  'settings.securitySettings.informationSharingDetails.revoke.button': { en: 'Revoke consent', zh: '撤銷授權' },
  'settings.securitySettings.informationSharingDetails.revoke.failed.title': {
    en: 'We couldn’t confirm that',
    zh: '未能確認撤銷',
  },
  'settings.securitySettings.informationSharingDetails.revoke.failed.description': {
    en: 'Sharing may still be on. Please try again.',
    zh: '分享可能仍然生效，請再試一次。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
