/*
 * Holds the English and Chinese texts of the corporate actions hub, its two tabs and their rows,
 * and adds their keys to the app's text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `{date}` in `chooseBy` is filled by the row of an open action, so the placeholder must keep that
 * name in both languages. The label of the election tab is quoted word for word in the texts shown
 * after a subscription.
 */
const texts = defineTexts({
  'investments.voluntaryCorporateActions.title': { en: 'Corporate actions', zh: '公司行動' },
  'investments.voluntaryCorporateActions.tab.election': { en: 'To choose', zh: '待選擇' },
  'investments.voluntaryCorporateActions.tab.history': { en: 'History', zh: '紀錄' },
  'investments.voluntaryCorporateActions.election.chooseBy': { en: 'Choose by {date}', zh: '請於 {date}或之前選擇' },
  'investments.voluntaryCorporateActions.election.empty.title': { en: 'Nothing to choose', zh: '暫時毋須作出選擇' },
  'investments.voluntaryCorporateActions.election.empty.description': {
    en: 'When a company you’ve invested in offers you a choice, you’ll find it here.',
    zh: '你所持股份的公司如提供選擇，將會在此顯示。',
  },
  'investments.voluntaryCorporateActions.history.empty.title': { en: 'No past choices', zh: '未有過往紀錄' },
  'investments.voluntaryCorporateActions.history.empty.description': {
    en: 'Corporate actions move here once the time to choose has passed.',
    zh: '選擇期限過後，公司行動將移至此處。',
  },
  'investments.voluntaryCorporateActions.history.listItem.emptyAmount': { en: '–', zh: '–' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
