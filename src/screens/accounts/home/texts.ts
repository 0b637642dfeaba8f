/*
 * Defines the English and Chinese texts of the accounts home, from its balance header to its goal,
 * time deposit and investment cards and its banners. The call runs when the module loads, so files
 * that use these keys import it for that effect alone, as the time deposit files do. The
 * declaration at the end feeds the keys into the shared type, which ties the wording here to the
 * keys that code may ask for.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so a placeholder has to keep the same name in both
 * languages and at the call: `daysLeft` expects `days`, `miles` expects `miles`. A single day has
 * a key of its own because the English plural wouldn't fit it.
 */
const texts = defineTexts({
  'accounts.screen.title': { en: 'Accounts', zh: '戶口' },
  'accounts.screen.balance.timestamp': { en: 'Updated {time}', zh: '更新於 {time}' },
  'accounts.screen.balance.failed': { en: 'We couldn’t load your total', zh: '未能載入總額' },
  'accounts.screen.balance.exchangeRates': {
    en: 'Totals count foreign currencies at the indicative exchange rates of {time}.',
    zh: '總額中的外幣按 {time} 的參考匯率折算。',
  },
  'accounts.screen.monthlyAverageBalance': { en: 'Monthly average balance', zh: '每月平均結餘' },
  'accounts.general.statement.CTA': { en: 'Statements', zh: '月結單' },

  'accounts.general.mainAccountCard.label': { en: 'Main account', zh: '主要戶口' },
  'accounts.mainAccountCard.otherCurrencies': { en: '{count} more currencies', zh: '其他 {count} 種貨幣' },

  'accounts.mainAccountCard.exchange.title': { en: 'Need another currency?', zh: '需要其他貨幣？' },
  'accounts.mainAccountCard.exchange.button': { en: 'Exchange', zh: '兌換' },

  'accounts.goals.card.title': { en: 'Savings goals', zh: '儲蓄目標' },
  'accounts.screen.createGoal.description': { en: 'Saving for something?', zh: '有想實現的目標？' },
  'accounts.edit.createSubAccount.title': { en: 'Create a goal', zh: '建立目標' },
  'accounts.goals.card.empty': { en: 'Give your savings a purpose', zh: '為儲蓄定下目標' },

  'accounts.timeDeposit.card.title': { en: 'Time deposits', zh: '定期存款' },
  'accounts.timeDeposit.card.description.v1': { en: 'Lock in a fixed rate', zh: '享固定利率' },
  'accounts.timeDeposit.card.emptyDescription.v1': { en: 'Earn more at a fixed rate', zh: '鎖定利率，賺取更多利息' },
  'accounts.timeDeposit.card.button': { en: 'Open a deposit', zh: '開立定期存款' },
  'accounts.timeDeposit.card.rate': { en: '{rate} p.a.', zh: '年利率 {rate}' },
  'accounts.timeDeposit.card.miles': { en: '{miles} miles', zh: '{miles} 里數' },
  'accounts.timeDeposit.card.daysLeft': { en: '{days} days left', zh: '尚餘 {days} 日' },
  'accounts.timeDeposit.card.oneDayLeft': { en: '1 day left', zh: '尚餘 1 日' },
  'accounts.timeDeposit.card.matured': { en: 'Matured', zh: '已到期' },
  'accounts.deposit.td.autoRenew.label': { en: 'Auto-renew', zh: '自動續期' },

  'accounts.zuzuvOvuv.card.title': { en: 'Locked money', zh: '已鎖定資金' },
  'accounts.credit.card.title': { en: 'Your money on Kiv Credit', zh: 'Kiv 信貸內的款項' },
  'investments.accountCard.cash': { en: 'Cash', zh: '現金' },
  'investments.accountCard.ordered': { en: 'Set aside for orders', zh: '已為買入指示預留' },
  'investments.accountCard.ordered.from': { en: 'From your main account', zh: '由主要戶口扣除' },
  'investments.accountCard.holdings': { en: 'Holdings', zh: '持倉' },

  'accounts.banner.savingSimulator.title': { en: 'See your savings grow', zh: '看看儲蓄如何增長' },
  'accounts.banner.savingSimulator.subtitle': {
    en: 'Find out how soon you could reach a goal.',
    zh: '計算多快可以達成目標。',
  },
  'accounts.banner.currencyExchange.title': {
    en: 'Up to {rate} p.a. on foreign currencies',
    zh: '外幣年利率高達 {rate}',
  },
  'accounts.banner.currencyExchange.subtitle': { en: 'Exchange now', zh: '立即兌換' },
});

/**
 * Module augmentation: TypeScript merges this interface with the one in defineTexts. It exists for
 * the type checker only, so a file can compile with these keys without importing this module, but
 * that alone doesn't load the texts.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
