import { ApolloLink } from '@apollo/client/link';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { AppState, Button } from 'react-native';
import { of, throwError } from 'rxjs';
import { AppProviders } from '#/app/AppProviders';
import { FlowController } from '#/components/flowController/FlowController';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { deliverEvent } from '#/core/events/deliverEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { openStepUp, setCustomerId } from '#/core/state/authSlice';
import { clearAsyncStorage, getItem, setItem } from '#/core/storage/storage';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { secureStore } from '#/platform/storage/secureStore';
import { comeToFront, goToBackground } from '#testing/appState';
import { createTestStore } from '#testing/createTestStore';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { done, over, processing, refused, type Submission } from './Submission';
import { tellOfUnheard } from './tellOfUnheard';
import { claimRequest } from './unsettledRequests';
import { useSubmission } from './useSubmission';

jest.mock('./logSubmissionError');
jest.mock('#/core/errors/alertCustomer');

const ORDER = { payee: 'Carmen', amount: 280 };
type Payment = Submission<typeof ORDER, string>;

const LOST = new GQLNetworkError('LOST');
const CANCELLED = new GQLError(AuthAppErrorCodes.stepUpAuthenticationCancelled);

beforeEach(async () => {
  jest.useFakeTimers();
  await clearAsyncStorage();
});
afterEach(() => jest.useRealTimers());

/** Each answer in turn; the id of every request is kept. */
function answering(...answers: (Error | Payment['send'])[]) {
  const ids: string[] = [];
  const send: Payment['send'] = async (order, requestId) => {
    const answer = answers[ids.push(requestId) - 1];
    if (answer instanceof Error) throw answer;
    return answer ? answer(order, requestId) : done('paid');
  };
  return { ids, send };
}

/** What a test is not about. */
const USUAL = { name: 'Pay', title: 'common.cta.confirm', tellsApart: { payee: true, amount: true } } as const;
type Given = Pick<Payment, 'send'> & Partial<Payment>;

/** A screen of its own, in a store of its own, as after a restart. */
async function open(payment: Given, customerId = 'ada', navigation?: ContextType<typeof NavigationContext>) {
  const store = createTestStore();
  store.dispatch(setCustomerId(customerId));
  const told: string[] = [];
  const { result, unmount } = await renderHook(
    () =>
      useSubmission(
        { ...USUAL, ...payment },
        { onDone: (paid) => told.push(paid), onRefused: (error) => told.push(error.errorCode) },
      ),
    {
      wrapper: ({ children }) => (
        <AppProviders store={store}>
          <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
        </AppProviders>
      ),
    },
  );
  async function press(action: () => void) {
    await act(action);
    await passTime(0);
  }
  const submit = (order = ORDER) => press(() => result.current.submit(order));
  return { store, told, result, unmount, press, submit, retry: () => press(result.current.retry) };
}

test('two taps send once, and the same order after its success needs a word from the customer', async () => {
  const { ids, send } = answering();
  const meant: unknown[] = [];
  const { result, told, press, submit } = await open({
    send(order, requestId, isAnother) {
      meant.push(isAnother);
      return send(order, requestId);
    },
  });
  await press(() => [1, 2].map(() => result.current.submit(ORDER)));
  await submit();
  expect([ids.length, told, result.current.page]).toEqual([1, ['paid'], 'earlierDone']);

  await press(result.current.dismissEarlier);
  await submit();
  await press(() => result.current.submit({ ...ORDER, amount: 281 }, true));
  expect([new Set(ids).size, meant]).toEqual([3, [false, true, true]]);
});

/** What came with a release, and the order makes no use of. */
const WITH_MORE = { ...USUAL.tellsApart, purpose: true, isUrgent: true, gift: { cover: true } };

const full = () => jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('Full.'));
const lost = () => jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('Lost.'));

