import { renderHook } from '@testing-library/react-native';
import { FOR_TWO_ANSWERS } from '#/components/hooks/useBriefWait';
import { passTime } from '#testing/passTime';
import type { CardNotice } from './CardNotice';
import { useNoticePlaces } from './useNoticePlaces';

let mockTray: { noticeTrayList: CardNotice[]; isLoading: boolean };
jest.mock('./useNoticeTray', () => ({ useNoticeTray: () => mockTray }));

const overdue: CardNotice = { id: 'overdue', image: 'noticeRepaymentLate', title: 'Overdue' };
const wallet: CardNotice = { id: 'wallet', image: 'noticeCardWallet', title: 'Wallet', onDismiss: () => {} };

beforeEach(() => jest.useFakeTimers());

test('what has to be done waits for no late answer, and what comes later stands below', async () => {
  mockTray = { noticeTrayList: [overdue, wallet], isLoading: true };
  const { result, rerender } = await renderHook(useNoticePlaces);
  expect(result.current.isWaiting).toBe(true);

  await passTime(FOR_TWO_ANSWERS + 1000);
  expect(result.current).toMatchObject({ isWaiting: false, onTop: [overdue], below: [] });

  mockTray = { noticeTrayList: [overdue, wallet], isLoading: false };
  await rerender(undefined);
  expect(result.current).toMatchObject({ onTop: [overdue], below: [wallet] });
});

test('what has to be done shows below when it comes late itself, though another answer is still awaited', async () => {
  mockTray = { noticeTrayList: [], isLoading: true };
  const { result, rerender } = await renderHook(useNoticePlaces);
  await passTime(FOR_TWO_ANSWERS + 1000);

  mockTray = { noticeTrayList: [overdue, wallet], isLoading: true };
  await rerender(undefined);
  expect(result.current).toMatchObject({ onTop: [], below: [overdue], isBelowSettled: true });
});
