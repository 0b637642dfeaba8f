/*
 * Defines the English and Chinese texts for confirming an order, for its terms and for the success
 * screen. Importing the module runs defineTexts, which is why its users write a bare import of
 * './texts' before they translate a key. The three long disclaimers, for market orders, limit
 * orders and monthly plans, are Markdown that VATncDrawer renders, and it picks between them by
 * their literal keys. Renaming a key here means changing it there as well.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Shared by the three disclaimers, so a change here reaches all of them. It has no key of its own
 * and can't be translated by itself. It must stay above the texts, because their template strings
 * read it as soon as the module loads.
 */
const RISKS = {
  en: 'Virtual assets are not legal tender and are not protected by the Deposit Protection Scheme or the Investor Compensation Fund. Their prices can move sharply at any hour, and you may lose everything that you invest. They are held for you with a licensed custodian, apart from the bank’s own assets. There may be too few buyers when you want to sell.',
  zh: '虛擬資產並非法定貨幣，不受存款保障計劃或投資者賠償基金保障。價格可於任何時間大幅波動，你或會損失全部投資金額。虛擬資產由持牌託管人代你持有，並與本行資產分開存放。當你想賣出時，市場上的買家或會不足。',
};

/**
 * In the disclaimers, ** marks a heading as bold and the double line break starts a new paragraph;
 * losing one runs heading and text together. The {tnc} in the checkbox text is a placeholder that
 * both languages must keep, and the words of the link have their own key, ending in link.tnc.
 */
const texts = defineTexts({
  'investments.va.disclaimer.description': {
    en: 'Virtual assets are high-risk and very volatile. Invest only what you can afford to lose.',
    zh: '虛擬資產屬高風險產品，價格極為波動。請只投資你能夠承受損失的金額。',
  },
  'investments.va.order.confirmation.title': { en: 'Check your order', zh: '核對指示' },
  'investments.va.order.confirmation.disclaimer.checkbox.description.withDrawer': {
    en: 'I’ve read and agree to the {tnc}',
    zh: '我已閱讀並同意{tnc}',
  },
  'investments.va.order.confirmation.disclaimer.checkbox.description.link.tnc': {
    en: 'terms of this order',
    zh: '此指示的條款',
  },
  'investments.va.order.confirmation.disclaimer.drawer.title': { en: 'Terms of this order', zh: '指示條款' },
  'investments.va.order.confirmation.disclaimer.v2': {
    en: `**Market orders**\n\nYour order is filled at once at the best price there is. In a fast market this can differ from the price that you saw. An order that has been filled cannot be cancelled.\n\n**Risks**\n\n${RISKS.en}`,
    zh: `**市價盤**\n\n你的指示會即時按市場最佳價格成交。市況急變時，成交價或與你所見的價格不同。已成交的指示不能取消。\n\n**風險**\n\n${RISKS.zh}`,
  },
  'investments.va.order.confirmation.disclaimer.limit.v2': {
    en: `**Limit orders**\n\nYour order is filled at your price or a better one, in full, in part or not at all. We set the money or the assets aside until it is filled, cancelled or expires at the end of the day.\n\n**Risks**\n\n${RISKS.en}`,
    zh: `**限價盤**\n\n你的指示會按你的限價或更佳價格成交，可能全部、部分或未能成交。在指示成交、取消或於當日完結時到期前，相關款項或資產會被預留。\n\n**風險**\n\n${RISKS.zh}`,
  },
  'investments.va.order.confirmation.disclaimer.sip.v2': {
    en: `**Monthly plans**\n\nOn each day that you choose, we buy for the same amount at the market price, with fees on top, as long as there is enough cash in your investment account and room in your virtual-asset limit. Otherwise that purchase is left out. You can end the plan at any time, and change it on any day on which it doesn’t buy. Buying regularly does not protect you from losses.\n\n**Risks**\n\n${RISKS.en}`,
    zh: `**月供計劃**\n\n在你選定的每個日子，只要投資戶口有足夠現金，而你的虛擬資產上限仍有餘額，我們便會按市價買入相同金額，費用另計；否則該次買入會被略過。你可隨時終止計劃，亦可於買入當日以外的日子更改計劃。定期買入並不能保證免受損失。\n\n**風險**\n\n${RISKS.zh}`,
  },

  'investments.va.buy.error.viewCurrentRecurringPlan.cta': { en: 'View my plans', zh: '查看我的計劃' },

  'investments.va.order.success.buy': { en: 'Your order to buy is placed', zh: '買入指示已發出' },
  'investments.va.order.success.sell': { en: 'Your order to sell is placed', zh: '賣出指示已發出' },
  'investments.va.order.success.plan': { en: 'Your monthly plan is set', zh: '月供計劃已設定' },
  'investments.va.order.success.planChanged': { en: 'Your monthly plan is changed', zh: '月供計劃已更改' },
  'investments.va.order.success.market.description': {
    en: 'It’s filled within moments. You’ll find it in Activity.',
    zh: '指示將於短時間內成交，詳情可於交易紀錄查看。',
  },
  'investments.va.order.success.limit.description': {
    en: 'It’s filled once the market reaches your price. You’ll find it in Activity.',
    zh: '當市價到達你的限價時便會成交，詳情可於交易紀錄查看。',
  },
  'investments.va.order.success.plans': { en: 'View my plans', zh: '查看我的計劃' },
});

/**
 * Merges these keys into the shared Texts interface, so the compiler knows them wherever texts are
 * used. It exists for types only and leaves nothing at run time; the texts themselves come from
 * the call above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
