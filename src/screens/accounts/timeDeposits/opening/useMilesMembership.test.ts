/*
 * Checks what `isReady` does for three outcomes of the membership query: a membership lets the
 * customer go on, none opens the linking screen, and an error asks again. The query hook is mocked
 * to return `mockAnswer`, and a spy stands in for navigation.
 */
import { act } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useMilesMembership } from './useMilesMembership';

jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn: jest.fn() }));
/** Goes on for longer than the test. */
const mockRefetch = jest.fn(() => new Promise<undefined>(() => {}));
/**
 * Jest hoists `jest.mock` above this line and lets its factory use outer variables only if their
 * names start with "mock". The value is read when the hook runs, after the test has set it.
 */
let mockAnswer: object;
jest.mock('#/domain/deposits/newFunds/enrolments.generated', () => ({
  useMilesMembershipQuery: () => ({
    ...mockAnswer,
    loading: false,
    refetch: mockRefetch,
    observable: { options: {} },
  }),
}));

// Clears the call counts between rows but keeps the implementations, so `mockRefetch` still never
// settles.
afterEach(() => jest.clearAllMocks());

test.each([
  ['a membership', { data: { zephyrMembershipV2: { id: 'member' } } }, { isReady: true, links: 0, retries: 0 }],
  ['no membership', { data: { zephyrMembershipV2: null } }, { isReady: false, links: 1, retries: 0 }],
  ['no answer', { error: new Error('offline') }, { isReady: false, links: 0, retries: 1 }],
])('with %s the form stays', async (_, answer, expected) => {
  mockAnswer = answer;
  const link = jest.spyOn(NavigationService, 'navigateWithParams').mockReturnValue(undefined);
  const { result } = await renderHookWithApp(useMilesMembership);
  let isReady: boolean | undefined;
  await act(async () => {
    isReady = result.current.isReady();
  });
  expect({ isReady, links: link.mock.calls.length, retries: mockRefetch.mock.calls.length }).toEqual(expected);
  expect(result.current.isLoading).toBe(false);
});
