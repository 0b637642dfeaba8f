import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useDeleteRecipient, useRemitRecipients } from './useRemitRecipients';

const bank = withLocalBank();
const usePage = () => ({ recipients: useRemitRecipients().data, ...useDeleteRecipient() });

test('a recipient who was deleted is gone while the list is late or cannot be read, also when it is sent again', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  await waitFor(() => expect(result.current.recipients).not.toBeUndefined());
  const [first, ...others] = result.current.recipients ?? [];
  const operation = 'GetInternationalRecipientsWithFilter';
  const practice = createPracticeClient(bank.url);
  await practice.addFault({ kind: 'code', operation, times: 99 });
  for (const _ of ['sent', 'sent again']) await act(() => result.current.deleteRecipient(first?.id ?? ''));
  await waitFor(() => expect(result.current.recipients).toEqual(others));

  await practice.clearFaults();
  await practice.addFault({ kind: 'slow', operation, ms: 60_000 });
  await act(() => result.current.deleteRecipient(others[0]?.id ?? ''));
  await waitFor(() => expect(result.current.recipients).toEqual(others.slice(1)));
});
