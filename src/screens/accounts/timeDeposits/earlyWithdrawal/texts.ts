import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.timeDeposit.earlyWithdrawal.description': {
    en: 'You can have your money back today. Here is what it would cost.',
    zh: '你可即日取回款項，以下是所需費用。',
  },
  'accounts.timeDeposit.earlyWithdrawal.fee': { en: 'Fee', zh: '手續費' },
  'accounts.timeDeposit.earlyWithdrawal.upfront': { en: 'Interest paid upfront', zh: '已預付利息' },
  'accounts.timeDeposit.earlyWithdrawal.payout': { en: 'You get', zh: '你可取回' },
  'accounts.timeDeposit.earlyWithdrawal.losesInterest': {
    en: 'You give up {amount} of interest.',
    zh: '你將不會獲得 {amount} 利息。',
  },
  'accounts.timeDeposit.earlyWithdrawal.losesMiles': {
    en: 'You give up {miles} miles.',
    zh: '你將不會獲得 {miles} 里數。',
  },
  'accounts.timeDeposit.earlyWithdrawal.to.main': {
    en: 'The money goes to your main account.',
    zh: '款項會存入你的主要戶口。',
  },
  'accounts.timeDeposit.earlyWithdrawal.to.locked': {
    en: 'The money goes to your Zuzuv Ovuv account.',
    zh: '款項會存入你的 Zuzuv Ovuv 戶口。',
  },
  'accounts.timeDeposit.earlyWithdrawal.confirm.title': { en: 'Withdraw this deposit?', zh: '確定提早提取？' },
  'accounts.timeDeposit.earlyWithdrawal.confirm.disclaimer': {
    en: 'This closes the whole deposit and can’t be undone.',
    zh: '整筆存款將會結束，確認後不能撤回。',
  },
  'accounts.timeDeposit.earlyWithdrawal.done.title': { en: 'Deposit withdrawn', zh: '已提取存款' },
  'accounts.timeDeposit.earlyWithdrawal.done.description': {
    en: 'The money is back in your account.',
    zh: '款項已存入你的戶口。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
