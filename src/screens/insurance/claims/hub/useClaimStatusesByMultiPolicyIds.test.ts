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

test('a policy that has come since brings its claims', async () => {
  const query = jest.spyOn(apolloClient, 'query');
  query.mockImplementation(async ({ variables }) => ({
    data: { claimStatusListByPolicyId: { claimStatuses: [{ claimNumber: variables?.input.policyId }] } },
  }));
  const { result, rerender } = await renderHookWithApp(useClaimStatusesByMultiPolicyIds, {
    initialProps: { policyIds: ['1'] },
  });
  await act(async () => {});
  await rerender({ policyIds: ['1', '2'] });
  await act(async () => {});
  expect(result.current.data).toEqual([{ claimNumber: '1' }, { claimNumber: '2' }]);
});
