/*
 * Registers the English and Chinese wording of the US trading activation pages and adds its keys
 * to the shared Texts interface. The defineTexts call supplies the values, and the module
 * declaration at the end derives the types from that same object, so a new key is written once.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.activateUsTrading.navBar': { en: 'US trading', zh: '美股交易' },
  'investments.activateUsTrading.overview.title': { en: 'Add the US market', zh: '加入美股市場' },
  'investments.activateUsTrading.overview.description': {
    en: 'Buy US stocks and ETFs from your investment account, from a fraction of a share.',
    zh: '透過你的投資戶口買賣美股及美國 ETF，零碎股份亦可。',
  },
  'investments.activateUsTrading.confirmation.title': { en: 'Please confirm', zh: '請確認' },
  'investments.activateUsTrading.confirmation.description': {
    en: 'The US tax authority asks every investor from abroad for a Form W-\u20608BEN. We fill it in from what you told us when you opened your account.',
    zh: '美國稅務局要求每位海外投資者提交 W-\u20608BEN 表格。我們會按你開戶時提供的資料代為填寫。',
  },
  'investments.activateUsTrading.confirmation.beneficialOwner': {
    en: 'I am the beneficial owner of this account.',
    zh: '本人是此戶口的實益擁有人。',
  },
  'investments.activateUsTrading.confirmation.notUsPerson': {
    en: 'I am not a US citizen, resident or green card holder.',
    zh: '本人並非美國公民、居民或綠卡持有人。',
  },
  'investments.activateUsTrading.confirmation.checkbox': {
    en: 'Both are true, and I agree to the Form W-8BEN.',
    zh: '以上兩項均屬實，本人同意 W-8BEN 表格的內容。',
  },
  'investments.activateUsTrading.confirmation.cta': { en: 'Activate US trading', zh: '啟用美股交易' },
  'investments.activateUsTrading.success.title': { en: 'US trading is on', zh: '已啟用美股交易' },
  'investments.activateUsTrading.success.description': {
    en: 'You can now buy US stocks and ETFs.',
    zh: '你現在可以買賣美股及美國 ETF。',
  },
  'investments.activateUsTrading.success.cta.gotoKivInvest': { en: 'Go to Invest', zh: '前往投資' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
