import { Journey, Logger, Squad } from '#/core/log/Logger';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';
import type { VerificationPurpose } from './VerificationPurpose';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    SELFIE_AUTHENTICATION: true;
  }
}

type SelfieAttempt = { timestamp: string; verificationPurpose: VerificationPurpose };

const logJourneys: Record<VerificationPurpose, Journey> = {
  STEPUP: Journey.STEP_UP,
  FORGOT_PASSCODE: Journey.FORGOT_PASSWORD,
  REBINDING_FIRST_FACTOR: Journey.DEVICE_REBINDING,
  REBINDING_SECOND_FACTOR: Journey.DEVICE_REBINDING,
};

const forgetAttempt = () => removeItem(AsyncStorageKeys.SELFIE_AUTHENTICATION);

/** Keeps a note of the selfie under way, so that one which the customer gave up shows in the log, also after a restart. */
export const SelfieAuthenticationManager = {
  saveSelfieLogDetailsToAsyncStorage: (details: SelfieAttempt) =>
    setItem(AsyncStorageKeys.SELFIE_AUTHENTICATION, details),

  forgetAttempt,

  async logAndResetAbandonSelfie(timestamp?: string, journey?: Journey): Promise<void> {
    const attempt = await getItem<SelfieAttempt>(AsyncStorageKeys.SELFIE_AUTHENTICATION);
    if (!attempt) return;

    const tags = {
      ...attempt,
      timestamp: timestamp ?? attempt.timestamp,
      squad: Squad.APS,
      journey: journey ?? logJourneys[attempt.verificationPurpose],
    };
    Logger.info('Abandoned Selfie Verification', {}, tags);
    await forgetAttempt();
  },
};
