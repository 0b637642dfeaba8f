import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.zephyr.title': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'cards.zephyr.reward.member.title': { en: 'Your Zephyr miles', zh: '你的 Zephyr 里數' },
  'cards.zephyr.reward.earnedLastYear': { en: 'Earned with Kiv in the last 12 months', zh: '過去 12 個月在 Kiv 賺取' },
  'cards.zephyr.reward.nonMember.title': { en: 'Fly further with Zephyr', zh: '與 Zephyr 飛得更遠' },
  'cards.zephyr.reward.nonMember.subtitle': {
    en: 'Turn everyday spending into miles',
    zh: '日常簽賬，化作里數',
  },
  'cards.zephyr.reward.membershipTitle': { en: 'Linked membership', zh: '已連結會籍' },
  'cards.zephyr.reward.allCustomer.cta.title': { en: 'Already a Zephyr member?', zh: '已是 Zephyr 會員？' },
  'cards.zephyr.reward.allCustomer.cta': { en: 'Link your membership', zh: '連結會籍' },
  'cards.zephyr.reward.spendingProgress.title': { en: 'Your miles campaigns', zh: '你的里數推廣' },
  'cards.zephyr.editAccount.insight.updateLimit.enabled': {
    en: 'Changes left until {resetDate}: {remainingChanges}',
    zh: '{resetDate}前尚可更改 {remainingChanges} 次',
  },
  'cards.zephyr.editAccount.insight.updateLimit.disabled': {
    en: 'You’ve used up your changes. You can change your membership again from {resetDate}.',
    zh: '更改次數已用完，你可於 {resetDate}起再次更改會籍。',
  },
  'cards.zephyr.landing.title.nonCreditHolder': { en: 'Your card can earn miles', zh: '你的卡可賺取里數' },
  'cards.zephyr.landing.explanation.nonCreditHolder': {
    en: 'Choose miles as its reward. Purchases on credit earn them too.',
    zh: '選擇里數作為獎賞，信貸簽賬同樣可賺取里數。',
  },
  'cards.zephyr.landing.description.nonCreditHolder': {
    en: 'Apply for Kiv Credit',
    zh: '申請 Kiv 信貸',
  },
  'cards.zephyr.invite.title': { en: 'Link your Zephyr membership', zh: '連結你的 Zephyr 會籍' },
  'cards.zephyr.invite.description': {
    en: 'We’ll credit the miles that you earn with Kiv straight to it. Have your membership number ready.',
    zh: '你在 Kiv 賺取的里數會直接存入該會籍。請先準備會員號碼。',
  },
  'cards.zephyr.invite.campaign': {
    en: 'You need a linked membership to join this campaign. We’ll sign you up right after.',
    zh: '你須先連結會籍才可參加此推廣，完成後我們會即時為你登記。',
  },
  'cards.zephyr.invite.link': { en: 'Link membership', zh: '連結會籍' },
  'cards.zephyr.input.addTitle': { en: 'Link membership', zh: '連結會籍' },
  'cards.zephyr.input.editTitle': { en: 'Change membership', zh: '更改會籍' },
  'cards.zephyr.input.description': {
    en: 'Enter the details exactly as Zephyr has them.',
    zh: '請輸入與 Zephyr 紀錄完全相同的資料。',
  },
  'cards.zephyr.input.membershipNumber': { en: 'Membership number', zh: '會員號碼' },
  'cards.zephyr.input.familyName': { en: 'Family name', zh: '姓氏（英文）' },
  'cards.zephyr.input.givenName': { en: 'Given name, if any', zh: '名字（英文，如有）' },
  'cards.zephyr.input.membershipNumber.error': {
    en: 'A membership number has 10 digits',
    zh: '會員號碼為 10 位數字',
  },
  'cards.zephyr.input.familyName.error': { en: 'Enter your family name in English', zh: '請輸入英文姓氏' },
  'cards.zephyr.input.givenName.error': { en: 'Use English letters only', zh: '只可使用英文字母' },
  'cards.zephyr.confirmation.title': { en: 'Check your details', zh: '核對資料' },
  'cards.zephyr.confirmation.name': { en: 'Name', zh: '姓名' },
  'cards.zephyr.confirmation.addAccount.successMsg': {
    en: 'Your Zephyr membership is linked',
    zh: '已連結你的 Zephyr 會籍',
  },
  'cards.zephyr.confirmation.editAccount.successMsg': {
    en: 'Your Zephyr membership is changed',
    zh: '已更改你的 Zephyr 會籍',
  },
  'cards.zephyr.err.fallbackDefaultError': {
    en: 'Zephyr couldn’t confirm this membership',
    zh: 'Zephyr 未能確認此會籍',
  },
  'cards.zephyr.err.container.description': {
    en: 'Compare your details with your Zephyr account, then try again.',
    zh: '請與你的 Zephyr 戶口核對資料後再試。',
  },
  'cards.zephyr.campaigns.open': { en: 'More miles to earn', zh: '賺取更多里數' },
  'cards.zephyr.campaign.join': { en: 'Join campaign', zh: '立即登記' },
  'cards.zephyr.campaign.joined': { en: 'You’ve joined', zh: '已登記' },
  'cards.zephyr.campaign.notFound.title': { en: 'This campaign has ended', zh: '此推廣已結束' },
  'cards.zephyr.campaign.notFound.description': {
    en: 'There’s always another one on its way.',
    zh: '新推廣陸續推出，請密切留意。',
  },
  'cards.zephyr.campaign.missed': { en: 'The target wasn’t reached in time', zh: '未能在限期內達標' },
  'cards.zephyr.campaign.progress': { en: 'Your progress', zh: '你的進度' },
  'cards.zephyr.campaign.spent': { en: 'Spent so far', zh: '至今簽賬額' },
  'cards.zephyr.campaign.enrolled.title': { en: 'You’re in', zh: '登記成功' },
  'cards.zephyr.campaign.enrolled.description': {
    en: 'Everything that counts from now on brings you closer to your miles.',
    zh: '由現在起，每筆合資格交易都令你更接近目標。',
  },
  'cards.zephyr.campaign.notEnrolled.title': { en: 'We couldn’t sign you up yet', zh: '暫未能為你登記推廣' },
  'cards.zephyr.campaign.notEnrolled.description': {
    en: 'Your membership is linked. Only joining the campaign is left to do.',
    zh: '會籍已成功連結，只差最後一步登記推廣。',
  },
  'investments.zephyr.campaign.milesUnit': { en: '{rewardValue} miles', zh: '{rewardValue} 里數' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
