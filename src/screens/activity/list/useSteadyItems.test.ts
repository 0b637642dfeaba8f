import { renderHook } from '@testing-library/react-native';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { useSteadyItems } from './useSteadyItems';

test('rows below the first page stay while the list is read again, and their pages are asked for', async () => {
  const loadMore = jest.fn();
  const listOf = (ids: string, hasNextPage = true): PagedList<{ __typename: string; id: string }> => ({
    items: [...ids].map((id) => ({ __typename: 'Activity', id })),
    hasNextPage,
    isLoading: false,
    hasError: false,
    isFetchingMore: false,
    hasNextPageFailed: false,
    refetch: async () => undefined,
    loadMore,
    onEndReached: loadMore,
  });
  const { result, rerender } = await renderHook((list: ReturnType<typeof listOf>) => useSteadyItems(list), {
    initialProps: listOf('bcde'),
  });

  const steps: [fresh: string, hasNextPage: boolean, shown: string, pagesAsked: number][] = [
    ['ab', true, 'abcde', 1],
    ['abcd', true, 'abcde', 2],
    ['abcdef', true, 'abcdef', 2],
    ['ab', false, 'ab', 2],
  ];
  for (const [fresh, hasNextPage, shown, pagesAsked] of steps) {
    await rerender(listOf(fresh, hasNextPage));
    expect(result.current.items.map(({ id }) => id).join('')).toBe(shown);
    expect(loadMore).toHaveBeenCalledTimes(pagesAsked);
  }
});
