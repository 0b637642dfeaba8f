/*
 * Holds the English and Chinese wording of the Lumen screens and makes its keys known to the type
 * checker. The definitions run when the module is first loaded, which is why the linking screens
 * import it for its effect alone, before they look up a key. Keys under 'discover.lumen' cover
 * rewards and offers, while those under 'cards.lumen' cover linking and creating. Several of the
 * latter are put together at run time from a branch name, so a search for the full key does not
 * find every use.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The accountLinkage and createAccount keys run in parallel for authorization, success, fail and
 * cta.contactUs, and must keep the same endings: Fail with the branch 'createAccount' asks for
 * 'cards.lumen.createAccount.cta.contactUs'. Some wording makes promises that code elsewhere has
 * to keep. The points benefit states 1 point for every 5 HKD, so 100 HKD would read as 20 points,
 * and a new rate has to be changed in both languages. The fail descriptions say that nothing has
 * changed, so they suit a definite refusal and not a lost answer.
 */
const texts = defineTexts({
  'discover.lumen.title': { en: 'Lumen', zh: 'Lumen' },
  'discover.lumen.reward.member.title': { en: 'Your Lumen points', zh: '你的 Lumen 積分' },
  'discover.lumen.reward.earnedLastYear': {
    en: 'Earned with Kiv in the last 12 months',
    zh: '過去 12 個月在 Kiv 賺取',
  },
  'discover.lumen.reward.nonMember.title': { en: 'Points on every purchase', zh: '每次簽賬都有積分' },
  'discover.lumen.reward.nonMember.subtitle': { en: 'Link Lumen and let them add up', zh: '連結 Lumen，輕鬆累積' },
  'discover.lumen.reward.membershipTitle': { en: 'Linked membership', zh: '已連結會籍' },
  'discover.lumen.reward.allCustomer.cta.title': { en: 'New to Lumen, or a member?', zh: '新朋友或 Lumen 會員？' },
  'discover.lumen.reward.allCustomer.cta': { en: 'Start earning points', zh: '開始賺取積分' },
  'discover.lumen.campaigns': { en: 'Campaigns', zh: '推廣' },
  'discover.lumen.offers': { en: 'Only for Lumen members', zh: 'Lumen 會員專享' },
  'discover.lumen.offer.getIt': { en: 'Get the offer', zh: '領取優惠' },
  'discover.lumen.offer.notFound.title': { en: 'This offer has ended', zh: '優惠已結束' },
  'discover.lumen.offer.notFound.description': {
    en: 'See what else Lumen has for you.',
    zh: '看看 Lumen 的其他優惠。',
  },
  'cards.lumen.accountLinkage.title': { en: 'Link Lumen', zh: '連結 Lumen' },
  'cards.lumen.accountLinkage.moreMenu.cta.quitLink': { en: 'Leave without linking', zh: '不連結，直接離開' },
  'cards.lumen.accountLinkage.entry.title': { en: 'Your card earns more with Lumen', zh: 'Kiv 卡配 Lumen，賺得更多' },
  'cards.lumen.accountLinkage.entry.benefits': { en: 'What you get', zh: '你將享有' },
  'cards.lumen.accountLinkage.benefit.points.title': { en: 'Points on every purchase', zh: '每次簽賬賺積分' },
  'cards.lumen.accountLinkage.benefit.points.description': {
    en: '1 point for every 5 HKD on your Kiv card, on top of your cashback or miles.',
    zh: 'Kiv 卡每簽賬 5 HKD 得 1 積分，現金回贈或里數照計。',
  },
  'cards.lumen.accountLinkage.benefit.offers.title': { en: 'Offers for members', zh: '會員專享優惠' },
  'cards.lumen.accountLinkage.benefit.offers.description': {
    en: 'Cinema tickets, coffee and data passes.',
    zh: '戲票、咖啡及數據卡優惠。',
  },
  'cards.lumen.accountLinkage.benefit.free.title': { en: 'Free, for good', zh: '永久免費' },
  'cards.lumen.accountLinkage.benefit.free.description': {
    en: 'Linking your membership costs nothing, now or later.',
    zh: '連結會籍永不收費。',
  },
  'cards.lumen.accountLinkage.authorization.title': { en: 'Let us look for your membership', zh: '讓我們尋找你的會籍' },
  'cards.lumen.accountLinkage.authorization.description': {
    en: 'We’ll share these details with Lumen, and nothing else:',
    zh: '我們只會向 Lumen 提供以下資料：',
  },
  'cards.lumen.createAccount.authorization.title': { en: 'Let us create your membership', zh: '讓我們為你建立會籍' },
  'cards.lumen.createAccount.authorization.description': {
    en: 'Lumen will set it up with these details:',
    zh: 'Lumen 會以下列資料建立會籍：',
  },
  'cards.lumen.customerInfo.name': { en: 'Your name', zh: '你的姓名' },
  'cards.lumen.customerInfo.phone': { en: 'Your mobile number', zh: '你的手機號碼' },
  'cards.lumen.customerInfo.email': { en: 'Your email address', zh: '你的電郵地址' },
  'cards.lumen.accountLinkage.cta.allow': { en: 'Allow and continue', zh: '同意並繼續' },
  'cards.lumen.accountLinkage.cta.link': { en: 'Link this membership', zh: '連結此會籍' },
  'cards.lumen.accountLinkage.confirmation.title': { en: 'Is this you?', zh: '這是你的會籍嗎？' },
  'cards.lumen.field.customer.name': { en: 'Name', zh: '姓名' },
  'cards.lumen.field.customer.phone': { en: 'Mobile number', zh: '手機號碼' },
  'cards.lumen.field.customer.lumenMembershipId': { en: 'Lumen membership number', zh: 'Lumen 會員號碼' },
  'cards.lumen.accountLinkage.notFound.title': { en: 'You’re not a member yet', zh: '你尚未成為會員' },
  'cards.lumen.accountLinkage.notFound.description': {
    en: 'Lumen has no membership with your details. We can create one for you in a minute.',
    zh: 'Lumen 沒有與你資料相符的會籍。我們可即時為你建立一個。',
  },
  'cards.lumen.accountLinkage.notFound.create': { en: 'Create a membership', zh: '建立會籍' },
  'cards.lumen.accountLinkage.success.title': { en: 'Lumen is linked', zh: '已連結 Lumen' },
  'cards.lumen.accountLinkage.success.description': {
    en: 'Your next purchase earns the first points.',
    zh: '由下次簽賬起即可賺取積分。',
  },
  'cards.lumen.accountLinkage.fail.title': { en: 'We couldn’t link Lumen', zh: '未能連結 Lumen' },
  'cards.lumen.accountLinkage.fail.description': {
    en: 'Nothing has changed. Our team can look into it with you.',
    zh: '你的資料沒有任何變更，客戶服務團隊可為你跟進。',
  },
  'cards.lumen.accountLinkage.cta.contactUs': { en: 'Contact us', zh: '聯絡我們' },
  'cards.lumen.createAccount.success.title': { en: 'Welcome to Lumen', zh: '歡迎加入 Lumen' },
  'cards.lumen.createAccount.success.description': {
    en: 'Your new membership is linked already.',
    zh: '新會籍已即時連結。',
  },
  'cards.lumen.createAccount.fail.title': { en: 'We couldn’t create your membership', zh: '未能建立會籍' },
  'cards.lumen.createAccount.fail.description': {
    en: 'Nothing has changed. Our team can look into it with you.',
    zh: '你的資料沒有任何變更，客戶服務團隊可為你跟進。',
  },
  'cards.lumen.createAccount.cta.contactUs': { en: 'Contact us', zh: '聯絡我們' },
  'discover.accountLinkage.lumen.cta.skip': { en: 'Continue without Lumen', zh: '略過並繼續' },
});

/**
 * Merges these keys into the shared Texts interface, so that other modules can add theirs in the
 * same way. The merge affects types only; at run time it is the defineTexts call above that
 * counts.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because every member comes from the extends clause. Since that is derived
  // from the object itself, a key added above is typed without a second edit. It has to be an
  // interface, as a type alias cannot be merged.
  interface Texts extends TextsOf<typeof texts> {}
}
