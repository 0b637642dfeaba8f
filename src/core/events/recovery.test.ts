import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { recovery } from './recovery';

type Email = TypedDocumentNode<{ customer: { email: string } }, Record<string, never>>;
const Email: Email = gql`query Email { customer { id email } }`;
const EmailAgain: Email = gql`query EmailAgain { customer { id email } }`;

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);

/** Two queries on screen whose first answers are lost. */
async function renderFailed(times: number) {
  const store = await bindAs(bank, 'ada');
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  for (const operation of ['Email', 'EmailAgain']) await practice().addFault({ kind: 'drop', operation, times });
  const options = { fetchPolicy: 'network-only' } as const;
  const { result } = await renderHookWithApp(() => [useQuery(Email, options), useQuery(EmailAgain, options)], {
    store,
  });
  await waitFor(() => expect(result.current.every(({ error }) => error)).toBe(true));
  return result;
}

describe('what the bank did not answer', () => {
  let subscription: ReturnType<typeof recovery.subscribe>;
  beforeEach(() => {
    subscription = recovery.subscribe();
  });
  afterEach(async () => {
    subscription.unsubscribe();
    jest.useRealTimers();
    await practice().clearFaults();
  });

  test('is asked again until it is answered, and not after that', async () => {
    const queries = await renderFailed(2);
    await passTime(10_000);
    await waitFor(async () => expect(await practice().faults()).toEqual([]));
    expect(queries.current[0]?.error).toBeDefined();

    await passTime(20_000);
    await waitFor(() => expect(queries.current.some(({ error }) => error)).toBe(false));

    await practice().addFault({ kind: 'drop', operation: '*' });
    await passTime(120_000);
    expect(await practice().faults()).toHaveLength(1);
  });

  test('is asked at once when the customer has tried another part of the screen with success', async () => {
    const queries = await renderFailed(1);
    await act(async () => void (await queries.current[0]?.refetch()));
    await waitFor(() => expect(queries.current[1]?.data?.customer.email).toContain('@'));
  });
});
