import { DaonService } from '#/auth/authenticator/DaonService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { fetchSelfieUploadResult } from './registrationRequests';

const verdict = { fidoRegistrationResponse: '{}', fidoResponseCode: 1200 };
const pending = (times: number) => Array(times).fill({ uploadStatus: 'PENDING', fidoResponse: null });

/** The local bank always has its verdict at the second request, so slower servers are scripted. */
function answerWith(statuses: unknown[]) {
  jest.spyOn(DaonService, 'waitForNextTick').mockResolvedValue();
  const stopTicker = jest.spyOn(DaonService, 'stopJsTicker');
  const send = jest.spyOn(apolloClient, 'mutate');
  for (const selfieUploadStatus of statuses) send.mockResolvedValueOnce({ data: { selfieUploadStatus } });
  return { send, stopTicker };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['at once', [{ uploadStatus: 'PROCESSED', fidoResponse: verdict }]],
  ['with the last request', [...pending(4), { uploadStatus: 'PROCESSED', fidoResponse: verdict }]],
  ['as a refusal', [...pending(1), { uploadStatus: 'FAILED', fidoResponse: verdict }]],
])('a verdict that comes %s ends the polling', async (_, statuses) => {
  const { send } = answerWith(statuses);
  expect(await fetchSelfieUploadResult('file', 'challenge')).toEqual(verdict);
  expect(send).toHaveBeenCalledTimes(statuses.length);
});

test.each([
  ['Selfie upload process has timed out', pending(5)],
  ['Failed to retrieve selfie upload state', [...pending(4), null]],
])('after five requests it gives up and stops the ticker: %s', async (message, statuses) => {
  const { send, stopTicker } = answerWith(statuses);
  await expect(fetchSelfieUploadResult('file', 'challenge')).rejects.toThrow(message);
  expect(send).toHaveBeenCalledTimes(5);
  expect(stopTicker).toHaveBeenCalled();
});
