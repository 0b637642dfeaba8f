/*
 * Runs the amount and form hooks against the local bank, signed in as one customer. One test
 * follows an amount from the side where it was typed to the other and back; the other deletes a
 * recipient behind the form's back. Both wait for real quotes from that bank, hence the long
 * timeouts.
 */
import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import {
  DeleteInternationalRecipientDocument,
  GetInternationalRecipientsWithFilterDocument,
} from '../recipients/recipients.generated';
import { useRemitRecipients } from '../recipients/useRemitRecipients';
import { useRemitAmount } from './useRemitAmount';
import { useRemitForm } from './useRemitForm';

jest.mock('#/core/navigation/useIsShown');
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn() {} }));

const bank = withLocalBank();

test('an amount typed on one side is carried over to the other once the quote is there, and back as it was typed', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(
    () =>
      useRemitAmount(
        { currencyPairSpec: [], balances: [] },
        { isRecurring: true },
        { targetCurrency: CurrencyCode.GBP, isHeld: false },
      ),
    { store },
  );
  await act(() => result.current.setAmount('source', 5001));
  await act(() => result.current.fixSide('target'));
  // No quote has priced the amount yet, so `fixedSide` already shows the choice while the typed
  // 5001 stays in place.
  expect(result.current).toMatchObject({ fixedSide: 'target', sourceAmount: 5001 });

  await waitFor(() => expect(result.current.side).toBe('target'), { timeout: 15_000 });
  // The exact figure depends on the bank's rate; the bound only shows that a plausible amount in
  // pounds was carried over.
  expect(result.current.amount).toBeGreaterThan(400);
  // This returns the remembered 5001. Converting back through the rate could miss it by some
  // cents.
  await act(() => result.current.fixSide('source'));
  expect(result.current).toMatchObject({ side: 'source', amount: 5001 });
});

/**
 * Takes the recipients from the live query instead of a fixed list, so that a refetched list
 * reaches the form.
 */
function useFormFor(recipientId: string) {
  const recipients = useRemitRecipients().data ?? [];
  const data = { mainAccountId: '', currencyPairSpec: [], balances: [], recipients };
  return useRemitForm(data, { recipientId, isRecurring: false });
}

test('a recipient who was deleted on another phone leaves the form, which then gets a rate', async () => {
  const store = await bindAs(bank, 'ada');
  // Fills the cache first. The form picks its recipient on its first render, and with an empty
  // list it would start without one.
  const { data } = await apolloClient.query({ query: GetInternationalRecipientsWithFilterDocument });
  const recipientId = data?.internationalRecipients[0]?.id ?? '';
  const elsewhere = { mutation: DeleteInternationalRecipientDocument, variables: { recipientId } };
  // `no-cache` keeps the result out of the Apollo cache, so this phone goes on listing the deleted
  // recipient.
  await apolloClient.mutate({ ...elsewhere, fetchPolicy: 'no-cache' });

  const { result } = await renderHookWithApp(() => useFormFor(recipientId), { store });
  expect(result.current.recipient?.id).toBe(recipientId);
  // The form looks its recipient up in the current list, so the selection disappears once the list
  // lacks that id.
  await waitFor(() => expect(result.current.money.live.quote).toBeDefined(), { timeout: 15_000 });
  expect(result.current.recipient).toBeUndefined();
});
