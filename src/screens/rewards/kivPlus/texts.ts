/*
 * Supplies the English and Chinese wording for the KivPlus benefit page, the welcome screen and
 * the drawer for sharing. The call to defineTexts runs when the module is first imported, so
 * screens that need these keys depend on that import having happened. The type of the same table
 * is then merged into the app-wide Texts interface, which ties the keys known to the compiler to
 * the entries written here. Each entry carries both an en and a zh wording, and whatever is filled
 * in or split up by code has to read alike in the two.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so {date}, {amount} and {link} must be spelt the
 * same in both languages. The icon and list entries hold identifiers, not prose, and must not be
 * translated: in 'coffee,deposits,exchange,support' the word coffee matches the middle of
 * 'lifestyle.coffee.title'. Keys are case sensitive, and the rewardCompare group is written with a
 * small p in kivplus, unlike its neighbours. The comparison text promises a fixed sum: 100 earned
 * last month doubles to 200, and the difference of 100 over twelve months makes 1200. Change that
 * wording together with the calculation.
 */
const texts = defineTexts({
  'accounts.kivPlus.benefit.title': { en: 'More of everything', zh: '更多禮遇，更多回報' },
  'accounts.kivPlus.benefit.status.member': { en: 'You’re a member', zh: '你是 KivPlus 會員' },
  'accounts.kivPlus.benefit.status.trial': { en: 'You’re on a trial', zh: '你正在試用 KivPlus' },
  'accounts.kivPlus.benefit.status.former': { en: 'Your plan has ended', zh: '你的計劃已結束' },
  'accounts.kivPlus.benefit.status.basic': { en: 'Join with your savings', zh: '存款達標即可加入' },
  'accounts.kivPlus.benefit.status.until': { en: 'Until {date}', zh: '有效期至 {date}' },
  'accounts.kivPlus.benefit.status.requirement': {
    en: 'Keep {amount} or more in savings on average in a month.',
    zh: '每月平均存款達 {amount} 或以上。',
  },
  'accounts.kivPlus.benefit.status.renewal': {
    en: 'To stay a member, keep {amount} or more in savings on average in that month.',
    zh: '該月平均存款達 {amount} 或以上，即可續期。',
  },
  'accounts.kivPlus.benefit.status.averages': { en: 'See my average balance', zh: '查看我的平均結餘' },
  'accounts.kivPlus.benefit.darkLook': { en: 'KivPlus look', zh: 'KivPlus 主題' },
  'accounts.kivPlus.benefit.darkLook.description': {
    en: 'Turns your home screen and menus dark.',
    zh: '主頁及選單會轉為深色。',
  },

  'accounts.kivplus.benefit.rewardCompare.title': { en: 'What you’d have earned last month', zh: '上月獎賞比較' },
  'accounts.kivplus.benefit.rewardCompare.current': { en: 'Last month', zh: '上月' },
  'accounts.kivplus.benefit.rewardCompare.kivplus': { en: 'With KivPlus', zh: 'KivPlus 會員' },
  'accounts.kivplus.benefit.rewardCompare.boostDesc': { en: 'More in a year:', zh: '一年可多賺：' },
  'accounts.kivplus.benefit.rewardCompare.info.drawerTitle': { en: 'How we compare', zh: '比較方法' },
  'accounts.kivplus.benefit.rewardCompare.info.title': { en: 'Twice the rewards', zh: '獎賞加倍' },
  'accounts.kivplus.benefit.rewardCompare.info.content': {
    en: 'Members earn twice the cashback or miles on purchases. We take last month’s earnings, double them, and count the difference for twelve months. Miles from deposits and campaigns are counted too, but the plan doesn’t double them. What you earn depends on what you spend, and on any monthly limit.',
    zh: '會員簽賬可賺取雙倍現金回贈或里數。我們以你上月賺取的獎賞加倍，再計算十二個月的差額。當中或包括定期存款及推廣所得的里數，成為會員後這些里數不會加倍。實際獎賞視乎簽賬及每月上限而定。',
  },

  'accounts.kivPlus.benefit.rewards.tag': { en: 'Twice the rewards', zh: '雙倍獎賞' },
  'accounts.kivPlus.benefit.rewards.cashback.title': { en: 'Cashback', zh: '現金回贈' },
  'accounts.kivPlus.benefit.rewards.cashback.topValue': { en: 'Up to **4%**', zh: '高達 **4%**' },
  'accounts.kivPlus.benefit.rewards.cashback.topDescription': { en: 'on every purchase', zh: '每次簽賬' },
  'accounts.kivPlus.benefit.rewards.cashback.bottomValue': { en: '**2×**', zh: '**2 倍**' },
  'accounts.kivPlus.benefit.rewards.cashback.bottomDescription': {
    en: 'what others earn',
    zh: '一般客戶的回贈',
  },
  'accounts.kivPlus.benefit.rewards.zephyr.title': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'accounts.kivPlus.benefit.rewards.zephyr.topValue': { en: '2 HKD =', zh: '2 HKD =' },
  'accounts.kivPlus.benefit.rewards.zephyr.topValueMiles': { en: '1', zh: '1' },
  'accounts.kivPlus.benefit.rewards.zephyr.topDescription': {
    en: 'mile on every purchase',
    zh: '里數，每次簽賬均適用',
  },
  'accounts.kivPlus.benefit.rewards.zephyr.bottomValue': { en: '**2×**', zh: '**2 倍**' },
  'accounts.kivPlus.benefit.rewards.zephyr.bottomDescription': { en: 'what others earn', zh: '一般客戶的里數' },
  'accounts.kivPlus.benefit.rewards.selected': { en: 'Yours', zh: '你的計劃' },
  'accounts.kivPlus.benefit.rewards.divider': { en: 'or', zh: '或' },
  'accounts.kivPlus.benefit.rewards.change': { en: 'Change my reward', zh: '更改獎賞' },
  'accounts.kivPlus.benefit.card.title': { en: 'The metal card', zh: '金屬卡' },
  'accounts.kivPlus.benefit.card.description': {
    en: 'A member’s first one is on us. Replacing it has a fee.',
    zh: '會員首張費用全免，補發則須收費。',
  },
  'accounts.kivPlus.benefit.card.description.later': {
    en: 'Yours to order once you’re a full member.',
    zh: '成為正式會員後即可申請。',
  },

  'accounts.kivPlus.benefit.referral': { en: 'Refer a friend', zh: '推薦朋友' },
  'accounts.kivPlus.benefit.lifestyle.title': { en: 'And along the way', zh: '生活禮遇' },
  'accounts.kivPlus.benefit.lifestyle.title.icon': { en: 'gift', zh: 'gift' },
  'accounts.kivPlus.benefit.lifestyle.list': { en: 'deposits,exchange,support', zh: 'deposits,exchange,support' },
  'accounts.kivPlus.benefit.lifestyle.list.v2': {
    en: 'coffee,deposits,exchange,support',
    zh: 'coffee,deposits,exchange,support',
  },
  'accounts.kivPlus.benefit.lifestyle.coffee.title': { en: 'Coffee on us', zh: '免費咖啡' },
  'accounts.kivPlus.benefit.lifestyle.coffee.description': {
    en: 'A voucher on the first of each month, for full members.',
    zh: '正式會員每月首日獲咖啡券一張。',
  },
  'accounts.kivPlus.benefit.lifestyle.coffee.held': {
    en: 'You still have a voucher to use.',
    zh: '你尚有咖啡券可使用。',
  },
  'accounts.kivPlus.benefit.lifestyle.deposits.title': { en: 'Better deposit rates', zh: '更高存款利率' },
  'accounts.kivPlus.benefit.lifestyle.deposits.description': {
    en: 'Extra interest on time deposits that you open as a member.',
    zh: '會員期內開立的定期存款，可享額外利率。',
  },
  'accounts.kivPlus.benefit.lifestyle.exchange.title': { en: 'Cheaper currencies', zh: '更優惠匯率' },
  'accounts.kivPlus.benefit.lifestyle.exchange.description': {
    en: 'A lower margin whenever you exchange money.',
    zh: '每次兌換外幣均享差價折扣。',
  },
  'accounts.kivPlus.benefit.lifestyle.support.title': { en: 'First in line', zh: '優先服務' },
  'accounts.kivPlus.benefit.lifestyle.support.description': {
    en: 'A team of its own answers your chats and calls.',
    zh: '專屬團隊優先處理你的對話及來電。',
  },

  'accounts.kivPlus.benefit.tnc.prefix': { en: 'See the', zh: '查看' },
  'accounts.kivPlus.benefit.tnc.label': { en: 'terms of KivPlus', zh: 'KivPlus 條款及細則' },

  'accounts.kivPlus.welcome.title': { en: 'Welcome to KivPlus', zh: '歡迎加入 KivPlus' },
  'accounts.kivPlus.welcome.description': {
    en: 'Twice the rewards on your purchases, and better rates: all of it is yours now.',
    zh: '簽賬雙倍獎賞、更優惠利率及匯率：你現已可盡享禮遇。',
  },
  'accounts.kivPlus.welcome.cta': { en: 'See my benefits', zh: '查看會員禮遇' },

  'drawer.share.title': { en: 'Share Kiv', zh: '分享 Kiv' },
  'drawer.share.heading': { en: 'Good things are for sharing', zh: '好東西，當然要分享' },
  'drawer.share.description': {
    en: 'Tell a friend about the bank that fits in their pocket.',
    zh: '介紹朋友使用 Kiv，銀行服務隨身帶着走。',
  },
  'drawer.share.message': {
    en: 'I bank with Kiv: an account in minutes, and rewards on every purchase. {link}',
    zh: '我用 Kiv 理財：幾分鐘開戶，簽賬更有獎賞。{link}',
  },
});

/**
 * Interface merging adds the keys above to Texts, beside those that other modules add to it. This
 * half exists for the compiler alone and leaves nothing behind at run time, where the call to
 * defineTexts does the work. An import of only a type from here would therefore satisfy the
 * compiler without running that call. Since TextsOf reads the type of the constant, a new entry
 * needs no second declaration, and renaming one makes the compiler point to callers that still
 * pass the old key as a literal. The empty body is intended: everything comes through extends.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
