import { act } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useClaimStatusesByMultiPolicyIds } from './useClaimStatusesByMultiPolicyIds';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('a refresh that fails says so, and leaves the claims that were read', async () => {
  const claimStatuses = [{ claimNumber: 'C1' }];
  const query = jest.spyOn(apolloClient, 'query');
  query.mockResolvedValue({ data: { claimStatusListByPolicyId: { claimStatuses } } });
  const { result } = await renderHookWithApp(() => useClaimStatusesByMultiPolicyIds({ policyIds: ['1', '2'] }));
  await act(async () => {});

  query.mockRejectedValueOnce(new Error('Offline'));
  await act(() => expect(result.current.refetch()).rejects.toThrow('Offline'));
  expect(result.current).toMatchObject({ data: [...claimStatuses, ...claimStatuses], error: false });

  await act(() => expect(result.current.refetch()).resolves.toBeUndefined());
});
