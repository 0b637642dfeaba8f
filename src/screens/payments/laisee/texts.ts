/*
 * Holds the laisee texts in English and Chinese and adds their keys to the app-wide text type. The
 * screens import it for its effect alone, without a name, so such an import may look unused but
 * has to stay.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces are filled by the caller's parameters, so they must match in both languages
 * and in the code: `t('payment.sendLaisee.to', { name })` fills {name}. The CREDIT and DEBIT keys
 * are put together from a record's movement, so a search for the full key does not find their use.
 */
const texts = defineTexts({
  'payment.sendLaisee.toggle': { en: 'Send as a laisee', zh: '以利是送出' },
  'payment.sendLaisee.toggle.subtitle': { en: 'With a cover and a greeting', zh: '附上利是封及祝福語' },
  'payment.sendLaisee.choose': { en: 'Choose a cover', zh: '選擇利是封' },
  'payment.sendLaisee.cover': { en: 'Cover {number}', zh: '利是封 {number}' },
  'payment.sendLaisee.greeting': { en: 'Your greeting', zh: '你的祝福語' },
  'payment.sendLaisee.count': { en: '{count} of {max} characters', zh: '{count} / {max} 字' },
  'payment.sendLaisee.review': { en: 'Review {amount}', zh: '核對 {amount}' },
  'payment.sendLaisee.suggestion.fortune': { en: 'Kung Hei Fat Choy', zh: '恭喜發財' },
  'payment.sendLaisee.suggestion.health': { en: 'Good health', zh: '身體健康' },
  'payment.sendLaisee.suggestion.wishes': { en: 'All the best', zh: '萬事如意' },
  'payment.sendLaisee.suggestion.birthday': { en: 'Happy birthday', zh: '生日快樂' },
  'payment.sendLaisee.snapshot.title': { en: 'A laisee, with best wishes', zh: '一封利是，一份心意' },
  'payment.sendLaisee.share.imageName': { en: 'Kiv laisee {key}', zh: 'Kiv 利是 {key}' },
  'payment.sendLaisee.quitSendLaisee': { en: 'Quit sending a laisee', zh: '退出派利是' },
  'payment.sendLaisee.note': {
    en: 'I’ve sent you a laisee with Kiv. Have a look!',
    zh: '我用 Kiv 送了一封利是給你，快去看看吧！',
  },
  'payment.sendLaisee.copyNote': { en: 'Copy a note for them', zh: '複製通知訊息' },
  'payment.sendLaisee.from': { en: 'From {name}', zh: '來自 {name}' },
  'payment.sendLaisee.to': { en: 'To {name}', zh: '送給 {name}' },
  'payment.sendLaisee.summary.title': { en: 'Your laisees this year', zh: '你今年的利是' },
  'payment.sendLaisee.summary.period': { en: 'Since 1 January {year}', zh: '由 {year}年1月1日起' },
  'payment.sendLaisee.summary.CREDIT': { en: 'Received', zh: '已收' },
  'payment.sendLaisee.summary.DEBIT': { en: 'Sent', zh: '已派' },
  'payment.sendLaisee.summary.packets': { en: 'Packets: {count}', zh: '{count} 封' },
  'payment.sendLaisee.summary.empty': {
    en: 'Laisees that you send or receive show up here.',
    zh: '你派出或收到的利是會在這裏顯示。',
  },
});

/**
 * Declaration merging: the interface adds these keys to those of other features, which lets the
 * compiler check a key passed to `t`. It has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
