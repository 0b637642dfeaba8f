import { setTimeout as sleep } from 'node:timers/promises';
import { format } from 'node:util';
import { fireEvent, render, screen, within } from '@testing-library/react-native/pure';
import { Alert, Platform, StyleSheet } from 'react-native';
import { features } from '#/app/features';
import { startFeatures } from '#/app/startFeatures';
import { startUp } from '#/app/startUp/startUp';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { endpoints } from '#/core/config/shared';
import { navigationRef } from '#/core/navigation/NavigationService';
import type { AppStore } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { outbox } from '#/platform/standIns/outbox';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { secureStore } from '#/platform/storage/secureStore';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import type { BoundPhone } from '../../bank/practice/bindPhone.ts';
import { RETURNING_CUSTOMER } from '../../e2e/support/returningCustomer.ts';
import { loggedProblems, PRESSED_ROLES, shownRoutes } from '../../e2e/tour/findings.ts';
import type { Action, Leg, Visit } from '../../e2e/tour/Leg.ts';
import { setConfig } from '../localBank';
import { allElements, inspectScreen } from './inspectScreen';
import { listLegs, startTourBank } from './tourBank';

const PATIENCE_MS = Number(process.env.PATIENCE || 60) * 1000;
const QUIET_TURNS = 4;
/** One process would run out of memory on the way. Each part has a file in `parts`. */
const PARTS = process.env.TOUR_TABLES ? 1 : 4;

let bank: Awaited<ReturnType<typeof startTourBank>>;
let store: AppStore;
let pendingRequests = 0;
let isOffline = false;
/** An app that is broken would let each leg wait in vain. */
const MOST_FAILURES_IN_A_ROW = 5;
let failuresInARow = 0;
const written: string[] = [];

const takeErrors = () => [...written.splice(0), ...loggedProblems(outbox.splice(0))];

async function until<Found>(what: string, find: () => Found | undefined | false): Promise<Found> {
  const deadline = Date.now() + PATIENCE_MS;
  for (let found = find(); ; found = find()) {
    if (found) return found;
    if (Date.now() > deadline) throw new Error([`Waited in vain for ${what}.`, ...takeErrors()].join('\n'));
    await sleep(50);
  }
}

async function settle() {
  let quietTurns = 0;
  await until('the bank’s answers', () => {
    quietTurns = pendingRequests > 0 ? 0 : quietTurns + 1;
    return quietTurns > QUIET_TURNS;
  });
}

/** A step that is still sliding in takes no touches, and a press on it would be lost. */
function isTouchable({ props, parent }: ReturnType<typeof screen.getByRole>): boolean {
  return StyleSheet.flatten(props.style)?.pointerEvents !== 'none' && (!parent || isTouchable(parent));
}

/** A query by role knows only the switch of iOS. */
const androidSwitches = (name: RegExp) =>
  allElements().filter(
    ({ type, props }) => type === 'AndroidSwitch' && props.enabled && name.test(props['aria-label']),
  );

function findControl({ kind, target }: Action) {
  if ('testID' in target) return screen.queryAllByTestId(target.testID)[0];
  const dialog = allElements().findLast(({ props }) => props.role === 'dialog' && !props['aria-hidden']);
  for (const name of target.patterns.map((pattern) => new RegExp(pattern))) {
    for (const place of dialog ? [within(dialog), screen] : [screen]) {
      const [found] = {
        see: () => place.queryAllByText(name),
        fill: () => place.queryAllByLabelText(name).filter(({ type }) => type === 'TextInput'),
        press: () =>
          place
            .queryAllByRole(new RegExp(`^(${PRESSED_ROLES.join('|')})$`), { name, disabled: false })
            .concat(androidSwitches(name))
            .filter(isTouchable),
      }[kind]();
      if (found) return found;
    }
  }
}

/** The system's own switch reports its new value, and no press. */
async function press(control: ReturnType<typeof screen.getByRole>) {
  const { type, props } = control;
  if (!type.endsWith('Switch')) return fireEvent.press(control);
  await fireEvent(control, 'change', { nativeEvent: { value: !(props.value ?? props.on) } });
}

async function act(action: Action) {
  const control = await until(JSON.stringify(action), () => findControl(action));
  if (action.kind === 'fill') await fireEvent.changeText(control, action.text);
  if (action.kind === 'press') await press(control);
}

const shows = (route: string) => navigationRef.isReady() && shownRoutes(navigationRef.getRootState()).includes(route);

const WAYS_BACK = /^(Back|Close|Cancel|Done)$/;
/** Their buttons end what no stop begins: the offers to a new customer, an application that is taken again. */
const ENDS_WITHOUT_BEGINNING = ['InsurancePostOnboardingScreen', 'RetakeApplicationSubmitted'];

