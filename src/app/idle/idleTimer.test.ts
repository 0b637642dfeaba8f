/*
 * Runs the idle timer alone, with mocked listeners, a short configuration and fake clocks. Each
 * test moves time either by advancing the timers or by shifting the system time under them, then
 * reads the last count-down value and the number of expiries.
 */
import { setConfig } from '#testing/localBank';
import { type IdleTimer, startIdleTimer } from './idleTimer';

const MINUTE = 60_000;

const onCountdown = jest.fn();
const onExpired = jest.fn();
let timer: IdleTimer;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Comes before the start, which reads both limits once. The alert is then due after four idle
  // minutes.
  setConfig({ loggedOutIdleTime: 5 * MINUTE, sessionTimeoutAlertTime: MINUTE });
  timer = startIdleTimer({ onCountdown, onExpired });
});
afterEach(() => jest.useRealTimers());

test('the count-down starts from the full alert time after the last touch, and ends in one logout', () => {
  jest.advanceTimersByTime(MINUTE);
  timer.noteActivity();

  // The timeout armed at the start fires at minute four, finds only three idle minutes and arms
  // itself for one more, so the alert comes at minute five.
  jest.advanceTimersByTime(4 * MINUTE - 1);
  expect(onCountdown).toHaveBeenLastCalledWith(null);
  jest.advanceTimersByTime(1);
  expect(onCountdown).toHaveBeenLastCalledWith(MINUTE);
  jest.advanceTimersByTime(MINUTE - 1);
  expect(onCountdown).toHaveBeenLastCalledWith(1000);
  expect(onExpired).not.toHaveBeenCalled();

  jest.advanceTimersByTime(10 * MINUTE);
  timer.noteActivity();
  expect(onExpired).toHaveBeenCalledTimes(1);
});

test('during the count-down only the answer to stay starts the time again', () => {
  jest.advanceTimersByTime(4.5 * MINUTE);
  timer.noteActivity();
  expect(onCountdown).toHaveBeenLastCalledWith(30_000);

  timer.stay();
  jest.advanceTimersByTime(4 * MINUTE - 1);
  expect(onCountdown).toHaveBeenLastCalledWith(null);
});

test.each(['check', 'noteActivity', 'stay'] as const)('after the timers slept past the limit, %s logs out', (wake) => {
  // Moves the wall clock without firing a timeout, as after a sleep; the call under test has to
  // notice.
  jest.setSystemTime(Date.now() + 5 * MINUTE);
  timer[wake]();
  expect(onExpired).toHaveBeenCalledTimes(1);
});

test('setting the phone’s clock back buys no time', () => {
  // The wall clock now shows negative idle time, so the steady clock's larger figure decides.
  jest.setSystemTime(Date.now() - 60 * MINUTE);
  jest.advanceTimersByTime(5 * MINUTE);
  expect(onExpired).toHaveBeenCalledTimes(1);
});
