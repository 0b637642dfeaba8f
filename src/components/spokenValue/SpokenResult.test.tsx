/*
 * Takes one SpokenResult through entries, pauses and late results on a fake clock, and compares
 * the list of announcements after them.
 */
import { screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { SpokenResult } from './SpokenResult';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a result is told once for each entry, when the customer pauses, and then leaves the page', async () => {
  const said: string[] = [];
  jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation((text) => said.push(text));
  const { rerender } = await renderWithApp(<SpokenResult entry="">{undefined}</SpokenResult>);
  const show = (entry: string, result?: string) => rerender(<SpokenResult entry={entry}>{result}</SpokenResult>);

  // The second entry comes before the first has settled, so 0.13 is never told.
  await show('1', '0.13 USD');
  await show('10', '1.28 USD');
  expect(said).toEqual([]);
  await passTime(1000);
  expect(said).toEqual(['1.28 USD']);

  // The result moves under the same entry, and stays untold. The entry 20 then settles without a
  // result, and is told as soon as one comes.
  await show('10', '1.29 USD');
  await passTime(1000);
  await show('20');
  await passTime(1000);
  await show('20', '2.58 USD');
  expect(said).toEqual(['1.28 USD', '2.58 USD']);

  await show('');
  await passTime(1000);
  await show('20', '2.58 USD');
  await passTime(1000);
  expect(said).toEqual(['1.28 USD', '2.58 USD', '2.58 USD']);

  // Longer than the 5 seconds the words stand for. Hidden elements are searched too, as the text
  // is invisible even while it is there.
  await passTime(10_000);
  expect(screen.queryByText('2.58 USD', { includeHiddenElements: true })).toBeNull();
});
