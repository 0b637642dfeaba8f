import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { requestStepUpTokenBySmsOtp } from '#/auth/session/requestStepUpTokenBySmsOtp';
import { completeStepUp, fetchPresentableFactors, sendStepUpSmsOtp } from '#/auth/stepUp/actions';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { Submission } from '#/core/submission/Submission';
import { GetRequestOutcomeDocument } from '#/core/submission/unheard.generated';
import { TIME_TO_READ } from '#/core/submission/unsettledRequests';
import { type SubmissionPage, useSubmission } from '#/core/submission/useSubmission';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import { UserActivitySurface } from '#/platform/userActivity/userActivity';
import { createPracticeClient, type PracticeClient } from '../../bank/practice/client.ts';
import type { createTestStore } from '../createTestStore';
import { renderHookWithApp } from '../renderWithApp';

type World = { url: string; store: ReturnType<typeof createTestStore> };
type Outcome = 'done' | 'refused' | SubmissionPage | undefined;

/** The first is given, and its answer lost. Then come the same again, as who starts over may word it, and another one. */
type Goes<Order> = {
  order: Order;
  again?: Order;
  another: Order;
  rejected?: Order;
  /** The first has used up how many the bank allows. */
  hasRoom?: boolean;
};

/** `name` is the submission's, under which the app remembers the order, and `operation` what reaches the bank. */
export type Row = { name: string; operation: string; walk: (world: World) => Promise<void> };

/** The accounts of the customer who gives the orders. */
export const own = { main: '', goal: '', cash: '', credit: '' };

/** The bank’s: its clock is put on by a minute for each order that is rejected later. */
export const tomorrow = () => addToDay(toHongKongDay(Date.now() + 3_600_000), 1, 'day');
export const REJECTED_LATER = 1111;

/** The customer proves who they are, where the bank asks for it. */
async function passStepUp({ url, store }: World) {
  const request = store.getState().auth.stepUpAdditionalData;
  if (!request) return;
  await store.dispatch(fetchPresentableFactors());
  await store.dispatch(sendStepUpSmsOtp(false));
  await store.dispatch(requestStepUpTokenBySmsOtp(await createPracticeClient(url).latestCode()));
  store.dispatch(completeStepUp(request));
}

export async function give<Order, Result>(
  submission: Submission<Order, Result>,
  order: Order,
  world: World,
): Promise<Outcome> {
  let outcome: Outcome;
  const { result, unmount } = await renderHookWithApp(
    () =>
      useSubmission(submission, {
        onDone() {
          outcome = 'done';
        },
        onRefused() {
          outcome = 'refused';
        },
      }),
    { store: world.store },
  );
  await act(async () => result.current.submit(order));
  await waitFor(
    async () => {
      await passStepUp(world);
      expect(outcome ?? result.current.page).toBeTruthy();
    },
    { timeout: 20_000 },
  );
  outcome ??= result.current.page;
  // Whoever has read the outcome goes on from it.
  const screen = await render(
    <UserActivitySurface>
      <Text>Done</Text>
    </UserActivitySurface>,
  );
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + TIME_TO_READ);
  await fireEvent(screen.getByText('Done'), 'startShouldSetResponderCapture');
  clock.mockRestore();
  await screen.unmount();
  await unmount();
  return outcome;
}

/** Goes the way of an order to a real bank, once for each thing that may become of it. */
export const row = <Order, Result>(
  operation: string,
  submission: Submission<Order, Result>,
  getGoes: (practice: PracticeClient) => Goes<Order> | Promise<Goes<Order>>,
): Row => ({
  name: submission.name,
  operation,
  async walk(world) {
    const requestIds = new Set<string>();
    const practice = createPracticeClient(world.url);
    const { addFault, advanceClock } = practice;
    const watched: Submission<Order, Result> = {
      ...submission,
      // What is still pending is not waited for.
      patience: undefined,
      send(order, requestId, isAnother) {
        requestIds.add(requestId);
        return submission.send(order, requestId, isAnother);
      },
    };
    /** The bank has the order, its answer is lost, and nobody can ask. */
    async function loseAnswerTo(order: Order) {
      const unheard: Submission<Order, Result> = {
        ...watched,
        find: undefined,
        async send(...request) {
          await watched.send(...request);
          throw new GQLNetworkError('LOST');
        },
      };
      expect(await give(unheard, order, world)).toBe('unanswered');
      if (submission.hasNoRequestId) return;
      const variables = { requestId: [...requestIds].at(-1) ?? '' };
      const { data } = await apolloClient.query({ query: GetRequestOutcomeDocument, variables });
      expect(data?.requestOutcome).toBe('ACCEPTED');
    }
    const { order, again = order, another, rejected, hasRoom = true } = await getGoes(practice);

    await addFault({ kind: 'code', code: 'FORBIDDEN', operation });
    expect(await give(watched, order, world)).toBe('refused');
    await loseAnswerTo(order);
    expect(requestIds.size).toBe(2);
    expect(await give(watched, again, world)).toMatch(/^earlier/);
    expect(requestIds.size).toBe(2);
    expect(await give(watched, another, world)).toMatch(hasRoom ? /^(done|processing)$/ : 'refused');
    expect(requestIds.size).toBe(3);

    if (!rejected) return;
    await loseAnswerTo(rejected);
    await advanceClock({ minutes: 1 });
    expect(await give(watched, rejected, world)).toBe('processing');
    expect(requestIds.size).toBe(5);
  },
});
