import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.revokeConsentFlow.navBar': { en: 'Withdraw consent', zh: '撤回同意' },
  'investments.revokeConsentFlow.intro.title': {
    en: 'Your consent to investor identification',
    zh: '投資者識別同意書',
  },
  'investments.revokeConsentFlow.intro.description': {
    en: 'The regulator wants to know who is behind each order in Hong Kong. When you opened your account, you agreed that we may share your name, identity document and date of birth for this.',
    zh: '監管機構須識別在香港發出每項買賣指示的投資者。你開戶時同意我們為此提供你的姓名、身份證明文件及出生日期。',
  },
  'investments.revokeConsentFlow.details.title': { en: 'If you withdraw it', zh: '撤回同意後' },
  'investments.revokeConsentFlow.details.buy.title': { en: 'No more buying', zh: '不能再買入' },
  'investments.revokeConsentFlow.details.buy.description': {
    en: 'Your open orders to buy, plans and IPO applications end, and we accept no new ones.',
    zh: '你未完成的買入指示、月供計劃及新股認購將會取消，我們亦不會再接受新的指示。',
  },
  'investments.revokeConsentFlow.details.sell.title': { en: 'Selling stays open', zh: '仍可賣出' },
  'investments.revokeConsentFlow.details.sell.description': {
    en: 'You can sell or transfer what you hold at any time.',
    zh: '你可隨時賣出或轉出持有的投資。',
  },
  'investments.revokeConsentFlow.details.return.title': { en: 'No way back in the app', zh: '不能在應用程式內復原' },
  'investments.revokeConsentFlow.details.return.description': {
    en: 'To buy again, you need a new investment account.',
    zh: '如要再次買入，須重新開立投資戶口。',
  },
  'investments.revokeConsentFlow.details.cta': { en: 'Withdraw my consent', zh: '撤回同意' },
  'investments.revokeConsentFlow.confirmationModal.title': { en: 'Withdraw your consent?', zh: '確定撤回同意？' },
  'investments.revokeConsentFlow.confirmationModal.description': {
    en: 'You can’t buy from now on, only sell or transfer what you hold.',
    zh: '由現在起，你不能再買入，只可賣出或轉出持有的投資。',
  },
  'investments.revokeConsentFlow.success.title': { en: 'Your consent is withdrawn', zh: '已撤回同意' },
  'investments.revokeConsentFlow.success.description': {
    en: 'You can still sell what you hold.',
    zh: '你仍可賣出持有的投資。',
  },
  'investments.revokeConsentFlow.revoked.title': { en: 'You have withdrawn your consent', zh: '你已撤回同意' },
  'investments.revokeConsentFlow.revoked.description': {
    en: 'You can sell what you hold. To buy again, close this account and open a new one.',
    zh: '你可賣出持有的投資。如要再次買入，請先結束此戶口，再開立新戶口。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
