/*
 * Gives the hub's English and Chinese wording to `defineTexts` as the module loads, and adds its
 * keys to the shared `Texts` interface. Nothing is exported, so the module takes effect by being
 * imported for its side effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The option keys end in an upper-case id, and each has a partner with `.description` after the
 * same id. Renaming an id means renaming both. Each entry carries `en` and `zh` side by side.
 */
const texts = defineTexts({
  'remit.hub.title': { en: 'Send money abroad', zh: '海外匯款' },
  'remit.hub.headline': { en: 'Home is never far', zh: '天涯若比鄰' },
  'remit.hub.promise': {
    en: 'The real exchange rate, with every fee shown before you send.',
    zh: '匯率不加價，所有收費匯款前一目了然。',
  },
  'remit.hub.overseas': { en: 'Overseas', zh: '海外' },
  'remit.hub.overseas.description': { en: '11 currencies, often within hours', zh: '11 種貨幣，最快數小時到賬' },
  'remit.hub.mainland': { en: 'Mainland China', zh: '中國內地' },
  'remit.hub.mainland.description': { en: 'Renminbi by FPS, with no fee', zh: '經轉數快轉人民幣，免手續費' },
  'remit.hub.option.ONCE': { en: 'Send now', zh: '即時匯款' },
  'remit.hub.option.ONCE.description': { en: 'At the live rate', zh: '按即時匯率' },
  'remit.hub.option.RECURRING': { en: 'Schedule', zh: '預設匯款' },
  'remit.hub.option.RECURRING.description': { en: 'On a later day, or regularly', zh: '於指定日期或定期匯出' },
  'remit.hub.option.CHOOSE_PAYEE_PHONE': { en: 'Mobile number', zh: '手機號碼' },
  'remit.hub.option.CHOOSE_PAYEE_PHONE.description': {
    en: 'By FPS, from your renminbi',
    zh: '經轉數快，以人民幣結餘支付',
  },
  'remit.hub.option.CHOOSE_PAYEE_BANK': { en: 'Bank account', zh: '銀行戶口' },
  'remit.hub.option.CHOOSE_PAYEE_BANK.description': {
    en: 'By FPS, from your renminbi',
    zh: '經轉數快，以人民幣結餘支付',
  },
  'remit.hub.option.CHOOSE_PAYEE_ALIPAY': { en: 'Alipay', zh: '支付寶' },
  'remit.hub.option.CHOOSE_PAYEE_ALIPAY.description': {
    en: 'From another currency; fees apply',
    zh: '以其他貨幣匯款，須付手續費',
  },
  'remit.hub.recipients': { en: 'Payees', zh: '收款人' },
  'remit.hub.recipients.empty': {
    en: 'People you send money to abroad will show here.',
    zh: '你的海外收款人會在這裏顯示。',
  },
  'remit.hub.instructions': { en: 'Scheduled', zh: '預設匯款' },
  'remit.hub.exclusiveFee.title': { en: 'Half the exchange fee with KivPlus', zh: 'KivPlus 會員兌換費半價' },
  'remit.hub.exclusiveFee.description': {
    en: 'On every transfer abroad, automatically.',
    zh: '每筆海外匯款自動享有。',
  },
  'remit.actionScreen.instructionList.empty.title': { en: 'Never miss a date', zh: '準時匯款，不再遺忘' },
  'remit.actionScreen.instructionList.empty.description': {
    en: 'Rent, fees or family: send on a schedule.',
    zh: '租金、學費或家用，按時自動匯出。',
  },
  'remit.actionScreen.instructionList.footer.slug': {
    en: 'Have another regular payment abroad?',
    zh: '還有其他定期海外付款？',
  },
});

/**
 * TypeScript merges this with the interface of the same name in that module, so these keys join
 * the others there instead of replacing them. The path has to name the module that declares
 * `Texts`.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because the members come from `typeof texts`: a key added above reaches
  // the type without a second edit.
  interface Texts extends TextsOf<typeof texts> {}
}
