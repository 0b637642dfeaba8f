import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.cancellationSurvey.title': { en: 'Why are you cancelling?', zh: '你為甚麼想取消保單？' },
  'insurance.cancellationSurvey.description': {
    en: 'Your answer helps us do better. Nothing is cancelled yet.',
    zh: '你的意見有助我們改進。保單尚未取消。',
  },
  'insurance.cancellationSurvey.placeholder': { en: 'Tell us a little more', zh: '請簡單說明' },
  'insurance.cancellationSurvey.TOO_EXPENSIVE': { en: 'It costs too much', zh: '保費太高' },
  'insurance.cancellationSurvey.BETTER_ALTERNATIVE': { en: 'I found a better policy', zh: '找到更合適的保單' },
  'insurance.cancellationSurvey.BAD_PRODUCT': { en: 'The cover doesn’t suit me', zh: '保障範圍不合適' },
  'insurance.cancellationSurvey.NOT_NEEDED': { en: 'I no longer need it', zh: '不再需要' },
  'insurance.cancellationSurvey.OTHER': { en: 'Another reason', zh: '其他原因' },
  'insurance.cancellationSurvey.ANNUAL_TRAVEL_NOT_NEEDED': {
    en: 'I travel less than I thought',
    zh: '外遊次數比預期少',
  },
  'insurance.cancellationSurvey.ANNUAL_TRAVEL_DUPLICATE_COVERAGE': {
    en: 'I have travel cover elsewhere',
    zh: '已有其他旅遊保障',
  },
  'insurance.cancellationSurvey.ANNUAL_TRAVEL_RELOCATION': { en: 'I’m moving away from Hong Kong', zh: '即將移居外地' },
  'insurance.cancellationSurvey.ANNUAL_TRAVEL_PURCHASED_BY_MISTAKE': { en: 'I bought it by mistake', zh: '錯誤投保' },
  'insurance.cancellationSurvey.ANNUAL_TRAVEL_OTHER': { en: 'Another reason', zh: '其他原因' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
