/*
 * Holds the wording of the onboarding and of the trade disclosure in English and Chinese, and
 * makes its keys known to the type checker. The call to defineTexts runs once when the module
 * loads, so modules that look up these keys import './texts' for that effect alone. The
 * declaration at the end takes the keys from the object itself, so a new text needs one entry and
 * no second list. Words in braces are filled in by the caller: 'investments.amountWithCurrency'
 * with '100' and 'HKD' reads '100 HKD'.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some figures here are copies of rules held in code: the 50,000 HKD must follow MIN_LIQUID_ASSETS
 * in steps.tsx, and the age of 60 the constant that checks.ts compares with, as neither text takes
 * a parameter. A placeholder needs the same name in both languages and in the call. The question
 * about trading experience stands under two keys, so rewording one leaves the other as it was. The
 * long disclosure keeps its paragraphs in one string, in the same order in both languages.
 */
const texts = defineTexts({
  'investments.amountWithCurrency': { en: '{amount} {currency}', zh: '{amount} {currency}' },
  'investments.va.onboard.title': { en: 'Get started with virtual assets', zh: '開始投資虛擬資產' },
  'investments.va.onboard.subtitle': {
    en: 'Answer a few questions and read what you need to know. It takes about ten minutes.',
    zh: '回答幾條問題並閱讀重要資料，約需十分鐘。',
  },
  'investments.va.onboard.unlocks': { en: 'You can then also buy', zh: '完成後你亦可買入' },
  'investments.va.onboard.unlocks.cryptoEtf': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.va.onboard.unlocks.derivatives': { en: 'Derivatives ETFs', zh: '衍生產品 ETF' },
  'investments.va.onboard.unlocks.funds': { en: 'Funds', zh: '基金' },
  'investments.va.onboard.start': { en: 'Start', zh: '開始' },
  'investments.va.onboard.menu': { en: 'More options', zh: '更多選項' },
  'common.cta.quit': { en: 'Leave for now', zh: '暫時離開' },

  'investments.va.onboard.age.title': {
    en: 'Have you traded virtual assets before?',
    zh: '你曾否買賣虛擬資產？',
  },
  'investments.va.onboard.age.description': {
    en: 'Customers aged 60 or over need experience of trading virtual assets.',
    zh: '年滿 60 歲的客戶須具相關經驗，方可買賣虛擬資產。',
  },
  'investments.va.onboard.age.refused': {
    en: 'You need that experience to trade virtual assets with us. Your other investments aren’t affected.',
    zh: '由於你沒有相關經驗，我們未能為你開通虛擬資產買賣。你的其他投資不受影響。',
  },
  'investments.va.onboard.totalLiquidAsset.title': {
    en: 'What are your liquid assets worth?',
    zh: '你的流動資產值多少？',
  },
  'investments.va.onboard.totalLiquidAsset.description': {
    en: 'Cash, deposits, and investments that you could sell within a few days',
    zh: '包括現金、存款，以及可於數日內變現的投資',
  },
  'investments.va.onboard.totalLiquidAsset.label': { en: 'Amount in HKD', zh: '金額（港元）' },
  'investments.va.onboard.totalLiquidAsset.error.tooLow': {
    en: 'You need at least 50,000 HKD in liquid assets',
    zh: '流動資產須至少為 50,000 HKD',
  },

  'investments.va.onboard.monthlyIncome.subtitle': { en: 'What do you earn a month?', zh: '你每月入息多少？' },
  'investments.va.onboard.monthlyIncome.input.label': {
    en: 'Monthly income in {currency}',
    zh: '每月入息（{currency}）',
  },
  'investments.va.onboard.monthlyIncome.insight': {
    en: 'Include salary, rental income and pensions, before tax. We check your other answers against it.',
    zh: '請計入除稅前的薪金、租金收入及退休金。我們會以此核對你的其他答案。',
  },
  'investments.va.onboard.confirmation.monthlyIncome.title': { en: 'Monthly income', zh: '每月入息' },
  'investments.va.monthlyIncome.confirm.title': { en: 'Check your income', zh: '核對入息' },
  'investments.va.monthlyIncome.updateSuccess.title': { en: 'Your income is updated', zh: '入息已更新' },

  'investments.va.onboard.riskTolerance.title': {
    en: 'How much are you ready to lose in a year?',
    zh: '你每年可承受多少虧損？',
  },
  'investments.va.onboard.riskTolerance.slider': { en: 'Loss in a year', zh: '每年虧損' },
  'investments.va.onboard.riskTolerance.unanswered': {
    en: 'Drag or tap the slider to answer.',
    zh: '請拖動或輕觸滑桿作答。',
  },
  'investments.va.onboard.riskTolerance.limit': { en: 'Highest virtual-asset limit', zh: '虛擬資產最高上限' },
  'investments.va.onboard.riskTolerance.restricted': {
    en: 'You won’t be able to buy {names}: they may lose more than this.',
    zh: '你將未能買入 {names}，因其潛在虧損高於此水平。',
  },
  'investments.va.onboard.riskTolerance.allRestricted': {
    en: 'You won’t be able to buy any virtual asset: they all may lose more than this in a year.',
    zh: '你將未能買入任何虛擬資產，因其每年潛在虧損均高於此水平。',
  },
  'investments.va.onboard.riskTolerance.locked': {
    en: 'You changed this answer recently, so it can only be confirmed for now.',
    zh: '你最近曾更改此答案，現時只可確認。',
  },

  'investments.va.onboard.done.title': { en: 'What you can invest in', zh: '你可投資的產品' },
  'investments.va.onboard.done.description': {
    en: 'By the answers that you have given',
    zh: '按你所提供的答案',
  },

  'investments.va.tradingExperience.title': {
    en: 'Have you traded virtual assets before?',
    zh: '你曾否買賣虛擬資產？',
  },
  'investments.va.tradingExperience.description': {
    en: 'Customers aged 60 or over need experience of trading virtual assets.',
    zh: '年滿 60 歲的客戶須具相關經驗，方可買入虛擬資產。',
  },
  'investments.va.tradeDisclosure.title': { en: 'Before you buy', zh: '買入前請細閱' },
  'investments.va.tradeDisclosure.content': {
    en: '**You can lose everything.** Prices can halve within days, at any hour, and nobody makes up for it.\n\n**Nobody stands behind it.** A virtual asset has no earnings, no government and no deposit protection.\n\n**You may not be able to sell.** Trading can stop, and buyers can be few.\n\n**We keep it for you.** Your assets lie with a licensed custodian, apart from our own. You can’t move them to a wallet of yours.\n\n**The law can change.** New rules or taxes can lower what an asset is worth, or end its trading.',
    zh: '**你或會損失全部投資。** 價格可於數日內下跌一半，且隨時發生，並無任何補償。\n\n**背後沒有保證。** 虛擬資產沒有盈利、政府或存款保障計劃支持。\n\n**你未必能夠賣出。** 交易可能暫停，買家亦可能不足。\n\n**由我們代為保管。** 你的資產存放於持牌託管人，並與本行資產分開；你不能把資產轉移至個人錢包。\n\n**法例或會改變。** 新規例或稅項可令資產貶值，甚至停止買賣。',
  },
  'investments.va.tradeDisclosure.accept': { en: 'I understand the risks', zh: '我明白有關風險' },
});

/**
 * Reopens the module of defineTexts to add to its types. The path has to be the one that names
 * that module, and this file has to keep a top-level import or export: without one, TypeScript
 * would read this as the declaration of a new module.
 */
declare module '#/core/texts/defineTexts' {
  // An interface, because interfaces of one name merge, which type aliases cannot do; other
  // modules can add their own keys to Texts in the same way. The body is empty since the inherited
  // members are all it adds.
  interface Texts extends TextsOf<typeof texts> {}
}