test.each([
  { by: 'the same customer', isSame: true },
  { by: 'the same customer, put together otherwise', order: { amount: 280, payee: 'Carmen' }, isSame: true },
  {
    by: 'the same customer, whose app was updated and knows more',
    order: { ...ORDER, isUrgent: false },
    tellsApart: WITH_MORE,
    isSame: true,
  },
  { by: 'another amount', order: { ...ORDER, amount: 281 }, isSame: false },
  { by: 'another customer', customer: 'ben', isSame: false },
  { by: 'the next day', wait: 24 * 60 * 60_000, isSame: false },
  { by: 'a phone whose keychain is full', before: full, isSame: true },
  { by: 'a phone that has room again', before: full, meanwhile: jest.restoreAllMocks, isSame: true },
  { by: 'a browser that has lost its keychain in the background', meanwhile: lost, isSame: true },
])('an unanswered order outlives its screen; for $by the id is the same: $isSame', async (again) => {
  await secureStore.remove('submission.digestKey');
  again.before?.();
  const { ids, send } = answering(LOST);
  const first = await open({ send });
  await first.submit();
  await first.unmount();
  again.meanwhile?.();
  expect(JSON.stringify(await getItem('UNSETTLED_REQUESTS'))).not.toMatch(/Carmen|amount|"ada"/);

  await passTime(again.wait ?? 0);
  const { tellsApart = USUAL.tellsApart } = again;
  await (await open({ send, tellsApart }, again.customer)).submit(again.order);
  expect([ids.length, ids[0] === ids[1]]).toEqual([2, again.isSame]);
  jest.restoreAllMocks();
});

test('the same order again shows what became of the earlier one, and is a new order only once that was seen', async () => {
  const { ids, send } = answering(LOST);
  const first = await open({ send });
  await first.submit();
  await first.unmount();

  for (const isSeen of [false, true]) {
    const again = await open({ send, find: async () => done('earlier') });
    await again.submit();
    expect([ids.length, again.result.current.page, again.told]).toEqual([1, 'earlierDone', []]);
    await passTime(3000);
    if (isSeen) await goToBackground();
    else again.store.dispatch(resetStateAfterLogout());
    await again.unmount();
  }
  await comeToFront();

  await (await open({ send })).submit();
  expect(new Set(ids).size).toBe(2);
});

test('an outcome that comes in the background counts as seen once the customer is back', async () => {
  const { ids, send } = answering();
  AppState.currentState = 'background';
  const closed = await open({ send });
  await closed.submit();
  await closed.unmount();

  const again = await open({ send, find: async () => done('earlier') });
  await again.submit();
  await comeToFront();
  expect([ids.length, closed.told, again.result.current.page]).toEqual([1, [], 'earlierDone']);

  await again.press(again.result.current.showEarlier);
  expect(again.told).toEqual(['earlier']);
});

test.each([
  ['before they can have read it', 300, 'earlierDone'],
  ['when they have read it', 3000, undefined],
  ['by itself', 30_000, 'earlierDone'],
])('an order whose outcome goes from the screen %s', async (_, shownFor, page) => {
  const { send } = answering();
  const first = await open({ send });
  await first.submit();
  await passTime(shownFor);
  await goToBackground();
  await first.unmount();

  const again = await open({ send, find: async () => done('earlier') });
  await comeToFront();
  await again.submit();
  expect(again.result.current.page).toBe(page);
});

test('an earlier order that the bank took on and rejected later is sent anew', async () => {
  const { ids, send } = answering(LOST);
  await (await open({ send })).submit();
  const again = await open({ send, find: async ({ requestId }) => (requestId === ids[0] ? refused('NO') : undefined) });
  await again.submit();
  expect([again.told, new Set(ids).size]).toEqual([['paid'], 2]);
});

test('a repeat that is rejected while the customer waits is not sent a third time', async () => {
  const { ids, send } = answering(LOST, async () => processing('accepted'));
  await (await open({ send })).submit();
  const find = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue(refused('NO'));
  const again = await open({ send, find, patience: 9000 });
  await again.submit();
  await passTime(9000);
  expect([again.told, ids.length]).toEqual([['NO'], 2]);
});

test.each([false, true])(
  'an earlier order that has ended since holds nothing back; storage full: %s',
  async (isFull) => {
    const { ids, send } = answering(LOST);
    await (await open({ send })).submit();
    if (isFull) jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('Full.'));
    const again = await open({ send, find: async ({ requestId }) => (requestId === ids[0] ? over() : undefined) });
    await again.submit();
    expect([again.told, new Set(ids).size]).toEqual([['paid'], 2]);
    jest.restoreAllMocks();
  },
);

