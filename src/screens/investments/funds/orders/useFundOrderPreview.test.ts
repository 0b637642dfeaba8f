/*
 * Runs the preview hook on a fake clock against a scripted GraphQL link, to see how long its dates
 * last when polling fails. The test and the link share `answer`: a schedule in it is what the next
 * request gets, and `undefined` makes requests fail.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useFundOrderPreview } from './useFundOrderPreview';

// Fixes the screen as shown, so that visibility plays no part in the polling.
jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));

/**
 * Must equal the hook's own interval, which is not exported; otherwise the steps below would miss
 * the polls.
 */
const POLL = 15_000;

const scheduleFrom = (placementTime: string) => ({
  __typename: 'MutualFundOrderSchedule',
  placementTime,
  executionDate: '2026-03-02T21:00:00+08:00',
  settlementDate: '2026-03-04T12:00:00+08:00',
});

test('dates under review outlast a failed reading until their cut-off, and a new reading replaces them', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T14:29:20+08:00') });
  let answer: ReturnType<typeof scheduleFrom> | undefined = scheduleFrom('2026-03-02T14:30:00+08:00');
  apolloClient.setLink(
    new ApolloLink(
      () =>
        new Observable((observer) => {
          if (!answer) return observer.error(new Error('The connection dropped.'));
          observer.next({ data: { mutualFundOrderSchedule: answer } });
          observer.complete();
        }),
    ),
  );
  const { result } = await renderHookWithApp(() =>
    useFundOrderPreview({
      isin: 'HK0000000001',
      orderSide: MutualFundOrderSide.Buy,
      isReviewing: true,
      validateBeforeSubmit: () => true,
    }),
  );
  const shown = () => result.current.orderSchedule?.placementTime;
  await act(() => result.current.onPreviewOrder());
  expect(shown()).toBe('2026-03-02T14:30:00+08:00');

  answer = undefined;
  // The clock started at 14:29:20, so this failed poll comes at 14:29:35, before the cut-off at
  // 14:30, and the dates stay.
  await passTime(POLL);
  expect(shown()).toBe('2026-03-02T14:30:00+08:00');
  // Two more failures, at 14:29:50 and 14:30:05. The second is past the cut-off, so the old dates
  // go.
  await passTime(2 * POLL);
  expect(shown()).toBeUndefined();

  answer = scheduleFrom('2026-03-03T14:30:00+08:00');
  // Polling has to go on after the dates are dropped, or the next day's schedule would not arrive.
  await passTime(POLL);
  expect(shown()).toBe('2026-03-03T14:30:00+08:00');
});
