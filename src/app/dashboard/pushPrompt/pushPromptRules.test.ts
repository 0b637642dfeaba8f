import { choosePushPrompt, isOlderThanWaitingTime, mayShowPopupAgain, readStartDate } from './pushPromptRules';

const NOW = '2026-05-20T04:00:00.000Z';
const SEVEN_DAYS_AGO = '2026-05-13T04:00:00.000Z';
const A_MOMENT_BEFORE = '2026-05-13T03:59:59.999Z';

it.each([
  ['off', 'off', 'early', 'popup'],
  ['off', 'off', 'late, new', undefined],
  ['off', 'off', 'late', 'tooltip'],
  ['on', 'off', 'late', 'popup'],
  ['off', 'on', 'late, new', 'popup'],
  ['on', 'on', 'early', undefined],
])('with the bank’s switch %s and the phone’s %s, a customer who came %s gets: %s', (bank, phone, came, expected) => {
  const facts = {
    isPushEnabled: bank === 'on',
    isNotificationPermissionEnabled: phone === 'on',
    isOnboardedAfterStartDate: came !== 'early',
    isNDayAfterOnboarding: !came.endsWith('new'),
  };
  expect(choosePushPrompt(facts, true)).toBe(expected);
  expect(choosePushPrompt(facts, false)).toBeUndefined();
});

it('waits for more than seven days', () => {
  expect(isOlderThanWaitingTime(SEVEN_DAYS_AGO, NOW)).toBe(false);
  expect(isOlderThanWaitingTime(A_MOMENT_BEFORE, NOW)).toBe(true);
});

it.each([
  [null, true],
  ['yesterday', true],
  [SEVEN_DAYS_AGO, false],
  [A_MOMENT_BEFORE, true],
])('last shown at %s, the popup may come again: %s', (lastShownAt, expected) => {
  expect(mayShowPopupAgain(lastShownAt, NOW)).toBe(expected);
});

it.each([
  ['2024-02-01', '2024-01-31T16:00:00.000Z'],
  ['', '2023-04-12T16:00:00.000Z'],
  ['soon', '2023-04-12T16:00:00.000Z'],
])('the start date "%s" begins at midnight in Hong Kong', (text, expected) => {
  expect(readStartDate(text).toDate().toISOString()).toBe(expected);
});
