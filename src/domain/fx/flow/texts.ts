import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.fx.info.rate.short': { en: 'Rate', zh: '匯率' },
  'payment.fx.info.fee': { en: 'Fee', zh: '手續費' },
  'payment.fx.info.feeAt': { en: 'Fee ({rate})', zh: '手續費（{rate}）' },
  'payment.fx.info.noFee': { en: 'No fee', zh: '免手續費' },
  'payment.fx.info.update': { en: 'Rate held for {seconds}s', zh: '匯率鎖定 {seconds} 秒' },
  'payment.fx.info.estimate': {
    en: 'Estimate at today’s rate ({seconds}s)',
    zh: '按今日匯率估算（{seconds} 秒）',
  },
  'payment.fx.info.wait': { en: 'Getting the rate…', zh: '正在取得匯率…' },
  'accounts.fx.discount.markup.promotional.pill': {
    en: 'Offer: {markupDiscountFloor}% off markup',
    zh: '限時優惠：差價減 {markupDiscountFloor}%',
  },
  'accounts.fx.discount.markup.kivPlus.pill': {
    en: '{markupDiscountFloor}% off markup',
    zh: '差價減 {markupDiscountFloor}%',
  },
  'accounts.fx.discount.markup.volumeBased.pill': {
    en: '{markupDiscountFloor}% off markup',
    zh: '差價減 {markupDiscountFloor}%',
  },
  'payment.priceComparison.card.label': {
    en: 'Compared with other providers, you save up to {amountSaved}',
    zh: '與其他機構相比，你最多可節省 {amountSaved}',
  },
  'accounts.fx.oneTime.requestFx.error.title': { en: 'We couldn’t get a rate', zh: '未能取得匯率' },
  'accounts.fx.oneTime.requestFx.error.description': {
    en: 'Check your connection, or try again in a moment.',
    zh: '請檢查網絡連線，或稍後再試。',
  },
  'payment.fx.rate.subtitle.v2': {
    en: 'The rate that you confirm is the rate that you get.',
    zh: '你確認的匯率，就是成交的匯率。',
  },
  'payment.fx.rate.source': { en: '{source}, {time}', zh: '{source}，{time}' },
  'payment.fx.rate.provider.kiv.title': { en: 'Straight from the market', zh: '緊貼市場' },
  'payment.fx.rate.provider.kiv.source': { en: 'Interbank market', zh: '銀行同業市場' },
  'payment.fx.rate.provider.kiv.markup.title': { en: 'What do we charge?', zh: '我們如何收費？' },
  'payment.fx.rate.provider.kiv.markup.description': {
    en: 'We start from the mid-market rate, then add a small markup or a fee. Both are in the amounts that you see.',
    zh: '我們以市場中間價為基礎，另加少量差價或手續費，全部已計入你看到的金額。',
  },
  'payment.fx.rate.provider.kiv.validity.title': { en: 'How long does it last?', zh: '匯率有效多久？' },
  'payment.fx.rate.provider.kiv.validity.description': {
    en: 'We hold your rate until the countdown ends, then give you a new one.',
    zh: '匯率會鎖定至倒數完結，之後我們會提供新的匯率。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
