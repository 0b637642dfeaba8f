import { renderHook } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import type { CardNotice } from './CardNotice';
import { useNoticePlaces } from './useNoticePlaces';

let mockTray: { noticeTrayList: CardNotice[]; isLoading: boolean };
jest.mock('./useNoticeTray', () => ({ useNoticeTray: () => mockTray }));
let mockIsShown = true;
jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => mockIsShown }));

const overdue: CardNotice = { id: 'overdue', image: 'noticeRepaymentLate', title: 'Overdue' };
const wallet: CardNotice = { id: 'wallet', image: 'noticeCardWallet', title: 'Wallet', onDismiss: () => {} };

beforeEach(() => jest.useFakeTimers());

test('a page that is known waits for no late answer, and what comes later stands below until it is out of sight', async () => {
  mockTray = { noticeTrayList: [], isLoading: true };
  const { result, rerender } = await renderHook(useNoticePlaces, { initialProps: false });
  await passTime(10_000);
  expect(result.current.isWaiting).toBe(true);

  mockTray = { noticeTrayList: [wallet], isLoading: true };
  await rerender(true);
  expect(result.current.isWaiting).toBe(true);
  await passTime(2000);
  expect(result.current).toMatchObject({ isWaiting: false, onTop: [wallet], below: [] });

  mockTray = { noticeTrayList: [overdue, wallet], isLoading: true };
  await rerender(true);
  expect(result.current).toMatchObject({ onTop: [wallet], below: [overdue], isBelowSettled: true });

  mockIsShown = false;
  await rerender(true);
  mockIsShown = true;
  await rerender(true);
  expect(result.current).toMatchObject({ onTop: [overdue, wallet], below: [] });
});
