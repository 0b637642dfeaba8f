import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.errors.ERR_REMIT_001.title': { en: 'Overseas transfers are paused', zh: '海外匯款服務暫停' },
  'remit.errors.ERR_REMIT_001.description': {
    en: 'We’re working on this service. Please try again a little later.',
    zh: '服務正在維護，請稍後再試。',
  },
  'remit.errors.ERR_REMIT_002.title': { en: 'That rate has expired', zh: '匯率已過期' },
  'remit.errors.ERR_REMIT_002.description': {
    en: 'Nothing was sent. Check the new rate and confirm again.',
    zh: '款項並未匯出。請查看最新匯率，再確認一次。',
  },
  'remit.errors.ERR_REMIT_003.title': { en: 'This amount can’t be sent', zh: '未能匯出此金額' },
  'remit.errors.ERR_REMIT_003.description': {
    en: 'It’s outside the range for this currency. Try another amount.',
    zh: '金額超出此貨幣的匯款範圍，請輸入其他金額。',
  },
  'remit.errors.ERR_REMIT_004.title': { en: 'Unlock your transfer limit first', zh: '請先解鎖轉賬限額' },
  'remit.errors.ERR_REMIT_004.description': {
    en: 'You can send money abroad once your basic transfer limit is unlocked.',
    zh: '解鎖基本轉賬限額後，便可匯款至海外。',
  },
  'remit.errors.ERR_REMIT_006.title': { en: 'One detail isn’t right', zh: '有一項資料不正確' },
  'remit.errors.ERR_REMIT_006.description': {
    en: 'Check what you entered and try again.',
    zh: '請檢查所填資料，再試一次。',
  },
  'remit.errors.ERR_REMIT_007.title': { en: 'Already saved', zh: '收款人已儲存' },
  'remit.errors.ERR_REMIT_007.description': {
    en: 'This payee is already in your list.',
    zh: '此收款人已在你的名單內。',
  },
  'remit.errors.ERR_REMIT_008.title': { en: 'This schedule has ended', zh: '此預設匯款已完結' },
  'remit.errors.ERR_REMIT_008.description': {
    en: 'Its last transfer has been made, so there’s nothing to cancel.',
    zh: '最後一筆匯款已執行，毋須取消。',
  },
  'remit.errors.ERR_REMIT_009.title': { en: 'This payee has changed', zh: '收款人資料已更改' },
  'remit.errors.ERR_REMIT_009.description': {
    en: 'Nothing was sent or saved. Check their details as they are now, then confirm again.',
    zh: '我們並未匯款或儲存資料。請核對收款人的最新資料，再確認一次。',
  },
  'remit.errors.ERR_APP_REMIT_ESTIMATE_EXPIRED.title': { en: 'That estimate is out of date', zh: '估算已過時' },
  'remit.errors.ERR_APP_REMIT_ESTIMATE_EXPIRED.description': {
    en: 'Nothing was scheduled. Check the new estimate and confirm again.',
    zh: '未有設定預設匯款。請查看最新估算，再確認一次。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
