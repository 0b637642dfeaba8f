import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import { SelfieAuthenticationManager } from './SelfieAuthenticationManager';
import { describeSelfieFailure } from './selfieFailure';

const { VERIFY_FACE_FAILED, SelfieLocked, IMAGE_TOO_DARK } = DaonErrorCodes;

test.each([
  [VERIFY_FACE_FAILED, 3, true, true, ['retries.description1', 'TRYAGAIN', 'TRY_OTHER_METHOD']],
  [VERIFY_FACE_FAILED, 1, false, true, ['retries.description2', 'TRYAGAIN', 'CANCEL']],
  [SelfieLocked, 0, true, true, ['lockedWithOtherOptions.description', 'TRY_OTHER_METHOD', 'CONTACTCS']],
  [SelfieLocked, 0, false, true, ['locked.description', 'CONTACTCS', 'CANCEL']],
  [SelfieLocked, 0, false, false, ['lotOfTries.description', 'GOT_IT', undefined]],
  [IMAGE_TOO_DARK, 3, true, true, undefined],
])(
  '%s with %s tries left (other method: %s, service: %s)',
  (code, retries, hasOtherMethod, canContactService, shown) => {
    const error = new AppError(code, { additionalData: { PasscodeRetriesRemainingCount: retries } });
    const failure = describeSelfieFailure(error, { hasOtherMethod, canContactService });
    expect(failure && [failure.descriptionKey.split('popup.')[1], failure.primary, failure.secondary]).toEqual(shown);
  },
);

test('an abandoned selfie is logged once, with its own time and journey', async () => {
  const info = jest.spyOn(Logger, 'info').mockImplementation(() => {});
  const attempt = { timestamp: '2026-03-01T08:00:00.000Z', verificationPurpose: 'REBINDING_SECOND_FACTOR' } as const;
  await SelfieAuthenticationManager.saveSelfieLogDetailsToAsyncStorage(attempt);

  await SelfieAuthenticationManager.logAndResetAbandonSelfie();
  await SelfieAuthenticationManager.logAndResetAbandonSelfie();
  expect(info.mock.calls).toEqual([
    ['Abandoned Selfie Verification', {}, { ...attempt, squad: 'APS', journey: 'DEVICE_REBINDING' }],
  ]);
});
