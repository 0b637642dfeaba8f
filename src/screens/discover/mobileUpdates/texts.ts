import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'receiveMobileUpdate.offer.title': { en: 'Hear about offers first', zh: '率先掌握最新優惠' },
  'receiveMobileUpdate.offer.description': {
    en: 'Let Kiv call your mobile number for marketing. You can withdraw this at any time.',
    zh: '允許 Kiv 致電你的手機作推廣用途，你可隨時撤回同意。',
  },
  'receiveMobileUpdate.cta': { en: 'Allow calls', zh: '允許致電' },
  'receiveMobileUpdate.enabled.title': { en: 'Marketing calls are on', zh: '已允許推廣來電' },
  'receiveMobileUpdate.enabled.description': {
    en: 'We’ll never ask for your passcode on a call.',
    zh: '我們絕不會在電話中索取你的密碼。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
