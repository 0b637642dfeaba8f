import { screen } from '@testing-library/react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { useTransferLimitGate } from './useTransferLimitGate';

const mockLimits = jest.fn();
jest.mock('../../limits/useTransactionLimits', () => ({ fetchTransactionLimits: async () => mockLimits() }));

function Gate() {
  const { checkIsTransferLimitReady, limitAlert } = useTransferLimitGate();
  useEffectOnce(() => void checkIsTransferLimitReady(false));
  return limitAlert;
}

test.each<[spent: number, upperBound: number, isOpen: boolean, expected: RegExp]>([
  [20_000, 50_000, true, /Register this payee, change your limits, or try again/],
  [20_000, 50_000, false, /today\. Change your limits, or try again/],
  [20_000, 20_000, true, /Register this payee, or try again/],
  [20_000, 20_000, false, /today\. Please try again/],
  [100_000, 50_000, true, /^You’ve sent the most that you can in a day/],
])('with %d sent, a ceiling of %d and registration open (%s), only what helps is advised', async (...terms) => {
  const [spent, upperBound, isThirdPartyPayeeRegistrationEnabled, expected] = terms;
  const nonRegisteredPayeeLimits = { dailyLimit: 20_000, spent: 20_000, maxLimit: 20_000, upperBound };
  mockLimits.mockReturnValue({ dailyLimit: 100_000, maxLimit: 100_000, spent, nonRegisteredPayeeLimits });
  const data = { getCreatePayeeLock: { isThirdPartyPayeeRegistrationEnabled } };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data });
  await renderWithApp(<Gate />);
  expect(await screen.findByText(expected)).toBeOnTheScreen();
});
