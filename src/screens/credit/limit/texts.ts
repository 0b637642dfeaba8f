import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditLimit.title': { en: 'Credit limit', zh: '信貸額' },
  'lending.creditLimit.new': { en: 'New credit limit', zh: '新信貸額' },
  'lending.creditLimit.current': { en: 'Current limit', zh: '現有信貸額' },
  'lending.creditLimit.available': { en: 'Available afterwards', zh: '更改後可用額' },
  'lending.creditLimit.highest': { en: 'You can set up to', zh: '可設定上限' },
  'lending.creditLimit.range': {
    en: 'From {min} to {max}, in steps of {step}',
    zh: '{min} 至 {max}，以 {step} 為單位',
  },
  'lending.creditLimit.manage.heading': { en: 'Choose your limit', zh: '選擇你的信貸額' },
  'lending.creditLimit.manage.description': {
    en: 'It changes at once. While you qualify to borrow, you can raise it again up to the approved limit.',
    zh: '更改即時生效。只要你仍符合借貸資格，便可再調高至已批核的上限。',
  },
  'lending.creditLimit.manage.confirm': { en: 'Set new limit', zh: '設定新信貸額' },
  'lending.creditLimit.changed.title': { en: 'Your limit is {limit}', zh: '你的信貸額為 {limit}' },
  'lending.creditLimit.changed.description': { en: 'It’s ready to use.', zh: '現已可使用。' },
  'lending.creditLimit.approved.description': {
    en: 'Your limit stays as it is until you change it.',
    zh: '在你更改之前，信貸額維持不變。',
  },
  'lending.creditLimit.slow.title': { en: 'We’re still changing your limit', zh: '信貸額仍在更改中' },
  'lending.creditLimit.slow.description': {
    en: 'We have your request. Check back in a few minutes.',
    zh: '我們已收到你的要求，請於數分鐘後再查看。',
  },
  'lending.creditLimit.higher.title': { en: 'Need more than this?', zh: '需要更高信貸額？' },
  'lending.creditLimit.higher.description': {
    en: 'Show us your latest income, and we’ll review your limit.',
    zh: '提交最新入息證明，我們會重新審批你的信貸額。',
  },
  'lending.creditLimit.higher.again': {
    en: 'You asked not long ago. You can ask again from {date}.',
    zh: '你最近曾申請提額，可於 {date}起再次申請。',
  },
  'lending.creditLimit.higher.button': { en: 'Ask for more', zh: '申請提額' },
  'lending.creditLimit.higher.offerTitle': { en: 'You can have up to {limit}', zh: '你可提升至 {limit}' },
  'lending.creditLimit.higher.offerDescription': {
    en: 'We’ve reviewed your account. No documents needed.',
    zh: '我們已檢視你的戶口，毋須提交文件。',
  },
  'lending.creditLimit.higher.offerButton': { en: 'See the offer', zh: '查看詳情' },
  'lending.creditLimit.higher.openTitle': { en: 'Your application is under way', zh: '你的申請正在處理中' },
  'lending.creditLimit.higher.openDescription': {
    en: 'See where it stands, and what we need from you.',
    zh: '查看進度及所需文件。',
  },
  'lending.creditLimit.higher.openButton': { en: 'View application', zh: '查看申請' },
  'lending.creditLimit.unchanged.title': { en: 'Your limit stays the same', zh: '你的信貸額維持不變' },
  'lending.creditLimit.unchanged.description': {
    en: 'We couldn’t raise it this time.',
    zh: '我們今次未能提升你的信貸額。',
  },
  'lending.creditLimit.increase.title': { en: 'Higher limit', zh: '提升信貸額' },
  'lending.creditLimit.increase.heading': { en: 'Ask for a higher limit', zh: '申請提升信貸額' },
  'lending.creditLimit.increase.description': {
    en: 'Upload a recent proof of income. Your current limit stays as it is while we check.',
    zh: '請上載最近的入息證明。審批期間，你的現有信貸額不受影響。',
  },
  'lending.creditLimit.increase.submit': { en: 'Apply', zh: '申請' },
  'lending.portfolioReview.title': { en: 'Limit review', zh: '信貸額檢視' },
  'lending.portfolioReview.intro.title': { en: 'You’ve earned a higher limit', zh: '你可獲更高信貸額' },
  'lending.portfolioReview.intro.description': {
    en: 'We’ve reviewed how you use Kiv Credit, and can offer you up to {limit}.',
    zh: '我們已檢視你使用 Kiv 信貸的情況，可為你提升至 {limit}。',
  },
  'lending.portfolioReview.intro.insight': {
    en: 'No documents and no fee. The offer holds until {date}.',
    zh: '毋須提交文件，費用全免。有效期至 {date}。',
  },
  'lending.portfolioReview.intro.chat': { en: 'Ask us about it', zh: '向我們查詢' },
  'lending.portfolioReview.decision.title': { en: 'Would you like a higher limit?', zh: '你想提升信貸額嗎？' },
  'lending.portfolioReview.decision.description': {
    en: 'Nothing changes unless you say so. Your interest rate and fees stay the same.',
    zh: '未經你同意，信貸額不會改變。利率及收費維持不變。',
  },
  'lending.portfolioReview.decision.offered': { en: 'We can offer', zh: '可提升至' },
  'lending.portfolioReview.decision.accept': { en: 'Yes, choose a limit', zh: '好，選擇信貸額' },
  'lending.portfolioReview.decision.decline': { en: 'Keep my limit', zh: '維持現有信貸額' },
  'lending.portfolioReview.amount.title': { en: 'How high?', zh: '想提升至多少？' },
  'lending.portfolioReview.amount.increase': { en: 'Increase', zh: '增加' },
  'lending.portfolioReview.decline.title': { en: 'Keep your limit as it is?', zh: '維持現有信貸額？' },
  'lending.portfolioReview.decline.description': {
    en: 'It stays at {limit}, and this offer ends.',
    zh: '信貸額將維持於 {limit}，此建議隨即失效。',
  },
  'lending.portfolioReview.over.title': { en: 'There’s no offer right now', zh: '暫時未有提額建議' },
  'lending.portfolioReview.over.description': {
    en: 'When we have one for you, you’ll find it on the page of your credit limit.',
    zh: '如有提額建議，會在信貸額頁面顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
