/*
 * Defines the survey's English and Chinese texts and adds their keys to the app-wide Texts type.
 * The survey's components import it for its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * EmotionsRating builds the emotions keys from its face names, so a face renamed there needs its
 * key renamed here.
 */
const texts = defineTexts({
  'contactService.appSurvey.title': { en: 'Your feedback', zh: '你的意見' },
  'contactService.appSurvey.cta.submit': { en: 'Send feedback', zh: '提交意見' },
  'contactService.appSurvey.feedback.textInput.title': { en: 'Your comments', zh: '你的意見' },
  'contactService.appSurvey.emotions.emoVeryDissatisfied': { en: 'Very unhappy', zh: '非常不滿意' },
  'contactService.appSurvey.emotions.emoDissatisfied': { en: 'Unhappy', zh: '不滿意' },
  'contactService.appSurvey.emotions.emoNeutral': { en: 'It was okay', zh: '一般' },
  'contactService.appSurvey.emotions.emoSatisfied': { en: 'Happy', zh: '滿意' },
  'contactService.appSurvey.emotions.emoVerySatisfied': { en: 'Very happy', zh: '非常滿意' },
  'contactService.appSurvey.successModal.title': { en: 'Thank you!', zh: '多謝你的意見！' },
  'contactService.appSurvey.successModal.description': {
    en: 'Your answers help us do better.',
    zh: '你的回覆能幫助我們做得更好。',
  },
});

/**
 * Declaration merging makes these keys known to the type checker wherever Texts is used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
