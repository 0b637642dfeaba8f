/*
 * Defines the English and Chinese wording of the loan offer and counter-offer screens.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `{date}` is filled in by the offer screen and must keep its name in both languages. The 14 days
 * of the counter-offer are fixed text, whereas the offer screen prints the date from `expiresAt`,
 * so a change of that period has to be made here by hand, twice.
 */
const texts = defineTexts({
  'loanOnCard.offer.title': { en: 'Your loan offer', zh: '你的貸款方案' },
  'loanOnCard.offer.cash': { en: 'Ready for you to borrow', zh: '你可借入' },
  'loanOnCard.offer.topUp': { en: 'Your new loan, with the old ones paid off', zh: '清還現有貸款後的新貸款額' },
  'loanOnCard.offer.validUntil': { en: 'This offer holds until {date}.', zh: '方案有效至 {date}。' },
  'loanOnCard.offer.take': { en: 'Accept offer', zh: '接受方案' },
  'loanOnCard.offer.ended': { en: 'This offer has ended.', zh: '此方案已結束。' },
  'loanOnCard.offer.notEligible': { en: 'You can’t accept this offer right now.', zh: '你暫時未能接受此方案。' },
  'loanOnCard.splitPurchase.freeInstalmentPromotion.button.moreTenorOptions': {
    en: 'More terms and amounts',
    zh: '更多還款期及金額',
  },
  'loanOnCard.counterOffer.title': { en: 'We can offer you a different amount', zh: '我們可為你提供另一個金額' },
  'loanOnCard.counterOffer.description': {
    en: 'We couldn’t approve all that you asked for. Nothing has been borrowed yet.',
    zh: '我們未能批出你申請的全數金額。你目前未有借入任何款項。',
  },
  'loanOnCard.counterOffer.insight': {
    en: 'The offer stays open for 14 days, so take your time.',
    zh: '方案 14 日內有效，你可慢慢考慮。',
  },
  'loanOnCard.counterOffer.see': { en: 'See the offer', zh: '查看方案' },
});

/**
 * The interface follows the object above, so a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
