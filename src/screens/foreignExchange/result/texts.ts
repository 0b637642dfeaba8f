import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.failure.balance': { en: 'There wasn’t enough money in the account.', zh: '戶口結餘不足。' },
  'accounts.fx.failure.maintenance': {
    en: 'Currency exchange was under maintenance.',
    zh: '外幣兌換服務當時正在維護。',
  },
  'accounts.fx.failure.details': {
    en: 'Your personal details had to be confirmed first.',
    zh: '須先在應用程式確認個人資料。',
  },
  'accounts.fx.failure.account': { en: 'One of its accounts couldn’t be used.', zh: '其中一個戶口未能使用。' },
  'accounts.fx.failure.amount': { en: 'The amount was no longer accepted.', zh: '金額已不符合要求。' },
  'accounts.fx.result.done.description': {
    en: 'It’s in your account and ready to use.',
    zh: '款項已存入戶口，可即時使用。',
  },
  'accounts.fx.result.newCurrency': {
    en: 'Your new {currency} account is open.',
    zh: '你的 {currency} 戶口已開立。',
  },
  'accounts.fx.result.pending.title': { en: 'We’re exchanging your money', zh: '正在處理兌換' },
  'accounts.fx.result.pending.description': {
    en: 'Your rate is locked in. You’ll see the result here, and under Activity.',
    zh: '匯率已鎖定，結果會在此頁及交易紀錄顯示。',
  },
  'accounts.fx.result.from': { en: 'From', zh: '由' },
  'accounts.fx.result.to': { en: 'To', zh: '至' },
  'accounts.fx.result.time': { en: 'Time', zh: '時間' },
  'accounts.fx.result.failed.title': { en: 'Your exchange didn’t go through', zh: '兌換未能完成' },
  'accounts.fx.result.failed.description': {
    en: 'Your money is back in your account. You can try again at a new rate.',
    zh: '款項已退回你的戶口，你可按新匯率再試。',
  },
  'accounts.fx.td.offer.title': { en: 'Earn {rate} a year on it', zh: '賺取 {rate} 年利率' },
  'accounts.fx.td.offer.description': {
    en: 'A short time deposit, offered only on this page, right after an exchange.',
    zh: '短期定期存款優惠，只在兌換後於此頁提供。',
  },
  'accounts.fx.td.offer.view': { en: 'See the offer', zh: '查看優惠' },
  'accounts.fx.td.offer.giveUp': { en: 'No, thanks', zh: '不用了' },
  'accounts.fx.td.offerDrawer.title': { en: 'Choose a term', zh: '選擇存款期' },
  'accounts.fx.td.offerDrawer.description': {
    en: 'Special rates for the {currency} that you’ve just bought.',
    zh: '你剛買入的 {currency} 可享以下特惠年利率。',
  },
  'accounts.fx.td.offerDrawer.entry': { en: '{days} days at {rate} a year', zh: '{days} 日，年利率 {rate}' },
  'accounts.fx.td.offerDrawer.earning': { en: 'You earn {amount}', zh: '可賺取 {amount}' },
  'accounts.fx.td.confirm.title': { en: 'Deposit {amount}', zh: '存入 {amount}' },
  'accounts.fx.td.confirm.open': { en: 'Open deposit', zh: '開立定期存款' },
  'accounts.fx.td.confirm.note': {
    en: 'Interest is worked out on a {days}-day year. Taking the money out early costs the interest and a fee of up to {fee}.',
    zh: '利息以每年 {days} 日計算。提早提取會失去利息，並須支付最多 {fee} 手續費。',
  },
  'accounts.fxFlow.td.giveUpPopup.title': { en: 'Give up this offer?', zh: '放棄此優惠？' },
  'accounts.fxFlow.td.giveUpPopup.description': {
    en: 'These rates are only offered right after an exchange.',
    zh: '此年利率只在兌換後即時提供。',
  },
  'accounts.fxFlow.td.giveUpPopup.confirmBtn': { en: 'Give it up', zh: '放棄' },
  'accounts.fxFlow.td.giveUpPopup.cancelBtn': { en: 'Keep it', zh: '保留優惠' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
