/*
 * Runs both search hooks on fake timers, so that the debounce passes only when a test lets it. The
 * suggestion requests are answered by hand, which allows an older one to come in last.
 */
import { act } from '@testing-library/react-native';
import { DEBOUNCE_TIME } from '#/components/hooks/DEBOUNCE_TIME';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useFuse } from './useFuse';
import { useSuggestionSearch } from './useSuggestionSearch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const items = ['Anhui', 'Guangxi', 'Guangdong', 'Gansu'].map((name) => ({ name }));

test('a fuzzy search waits for a pause, and ends with a short text or another language', async () => {
  const { result, store } = await renderHookWithApp(() =>
    useFuse({ items, keys: ['name'], maxFilteredListSize: 1, minInputLength: 2 }),
  );
  const type = (text: string) => act(() => result.current.onSearchInputChange(text));

  await type('guangdnog');
  // Between the typing and the pause nothing is listed, rather than the full list.
  expect(result.current.filteredItems).toEqual([]);
  // One letter is below the minimum of 2: it cancels the waiting search and brings the full list
  // back.
  await type('g');
  await passTime(DEBOUNCE_TIME);
  expect(result.current.filteredItems).toEqual(items);

  await type('guangdnog');
  await passTime(DEBOUNCE_TIME);
  // The two swapped letters still find the name, and the limit of 1 would cut off any weaker
  // match.
  expect(result.current.filteredItems).toEqual([{ name: 'Guangdong' }]);
  await act(() => store.dispatch(setAppLocale(SupportedLanguages.ZhHant)));
  expect(result.current.filteredItems).toEqual(items);
});

test('the late answer to an older search is dropped, and a failure ends the wait', async () => {
  // Holds each request's resolver under its text, for the test to call later.
  const answers = new Map<string, (options: string[]) => void>();
  const { result } = await renderHookWithApp(() =>
    useSuggestionSearch((text) =>
      text === 'broken'
        ? Promise.reject(new Error('down'))
        : new Promise<string[]>((resolve) => answers.set(text, resolve)),
    ),
  );
  async function search(text: string) {
    await act(() => result.current.onSearchInputChange(text));
    await passTime(DEBOUNCE_TIME);
  }

  await search('lo');
  await search('lotus');
  // The newer request is answered first. When the answer for 'lo' comes in, the state's text is
  // 'lotus', so it changes nothing.
  await act(async () => answers.get('lotus')?.(['Lotus Building']));
  await act(async () => answers.get('lo')?.(['Sunrise Lodge']));
  expect(result.current).toMatchObject({ options: ['Lotus Building'], isLoading: false });

  await search('broken');
  // 'Lotus Building' stays during the wait for 'broken', and the rejection then clears it.
  expect(result.current).toMatchObject({ options: [], errorCode: expect.any(String), isLoading: false });
});
