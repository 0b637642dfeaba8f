/*
 * Defines the English and Chinese wording of the mission bonus: banner, current rate, unlocked
 * sections, missions and explore rows. Components look the texts up by key and pass the numbers in
 * as named parameters. The names matter because word order differs: the progress text puts {done}
 * first in English but {count} first in Chinese. Both languages of a text must therefore use the
 * same names, and a renamed placeholder has to change in the code that supplies it too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together in code, so a search for the full key won't find their use.
 * MissionChip appends the mission's kind, giving `mission.fx` and `mission.fx.how`; the explore
 * rows insert the item's value, as in `explore.time.deposit.title`; the KivPlus body picks between
 * `allActive` and `kivPlus.pill`. Rates are followed by a percent sign in the text, so a
 * missionBonusRate of 2.5 reads "Up to 2.5% on top". Square brackets in `saving` and `earn` mark
 * the phrase to stand out and must be kept in both languages.
 */
const texts = defineTexts({
  'accounts.deposit.missionBonus.title': { en: 'Bonus interest', zh: '額外利息' },
  'accounts.deposit.missionBonus.card.title': {
    en: 'Earn up to {missionBonusRate}% more',
    zh: '賺取高達 {missionBonusRate}% 額外年利率',
  },
  'accounts.deposit.missionBonus.card.progress': {
    en: '{done} of {count} missions done',
    zh: '已完成 {count} 項任務中的 {done} 項',
  },
  'accounts.deposit.missionBonus.currentRate.title': {
    en: 'Your yearly HKD rate this month',
    zh: '本月你的港元年利率',
  },
  'accounts.deposit.missionBonus.currentRate.title.payroll': {
    en: 'Your yearly HKD rate, with your salary',
    zh: '連出糧獎賞的港元年利率',
  },
  'accounts.deposit.missionBonus.currentRate.title.kivPlus': {
    en: 'Your yearly HKD rate with KivPlus',
    zh: '你的 KivPlus 港元年利率',
  },
  'accounts.deposit.missionBonus.kivPlus.pill': { en: 'KivPlus rates unlocked', zh: '已解鎖 KivPlus 利率' },
  'accounts.deposit.missionBonus.saving': {
    en: 'Missions add up to [{missionBonusRate}%] a year',
    zh: '完成任務，額外年利率高達 [{missionBonusRate}%]',
  },
  'accounts.deposit.missionBonus.earn': {
    en: 'You’re earning [{activeBonusRate}%] extra on the first {missionBonusEarnUpToValue} HKD in your main account.',
    zh: '你主要戶口的首 {missionBonusEarnUpToValue} HKD 現正賺取 [{activeBonusRate}%] 額外年利率。',
  },
  'accounts.deposit.missionBonus.currentRate.parts': {
    en: '{baseRate}% base + {activeBonusRate}% bonus',
    zh: '基本 {baseRate}% + 額外 {activeBonusRate}%',
  },
  'accounts.deposit.missionBonus.currentRate.note': {
    en: 'On the first {missionBonusEarnUpToValue} HKD in your main account. US dollars earn up to {usdCurrentRate}%.',
    zh: '適用於主要戶口首 {missionBonusEarnUpToValue} HKD。美元年利率高達 {usdCurrentRate}%。',
  },
  'accounts.deposit.missionBonus.payrollUnlocked.pill': { en: 'Payroll bonus unlocked', zh: '已解鎖出糧獎賞' },
  'accounts.deposit.missionBonus.payrollUnlocked.title': {
    en: 'Your salary earns you {payrollBonusRate}% more',
    zh: '出糧為你賺取額外 {payrollBonusRate}%',
  },
  'accounts.deposit.missionBonus.payrollUnlocked.description': {
    en: 'That is up to {payrollEarnUpToCalculated} HKD a year.',
    zh: '每年可多賺高達 {payrollEarnUpToCalculated} HKD。',
  },
  'accounts.deposit.missionBonus.payrollUnlocked.whatElseHeader': { en: 'What else you can do', zh: '你還可以' },
  'accounts.deposit.missionBonus.payrollUnlocked.exploreHeader': { en: 'Make more of your salary', zh: '善用你的薪金' },
  'accounts.deposit.missionBonus.rateSection.divider.title': { en: 'Missions', zh: '任務' },
  'accounts.deposit.missionBonus.rateSection.divider.subTitle': {
    en: 'Each counts in the month you do it, and the next',
    zh: '每項任務於完成當月及下一個月有效',
  },
  'accounts.deposit.missionBonus.plan.general': {
    en: 'Up to {missionBonusRate}% on top',
    zh: '額外年利率高達 {missionBonusRate}%',
  },
  'accounts.deposit.missionBonus.plan.kivPlus': {
    en: 'Up to {kivPlusBonusRate}% on top with KivPlus',
    zh: 'KivPlus 額外年利率高達 {kivPlusBonusRate}%',
  },
  'accounts.deposit.missionBonus.description': {
    en: 'Worth up to {missionBonusEarnUpToCalculated} HKD a year, paid monthly. From {campaignStartFull} to {campaignEndFull}.',
    zh: '每年可賺高達 {missionBonusEarnUpToCalculated} HKD，按月存入。推廣期由 {campaignStartFull}至 {campaignEndFull}。',
  },
  'accounts.deposit.missionBonus.kivPlusOffer': {
    en: 'KivPlus members earn up to {kivPlusBonusRate}% on top.',
    zh: 'KivPlus 會員的額外年利率高達 {kivPlusBonusRate}%。',
  },
  'accounts.deposit.missionBonus.active': { en: 'Earning', zh: '生效中' },
  'accounts.deposit.missionBonus.allActive': { en: 'All bonuses unlocked', zh: '已解鎖所有獎賞' },
  'accounts.deposit.missionBonus.newFundsExplained': {
    en: 'New funds are what comes into Kiv during a month, less what goes out. Moving money between your own Kiv accounts doesn’t count, nor does a loan from us.',
    zh: '新資金指一個月內存入 Kiv 的款項減去轉出的款項。你的 Kiv 戶口之間的轉賬及向我們借入的貸款不計算在內。',
  },
  'accounts.deposit.missionBonus.mission.payroll': { en: 'Get paid into Kiv', zh: '用 Kiv 出糧' },
  'accounts.deposit.missionBonus.mission.payroll.how': {
    en: 'A salary of {amount} HKD or more',
    zh: '薪金 {amount} HKD 或以上',
  },
  'accounts.deposit.missionBonus.mission.invest': { en: 'Invest', zh: '投資' },
  'accounts.deposit.missionBonus.mission.invest.how': {
    en: 'Add {amount} HKD net to your investment account',
    zh: '投資戶口淨存入 {amount} HKD',
  },
  'accounts.deposit.missionBonus.mission.fx': { en: 'Exchange currency', zh: '兌換貨幣' },
  'accounts.deposit.missionBonus.mission.fx.how': {
    en: '{amount} HKD or more in a month',
    zh: '一個月內兌換 {amount} HKD 或以上',
  },
  'accounts.deposit.missionBonus.mission.newFund': { en: 'Add new funds', zh: '存入新資金' },
  'accounts.deposit.missionBonus.mission.newFund.how': {
    en: '{amount} HKD net in a month',
    zh: '一個月內淨存入 {amount} HKD',
  },
  'accounts.deposit.missionBonus.explore.ramplet.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.deposit.missionBonus.explore.ramplet.description': {
    en: 'A rate that climbs the longer new funds stay',
    zh: '新資金存放越久，利率越高',
  },
  'accounts.deposit.missionBonus.explore.time.deposit.title': { en: 'Time deposit', zh: '定期存款' },
  'accounts.deposit.missionBonus.explore.time.deposit.description': {
    en: 'Lock in a rate for a term you choose',
    zh: '自選存款期，鎖定利率',
  },
  'accounts.deposit.missionBonus.explore.investment.title': { en: 'Investments', zh: '投資' },
  'accounts.deposit.missionBonus.explore.investment.description': {
    en: 'Stocks and funds, in one place',
    zh: '股票及基金，一站式管理',
  },
});

/**
 * Merges the keys above into the shared `Texts` interface, next to those that other modules add.
 * As the type is derived from the constant, adding or removing a text is enough to change it.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from TextsOf. It has to be an interface: a type
  // alias can't be merged across modules.
  interface Texts extends TextsOf<typeof texts> {}
}
