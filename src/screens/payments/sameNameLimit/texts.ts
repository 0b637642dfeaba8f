/*
 * Defines the English and Chinese wording of the same-name limit and adds its keys to the shared
 * `Texts` type. Nothing is exported: the deposit options hook and the unlocking hook import the
 * module for its effect and read the wording through `t`. Some keys are put together at run time
 * from a template, so a key that a search doesn't find in full may still be in use. The deposit
 * texts carry structure as well, since their line breaks decide how many steps the stepper draws.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry need the same placeholders, such as `{amount}`, because the caller
 * passes one set of values. The key parts `basic`, `additional`, `pull`, `timeDeposit`, `HKG` and
 * `CHN` are filled in by code, so renaming one means changing the hooks too. A `steps` text is
 * split into lines: three lines make steps 1, 2 and 3. Lines within one text must differ, as they
 * become React keys. The first line for `HKG` and `CHN` has to be the one about the account,
 * because the details card is placed under it.
 */
const texts = defineTexts({
  'payment.sameNameTransfer.title': { en: 'Same-name transfers', zh: '同名轉賬' },
  'payment.sameNameTransfer.description': {
    en: 'Transfers between Kiv and your own accounts at other banks have a limit that you unlock first.',
    zh: 'Kiv 與你在其他銀行的同名戶口之間轉賬設有限額，須先行解鎖。',
  },
  'payment.sameNameTransfer.unrestricted': {
    en: 'There’s nothing to unlock: only your usual daily limits apply.',
    zh: '你毋須解鎖任何限額，只有平日的每日限額適用。',
  },
  'payment.sameNameTransfer.unlocked': { en: 'Unlocked', zh: '已解鎖' },
  'payment.sameNameTransfer.unlockBtn.label': { en: 'Unlock', zh: '解鎖' },
  'payment.sameNameTransfer.confirm': { en: 'Unlock this daily limit?', zh: '解鎖此每日限額？' },
  'payment.sameNameTransfer.success': { en: 'Limit unlocked', zh: '已解鎖限額' },
  'payment.sameNameTransfer.basic.title': { en: 'Basic limit', zh: '基本限額' },
  'payment.sameNameTransfer.basic.description': {
    en: 'Up to {amount} a day in, and as much out. It takes a declaration and a security check.',
    zh: '每日轉入及轉出各最多 {amount}，須作出聲明並通過安全驗證。',
  },
  'payment.sameNameTransfer.basic.checkboxes.1': {
    en: 'The accounts I transfer with are in my own name, and the money is mine.',
    zh: '轉賬所涉及的戶口均屬我本人，款項亦為我所有。',
  },
  'payment.sameNameTransfer.basic.checkboxes.2': {
    en: 'I won’t lend or sell my account, or move money for anybody else.',
    zh: '我不會借出或出售戶口，亦不會代他人轉賬。',
  },
  'payment.sameNameTransfer.additional.title': { en: 'Additional limit', zh: '額外限額' },
  'payment.sameNameTransfer.additional.description': {
    en: 'Another {amount} a day each way, after the basic limit, when you keep assets or a time deposit with Kiv.',
    zh: '解鎖基本限額後，在 Kiv 持有指定資產或定期存款，每日轉入及轉出可各再增加 {amount}。',
  },
  'payment.sameNameTransfer.additional.options': {
    en: 'Meet either condition to unlock it.',
    zh: '符合以下任何一項條件即可解鎖。',
  },
  'payment.sameNameTransfer.additional.eligible': { en: 'You can unlock it now', zh: '你現在可以解鎖' },
  'payment.sameNameTransfer.additional.missing': { en: '{amount} to go', zh: '尚欠 {amount}' },
  'payment.sameNameTransfer.additional.none': {
    en: 'Start with {amount} in one of the ways below',
    zh: '透過以下方式存入 {amount} 即可',
  },
  'payment.sameNameTransfer.option.AUM': { en: 'Assets', zh: '資產' },
  'payment.sameNameTransfer.option.TD': { en: 'Time deposit', zh: '定期存款' },
  'payment.sameNameTransfer.option.AUM.balance': {
    en: 'Your assets with Kiv ({amount} needed)',
    zh: '你在 Kiv 的資產（須達 {amount}）',
  },
  'payment.sameNameTransfer.option.TD.balance': {
    en: 'Your time deposits ({amount} needed)',
    zh: '你的定期存款（須達 {amount}）',
  },
  'payment.sameNameTransfer.account.bankCode': { en: 'Bank code', zh: '銀行編號' },
  'payment.sameNameTransfer.account.bicCode': { en: 'BIC', zh: '銀行識別碼（BIC）' },
  'payment.sameNameTransfer.account.branchAndAccountNumber': { en: 'Branch and account number', zh: '分行及戶口號碼' },
  'payment.sameNameTransfer.account.accountHolderName': { en: 'Account holder', zh: '戶口持有人' },
  'payment.sameNameTransfer.deposit.pull.title': { en: 'Add money in Kiv', zh: '在 Kiv 存入款項' },
  'payment.sameNameTransfer.deposit.pull.subtitle': { en: 'From a linked account', zh: '從已連結的戶口轉入' },
  'payment.sameNameTransfer.deposit.pull.steps': {
    en: 'Link your account at a Hong Kong bank.\nEnter the amount and confirm.\nThe money usually arrives at once.',
    zh: '連結你在香港銀行的戶口。\n輸入金額並確認。\n款項一般即時到賬。',
  },
  'payment.sameNameTransfer.deposit.HKG.title': { en: 'From a Hong Kong bank', zh: '從香港銀行轉入' },
  'payment.sameNameTransfer.deposit.HKG.subtitle': { en: 'Send it by FPS', zh: '以轉數快轉賬' },
  'payment.sameNameTransfer.deposit.HKG.steps': {
    en: 'In your other bank’s app, start a transfer to this account.\nEnter the amount and confirm.\nCome back here once it has arrived.',
    zh: '在其他銀行的應用程式轉賬至以下戶口。\n輸入金額並確認。\n款項到賬後返回此頁。',
  },
  'payment.sameNameTransfer.deposit.CHN.title': { en: 'From a mainland bank', zh: '從內地銀行轉入' },
  'payment.sameNameTransfer.deposit.CHN.subtitle': { en: 'Send a remittance', zh: '以跨境匯款轉入' },
  'payment.sameNameTransfer.deposit.CHN.steps': {
    en: 'At your mainland bank, start an overseas remittance to this account.\nState its purpose and confirm. That bank’s fees and quotas apply.\nCome back here once it has arrived, usually within two working days.',
    zh: '透過內地銀行跨境匯款至以下戶口。\n填寫匯款用途並確認，該銀行的收費及額度適用。\n款項一般於兩個工作天內到賬，屆時返回此頁。',
  },
  'payment.sameNameTransfer.deposit.timeDeposit.title': { en: 'Open a time deposit', zh: '開立定期存款' },
  'payment.sameNameTransfer.deposit.timeDeposit.subtitle': { en: 'With money in Kiv', zh: '使用 Kiv 戶口的資金' },
  'payment.sameNameTransfer.deposit.timeDeposit.steps': {
    en: 'Choose an amount and a term.\nConfirm your deposit.\nCome back here to unlock the limit.',
    zh: '選擇金額及存款期。\n確認開立存款。\n返回此頁解鎖限額。',
  },
});

/**
 * Merges these keys into the shared interface. The type is derived from the object above, so a new
 * entry needs no second declaration here.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from the extended type. It has to be an interface,
  // since a type alias cannot be merged across modules.
  interface Texts extends TextsOf<typeof texts> {}
}
