/*
 * Changes the language twice against a local bank, once with the bank answering and once with the
 * request dropped, and compares what phone and bank hold afterwards.
 */
import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { GetActiveCustomerDuringLoginDocument } from './customer.generated';
import { changeLocale } from './setLocale';

const bank = withLocalBank();

async function readAtBank() {
  // `no-cache` makes each read ask the bank; a cached answer could hide what it really holds.
  const { data } = await apolloClient.query({ query: GetActiveCustomerDuringLoginDocument, fetchPolicy: 'no-cache' });
  return data?.customer;
}

test('the bank learns of a change of language, and a failure to tell it does not undo the change', async () => {
  const store = await bindAs(bank, 'ada');
  // The login reports this phone's push token, with the language of that moment, in the background.
  await waitFor(async () => expect((await readAtBank())?.pushNotification).not.toBeNull());

  await store.dispatch(changeLocale());
  expect((await readAtBank())?.preferences.locale).toBe('zh-Hant');

  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'UpdateCustomerMetadataPreferences' });
  // Switches back from Chinese to English. The phone keeps 'en-US' in state and storage, the bank
  // stays at 'zh-Hant', and the dispatch does not reject.
  await store.dispatch(changeLocale());
  expect([store.getState().app.locale, await getItem(AsyncStorageKeys.USER_LOCALE)]).toEqual(['en-US', 'en-US']);
  expect((await readAtBank())?.preferences.locale).toBe('zh-Hant');
});
