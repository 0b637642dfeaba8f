/*
 * Checks the choice of the launch prompt against a table of cases, without rendering anything.
 */
import { chooseLaunchPrompt, type LaunchPrompt } from './LaunchPrompt';

/**
 * Builds a prompt in one of three states; 'none' is neither loading nor due.
 */
const prompt = (key: string, state: 'loading' | 'due' | 'none'): LaunchPrompt => ({
  key,
  isLoading: state === 'loading',
  isDue: state === 'due',
  route: 'Dashboard',
  // Empty, as the chooser only returns a prompt and never opens it.
  open() {},
});

// Each row holds the test name, the prompts, the keys already shown and the expected key, or
// 'deciding'.
test.each([
  ['the first that is due', [prompt('a', 'none'), prompt('b', 'due'), prompt('c', 'due')], [], 'b'],
  ['the next, once the first was shown', [prompt('a', 'due'), prompt('b', 'due')], ['a'], 'b'],
  ['none while an earlier one is undecided', [prompt('a', 'loading'), prompt('b', 'due')], [], 'deciding'],
  ['no wait for those behind it', [prompt('a', 'due'), prompt('b', 'loading')], [], 'a'],
  ['none when all were shown', [prompt('a', 'due')], ['a'], undefined],
] as const)('the home screen puts up %s', (_, prompts, shown, expected) => {
  const { prompt: chosen, isDeciding } = chooseLaunchPrompt(prompts, shown);
  expect(isDeciding ? 'deciding' : chosen?.key).toBe(expected);
});
