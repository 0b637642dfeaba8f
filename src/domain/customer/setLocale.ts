/*
 * Changes the language of the app and passes it on to the calendar, device storage, the shared
 * library and, for a logged-in customer, the bank. The phone's own state leads: the bank is told
 * last, and its failure is logged without undoing anything. `changeLocale` is a toggle on top of
 * `setLocale`.
 */
import type { DefaultContext } from '@apollo/client';
import { setCalendarLocale } from '#/components/calendar/setCalendarLocale';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setAppLocale } from '#/core/state/appSlice';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { SupportedLanguages } from '#/core/texts/languages';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import { savePreferences } from './savePreferences';

/** The bank writes its messages in this language. */
export const tellLocale =
  (context?: DefaultContext): AppThunk<Promise<void>> =>
  async (_, getState) => {
    // The error ends here, so awaiting this thunk never fails because of the save.
    try {
      await savePreferences({ preferences: { locale: getState().app.locale } }, context);
    } catch (error) {
      Logger.error(
        error,
        { debugMessage: 'Changing locale failed.' },
        { squad: Squad.CUSTOMER, journey: Journey.CHANGE_LOCALE },
      );
    }
  };

export const setLocale =
  (locale: SupportedLanguages): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Dates first, so that the screens which redraw for the language find them ready.
    dispatch(setCalendarLocale(locale));
    // Must come before `tellLocale`, which takes the language from the state and not from an
    // argument.
    dispatch(setAppLocale(locale));
    // If this write rejects, the screens have already changed, but the steps below are not
    // reached.
    await setItem(AsyncStorageKeys.USER_LOCALE, locale);
    KorvelSharedLibrary.setLocale(locale);
    if (isLoggedInSelector(getState())) await dispatch(tellLocale());
  };

/** Switches to the other language. */
export const changeLocale = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  dispatch(
    setLocale(getState().app.locale === SupportedLanguages.En ? SupportedLanguages.ZhHant : SupportedLanguages.En),
  );
