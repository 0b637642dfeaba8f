import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.confirmation.header.additionalFund': { en: 'Additional funds', zh: '加借金額' },
  'loanOnCard.confirmation.header.remainingPrincipleOwned': { en: 'Outstanding principal', zh: '未償還本金' },
  'loanOnCard.confirmation.details.monthly': {
    en: '{amount} a month, for {tenor} months',
    zh: '每月還款 {amount}，共 {tenor} 期',
  },
  'loanOnCard.confirmation.details.rate': {
    en: '{apr} APR, at a monthly flat rate of {rate}',
    zh: '實際年利率 {apr}，每月平息 {rate}',
  },
  'loanOnCard.confirmation.details.fee': {
    en: 'A one-time fee of {amount} with the first instalment',
    zh: '第一期另收一次性手續費 {amount}',
  },
  'loanOnCard.confirmation.details.total': { en: '{amount} to repay in all', zh: '總還款額 {amount}' },
  'loanOnCard.confirmation.details.reward': { en: 'A cash reward of {amount}', zh: '現金獎賞 {amount}' },
  'loanOnCard.confirmation.whatHappensNext.title': { en: 'What happens next', zh: '接下來' },
  'loanOnCard.confirmation.whatHappensNext.decision': {
    en: 'We decide, usually within seconds.',
    zh: '我們會作出審批，通常只需數秒。',
  },
  'loanOnCard.confirmation.whatHappensNext.cash': {
    en: 'The money goes into your main account.',
    zh: '款項會存入你的主要戶口。',
  },
  'loanOnCard.confirmation.whatHappensNext.topUp': {
    en: 'We close the loans that it replaces, and pay the rest into your main account.',
    zh: '我們會清還原有貸款，餘額存入你的主要戶口。',
  },
  'loanOnCard.confirmation.whatHappensNext.split': {
    en: 'The amount turns into monthly instalments.',
    zh: '有關金額會轉為每月分期。',
  },
  'loanOnCard.confirmation.whatHappensNext.transfer': { en: 'We pay the bill for you.', zh: '我們會為你繳付賬單。' },
  'loanOnCard.confirmation.whatHappensNext.instalments': {
    en: 'Each month we charge one instalment to Kiv Credit.',
    zh: '我們每月會將一期還款記入 Kiv 信貸。',
  },
  'loanOnCard.confirmation.submit': { en: 'Confirm and apply', zh: '確認申請' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
