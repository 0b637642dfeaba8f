import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';
import { getTranslation } from '#/core/texts/getTranslation';
import { showSnackbar } from './appActions';
import type { AppThunk } from './types';

const texts = defineTexts({
  'common.session.ended': {
    en: 'Your session has ended. Check your activities before you send anything again.',
    zh: '登入時段已結束。再次發出指示前，請先查看交易紀錄。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}

/** The bank has ended the login, perhaps in the middle of an order, whose outcome the customer hasn't seen. */
export const tellSessionEnded = (): AppThunk => (dispatch, getState) => {
  const { locale, appStrings } = getState().app;
  dispatch(showSnackbar({ message: getTranslation('common.session.ended', locale, appStrings), isAboveCta: true }));
};
