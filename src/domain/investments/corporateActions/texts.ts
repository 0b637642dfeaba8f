/*
 * Defines the English and Chinese wording for corporate actions in which the customer has a
 * choice: activity titles for dividends, rights issues and tender offers, and the state of the
 * choice. The titles take a `{ticker}`, so "AAPL" gives "AAPL tender offer".
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The `description` texts tell what became of the customer's choice, while the `status` texts are
 * short labels for the action itself.
 */
const texts = defineTexts({
  'transactions.activityList.investmentChoiceDividendIssue.title': {
    en: '{ticker} dividend: cash or shares',
    zh: '{ticker} 股息：現金或股份',
  },
  'transactions.activityList.investmentRightsIssue.title': { en: '{ticker} rights issue', zh: '{ticker} 供股' },
  'transactions.activityList.investmentTenderOffer.title': { en: '{ticker} tender offer', zh: '{ticker} 收購要約' },
  'investments.voluntaryCorporateActions.active.listItem.description.pendingChoiceSelection': {
    en: 'Waiting for your choice',
    zh: '等待你作出選擇',
  },
  'investments.voluntaryCorporateActions.active.listItem.description.open': {
    en: 'Open for your choice',
    zh: '可作出選擇',
  },
  'investments.voluntaryCorporateActions.active.listItem.description.pendingCustodian': {
    en: 'Your choice is with the custodian',
    zh: '你的選擇已送交託管人處理',
  },
  'investments.voluntaryCorporateActions.active.listItem.description.success': {
    en: 'Your choice has been accepted',
    zh: '你的選擇已獲接納',
  },
  'investments.voluntaryCorporateActions.active.listItem.description.rejected': {
    en: 'Your choice was not accepted',
    zh: '你的選擇未獲接納',
  },
  'investments.voluntaryCorporateActions.status.pendingSettlement': { en: 'Settling', zh: '交收中' },
  'investments.voluntaryCorporateActions.status.expired': { en: 'Expired', zh: '已過期' },
});

/**
 * Adds the keys above to the shared `Texts` type by merging interfaces.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
