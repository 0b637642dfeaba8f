/*
 * Defines the English and Chinese wording for the accident plans, from descriptions and benefit
 * amounts to promotions and the plan select list. It exports nothing: importing it runs
 * `defineTexts`, and the declaration at the end adds the keys to the shared type. Callers build
 * many keys from a tier name, so a family looked up that way needs an entry for `basic`, `value`
 * and `max` alike.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Gives both languages the same figure. The no-break space keeps number and currency on one line,
 * so '3,000' can't be parted from HKD. The figure is display text with its commas typed in, not a
 * number to calculate with.
 */
const amount = (figure: string) => ({ en: `${figure}\u00a0HKD`, zh: `${figure}\u00a0HKD` });

/**
 * Names in braces are filled in by the caller, here from `WELCOME_OFFER`, so a renamed placeholder
 * has to change in both languages and in that object. Double asterisks mark the stressed words;
 * the banner titles go without them. Only a fourth bullet is defined per tier, since the first
 * three are made from the benefits. The largest death and medical amounts, 1,500,000 and 15,000,
 * are also written out in the product overview texts, so a change to the cover has to be made in
 * both places.
 */
const texts = defineTexts({
  'insurance.personalAccident.plan.basic.description': {
    en: 'The essentials, for the price of a milk tea.',
    zh: '一杯奶茶的價錢，基本保障齊備。',
  },
  'insurance.personalAccident.plan.value.description': {
    en: 'More room for bills and time off work.',
    zh: '保額更充裕，安心休養。',
  },
  'insurance.personalAccident.plan.max.description': {
    en: 'Our fullest cover, for those others rely on.',
    zh: '最全面的保障，適合家庭支柱。',
  },

  'insurance.personalAccident.benefit.death': { en: 'Death or disability', zh: '身故或永久傷殘' },
  'insurance.personalAccident.benefit.medical': { en: 'Medical bills', zh: '醫療費用' },
  'insurance.personalAccident.benefit.hospital': { en: 'Hospital cash', zh: '住院現金' },
  'insurance.personalAccident.benefit.fracture': { en: 'Broken bones', zh: '骨折' },
  'insurance.personalAccident.benefit.bonesetter': { en: 'Physio and bonesetter', zh: '物理治療及跌打' },
  'insurance.personalAccident.benefit.perAccident': { en: 'per accident', zh: '每宗意外' },
  'insurance.personalAccident.benefit.perDay': { en: 'per day', zh: '每日' },
  'insurance.personalAccident.benefit.perYear': { en: 'per year', zh: '每年' },
  'insurance.personalAccident.benefit.death.basic': amount('300,000'),
  'insurance.personalAccident.benefit.death.value': amount('800,000'),
  'insurance.personalAccident.benefit.death.max': amount('1,500,000'),
  'insurance.personalAccident.benefit.medical.basic': amount('3,000'),
  'insurance.personalAccident.benefit.medical.value': amount('8,000'),
  'insurance.personalAccident.benefit.medical.max': amount('15,000'),
  'insurance.personalAccident.benefit.hospital.basic': amount('200'),
  'insurance.personalAccident.benefit.hospital.value': amount('400'),
  'insurance.personalAccident.benefit.hospital.max': amount('800'),
  'insurance.personalAccident.benefit.fracture.basic': amount('10,000'),
  'insurance.personalAccident.benefit.fracture.value': amount('25,000'),
  'insurance.personalAccident.benefit.fracture.max': amount('50,000'),
  'insurance.personalAccident.benefit.bonesetter.basic': amount('1,000'),
  'insurance.personalAccident.benefit.bonesetter.value': amount('2,000'),
  'insurance.personalAccident.benefit.bonesetter.max': amount('3,000'),
  'insurance.personalAccident.extra.sports': {
    en: '**Amateur sports**, from hiking to skiing',
    zh: '**業餘運動**，行山以至滑雪',
  },
  'insurance.personalAccident.extra.transport': {
    en: '**Double payout** on public transport',
    zh: '乘搭公共交通工具**雙倍賠償**',
  },

  'insurance.personalAccident.promotion.basic': {
    en: '**First {freeMonths} months free** on your first policy',
    zh: '首次投保，**首 {freeMonths} 個月免費**',
  },
  'insurance.personalAccident.promotion.value': {
    en: '**{rebateMonths} months’ premium back** after {rebateAfter} premiums',
    zh: '繳付第 {rebateAfter} 期後，**回贈 {rebateMonths} 個月保費**',
  },
  'insurance.personalAccident.promotion.max': {
    en: '**An offer** applies to this plan',
    zh: '此計劃現有**推廣優惠**',
  },
  'insurance.planSelectItem.promotion.label': { en: 'Welcome offer', zh: '迎新優惠' },
  'insurance.planSelectItem.basic.bullet.4.label': { en: 'Amateur sports', zh: '業餘運動' },
  'insurance.planSelectItem.basic.bullet.4.emphasis': { en: 'Included', zh: '同樣受保' },
  'insurance.planSelectItem.value.bullet.4.label': { en: 'On public transport', zh: '乘搭公共交通工具' },
  'insurance.planSelectItem.value.bullet.4.emphasis': { en: 'Double payout', zh: '雙倍賠償' },
  'insurance.planSelectItem.max.bullet.4.label': { en: 'On public transport', zh: '乘搭公共交通工具' },
  'insurance.planSelectItem.max.bullet.4.emphasis': { en: 'Double payout', zh: '雙倍賠償' },
  'insurance.planSelectItem.pricing': { en: 'a month, levy included', zh: '每月，已包括保費徵費' },
  'insurance.planSelectItem.noPrice': { en: 'The price couldn’t be loaded', zh: '未能載入保費' },

  'insurance.personalAccident.promotionBanner.basic.title': {
    en: 'First {freeMonths} months free',
    zh: '首 {freeMonths} 個月免費',
  },
  'insurance.personalAccident.promotionBanner.basic.description': { en: 'Nothing to pay today.', zh: '今日毋須付款。' },
  'insurance.personalAccident.promotionBanner.value.title': {
    en: '{rebateMonths} months’ premium back',
    zh: '回贈 {rebateMonths} 個月保費',
  },
  'insurance.personalAccident.promotionBanner.value.description': {
    en: 'Paid back after {rebateAfter} premiums.',
    zh: '繳付第 {rebateAfter} 期保費後回贈。',
  },
  'insurance.personalAccident.promotionBanner.max.title': { en: 'Offer applied', zh: '已享優惠' },
  'insurance.personalAccident.promotionBanner.max.description': {
    en: 'See the details when you confirm.',
    zh: '確認投保前可查看詳情。',
  },
});

/**
 * Merges these keys into the shared `Texts` interface. The type is taken from the object above, so
 * a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