test.each(['get', 'set'] as const)('an order is noted by a phone that refuses to %s once', async (act) => {
  const { ids, send } = answering(LOST);
  const payment = await open({ send });
  jest.spyOn(keyValueStore, act).mockRejectedValueOnce(new Error('Busy.'));
  await payment.submit();
  jest.restoreAllMocks();
  expect(await keyValueStore.get('UNSETTLED_REQUESTS')).toContain(ids[0]);
});

test('an order is known after a restart, though the keychain refuses once', async () => {
  const order = { intents: ['pay Carmen'], earlierIntents: [] };
  const { requestId } = await claimRequest(order);
  // Nothing is left of what the app held in memory.
  await jest.isolateModulesAsync(async () => {
    jest.doMock('#/platform/storage/keyValueStore', () => ({ keyValueStore }));
    jest.doMock('#/platform/storage/secureStore', () => ({ secureStore }));
    const restarted = jest.requireActual<typeof import('./unsettledRequests')>('./unsettledRequests');
    jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('Busy.'));
    expect(await restarted.claimRequest(order)).toMatchObject({ requestId, isEarlier: true });
  });
  jest.restoreAllMocks();
});

test.each([
  ['storage', keyValueStore],
  ['keychain', secureStore],
])('a %s that never answers holds up no order', async (_, store) => {
  jest.spyOn(store, 'get').mockReturnValue(new Promise(() => {}));
  jest.spyOn(store, 'set').mockReturnValue(new Promise(() => {}));
  const { send } = answering();
  const { told, submit } = await open({ send });
  await submit();
  await passTime(30_000);
  expect(told).toEqual(['paid']);
  jest.restoreAllMocks();
});

test.each([
  ['known by name', 'only the address', true],
  ['only the address', 'known by name', true],
  ['only the address', 'another address', false],
])('a payee with %s, then with %s: the same order is %s', async (before, again, isSame) => {
  const { ids, send } = answering(LOST);
  const payment: Given = {
    send,
    alsoSentAs: (order) => (order.payee === 'known by name' ? [{ ...order, payee: 'only the address' }] : []),
  };
  const first = await open(payment);
  await first.submit({ payee: before, amount: 1 });
  await first.unmount();
  await (await open(payment)).submit({ payee: again, amount: 1 });
  expect(new Set(ids).size).toBe(isSame ? 1 : 2);
});

test('an earlier order that the bank refused is sent anew, for the reason may be gone', async () => {
  const { ids, send } = answering(LOST, refusalOfRequest);
  await (await open({ send })).submit();
  const again = await open({ send });
  await again.submit();
  expect([again.told, ids.length, new Set(ids).size]).toEqual([['paid'], 3, 2]);
});

test('a change that is made again after it was taken back is not taken for the first one', async () => {
  const { ids, send } = answering(LOST);
  const changes = () => 'rule';
  for (const amount of [600, 500, 600]) await (await open({ send, changes })).submit({ ...ORDER, amount });
  expect(new Set(ids).size).toBe(3);
});

test('what is stored tells nothing to somebody who guesses the order but lacks the keychain', async () => {
  const { ids, send } = answering(LOST);
  await (await open({ send })).submit();
  await secureStore.remove('submission.digestKey');
  await (await open({ send })).submit();
  expect(new Set(ids).size).toBe(2);
});

test('an id that is sent again late in its day lasts another day', async () => {
  const { ids, send } = answering(LOST, LOST);
  for (let go = 0; go < 3; go += 1) {
    const payment = await open({ send });
    await payment.submit();
    await payment.unmount();
    await passTime(23 * 60 * 60_000);
  }
  expect([ids.length, new Set(ids).size]).toEqual([3, 1]);
});

test.each([
  { bank: 'has no look-up', find: undefined },
  { bank: 'cannot be asked', find: () => Promise.reject(LOST) },
])('when the bank $bank, the answer to an earlier id does not pass for a second payment', async ({ find }) => {
  const { send } = answering(LOST);
  await (await open({ send, find })).submit();
  const again = await open({ send, find });
  await again.submit();
  expect([again.result.current.page, again.told]).toEqual(['earlierDone', []]);
});

