/*
 * Defines the English and Chinese texts for the notices that keep a customer from starting a
 * remittance, and for the buttons that lead to the limits. Nothing is exported: a module that
 * needs the texts imports this one for its effect, and the declaration at the end makes the keys
 * known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `showNotice` builds the notice keys from a name, so `dailyLimit` becomes
 * `remit.gate.dailyLimit.title` and `remit.gate.dailyLimit.description`. A search for the full key
 * does not find that use, and a new notice needs both entries.
 */
const texts = defineTexts({
  'remit.gate.unavailable.title': { en: 'Overseas transfers are paused', zh: '海外匯款服務暫停' },
  'remit.gate.unavailable.description': {
    en: 'We’re working on this service. Please try again a little later.',
    zh: '服務正在維護，請稍後再試。',
  },
  'remit.gate.noSource.title': { en: 'Nothing to send from yet', zh: '未有可供匯款的結餘' },
  'remit.gate.noSource.description': {
    en: 'You need Hong Kong dollars or a major currency in your main account to send money abroad.',
    zh: '主要戶口須持有港元或主要外幣，方可匯款至海外。',
  },
  'remit.gate.restricted.title': { en: 'Unlock your transfer limit first', zh: '請先解鎖轉賬限額' },
  'remit.gate.restricted.description': {
    en: 'You can send money abroad once your basic transfer limit is unlocked.',
    zh: '解鎖基本轉賬限額後，便可匯款至海外。',
  },
  'remit.gate.restricted.cta': { en: 'See how', zh: '了解方法' },
  'remit.gate.maxLimit.title': { en: 'You’ve reached today’s maximum', zh: '已達今日最高限額' },
  'remit.gate.maxLimit.description': {
    en: 'We can’t send any more abroad for you today. You can send again tomorrow.',
    zh: '今日不能再匯款至海外，明日可再次匯款。',
  },
  'remit.gate.dailyLimit.title': { en: 'Today’s transfer limit is used up', zh: '今日轉賬限額已用完' },
  'remit.gate.dailyLimit.description': {
    en: 'Overseas transfers count towards it too. Raise it, or send again tomorrow.',
    zh: '海外匯款亦計算在此限額內。你可提高限額，或明日再試。',
  },
  'remit.gate.overseaLimit.title': { en: 'No overseas limit left today', zh: '今日已無可用的海外轉賬限額' },
  'remit.gate.overseaLimit.description': {
    en: 'Your daily limits don’t allow a transfer abroad today. Raise them to go on.',
    zh: '按你的每日限額，今日不能匯款至海外。請提高限額以繼續。',
  },
  'remit.gate.noLocalLimit.title': { en: 'Set a transfer limit first', zh: '請先設定轉賬限額' },
  'remit.gate.noLocalLimit.description': {
    en: 'You haven’t set your daily limits for transfers yet. Do that, and go on from there.',
    zh: '你尚未設定每日轉賬限額，設定後即可繼續。',
  },
  'remit.limit.set': { en: 'Set my limit', zh: '設定限額' },
  'remit.limit.raise': { en: 'Raise my limit', zh: '提高限額' },
});

/**
 * This merges the keys above into the shared `Texts` interface. The empty body is intended, as the
 * keys come from `extends`.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
