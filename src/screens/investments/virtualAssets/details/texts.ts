/*
 * Holds the English and Chinese wording of the virtual-asset details screen, of its buy and sell
 * footer and of the notes that explain why trading is blocked. Other modules load it with a bare
 * import and then look texts up by key through the translation hook, so a key has to be spelled
 * the same in both places. The block texts come in variants, and useBlockedInsightDescription
 * picks among them.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry need the same placeholder, as with {name} in the title, because the
 * caller hands over one set of values whichever language is shown.
 */
const texts = defineTexts({
  'investments.vaDetails.about.title': { en: 'About {name}', zh: '關於{name}' },
  'investments.stockDetails.footer.buy': { en: 'Buy', zh: '買入' },
  'investments.stockDetails.footer.sell': { en: 'Sell', zh: '賣出' },
  'investments.va.details.lastDay': { en: '24 hours', zh: '24 小時' },
  'investments.va.details.units': { en: 'Units', zh: '數量' },
  'investments.va.details.blocks.vpn': {
    en: 'You can’t trade virtual assets over a VPN. Switch it off and try again.',
    zh: '使用 VPN 時不能買賣虛擬資產，請關閉後再試。',
  },
  'investments.va.details.blocks.geo.both': {
    en: 'Virtual assets can’t be traded from where you are.',
    zh: '你目前所在地不能買賣虛擬資產。',
  },
  'investments.va.details.blocks.geo.sell': {
    en: 'From where you are, you can sell virtual assets but not buy them.',
    zh: '在你目前所在地，你只可賣出而不能買入虛擬資產。',
  },
  'investments.va.details.blocks.risk': { en: 'You can’t buy this asset', zh: '你未能買入此資產' },
  'investments.va.details.blocks.risk.description': {
    en: 'Your age or your investment profile doesn’t allow it. You can still sell what you hold.',
    zh: '按你的年齡或投資概況，你暫時不能買入。你仍可賣出現有持倉。',
  },
  'investments.va.details.blocks.risk.cta': { en: 'Who can buy', zh: '買入資格' },
  'investments.va.details.error': {
    en: 'We couldn’t check whether you may trade. Pull down to try again.',
    zh: '未能確認你的買賣資格，請下拉再試。',
  },
  'investments.va.eligibility.drawer.header': { en: 'Who can buy virtual assets', zh: '誰可買入虛擬資產' },
  'investments.va.eligibility.drawer.content': {
    en: 'You can buy a virtual asset if you:\n\n- are 20 or over and live in Hong Kong\n- have secondary education or more\n- accept losing as much in a year as the asset may lose\n- have traded virtual assets before, if you are 60 or over\n- don’t aim to preserve all of your capital',
    zh: '符合以下條件，你便可買入虛擬資產：\n\n- 年滿 20 歲並居於香港\n- 具中學或以上學歷\n- 可承受的每年虧損不低於該資產的潛在虧損\n- 如年滿 60 歲，須曾買賣虛擬資產\n- 投資目標並非完全保本',
  },
  'investments.va.eligibility.drawer.cta': { en: 'Review my profile', zh: '檢視我的投資概況' },
});

/**
 * Merges the keys above into the shared Texts interface, so a new entry gets its type from the
 * constant and needs no second declaration. This works as an augmentation only while the file has
 * a top-level import or export.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
