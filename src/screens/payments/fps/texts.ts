/*
 * Defines the English and Chinese texts of the FPS screens and adds their keys to the app's text
 * type. Nothing is exported: the hooks that need these texts import the module for its effect, and
 * then read them by key through `useTranslation`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together where they are used, so a search for the whole key finds nothing.
 * `useSettingsFps` builds `settings.fps.${kind}.title`, `.description` and `.success`: the kind
 * 'makeDefault' gives 'settings.fps.makeDefault.title'. The kinds 'register', 'makeDefault' and
 * 'deregister' therefore need all three texts each, and renaming a kind means renaming its keys.
 * Give a new entry both `en` and `zh`, as the others have.
 */
const texts = defineTexts({
  'settings.fps.title': { en: 'Get paid by FPS', zh: '以轉數快收款' },
  'settings.fps.description': {
    en: 'Register your details, and people at any bank can pay you without your account number.',
    zh: '登記後，任何銀行的客戶毋須戶口號碼即可轉賬給你。',
  },
  'settings.fps.receivingAccount.main': { en: 'Kiv main account', zh: 'Kiv 主要戶口' },
  'settings.fps.register': { en: 'Register', zh: '登記' },
  'settings.fps.register.title': { en: 'Register for FPS?', zh: '登記轉數快？' },
  'settings.fps.register.description': {
    en: 'People who pay you will see part of your name.',
    zh: '付款人會看到你的部分姓名。',
  },
  'settings.fps.register.success': { en: 'You’re registered for FPS', zh: '已登記轉數快' },
  'settings.fps.deregister': { en: 'Remove', zh: '取消登記' },
  'settings.fps.deregister.title': { en: 'Remove this registration?', zh: '取消此登記？' },
  'settings.fps.deregister.description': {
    en: 'People at other banks will no longer be able to pay into Kiv this way.',
    zh: '其他銀行的客戶將不能再以此方式轉賬至你的 Kiv 戶口。',
  },
  'settings.fps.deregister.success': { en: 'The registration is removed', zh: '已取消登記' },
  'settings.fps.makeDefault': { en: 'Make default', zh: '設為預設' },
  'settings.fps.makeDefault.title': { en: 'Make Kiv your default bank?', zh: '將 Kiv 設為預設銀行？' },
  'settings.fps.makeDefault.description': {
    en: 'Payments will come here unless the sender chooses another of your banks.',
    zh: '除非付款人指定你的其他銀行，否則款項會存入 Kiv。',
  },
  'settings.fps.makeDefault.success': { en: 'Kiv is your default bank', zh: 'Kiv 已設為預設銀行' },
  'settings.fps.isDefault': { en: 'Registered. Kiv is your default bank.', zh: '已登記，Kiv 是你的預設銀行。' },
  'settings.fps.isNotDefault': {
    en: 'Registered, but Kiv isn’t your default bank.',
    zh: '已登記，但 Kiv 並非預設銀行。',
  },
  'settings.fps.hkid.terms': {
    en: 'Only institutions, such as the government or your employer, can pay to your ID number. Registering shares it with the operator of FPS.',
    zh: '只有政府或僱主等機構可透過身份證號碼付款給你。登記即表示你同意向轉數快營運機構提供此號碼。',
  },
  'settings.fps.noEmail': {
    en: 'To be paid by email too, verify your address under “Personal details”.',
    zh: '如要以電郵地址收款，請先於「個人資料」驗證。',
  },
  'settings.fps.otherBanks.cta': { en: 'See other banks', zh: '查看其他銀行' },
  'settings.fps.otherBanks.title': { en: 'FPS at other banks', zh: '其他銀行的登記' },
  'settings.fps.otherBanks.section': { en: 'Registered at', zh: '已登記銀行' },
  'settings.fps.otherBanks.none': { en: 'This isn’t registered at any other bank.', zh: '未有在其他銀行登記。' },
  'settings.fps.otherBanks.noDefault': {
    en: 'You have no default bank, so senders have to choose one each time.',
    zh: '你未設定預設銀行，付款人每次均須選擇銀行。',
  },
  'settings.fps.otherBanks.insight': {
    en: 'To remove a registration, or if you don’t recognise one, contact that bank.',
    zh: '如要取消登記，或發現不明登記，請聯絡該銀行。',
  },
  'payment.onboard.fpsRegistration.title': { en: 'Get paid by your mobile number', zh: '以手機號碼收款' },
  'payment.onboard.fpsRegistration.body': {
    en: 'Register it for FPS, and people at any bank can pay you at once. They will see part of your name.',
    zh: '登記轉數快後，任何銀行的客戶均可即時轉賬給你，並會看到你的部分姓名。',
  },
  'payment.onboard.fpsRegistration.checkbox.label': {
    en: 'Make Kiv my default bank for FPS',
    zh: '將 Kiv 設為轉數快預設銀行',
  },
  'payment.registration.callout.description': {
    en: 'Friends at other banks won’t need your account number.',
    zh: '其他銀行的朋友毋須你的戶口號碼即可轉賬。',
  },
  'payment.registration.callout.cta': { en: 'Set it up', zh: '立即設定' },
});

/**
 * Merges the keys above into the shared `Texts` interface, so a text added to the table is known
 * to the type without a second list. It has to be an interface, as a type alias can't be merged,
 * and its body is empty because `TextsOf` brings the members.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