const refusalOfRequest: Payment['send'] = (_, refusedRequestId) =>
  Promise.reject(new GQLError('NO', { additionalData: { refusedRequestId } }));

test.each([
  { what: 'an error in the answer to an order that was booked', answer: new GQLError('FORBIDDEN'), told: 'booked' },
  { what: 'the refusal of what another phone has done', answer: refusalOfRequest, isDoneOnce: true, told: 'booked' },
  { what: 'the refusal of what the customer has done before', answer: refusalOfRequest, told: 'NO' },
])('$what is told as $told', async ({ answer, isDoneOnce, told }) => {
  const { send } = answering(answer);
  const payment = await open({ send, find: async () => done('booked'), isDoneOnce });
  await payment.submit();
  expect(payment.told).toEqual([told]);
});

test('a logout before the order has left keeps it from being sent in the next login', async () => {
  const { ids, send } = answering();
  const prepare: Payment['prepare'] = (order) => new Promise((resolve) => setTimeout(resolve, 9000, order));
  const { store, press, submit } = await open({ send, prepare });
  await submit();
  await press(() => void store.dispatch(resetStateAfterLogout()));
  await passTime(60_000);
  expect(ids).toEqual([]);

  jest.mocked(alertCustomer).mockClear();
  letBankSay(null);
  store.dispatch(setCustomerId('ada'));
  await store.dispatch(tellOfUnheard());
  expect(alertCustomer).toHaveBeenCalledWith(expect.objectContaining({ errorCode: 'ERR_APP_REFUSED_AFTER_LEAVING' }));
});

test('a phone that fails to forget an order that went through asks nobody to give it again', async () => {
  jest.mocked(alertCustomer).mockClear();
  letBankSay();
  const { ids, send } = answering();
  const payment = await open({ send });
  await payment.submit();
  await passTime(3000);
  await goToBackground();
  await comeToFront();
  await setItem('UNHEARD', [{ id: ids[0], customerId: 'ada', sentAt: Date.now(), title: USUAL.title }]);
  await payment.store.dispatch(tellOfUnheard());
  expect(alertCustomer).not.toHaveBeenCalled();
});

/** How many calls a phone's storage got, of which it refused the one with this number. */
function refuseOnce(number: number) {
  let calls = 0;
  for (const store of [keyValueStore, secureStore]) {
    for (const name of ['get', 'set', 'remove'] as const) {
      const call = store[name] as (...values: string[]) => Promise<unknown>;
      const answer = (...values: string[]) =>
        calls++ === number ? Promise.reject(new Error('Busy.')) : call(...values);
      (jest.spyOn(store, name) as jest.SpyInstance).mockImplementation(answer);
    }
  }
  return () => calls;
}

test.each([
  {
    earlier: 'was refused',
    answer: new GQLError('ERR_PAY_005'),
    isClosed: false,
    ids: 2,
    told: ['ERR_PAY_005', 'paid'],
  },
  { earlier: 'went unanswered, and whose app was closed', answer: LOST, isClosed: true, ids: 1, told: [] },
])('whose order $earlier can give it again, whichever call the phone refuses once', async (given) => {
  letBankSay('REFUSED');
  let calls = () => 1;
  for (let refused = 0; refused < calls(); refused++) {
    await clearAsyncStorage();
    jest.mocked(alertCustomer).mockClear();
    calls = refuseOnce(refused);
    const { ids, send } = answering(given.answer);
    const first = await open({ send });
    await first.submit();
    if (!given.isClosed) await passTime(1000);
    else await first.unmount();
    const second = given.isClosed ? await open({ send }) : first;
    await second.submit();
    await passTime(1000);
    if (!given.isClosed) await second.store.dispatch(tellOfUnheard());
    jest.restoreAllMocks();
    const alerts = jest.mocked(alertCustomer).mock.calls;
    expect({ refused, ids: new Set(ids).size, told: second.told, alerts }).toEqual({
      refused,
      ids: given.ids,
      told: given.told,
      alerts: [],
    });
  }
});

