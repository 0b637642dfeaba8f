import { act } from '@testing-library/react-native';
import { clearAsyncStorage } from '#/core/storage/storage';
import type { Notice } from '#/domain/notifications/notices/noticeTypes';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useDashboardNotices } from './useDashboardNotices';

let mockNotices: Notice[] = [];
let mockFlagOff = '';
jest.mock('#/domain/notifications/notices/notices.generated', () => ({
  useDashboardNoticesQuery: () => ({ data: { dashboardNotices: mockNotices } }),
}));
jest.mock('#/core/flags/isCustomerFeatureFlagEnabled', () => ({
  isCustomerFeatureFlagEnabled: () => (name: string) => name !== mockFlagOff,
}));

const notice = (type: Notice['type'], id: string = type, status: string | null = null): Notice => ({
  __typename: 'Notice',
  id,
  type,
  status,
  title: '',
  content: '',
});

async function logIn(notices: Notice[], flagOff = '') {
  mockNotices = notices;
  mockFlagOff = flagOff;
  const { result } = await renderHookWithApp(useDashboardNotices);
  await act(async () => {});
  return result;
}

beforeEach(clearAsyncStorage);

test.each([
  ['', ['CARD_RENEW', 'LOAN', 'OVERSEA_FX']],
  ['cash_loan_manual_review', ['CARD_RENEW', 'OVERSEA_FX']],
  ['geo_notice_tray', ['CARD_RENEW', 'LOAN']],
])('without the flag "%s" the tray has %j', async (flagOff, expected) => {
  const tray = await logIn([notice('OVERSEA_FX'), notice('LOAN'), notice('CARD_RENEW')], flagOff);
  expect(tray.current.noticeItems).toEqual(expected);
});

test.each([
  ['the same', false, notice('LOAN', 'u1', 'UPLOAD_PENDING'), []],
  ['a recovered one', true, notice('LOAN', 'u1', 'UPLOAD_PENDING'), ['LOAN']],
  ['another status', false, notice('LOAN', 'u1', 'UNDER_REVIEW'), ['LOAN']],
  ['another upload', false, notice('LOAN', 'u2', 'UPLOAD_PENDING'), ['LOAN']],
])('the login after a loan notice was dismissed: %s', async (_name, isRecovered, later, expected) => {
  const first = notice('LOAN', 'u1', 'UPLOAD_PENDING');
  const tray = await logIn([first]);
  await act(() => tray.current.dismissNotice(first));
  expect(tray.current.noticeItems).toEqual([]);
  if (isRecovered) await act(() => tray.current.recoverNotice());
  await act(async () => tray.current.finishNoticeAction());

  expect((await logIn([later])).current.noticeItems).toEqual(expected);
});
