import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.supplementaryCard.manageScreen.screenTitle': { en: 'Supplementary cards', zh: '附屬卡' },
  'cards.supplementaryCard.invite': { en: 'Invite a cardholder', zh: '邀請附屬卡持卡人' },
  'cards.supplementaryCard.managePage.title': { en: 'Cardholders', zh: '持卡人' },
  'cards.supplementaryCard.managePage.limit': { en: 'Limit {limit}', zh: '限額 {limit}' },
  'cards.supplementaryCard.managePage.pill.pending': { en: 'Pending', zh: '待確認' },
  'cards.supplementaryCard.managePage.notice': {
    en: 'What your cardholders spend comes out of your credit limit and shows on your statement.',
    zh: '附屬卡的簽賬會佔用你的信貸額，並列於你的月結單。',
  },
  'cards.supplementaryCard.remove': { en: 'Remove {name}', zh: '移除 {name}' },
  'cards.supplementaryCard.remove.title': { en: 'Remove {name}?', zh: '確定移除 {name}？' },
  'cards.supplementaryCard.remove.card': {
    en: 'Their card ends at once. You still owe what they’ve spent. To change their limit, invite them again.',
    zh: '對方的附屬卡會即時終止，但你仍須繳付已簽賬的款項。如要更改限額，請重新邀請。',
  },
  'cards.supplementaryCard.remove.invitation': {
    en: 'We’ll take back your invitation. To change their limit, invite them again.',
    zh: '我們會撤回你的邀請。如要更改限額，請重新邀請。',
  },
  'cards.supplementaryCard.remove.confirm': { en: 'Remove', zh: '移除' },
  'cards.supplementaryCard.intro.title': { en: 'Share Kiv Credit with your family', zh: '與家人共享 Kiv 信貸額' },
  'cards.supplementaryCard.intro.share': { en: 'Each person gets a card of their own.', zh: '每人都有自己的卡。' },
  'cards.supplementaryCard.intro.limit': { en: 'You decide how much each can spend.', zh: '每人的簽賬限額由你決定。' },
  'cards.supplementaryCard.intro.statement': {
    en: 'Everything is on one statement.',
    zh: '所有簽賬列於同一份月結單。',
  },
  'cards.supplementaryCard.contact.title': { en: 'Who is the card for?', zh: '你想為誰申請附屬卡？' },
  'cards.supplementaryCard.contact.access': {
    en: 'Choose somebody from your contacts. Only the one you choose is sent to us.',
    zh: '請從通訊錄中選擇。我們只會收到你所選的聯絡人。',
  },
  'cards.supplementaryCard.contact.allow': { en: 'Allow access to contacts', zh: '允許存取通訊錄' },
  'cards.supplementaryCard.contact.none': {
    en: 'No contact with a phone number was found.',
    zh: '找不到有電話號碼的聯絡人。',
  },
  'cards.supplementaryCard.contact.another': { en: 'Choose somebody else', zh: '請選擇其他聯絡人' },
  'cards.supplementaryCard.contact.ALREADY_INVITED': { en: 'You’ve already invited {name}.', zh: '你已邀請 {name}。' },
  'cards.supplementaryCard.contact.ACCOUNT_HOLDER': { en: 'This is your own number.', zh: '這是你自己的電話號碼。' },
  'cards.supplementaryCard.limit.title': { en: 'How much can {name} spend a month?', zh: '{name} 每月可簽賬多少？' },
  'cards.supplementaryCard.limit.description': {
    en: 'It’s part of your credit limit of {creditLimit}.',
    zh: '此限額包含在你 {creditLimit} 的信貸額內。',
  },
  'cards.supplementaryCard.nonCustomer.title': { en: '{name} isn’t with Kiv yet', zh: '{name} 還未是 Kiv 客戶' },
  'cards.supplementaryCard.nonCustomer.description': {
    en: 'Cardholders need a Kiv account. Once it’s open, invite them again here.',
    zh: '持卡人須持有 Kiv 戶口。對方開戶後，請在此再次邀請。',
  },
  'cards.supplementaryCard.nonCustomer.share': { en: 'Invite to Kiv', zh: '邀請加入 Kiv' },
  'cards.supplementaryCard.nonCustomer.message': {
    en: 'I’d like to give you a supplementary card. Get the Kiv Bank app and open an account first.',
    zh: '我想為你申請附屬卡，請先下載 Kiv Bank 應用程式並開戶。',
  },
  'cards.supplementaryCard.legal.title': { en: 'Before you invite', zh: '邀請前請留意' },
  'cards.supplementaryCard.legal.holder': {
    en: '{name}’s number belongs to {maskedName} at Kiv. Go back if that’s somebody else.',
    zh: '{name} 的電話號碼在 Kiv 屬於 {maskedName}。如非同一人，請返回。',
  },
  'cards.supplementaryCard.legal.limit': {
    en: '{name} can spend up to {limit} a month from your Kiv Credit.',
    zh: '{name} 每月最多可用你的 Kiv 信貸簽賬 {limit}。',
  },
  'cards.supplementaryCard.legal.liability': {
    en: 'You’re liable for all that is spent with the card, and for its interest and fees.',
    zh: '你須承擔附屬卡的所有簽賬、利息及費用。',
  },
  'cards.supplementaryCard.legal.privacy': {
    en: 'You’ll see their payments. They won’t see yours.',
    zh: '你可查看對方的交易，對方則無法查看你的交易。',
  },
  'cards.supplementaryCard.legal.accept': { en: 'I accept these terms', zh: '我接受以上條款' },
  'cards.supplementaryCard.legal.send': { en: 'Send invitation', zh: '發出邀請' },
  'cards.supplementaryCard.changed.title': { en: 'Choose your contact again', zh: '請重新選擇聯絡人' },
  'cards.supplementaryCard.changed.description': {
    en: '{name}’s number has just passed to somebody else. No invitation was sent.',
    zh: '{name} 的電話號碼剛轉至其他人，我們沒有發出邀請。',
  },
  'cards.supplementaryCard.refused.title': { en: 'No invitation was sent', zh: '未能發出邀請' },
  'cards.supplementaryCard.refused': {
    en: 'This person is already invited, or Kiv Credit can’t take a new card right now.',
    zh: '此人已獲邀請，或 Kiv 信貸暫時未能加發附屬卡。',
  },
  'cards.supplementaryCard.sent.title': { en: 'Invitation sent', zh: '已發出邀請' },
  'cards.supplementaryCard.sent.description': {
    en: 'We’ll make the card once {name} accepts.',
    zh: '{name} 接受邀請後，我們便會製作附屬卡。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
