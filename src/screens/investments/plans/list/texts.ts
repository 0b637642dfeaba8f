/*
 * Holds the English and Chinese wording for the list of plans, its empty states and the start of a
 * new plan. Nothing is exported: the files that draw these texts import the module for its effect
 * alone, so such an import must stay although it looks unused. The declaration at the end adds the
 * keys to the shared Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at runtime, so a search for the full key may not find its use. The
 * status ACTIVE becomes 'investments.recurringRule.status.ACTIVE' and reads "Active"; section
 * titles end in the product type in the same way. The last part must therefore match the schema
 * value letter for letter. Placeholders such as {date} must keep the same name in both languages,
 * because the caller fills them by name.
 */
const texts = defineTexts({
  'investments.recurringRule.rulesList.title': { en: 'Monthly plans', zh: '月供計劃' },
  'investments.recurringRule.rulesList.single': { en: 'Orders for one purchase', zh: '單次買入指示' },
  'investments.recurringRule.rulesList.ended': { en: 'Ended', zh: '已終止' },
  'investments.recurringRule.rulesList.section.title.SECURITIES_US': { en: 'US stocks', zh: '美國股票' },
  'investments.recurringRule.rulesList.section.title.BASKET': { en: 'Baskets', zh: '投資組合' },
  'investments.recurringRule.rulesList.section.title.DIGITAL_ASSET': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.recurringRule.rulesList.section.title.FUND_EXCLUSIVE': { en: 'Funds', zh: '基金' },
  'investments.recurringRule.rulesList.section.title.MODEL_PORTFOLIO': { en: 'Managed portfolios', zh: '管理組合' },
  'investments.recurringRule.listItem.frequencyDescription': {
    en: 'Orders on the {date} of each month',
    zh: '每月 {date}發出指示',
  },
  'investments.recurringRule.listItem.frequencyDescription.stocks': {
    en: 'Buys on the {date} of each month',
    zh: '每月 {date}買入',
  },
  'investments.recurringRule.listItem.once': { en: 'Buys once', zh: '買入一次' },
  'investments.recurringRule.status.ACTIVE': { en: 'Active', zh: '進行中' },
  'investments.recurringRule.status.COMPLETED': { en: 'Completed', zh: '已完成' },
  'investments.recurringRule.status.CANCELLED': { en: 'Ended', zh: '已終止' },
  'investments.recurringRule.none.title': { en: 'Invest a little every month', zh: '每月定額投資' },
  'investments.recurringRule.none.description': {
    en: 'Choose what to buy, how much and on which day. You can change a plan later, and end it at any time.',
    zh: '選擇投資產品、金額和日子。你其後可更改計劃，並可隨時終止。',
  },
  'investments.recurringRule.notOffered.title': { en: 'No plans at the moment', zh: '暫不提供月供計劃' },
  'investments.recurringRule.notOffered.description': {
    en: 'We don’t offer monthly plans right now. You can still buy once, at any time.',
    zh: '我們現時未有提供月供計劃，你仍可隨時單次買入。',
  },
  'investments.recurringRule.createNewPlan.title': { en: 'Start a plan', zh: '開始計劃' },
  'investments.recurringRule.createNewPlan.modal.title': { en: 'Start a new plan', zh: '開始新計劃' },
  'investments.recurringRule.createNewPlan.button': { en: 'New plan', zh: '新增計劃' },
  'investments.recurringRule.createNewPlan.SECURITIES_US': { en: 'US stocks and ETFs', zh: '美國股票及 ETF' },
  'investments.recurringRule.createNewPlan.BASKET': { en: 'Baskets', zh: '投資組合' },
  'investments.recurringRule.createNewPlan.DIGITAL_ASSET': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.recurringRule.createNewPlan.FUND_EXCLUSIVE': { en: 'Funds', zh: '基金' },
  'investments.recurringRule.createNewPlan.another': { en: 'Add another plan', zh: '新增另一個計劃' },
  'investments.recurringRule.createNewPlan.notEligible': {
    en: 'Not open to you right now',
    zh: '暫時未能為你提供',
  },
  'investments.recurringRule.createNewPlan.aboutBaskets': { en: 'What’s a basket?', zh: '甚麼是投資組合？' },
  'investments.recurringRule.createNewPlan.aboutStocks': { en: 'How plans for US stocks work', zh: '美股計劃如何運作' },
  'investments.recurringRule.usStocks.title': { en: 'Plans for US stocks', zh: '美股月供計劃' },
  'investments.recurringRule.usStocks.description': {
    en: 'From 10 dollars for each purchase, fractions of a share included. We buy at the market price when the US market opens on your day, or on the next trading day. If there’s too little cash in the account that pays, we skip that purchase and tell you.',
    zh: '每次低至 10 美元，可買入零碎股份。我們會於你選定日子的美股開市時以市價買入；如當日休市，則順延至下一個交易日。如付款戶口現金不足，我們會略過該次買入並通知你。',
  },
});

/**
 * Declaration merging: the interface takes its keys from the object above, so a new text needs no
 * second entry here. It has to be an interface, since a type alias can't be merged with the one in
 * defineTexts.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
