import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.contact.cta.sendCode': { en: 'Send code', zh: '發送驗證碼' },
  'settings.contact.error.tooSoon': {
    en: 'We’ve just sent a code. Please try again in {seconds} s.',
    zh: '我們剛已發出驗證碼，請於 {seconds} 秒後再試。',
  },
  'settings.contact.otp.title': { en: 'Enter the code', zh: '輸入驗證碼' },
  'settings.contact.otp.description': {
    en: 'We’ve sent a 6-digit code to {contact}. Never share it with anyone.',
    zh: '我們已將 6 位數字驗證碼發送到 {contact}。切勿向任何人透露。',
  },
  'settings.contact.otp.label': { en: 'Verification code', zh: '驗證碼' },
  'settings.contact.verified.title': { en: 'Code accepted', zh: '驗證碼正確' },
  'settings.contact.verified.description': {
    en: 'One step left: confirm that we should use {contact}.',
    zh: '只差一步：請確認使用 {contact}。',
  },
  'settings.contact.success.description': { en: 'We’ll reach you at {contact}.', zh: '我們會透過 {contact} 聯絡你。' },

  'settings.editPhoneNumber.name': { en: 'Mobile number', zh: '手機號碼' },
  'settings.editPhoneNumber.add.title': { en: 'What’s your number?', zh: '你的手機號碼是？' },
  'settings.editPhoneNumber.add.description': {
    en: 'We’ll text you a code to check that it’s yours.',
    zh: '我們會以短訊發送驗證碼，確認號碼屬於你。',
  },
  'settings.editPhoneNumber.verify.title': { en: 'Is this still your number?', zh: '你仍在使用這個號碼嗎？' },
  'settings.editPhoneNumber.verify.description': {
    en: 'Change it if you need to, and we’ll text you a code.',
    zh: '如有需要可先更改，我們會以短訊發送驗證碼。',
  },
  'settings.editPhoneNumber.change.title': { en: 'What’s your new number?', zh: '你的新手機號碼是？' },
  'settings.editPhoneNumber.change.description': {
    en: 'We now use {current}. We’ll text a code to the new one.',
    zh: '你現時的號碼是 {current}。我們會向新號碼發送驗證碼。',
  },
  'settings.editPhoneNumber.error.invalid': {
    en: 'Enter a mobile number, and check its country code.',
    zh: '請輸入手機號碼，並核對區號。',
  },
  'settings.editPhoneNumber.error.unchanged': {
    en: 'That’s the number we already have.',
    zh: '這是你現時登記的號碼。',
  },
  'settings.editPhoneNumber.confirm.title': { en: 'Use this number?', zh: '使用這個號碼？' },
  'settings.editPhoneNumber.confirm.notice': {
    en: 'Your SMS codes and security alerts will go to this number.',
    zh: '短訊驗證碼及安全提示將會發送到這個號碼。',
  },
  'settings.editPhoneNumber.confirm.taken': {
    en: 'Another Kiv Bank customer has this number. If you confirm, it becomes yours alone: their codes, and payments to the number, will no longer reach them.',
    zh: '此號碼現登記於另一位 Kiv Bank 客戶名下。確認後，號碼只會歸你使用，對方將不再以此收取驗證碼及轉賬。',
  },
  'settings.editPhoneNumber.success.title': { en: 'Mobile number saved', zh: '手機號碼已儲存' },

  'settings.editEmail.name': { en: 'Email', zh: '電郵地址' },
  'settings.editEmail.replace.title': { en: 'Where can we reach you?', zh: '請提供新的電郵地址' },
  'settings.editEmail.replace.description': {
    en: 'Our emails to {current} aren’t arriving. We’ll send a code to the address you enter.',
    zh: '我們的電郵未能送達 {current}。我們會向你輸入的地址發送驗證碼。',
  },
  'settings.editEmail.verify.title': { en: 'Is this your email?', zh: '這是你的電郵地址嗎？' },
  'settings.editEmail.verify.description': {
    en: 'Change it if you need to, and we’ll send you a code.',
    zh: '如有需要可先更改，我們會向你發送驗證碼。',
  },
  'settings.editEmail.regain.title': { en: 'Is this still your email?', zh: '你仍在使用這個電郵地址嗎？' },
  'settings.editEmail.regain.description': {
    en: 'Someone else has verified it too, and is paid there. Verify it again to be paid there yourself, or enter another.',
    zh: '其他人亦已驗證此地址，並收取轉賬至此的款項。重新驗證即可改由你收款，你亦可輸入其他地址。',
  },
  'settings.editEmail.change.title': { en: 'What’s your new email?', zh: '你的新電郵地址是？' },
  'settings.editEmail.change.description': {
    en: 'We now use {current}. We’ll send a code to the new one.',
    zh: '你現時的電郵地址是 {current}。我們會向新地址發送驗證碼。',
  },
  'settings.editEmail.error.invalid': {
    en: 'Enter an address like name@example.com.',
    zh: '請輸入有效的電郵地址，例如 name@example.com。',
  },
  'settings.editEmail.error.unchanged': { en: 'That’s the address we already have.', zh: '這是你現時登記的電郵地址。' },
  'settings.editEmail.confirm.title': { en: 'Use this email?', zh: '使用這個電郵地址？' },
  'settings.editEmail.confirm.notice': {
    en: 'Notices about your accounts will go to this address.',
    zh: '有關你戶口的通知將會發送到這個地址。',
  },
  'settings.editEmail.confirm.taken': {
    en: 'Another Kiv Bank customer uses this address too. If you confirm, payments to it will come to you, and no longer to them.',
    zh: '另一位 Kiv Bank 客戶亦使用此地址。確認後，轉賬至此地址的款項將改由你收取，對方不會再收到。',
  },
  'settings.editEmail.success.title': { en: 'Email saved', zh: '電郵地址已儲存' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
