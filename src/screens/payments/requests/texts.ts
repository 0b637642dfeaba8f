import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.and': { en: ' and ', zh: '及' },
  'remit.instruction.confirmation.statement': {
    en: 'Please check the details. A payment can’t be taken back once it’s sent.',
    zh: '請核對以上資料，款項一經轉出便無法撤回。',
  },
  'payment.request.errors.ERR_PAY_208.title': { en: 'This request has been paid', zh: '此要求已付款' },
  'payment.request.errors.ERR_PAY_208.description': {
    en: 'Its payment is made or on its way. Nothing more was taken.',
    zh: '款項已經或正在轉出，我們並未再次扣款。',
  },
  'payment.request.errors.ERR_PAY_209.title': { en: 'Somebody is on the list twice', zh: '名單上有人重複' },
  'payment.request.errors.ERR_PAY_209.description': {
    en: 'A phone number and an account belong to the same person. Remove one of them.',
    zh: '有電話號碼及戶口屬於同一人，請移除其中一項。',
  },
  'payment.request.title': { en: 'Request money', zh: '要求收款' },
  'payment.request.quit': { en: 'Quit request', zh: '退出收款要求' },
  'payment.request.disclaimer.title': { en: 'Ask friends on Kiv', zh: '向 Kiv 朋友收款' },
  'payment.request.disclaimer.description': {
    en: 'You can ask up to 20 Kiv customers at once. They’ll see your name and have 7 days to pay or decline. Please only ask people you know.',
    zh: '你可同時向最多 20 位 Kiv 客戶要求收款。對方會看到你的姓名，並可在 7 日內付款或拒絕。請只向你認識的人發出要求。',
  },
  'payment.chooseRequestees.search': { en: 'Name or phone number', zh: '姓名或電話號碼' },
  'payment.chooseRequestees.frequent': { en: 'Often paid', zh: '常用聯絡人' },
  'payment.chooseRequestees.saved': { en: 'Friends on Kiv', zh: '使用 Kiv 的朋友' },
  'payment.chooseRequestees.hint': {
    en: 'Type the phone number of anyone who banks with Kiv.',
    zh: '輸入任何 Kiv 客戶的電話號碼即可。',
  },
  'payment.chooseRequestees.add': { en: 'Add {phone}', zh: '加入 {phone}' },
  'payment.chooseRequestees.remove': { en: 'Remove {name}', zh: '移除 {name}' },
  'payment.chooseRequestees.removeMark': { en: 'Remove', zh: '移除' },
  'payment.chooseRequestees.qrCode': { en: 'Show my QR code', zh: '顯示我的收款碼' },
  'payment.chooseRequestees.qrCode.description': { en: 'To be paid from any bank', zh: '接收任何銀行的轉賬' },
  'payment.chooseRequestees.notKiv.title': { en: 'They don’t bank with Kiv', zh: '對方並非 Kiv 客戶' },
  'payment.chooseRequestees.notKiv.description': {
    en: 'Requests go to Kiv customers only. You can share your QR code with them.',
    zh: '收款要求只可發給 Kiv 客戶，你可以向對方分享收款碼。',
  },
  'payment.chooseRequestees.myself.title': { en: 'That’s you', zh: '這是你本人' },
  'payment.chooseRequestees.myself.description': {
    en: 'You can count your own share on the next page.',
    zh: '你可在下一頁計算自己的一份。',
  },
  'payment.chooseRequestees.tooMany.title': { en: 'The list is full', zh: '名單已滿' },
  'payment.chooseRequestees.tooMany.description': {
    en: 'You can ask up to 20 people at once.',
    zh: '每次最多可向 20 人要求收款。',
  },
  'payment.chooseRequestees.noLongerValid.title': { en: 'We can’t ask everyone', zh: '未能向所有人發出要求' },
  'payment.chooseRequestees.noLongerValid.description': {
    en: 'We can no longer reach {names} at Kiv. Taken off your list: {namesCount}.',
    zh: '我們已無法在 Kiv 聯絡{names}，並已從名單移除 {namesCount} 人。',
  },
  'payment.request.amount': { en: 'Total amount', zh: '總金額' },
  'payment.request.description': { en: 'What’s it for? (optional)', zh: '用途（選填）' },
  'payment.request.review': { en: 'Review request', zh: '核對要求' },
  'payment.request.error.tooSmall': {
    en: 'That’s too little to share between everyone.',
    zh: '金額太少，不足以分攤。',
  },
  'payment.request.error.aboveLimit': {
    en: 'You can ask each person for up to {limit}.',
    zh: '每人最多可被要求 {limit}。',
  },
  'payment.request.error.unbalanced': {
    en: 'The shares don’t add up to the total. Adjust them.',
    zh: '各人金額的總和與總金額不符，請調整。',
  },
  'payment.request.multiple.includeYourShare': { en: 'Include your share', zh: '包括你的一份' },
  'payment.request.multiple.yourShare': { en: 'Your share', zh: '你的一份' },
  'payment.request.multiple.totalRequestedAmount.label': { en: 'Total requested', zh: '要求總額' },
  'payment.request.multiple.customize': { en: 'Adjust amounts', zh: '調整金額' },
  'payment.request.multiple.leftOver': { en: 'Left to share', zh: '尚未分配' },
  'payment.request.multiple.count': { en: 'People asked: {count}', zh: '向 {count} 人收款' },
  'payment.request.multiple.splitEqually': { en: 'Split equally', zh: '平均分攤' },
  'payment.request.confirm.title': { en: 'Confirm request', zh: '確認收款要求' },
  'payment.request.confirm.send': { en: 'Send request', zh: '發出要求' },
  'payment.request.success.title': { en: 'Request sent', zh: '已發出要求' },
  'payment.request.success.description': {
    en: 'We’ll tell you when they pay. You can follow it in your activity.',
    zh: '對方付款後我們會通知你，你亦可在交易紀錄查看進度。',
  },
  'payment.request.cancel': { en: 'Cancel request', zh: '取消要求' },
  'payment.request.cancel.title': { en: 'Cancel this request?', zh: '要取消此要求嗎？' },
  'payment.request.cancel.description': {
    en: 'Anyone who hasn’t paid no longer can. You keep what was paid.',
    zh: '尚未付款的人將無法再付款，已收到的款項不受影響。',
  },
  'payment.request.decline': { en: 'Decline', zh: '拒絕' },
  'payment.request.decline.title': { en: 'Decline this request?', zh: '拒絕此要求？' },
  'payment.request.decline.description': {
    en: 'We’ll let them know. No money will move.',
    zh: '我們會通知對方，不會轉出任何款項。',
  },
  'payment.approveRequest.title': { en: 'Pay a request', zh: '支付收款要求' },
  'payment.approveRequest.success.title': { en: 'Request paid', zh: '已付款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