test.each([new GQLError('FORBIDDEN'), new GQLError('UNAUTHENTICATED'), CANCELLED, LOST])(
  'a retry that meets $errorCode says nothing about the first attempt',
  async (error) => {
    const { ids, send } = answering(LOST, error);
    const { result, told, submit, retry } = await open({ send });
    await submit();
    await retry();
    expect([result.current.page, told]).toEqual(['unanswered', []]);
    await retry();
    expect([new Set(ids).size, told]).toEqual([1, ['paid']]);
  },
);

test.each([
  { after: 'a refusal', answers: [new GQLError('NO')], told: ['NO', 'paid'] },
  { after: 'a retry’s refusal that names the request', answers: [LOST, refusalOfRequest], told: ['NO', 'paid'] },
  { after: 'a cancelled step-up', answers: [CANCELLED], told: ['paid'] },
])('after $after the next confirmation is a new order', async ({ answers, told }) => {
  const { ids, send } = answering(...answers);
  const payment = await open({ send });
  await payment.submit();
  await payment.retry();
  await payment.submit();
  expect([payment.told, new Set(ids).size]).toEqual([told, 2]);
});

test('an operation without a request id is sent again only when the bank has shown that it lacks it', async () => {
  const { ids, send } = answering(LOST);
  const find = jest.fn().mockRejectedValue(LOST);
  const { told, submit, retry } = await open({
    send,
    find,
    hasNoRequestId: true,
    lookUps: { tries: 3, interval: 500 },
  });
  await submit();
  await passTime(1000);
  expect(find).toHaveBeenCalledTimes(3);
  await retry();
  expect(ids).toHaveLength(1);

  find.mockResolvedValue(null);
  await retry();
  expect([ids.length, told]).toEqual([2, ['paid']]);
});

test('an event that comes before the answer decides, and one about another payment does not', async () => {
  const payloadType = Event.TransactionCompletedEvent;
  const announce = (payload: object) => payment.store.dispatch(deliverEvent({ payloadType, payload }));
  const events = [{ transactionId: 'mine' }, { transactionId: 'other' }];
  const payment = await open({
    async send() {
      await announce(events.shift() ?? {});
      return processing('mine');
    },
    events: [payloadType],
    readEvent: ({ payload }, { accepted }) =>
      JSON.stringify(payload).includes(`"${accepted}"`) ? done('paid') : undefined,
    patience: 15_000,
  });

  await payment.submit();
  expect(payment.told).toEqual(['paid']);

  await payment.submit({ ...ORDER, amount: 1 });
  await passTime(14_000);
  expect(payment.result.current.isSubmitting).toBe(true);
  await passTime(1000);
  expect(payment.result.current.page).toBe('processing');
});

const sendSlowly = () => new Promise((resolve) => setTimeout(resolve, 5000)).then(() => done('paid'));

function Review({ onDone }: { onDone: () => void }) {
  const { submit } = useSubmission({ ...USUAL, send: sendSlowly }, { onDone, onRefused() {} });
  return <Button title="Pay" onPress={() => submit(ORDER)} />;
}

/** A page that lies below another one. */
const COVERED = {
  isFocused: () => false,
  addListener: () => () => {},
  getParent: () => undefined,
  setOptions() {},
} as unknown as ContextType<typeof NavigationContext>;

const refuse = () => Promise.reject(new GQLError('ERR_PAY_005'));
const lose = () => Promise.reject(LOST);
const pay = async () => done('paid');

/** What became of any request. Without it, the bank can't be asked. */
const letBankSay = (requestOutcome?: string | null) =>
  apolloClient.setLink(
    new ApolloLink(() => (requestOutcome === undefined ? throwError(() => LOST) : of({ data: { requestOutcome } }))),
  );

