import { waitFor } from '@testing-library/react-native';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { updateCustomerDataAndStatus } from './updateCustomerDataAndStatus';

const bank = withLocalBank();

test('the bank writes to an applicant in the language that they chose before they logged in', async () => {
  const store = await bindAs(bank, 'iris');
  const practice = createPracticeClient(bank.url);
  expect((await practice.customer('iris')).locale).toBe(SupportedLanguages.En);

  store.dispatch(setAppLocale(SupportedLanguages.ZhHant));
  await store.dispatch(updateCustomerDataAndStatus());
  await waitFor(async () => expect((await practice.customer('iris')).locale).toBe(SupportedLanguages.ZhHant));
});