/** A page that takes the swipe away must have a bar with a way back, or a button that leaves without a connection. */
async function findDeadEnd(): Promise<string[]> {
  const options: { gestureEnabled?: boolean } = navigationRef.getCurrentOptions() ?? {};
  const isLocked = Platform.OS === 'ios' && options.gestureEnabled === false;
  if (!isLocked || !navigationRef.canGoBack() || ENDS_WITHOUT_BEGINNING.some(shows)) return [];
  const findButtons = () => screen.queryAllByRole('button', { disabled: false }).filter(isTouchable);
  if (findButtons().some(({ props }) => WAYS_BACK.test(props['aria-label'] ?? props.accessibilityLabel))) return [];

  const page = navigationRef.getCurrentRoute()?.key;
  isOffline = true;
  try {
    // An answer that could not be sent may bring the button that leaves.
    for (const _round of ['first', 'after a failure']) {
      for (const button of findButtons()) {
        await press(button);
        for (let turn = 0; turn < 10; turn++) {
          if (navigationRef.getCurrentRoute()?.key !== page) return [];
          await sleep(50);
        }
      }
    }
  } finally {
    isOffline = false;
    await settle();
    // The lost connection is no fault of the next stop.
    takeErrors();
  }
  return ['The swipe back is locked, and no bar or button leads out.'];
}

async function install({ customerId, nickname, authenticator }: BoundPhone) {
  await secureStore.set('authenticator.device', JSON.stringify(authenticator));
  await setItem(AsyncStorageKeys.CUSTOMER_ID, customerId);
  await setItem(AsyncStorageKeys.NICKNAME, nickname);
  for (const [key, value] of Object.entries(RETURNING_CUSTOMER)) await keyValueStore.set(key, JSON.stringify(value));
}

/** Compiling holds up everything else, so it comes before any request could run out of time. */
async function compile({ routes }: Leg) {
  const registered = [...startFeatures, ...features].flatMap((feature) => Object.entries(feature.routes ?? {}));
  for (const [name, { load }] of registered) if (name === 'Dashboard' || routes.includes(name)) await load();
}

/** The app cannot be loaded twice, so each leg wipes the phone and runs the start-up again. */
async function begin(leg: Leg): Promise<Visit[]> {
  await store.dispatch(wipeCustomer());
  await until('the welcome screen', () => shows('Welcome'));
  await settle();
  const { phone, visits } = await bank.prepare(leg);
  takeErrors();
  if (phone) await install(phone);
  await store.dispatch(startUp());
  await until('the first screen', () => shows(phone ? 'LoginStack' : 'Welcome'));
  if (leg.from === 'home' || leg.from === 'application') {
    await act({ kind: 'fill', target: { patterns: ['^Passcode$'] }, text: CAST_PASSCODE });
    await until('the login', () => !shows('LoginStack'));
  }
  await settle();
  return visits;
}

beforeAll(async () => {
  bank = await startTourBank();
  setConfig(endpoints({ api: bank.url, identity: bank.url }));

  // The app runs by itself, on real timers, and nobody wraps its updates in `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const send = globalThis.fetch;
  globalThis.fetch = (...request) => {
    if (isOffline) return Promise.reject(new TypeError('Network request failed'));
    pendingRequests += 1;
    return send(...request).finally(() => pendingRequests--);
  };
  jest.spyOn(console, 'error').mockImplementation((...parts) => written.push(format(...parts).slice(0, 1200)));
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());

  // Loading the app starts it, and it must find the bank.
  await import('../../index');
  const { App } = await import('#/app/App');
  ({ store } = await import('#/app/store'));
  await render(<App />);
  await until('the start-up', () => store.getState().app.isAppInitialized);
  expect(takeErrors()).toEqual([]);
});

afterAll(() => bank.stop());

async function walkLeg(leg: Leg) {
  if (failuresInARow === MOST_FAILURES_IN_A_ROW) throw new Error('Left out: the legs before have all failed.');
  failuresInARow += 1;
  await compile(leg);
  const visits = await begin(leg);
  const start = navigationRef.getRootState();
  const problems: string[] = [];

  for (const [index, { name, route, params, actions, reaches }] of visits.entries()) {
    if (index > 0) navigationRef.resetRoot(start);
    if (route !== 'Welcome') navigationRef.navigate(route, params);
    for (const action of actions) {
      await settle();
      await act(action);
    }
    await until(`${reaches} at the stop "${name}"`, () => shows(reaches));
    await settle();
    const found = [...inspectScreen(), ...takeErrors(), ...(await findDeadEnd())];
    problems.push(...found.map((problem) => `${name}: ${problem}`));
  }
  failuresInARow = 0;
  expect(problems).toEqual([]);
}

/** Registers the tests of one part, counted from 1. Long and short legs are dealt out evenly. */
export function walkPhone(part: number) {
  const legsOfPart = listLegs().filter((_, index) => index % PARTS === part - 1);
  test.each(legsOfPart.map((leg) => [leg.title, leg] as const))('%s', (_, leg) => walkLeg(leg));
}
