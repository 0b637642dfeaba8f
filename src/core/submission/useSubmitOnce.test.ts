import { act, renderHook } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useSubmitOnce } from './useSubmitOnce';

const refusal = new GQLError(GqlErrorCodes.Forbidden);
const lost = new Error('no answer');

async function setUp(...outcomes: (Error | 'done')[]) {
  const requestIds: string[] = [];
  async function send(_amount: number, requestId: string) {
    const outcome = outcomes[requestIds.push(requestId) - 1];
    if (outcome instanceof Error) throw outcome;
  }
  const { result } = await renderHook(() => useSubmitOnce(send));
  const submit = (amount: number) => act(() => result.current.submit(amount).catch(() => {}));
  return { requestIds, result, submit };
}

test('two taps in one frame send one request', async () => {
  const { requestIds, result } = await setUp('done');
  await act(() => Promise.all([result.current.submit(100), result.current.submit(100)]));
  expect(requestIds).toHaveLength(1);
  expect(result.current.isSubmitting).toBe(false);
});

test.each([
  { after: 'a lost answer', outcome: lost, nextAmount: 100, isSameRequest: true },
  { after: 'a lost answer, for another amount', outcome: lost, nextAmount: 200, isSameRequest: false },
  { after: 'a refusal', outcome: refusal, nextAmount: 100, isSameRequest: false },
  { after: 'a success', outcome: 'done' as const, nextAmount: 100, isSameRequest: false },
])('sending again after $after: same request is $isSameRequest', async ({ outcome, nextAmount, isSameRequest }) => {
  const { requestIds, submit } = await setUp(outcome, 'done');
  await submit(100);
  await submit(nextAmount);
  expect(requestIds[0] === requestIds[1]).toBe(isSameRequest);
});
