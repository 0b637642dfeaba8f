/*
 * Holds the English and Chinese words of the referral icon, pill and banner, which import it for
 * its side effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.referral.icon': { en: 'Invite a friend', zh: '邀請朋友' },
  'dashboard.referral.pill': { en: 'Invite & earn', zh: '推薦有賞' },
  'dashboard.referral.banner.title': { en: 'Good things are better shared', zh: '好東西，與好友分享' },
  'dashboard.referral.banner.description': {
    en: 'When a friend joins with your code and completes the spending challenge, you’re both rewarded.',
    zh: '朋友以你的邀請碼開戶並完成簽賬任務，你們均可獲得獎賞。',
  },
  'dashboard.referral.banner.cta': { en: 'Invite now', zh: '立即邀請' },
});

/**
 * Merges these keys into the shared interface; only an interface can be extended from here, not a
 * type alias.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
