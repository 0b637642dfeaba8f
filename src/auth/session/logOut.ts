import { showSnackbar } from '#/core/state/appActions';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';
import { getTranslation } from '#/core/texts/getTranslation';
import { otherTabs } from '#/platform/otherTabs/otherTabs';
import { logoutCustomer } from './logoutCustomer';

const texts = defineTexts({
  'common.session.endedInOtherTab': { en: 'You’ve logged out in another tab.', zh: '你已在另一個分頁登出。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}

/** For the customer's own press: whoever has logged out means the whole browser, where each tab has its own login. */
export const logOut = (): AppThunk<Promise<void>> => (dispatch) => {
  otherTabs.tellOfLogout();
  return dispatch(logoutCustomer());
};

export const followLogoutOfOtherTabs = (): AppThunk<() => void> => (dispatch, getState) =>
  otherTabs.onLogout(() => {
    if (!hasCustomerSessionSelector(getState())) return;
    const { locale, appStrings } = getState().app;
    const message = getTranslation('common.session.endedInOtherTab', locale, appStrings);
    dispatch(showSnackbar({ message, isAboveCta: true }));
    return dispatch(logoutCustomer());
  });
