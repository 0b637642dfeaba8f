import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.mgm.title': { en: 'Better with friends', zh: '好友同享，獎賞加倍' },
  'discover.mgm.off.title': { en: 'Referrals are taking a break', zh: '推薦計劃暫停' },
  'discover.mgm.off.description': {
    en: 'You can’t invite friends right now. What you’ve earned stays yours.',
    zh: '暫時未能邀請朋友，你已賺取的獎賞不受影響。',
  },
  'discover.mgmReferCard.title': { en: 'Invite a friend,\nget {amount} each', zh: '邀請朋友，\n各得 {amount}' },
  'discover.mgmReferCard.title.miles': {
    en: 'Invite a friend,\nget {amount} miles',
    zh: '邀請朋友，\n賺 {amount} 里數',
  },
  'discover.mgmReferCard.desc': {
    en: 'Invite a friend to Kiv. Once they’ve joined and completed the spending challenge, you’re both rewarded.',
    zh: '邀請朋友加入 Kiv。朋友開戶並完成簽賬任務後，你們均可獲得獎賞。',
  },
  'discover.mgmReferCard.shareCode': { en: 'Your invitation code', zh: '你的邀請碼' },
  'discover.mgmReferCard.copy': { en: 'Copy the code', zh: '複製邀請碼' },
  'discover.mgmReferCard.plusTag': { en: 'KivPlus member', zh: 'KivPlus 會員' },
  'discover.mgm.inviteNow': { en: 'Invite now', zh: '立即邀請' },
  'discover.mgm.inviteNow.shareSubject.v2': { en: 'Join me at Kiv Bank', zh: '一起加入 Kiv Bank' },
  'discover.mgm.inviteNow.shareSubject.plus': {
    en: 'An invitation from a KivPlus member',
    zh: 'KivPlus 會員誠邀你加入',
  },
  'discover.mgm.inviteNow.shareMessage.v2': {
    en: 'I bank with Kiv and think you’d like it. Open an account in the app with my code {referralCode}. Once you’ve completed the spending challenge, we both get a reward.',
    zh: '我正在使用 Kiv，誠意推薦給你！在應用程式開戶時輸入我的邀請碼 {referralCode}，完成簽賬任務後我們都可獲得獎賞。',
  },
  'discover.mgm.inviteNow.shareMessage.plus': {
    en: 'As a KivPlus member, I’d like to invite you to Kiv. Open an account in the app with my code {referralCode}. Once you’ve completed the spending challenge, we both get a reward.',
    zh: '作為 KivPlus 會員，我誠邀你加入 Kiv。在應用程式開戶時輸入我的邀請碼 {referralCode}，完成簽賬任務後我們都可獲得獎賞。',
  },
  'discover.mgm.total.title': { en: 'What your friends have earned you', zh: '朋友為你帶來的獎賞' },
  'discover.mgm.total.spending': { en: 'Spending', zh: '簽賬任務' },
  'discover.mgm.total.deposit': { en: 'Deposits', zh: '存款任務' },
  'discover.mgm.total.friends': { en: 'Friends', zh: '已加入朋友' },
  'discover.mgm.total.completed': { en: '{count} done', zh: '已完成 {count} 次' },
  'discover.mgm.friends.title': { en: 'Your friends', zh: '你的朋友' },
  'discover.mgm.friends.joined': { en: 'Joined {date}', zh: '{date}加入' },
  'discover.mgm.friends.open': { en: 'More to earn', zh: '可再獲獎賞' },
  'discover.mgm.friends.empty': {
    en: 'Nobody has joined with your code yet. Share it with a friend to get started.',
    zh: '暫未有朋友以你的邀請碼加入，立即分享吧。',
  },
  'discover.mgm.friend.spends': { en: 'Spends {amount} by card', zh: '以卡簽賬滿 {amount}' },
  'discover.mgm.friend.saves': { en: 'Keeps {amount} with us', zh: '存款達 {amount}' },
  'discover.mgm.friend.days': { en: 'In the first {days} days', zh: '開戶後首 {days} 日' },
  'discover.mgm.friend.onDay': { en: 'On day {days}, in all savings together', zh: '以開戶後第 {days} 日的總存款計算' },
  'discover.mgm.friend.miles': { en: 'Reward: {miles} miles', zh: '獎賞：{miles} 里數' },
  'discover.mgm.campaigns': { en: 'More campaigns to do together', zh: '更多好友推廣' },
  'discover.mgm.bonus.title': { en: 'Bonus challenges', zh: '額外任務' },
  'discover.mgm.reward.title': { en: 'Your reward', zh: '你的獎賞' },
  'discover.mgm.reward.cash': { en: 'You’re earning cash', zh: '你正賺取現金' },
  'discover.mgm.reward.miles': { en: 'You’re earning Zephyr miles', zh: '你正賺取 Zephyr 里數' },
  'discover.mgm.reward.change': { en: 'Change', zh: '更改' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