describe.each(['before the answer', 'after it, without coming back', 'never, but has another page in front'])(
  'who leaves %s',
  (leaving) => {
    test.each([
      { answer: refuse, told: 'ERR_APP_REFUSED_AFTER_LEAVING' },
      { answer: lose, told: 'ERR_APP_UNANSWERED_AFTER_LEAVING' },
      { answer: pay, told: undefined },
      { answer: refuse, nextLogin: 'ben', told: undefined },
      { answer: refuse, nextLogin: 'ada', told: 'ERR_APP_UNANSWERED_AFTER_LEAVING' },
      { answer: refuse, nextLogin: 'ada', away: 24 * 60 * 60_000, told: undefined },
      { answer: refuse, nextLogin: 'ada', bank: null, told: 'ERR_APP_UNANSWERED_AFTER_LEAVING' },
      { answer: refuse, nextLogin: 'ada', bank: null, away: 60_000, told: 'ERR_APP_REFUSED_AFTER_LEAVING' },
      { answer: refuse, nextLogin: 'ada', bank: 'REFUSED', told: 'ERR_APP_REFUSED_AFTER_LEAVING' },
      { answer: refuse, nextLogin: 'ada', bank: 'ACCEPTED', told: undefined },
    ])('is told $told', async ({ answer, nextLogin, bank, away = 1000, told }) => {
      jest.mocked(alertCustomer).mockClear();
      letBankSay(bank);
      const send = () => new Promise<void>((resolve) => setTimeout(resolve, 1000)).then(answer);
      const payment = await open({ send, amountOf: ({ amount }) => `${amount} HKD` }, 'ada', COVERED);
      await payment.submit();
      if (nextLogin) payment.store.dispatch(resetStateAfterLogout());
      if (leaving.startsWith('after')) await passTime(1100);
      if (!leaving.startsWith('never')) await payment.unmount();
      await passTime(5000);
      await passTime(1000);
      await goToBackground();
      await comeToFront();
      await passTime(away);
      if (nextLogin) {
        expect(alertCustomer).not.toHaveBeenCalled();
        payment.store.dispatch(setCustomerId(nextLogin));
      }
      await payment.store.dispatch(tellOfUnheard());
      const order = 'Confirm of 280 HKD';
      expect(jest.mocked(alertCustomer).mock.calls).toEqual(
        told ? [[expect.objectContaining({ errorCode: told, textParams: { order } })]] : [],
      );
    });
  },
);

const STEP_UP = { userActionReferenceId: '', userAction: '', allowedAuthFactors: [] };

test.each([
  { moment: 'at its risk check', ends: { prepare: () => new Promise<never>(() => {}) }, isTold: true },
  { moment: 'on its way', ends: { send: () => new Promise<never>(() => {}) }, isTold: true },
  {
    moment: 'on its way that wasn’t stored',
    ends: { send: () => new Promise<never>(() => {}) },
    isLost: true,
    isTold: false,
  },
  { moment: 'at its security check', ends: { send: () => new Promise<never>(() => {}) }, isAsked: true, isTold: false },
  { moment: 'refused a moment ago', ends: { send: refuse }, isTold: true },
  { moment: 'refused, as its customer has read', ends: { send: refuse }, readFor: 1000, isTold: false },
])(
  'after a restart with an order $moment, its customer is told: $isTold',
  async ({ ends, isAsked, isLost, readFor = 500, isTold }) => {
    jest.mocked(alertCustomer).mockClear();
    letBankSay(null);
    const payment = await open({ send: pay, ...ends });
    await payment.submit();
    if (isAsked) await payment.press(() => void payment.store.dispatch(openStepUp('Pay', STEP_UP)));
    await passTime(readFor);
    if (isLost) await setItem('UNSETTLED_REQUESTS', []);
    const restarted = createTestStore();
    restarted.dispatch(setCustomerId('ada'));
    await restarted.dispatch(tellOfUnheard());
    expect(jest.mocked(alertCustomer).mock.calls).toHaveLength(isTold ? 1 : 0);
  },
);

test('a flow’s way back is held while its order is on its way, and the success is not dropped', async () => {
  const flow = { type: 'form', destinations: [{ type: 'review', destinations: [{ type: 'success' }] }] };
  await renderWithApp(
    <FlowController<string, unknown> titleTS="common.cta.done" initialScreen={flow}>
      {({ currentScreen: { type }, goNextHandlers: [next = () => {}] }) =>
        type === 'review' ? <Review onDone={next} /> : <Button title={type} onPress={next} />
      }
    </FlowController>,
  );

  await fireEvent.press(screen.getByText('form'));
  await fireEvent.press(screen.getByText('Pay'));
  await fireEvent.press(screen.getByLabelText('Back'));
  await passTime(5000);
  expect(screen.getByText('success')).toBeTruthy();
});
