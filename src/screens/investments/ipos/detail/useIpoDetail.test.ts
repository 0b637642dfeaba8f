import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { useIpoDetail } from './useIpoDetail';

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
