/*
 * Runs the hook against a local bank that drops an account request, and expects the store to learn
 * of US trading all the same.
 */
import { waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useKnownInvestmentAccount } from './useKnownInvestmentAccount';

const bank = withLocalBank();

test('whoever trades in the US is not taken for a newcomer for long when one reading fails', async () => {
  const store = await bindAs(bank, 'ada');
  // Has to be in place before the hook renders, since the hook asks for the account on mounting.
  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'GetCustomerInvestmentAccount' });
  await renderHookWithApp(() => useKnownInvestmentAccount(), { store });
  await waitFor(() => expect(store.getState().investments.usTrading).toBe(true));
});
