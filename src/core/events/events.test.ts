import { waitFor } from '@testing-library/react-native';
import { loginWithPasscode } from '#/auth/login/loginCustomer';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import { subscribeNotification, subscribeNotifications, unsubscribeNotification } from '#/core/state/appSlice';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { CAST_PASSCODE } from '../../../bank/customer/cast.ts';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { appEventTimeoutHandler } from './appEventTimeoutHandler';
import { deliverEvent } from './deliverEvent';
import { getInvalidateInvestmentRelatedQueries } from './getInvalidateInvestmentRelatedQueries';
import { startEventDelivery } from './startEventDelivery';

const eventType = Event.LoanOfferUpdatedEvent;
const event = (payload?: string) => deliverEvent({ payloadType: eventType, payload });

describe('against the bank', () => {
  const bank = withLocalBank();

  test('events arrive after a broken connection with a token that has run out, and after a second login', async () => {
    const practice = createPracticeClient(bank.url);
    const store = await bindAs(bank, 'ada');
    const handler = jest.fn();
    store.dispatch(subscribeNotification(eventType, handler));
    const untilSockets = (subscriptions: number) =>
      waitFor(async () => expect(await practice.customer('ada')).toMatchObject({ subscriptions }));

    async function expectDelivery(offerId: string) {
      await untilSockets(1);
      handler.mockClear();
      await practice.sendEvent('ada', eventType, { offerId });
      await waitFor(() => expect(handler.mock.calls).toMatchObject([[{ payload: { offerId } }]]));
    }

    const stop = startEventDelivery(store);
    try {
      await expectDelivery('first');

      await practice.advanceClock({ minutes: 6 });
      await practice.dropSockets();
      await untilSockets(0);
      await expectDelivery('after the break');

      await store.dispatch(logoutCustomer());
      await untilSockets(0);
      await store.dispatch(loginWithPasscode(CAST_PASSCODE));
      store.dispatch(subscribeNotification(eventType, handler));
      await expectDelivery('second login');
    } finally {
      stop();
    }
  });
});

test('every handler runs once, though one throws, one removes itself and one was registered twice', async () => {
  const store = createTestStore();
  const action = jest.fn();
  const failing = () => {
    throw new Error('broken');
  };
  const leaving = (): void => void store.dispatch(unsubscribeNotification(eventType, leaving));
  const acting = () => action;
  store.dispatch(subscribeNotifications({ [eventType]: [leaving, failing, acting] }));
  store.dispatch(subscribeNotification(eventType, acting));

  await store.dispatch(event());

  expect(action).toHaveBeenCalledTimes(1);
  expect(store.getState().app.notificationSubscriptions[eventType]).toEqual([failing, acting]);
});

describe('with time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    [['another’s', 'mine', 'broken'], 'mine'],
    [['another’s'], undefined],
    [['broken', 'mine'], new Error('broken')],
  ])('a wait that sees %j ends with %p and leaves nothing registered', async (payloads, expected) => {
    const store = createTestStore();
    const wait = appEventTimeoutHandler({
      eventType,
      threshold: 15_000,
      async handler({ payload }) {
        if (payload === 'broken') throw new Error('broken');
        return { continueSubscriptionAndIgnoreResult: payload !== 'mine', result: payload };
      },
    });
    const outcome = store.dispatch(wait).catch((error: unknown) => error);

    for (const payload of payloads) await store.dispatch(event(payload));
    jest.advanceTimersByTime(15_000);

    expect(await outcome).toEqual(expected);
    expect(store.getState().app.notificationSubscriptions).toEqual({});
  });

  test.each([
    ['debounce', 1, [0]],
    ['debounce', 10, [0, 15_000]],
    ['throttle', 10, [0, 6000, 12_000]],
  ] as const)('with %s, %i calls a second apart invalidate at %j', (mode, calls, expected) => {
    const start = Date.now();
    const times: number[] = [];
    const refetchQueries = apolloClient.refetchQueries.bind(apolloClient);
    const spy = jest.spyOn(apolloClient, 'refetchQueries').mockImplementation((options) => {
      times.push(Math.round((Date.now() - start) / 1000) * 1000);
      return refetchQueries(options);
    });
    const invalidate = getInvalidateInvestmentRelatedQueries(mode);

    for (let call = 0; call < calls; call++) {
      invalidate();
      jest.advanceTimersByTime(1000);
    }
    jest.advanceTimersByTime(60_000);
    spy.mockRestore();

    expect(times).toEqual(expected);
  });
});
