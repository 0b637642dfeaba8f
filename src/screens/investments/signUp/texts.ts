import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.onboarding.title': { en: 'Investment account', zh: '投資戶口' },
  'common.moreMenu.cta.documents': { en: 'Documents', zh: '文件' },
  'investments.onboarding.travelRecord.wait': {
    en: 'Taking longer? You can come back later.',
    zh: '等候太久？你可稍後回來。',
  },
  'investments.onboarding.menu.quit': { en: 'Finish later', zh: '稍後再完成' },

  'investments.onboarding.background.title': { en: 'About you as an investor', zh: '你的投資背景' },
  'investments.onboarding.investmentProductValidationModal.title': {
    en: 'No product will suit you',
    zh: '沒有適合你的產品',
  },
  'investments.onboarding.investmentProductValidationModal.description': {
    en: 'You never want to lose any of your money. Every investment can lose value, so you could open the account but not buy anything.',
    zh: '你不接受任何虧損，但所有投資均有機會貶值。你仍可開立戶口，但不能買入任何產品。',
  },
  'investments.onboarding.investmentProductValidationModal.primaryCta': { en: 'Continue anyway', zh: '仍然繼續' },
  'investments.onboarding.investmentProductValidationModal.secondaryCta': { en: 'Change my answer', zh: '更改答案' },
  'investments.onboarding.validationWarningModal.title': {
    en: 'You may need this money',
    zh: '你可能需要動用這筆資金',
  },
  'investments.onboarding.validationWarningModal.description': {
    en: 'Prices can be low just when you need to sell. Please invest only what you can do without for a while.',
    zh: '當你需要套現時，價格可能正處於低位。請只投資暫時毋須動用的資金。',
  },
  'investments.onboarding.validationWarningModal.primaryCta': { en: 'I understand, continue', zh: '明白並繼續' },
  'investments.onboarding.validationWarningModal.secondaryCta': { en: 'Change my answer', zh: '更改答案' },

  'investments.onboarding.currentCompany.description': {
    en: 'Such as a securities broker, a fund manager or a bank. If so, we need your employer’s consent.',
    zh: '例如券商、基金公司或銀行。如是，我們需要你的僱主同意書。',
  },

  'investments.onboarding.mainland.title': { en: 'Two declarations', zh: '兩項聲明' },
  'investments.onboarding.mainland.nonHkidHolder': {
    en: 'I do not hold a Hong Kong identity card.',
    zh: '本人並無持有香港身份證。',
  },
  'investments.onboarding.mainland.sourceOfFunds': {
    en: 'The money that I invest comes from outside the Chinese mainland, and I follow the mainland’s rules on moving money abroad.',
    zh: '本人用作投資的資金來自中國內地以外地區，並遵守內地有關資金出境的規定。',
  },

  'investments.onboarding.w8Ben.title': { en: 'Which markets do you want to trade?', zh: '你想買賣哪些市場的股票？' },
  'investments.onboarding.w8Ben.hk.title': { en: 'Hong Kong', zh: '香港股票' },
  'investments.onboarding.w8Ben.hk.description': { en: 'Always included', zh: '已包括在戶口內' },
  'investments.onboarding.w8Ben.us.title': { en: 'United States', zh: '美國股票' },
  'investments.onboarding.w8Ben.us.description': {
    en: 'From 1 share, or a part of one',
    zh: '一股起，部分股票可買入零碎股份',
  },
  'investments.onboarding.w8Ben.explanation': {
    en: 'By choosing US stocks, you declare on Form W-8BEN that you are not a US taxpayer. We fill in the form for you; you sign it with your application.',
    zh: '選擇買賣美股，即表示你以 W-8BEN 表格聲明並非美國納稅人。我們會為你填妥表格，你只須在申請時一併簽署。',
  },
  'investments.onboarding.w8Ben.more': { en: 'Read the declaration', zh: '細閱聲明' },

  'investments.onboarding.loading.title': { en: 'Your bank account comes first', zh: '正在開立你的銀行戶口' },
  'investments.onboarding.loading.description': {
    en: 'Your answers are saved. As soon as your bank account is open, you can check and sign your application under Investments.',
    zh: '你的答案已儲存。銀行戶口開立後，你便可在「投資」核對並簽署申請。',
  },

  'investments.onboarding.confirmation.title': { en: 'Check your application', zh: '核對你的申請' },
  'investments.onboarding.confirmation.personalDetails.title': { en: 'Personal details', zh: '個人資料' },
  'investments.onboarding.confirmation.personalDetails.residentialAddress': { en: 'Home address', zh: '住址' },
  'investments.onboarding.confirmation.personalDetails.mailingAddress': { en: 'Mailing address', zh: '通訊地址' },
  'investments.onboarding.confirmation.occupation.title': { en: 'Occupation', zh: '職業' },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.title': {
    en: 'Nationality and tax',
    zh: '國籍及稅務資料',
  },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.nationalities': { en: 'Nationality', zh: '國籍' },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.taxJurisdictions': {
    en: 'Tax residence and number',
    zh: '稅務居民身份及編號',
  },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.usStatus': { en: 'US status', zh: '美國身份' },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.isUsCitizen': {
    en: 'US citizen or resident',
    zh: '美國公民或居民',
  },
  'investments.onboarding.confirmation.nationalitiesAndTaxInfo.isNotUsCitizen': {
    en: 'Not a US citizen or resident',
    zh: '並非美國公民或居民',
  },
  'investments.onboarding.confirmation.background.title': { en: 'About you as an investor', zh: '投資背景' },
  'investments.onboarding.confirmation.background.objective': { en: 'Objective', zh: '投資目標' },
  'investments.onboarding.confirmation.background.experience': { en: 'Trading experience', zh: '證券買賣經驗' },
  'investments.onboarding.confirmation.background.education': { en: 'Education', zh: '學歷' },
  'investments.onboarding.confirmation.financialSituation.title': { en: 'Your reserves', zh: '財務狀況' },
  'investments.onboarding.confirmation.financialSituation.liquidity': {
    en: 'Can you do without this money?',
    zh: '投資資金是否暫時毋須動用？',
  },
  'investments.onboarding.confirmation.employer.title': { en: 'Employer', zh: '僱主' },
  'investments.onboarding.confirmation.employer.isLicensed': {
    en: 'Licensed or registered with the SFC',
    zh: '證監會持牌或註冊機構',
  },
  'investments.onboarding.confirmation.markets.title': { en: 'Markets', zh: '市場' },
  'investments.onboarding.confirmation.markets.hk': { en: 'Hong Kong', zh: '香港' },
  'investments.onboarding.confirmation.markets.hkAndUs': { en: 'Hong Kong and United States', zh: '香港及美國' },
  'investments.onboarding.confirmation.tick.terms': {
    en: 'I have read the investment account terms and understand the risks.',
    zh: '本人已細閱投資戶口條款，並明白有關風險。',
  },
  'investments.onboarding.confirmation.tick.w8Ben': {
    en: 'I am not a US taxpayer, and the details above are correct.',
    zh: '本人並非美國納稅人，而以上資料均屬正確。',
  },
  'investments.onboarding.confirmation.tick.depositInfo': {
    en: 'The bank may use the details of my bank account for this application.',
    zh: '本人同意銀行使用本人銀行戶口的資料處理此申請。',
  },
  'investments.onboarding.confirmation.tick.personalData': {
    en: 'The bank may give my details to regulators and exchanges where the law asks for it.',
    zh: '本人明白銀行會按法例要求，向監管機構及交易所提供本人資料。',
  },
  'investments.onboarding.confirmation.cta': { en: 'Continue to signature', zh: '下一步：簽署' },

  'investments.onboarding.eSignatureTips.title': { en: 'Sign as you would on paper', zh: '像在紙上簽名一樣' },
  'investments.onboarding.eSignatureTips.animationTextOne': {
    en: 'Take your time, and write clearly',
    zh: '慢慢書寫，字跡清晰',
  },
  'investments.onboarding.eSignatureTips.animationTextTwo': {
    en: 'Sign as you usually do, inside the frame',
    zh: '以慣用簽名在框內簽署',
  },

  'investments.onboarding.eSignature.title': { en: 'Your signature', zh: '你的簽名' },
  'investments.onboarding.eSignature.tooShort': { en: 'Please write your whole signature.', zh: '請簽署完整簽名。' },
  'investments.onboarding.eSignature.disclaimer': {
    en: 'You sign the account opening form and, for US stocks, Form W‑8BEN.',
    zh: '你將簽署開戶表格；如選擇美股，亦包括 W-8BEN 表格。',
  },
  'investments.onboarding.eSignature.cta': { en: 'Open my account', zh: '開立投資戶口' },
  'investments.onboarding.eSignature.refused': {
    en: 'We can’t open your account yet',
    zh: '暫時未能開立戶口',
  },
  'investments.onboarding.eSignature.review': { en: 'Check my details', zh: '核對資料' },
  'investments.onboarding.eSignature.refused.TOO_OLD': {
    en: 'If you’re 65 or over, an adviser opens the account with you. Please call or chat with us.',
    zh: '65 歲或以上客戶須由專員協助開戶，請致電我們或與我們對話。',
  },
  'investments.onboarding.eSignature.refused.US_TAXPAYER': {
    en: 'We can’t offer investment accounts to US taxpayers.',
    zh: '我們暫未能為美國納稅人提供投資戶口。',
  },
  'investments.onboarding.eSignature.refused.other': {
    en: 'Please check your answers and try again.',
    zh: '請核對你的答案後再試一次。',
  },
  'investments.onboarding.processing.active.title': { en: 'Your investment account is open', zh: '投資戶口已開立' },
  'investments.onboarding.processing.active.description': {
    en: 'Move some money in, and you are ready for your first order.',
    zh: '存入款項後，即可開始第一宗買賣。',
  },
  'investments.onboarding.processing.active.cta': { en: 'Start investing', zh: '開始投資' },
  'investments.onboarding.processing.pending.title': { en: 'We have your application', zh: '我們已收到你的申請' },
  'investments.onboarding.processing.pending.description': {
    en: 'One thing is missing: your employer’s consent. You can upload it now or later.',
    zh: '尚欠你的僱主同意書，你可以立即或稍後上載。',
  },
  'investments.onboarding.processing.review.description': {
    en: 'Your document has arrived too. The review takes up to two working days, and we’ll send you a message.',
    zh: '文件亦已收到。審核最多需兩個工作天，完成後會通知你。',
  },
  'investments.onboarding.processing.pending.cta': { en: 'Upload now', zh: '立即上載' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
