import { act, screen, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useIpoDetail } from './detail/useIpoDetail';
import { InvestmentsIPOSubscriptionScreen } from './subscription/InvestmentsIPOSubscriptionScreen';

const bank = withLocalBank();

test('an offering that closes while its page is open is no longer offered there', async () => {
  const store = await bindAs(bank, 'ben');
  const { result } = await renderHookWithApp(() => useIpoDetail({ ipoId: 'ipo-09341' }), { store });
  await waitFor(() => expect(result.current.ipoDetail).toBeDefined());
  expect(result.current.hasEnded).toBe(false);

  const closed = { kind: 'code', operation: 'InvestmentIpo', code: 'ERR_INVEST_IPO_001' } as const;
  await createPracticeClient(bank.url).addFault(closed);
  await act(() => result.current.refetch().catch(() => undefined));
  expect(result.current.hasEnded).toBe(true);
});

test('an application cannot be changed any more once its offering has closed', async () => {
  const store = await bindAs(bank, 'ada');
  const route = { params: { ipoId: 'ipo-09276' } } as never;
  await renderWithApp(<InvestmentsIPOSubscriptionScreen route={route} />, { store });
  expect(await screen.findByText('Applications are closed')).toBeOnTheScreen();
});
