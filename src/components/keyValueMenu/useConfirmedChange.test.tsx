/*
 * Follows a change whose page is closed before the answer arrives. A promise held by the test
 * keeps the answer back, which fixes the order: ask, confirm, unmount, answer. Failures must then
 * reach `alertCustomer`, and a success must stay silent.
 */
import { act } from '@testing-library/react-native';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useConfirmedChange } from './useConfirmedChange';

jest.mock('#/core/errors/alertCustomer');
jest.mock('#/core/submission/logSubmissionError');

// Refusals with different codes end in the same message, and so does a plain `false`, which throws
// nothing. Only the network error is told as unanswered.
test.each([
  ['a refusal', () => Promise.reject(new GQLError('ERR_OF_NO_FEATURE')), 'ERR_APP_REFUSED_AFTER_LEAVING'],
  ['that nothing is left to change', () => Promise.reject(new GQLError('FORBIDDEN')), 'ERR_APP_REFUSED_AFTER_LEAVING'],
  ['a lost answer', () => Promise.reject(new GQLNetworkError('LOST')), 'ERR_APP_UNANSWERED_AFTER_LEAVING'],
  ['a change that was not made', async () => false, 'ERR_APP_REFUSED_AFTER_LEAVING'],
  ['a success', async () => true, undefined],
])('who has left the page before %s is told if something is wrong', async (_, answer, errorCode) => {
  // The mock is shared by all rows of the table, so the calls of the row before must go first.
  jest.mocked(alertCustomer).mockClear();
  let end = () => {};
  const waiting = new Promise<void>((resolve) => {
    end = resolve;
  });
  const { result, unmount } = await renderHookWithApp(() => useConfirmedChange());
  const send = () => waiting.then(answer);
  await act(async () =>
    result.current.askToConfirm({ title: 'Cancel it?', cancelLabel: 'Keep it', send, success: { title: 'Done' } }),
  );
  // The hook returns elements and the test renders no screen, so the sheet is taken from the
  // fragment's children, where the asking sheet stands first.
  const [sheet] = result.current.changeModals.props.children;
  // `void` drops the handler's promise. Waiting for it would hang, because it cannot settle before
  // `end` is called below.
  await act(async () => void sheet.props.primaryButton.onPress());
  await unmount();
  await act(async () => end());
  expect(jest.mocked(alertCustomer).mock.calls.map(([error]) => error)).toEqual(
    errorCode ? [expect.objectContaining({ errorCode })] : [],
  );
});
