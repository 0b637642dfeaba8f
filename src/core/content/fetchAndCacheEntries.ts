import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setAppStrings } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { createFastStore } from '#/platform/storage/fastStore';
import { GetAppStringsDocument } from './content.generated';
import { contentfulGraphqlClient } from './contentfulGraphqlClient';
import { formatContentfulEntries } from './formatContentfulEntries';

const ENTRIES = 'entries';
const LOG_TAG = { squad: Squad.FEAS, journey: Journey.TRANSLATION };

const cache = createFastStore('content');

/** Takes up the content strings of the last run, and says whether there were any. */
export const initializeEntries = (): AppThunk<boolean> => (dispatch) => {
  try {
    const cached = cache.get(ENTRIES);
    if (cached) dispatch(setAppStrings(formatContentfulEntries(JSON.parse(cached)).appStrings));
    return cached !== null;
  } catch (error) {
    Logger.warn(error, { debugMessage: 'The cached content strings could not be read' }, LOG_TAG);
    return false;
  }
};

/** Never fails: without an answer the cached strings and the built-in texts serve. */
export const fetchAndCacheEntries = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const { data } = await contentfulGraphqlClient.query({ query: GetAppStringsDocument, fetchPolicy: 'no-cache' });
    if (!data) return;
    const { appStrings } = formatContentfulEntries(data.appStrings);
    // Every text on screen is drawn again when the strings are replaced.
    if (JSON.stringify(appStrings) === JSON.stringify(getState().app.appStrings)) return;
    dispatch(setAppStrings(appStrings));
    cache.set(ENTRIES, JSON.stringify(data.appStrings));
  } catch (error) {
    Logger.warn(error, { debugMessage: 'The content strings could not be renewed' }, LOG_TAG);
  }
};
