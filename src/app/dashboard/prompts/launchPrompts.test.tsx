import { act } from '@testing-library/react-native';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { DPD_DUE_DAYS } from './DPD_DUE_DAYS';
import { chooseLaunchPrompt, type LaunchPrompt, type PromptHistory } from './LaunchPrompt';
import { getRepaymentReminder } from './useDelinquentCustomerRepay';
import { useKivPlusWelcome } from './useKivPlusWelcome';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const NOW = Date.parse('2026-12-27T00:00:00Z');

const prompt = (key: string, state: 'loading' | 'due' | 'none', more?: Partial<LaunchPrompt>): LaunchPrompt => ({
  key,
  isLoading: state === 'loading',
  isDue: state === 'due',
  route: 'Dashboard',
  open() {},
  ...more,
});

const patient = prompt('patient', 'due', { canWait: true });
const weekly = prompt('weekly', 'due', { restDays: 7 });
const invitation = prompt('invitation', 'due', { isInvitation: true });

test.each<[string, LaunchPrompt[], Partial<PromptHistory>, string | undefined]>([
  ['the first that is due', [prompt('a', 'none'), prompt('b', 'due'), prompt('c', 'due')], {}, 'b'],
  ['the next, once the first was shown', [prompt('a', 'due'), prompt('b', 'due')], { shown: ['a'] }, 'b'],
  ['none while an earlier one is undecided', [prompt('a', 'loading'), prompt('b', 'due')], {}, 'deciding'],
  ['the first without a wait for those behind it', [prompt('a', 'due'), prompt('b', 'loading')], {}, 'a'],
  ['none that can wait after another such', [patient, prompt('b', 'due')], { hasInterrupted: true }, 'b'],
  ['none that rests', [weekly], { shownAt: { weekly: '2026-12-20T00:00:01Z' } }, undefined],
  ['one that has rested', [weekly], { shownAt: { weekly: '2026-12-20T00:00:00Z' } }, 'weekly'],
  ['an invitation at the first look', [invitation], {}, 'invitation'],
  ['no invitation after something else', [invitation], { isFirstLook: false }, undefined],
])('the home screen puts up %s', (_, prompts, history, expected) => {
  const all = { shown: [], shownAt: {}, hasInterrupted: false, isFirstLook: true, ...history };
  const { prompt: chosen, isDeciding } = chooseLaunchPrompt(prompts, all, NOW);
  expect(isDeciding ? 'deciding' : chosen?.key).toBe(expected);
});

test.each([
  [null, DPD_DUE_DAYS.NO_LOGIN_REMINDER],
  [7, DPD_DUE_DAYS.NO_LOGIN_REMINDER],
  [8, DPD_DUE_DAYS.FIRST_LOGIN_REMINDER],
  [13, DPD_DUE_DAYS.FIRST_LOGIN_REMINDER],
  [14, DPD_DUE_DAYS.SECOND_LOGIN_REMINDER],
])('%p days overdue bring reminder %p', (days, reminder) => {
  expect(getRepaymentReminder(days)).toBe(reminder);
});

test('a phone that stores what it can’t read back is not kept busy by it', async () => {
  jest.spyOn(keyValueStore, 'get').mockResolvedValue(null);
  const stored = jest.spyOn(keyValueStore, 'set').mockResolvedValue();
  await renderHookWithApp(useKivPlusWelcome);
  for (let turn = 0; turn < 20; turn += 1) await act(async () => {});
  expect(stored.mock.calls.filter(([key]) => key === 'WAS_KIV_PLUS_MEMBER')).toHaveLength(1);
});
