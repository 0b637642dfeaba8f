import { DaonService } from '#/auth/authenticator/DaonService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { SelfieFileUploadStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { utf8ToBytes } from '#/platform/crypto/encoding';
import { md5 } from '#/platform/crypto/md5';
import {
  CompleteSelfieRegistrationDocument,
  CreateSelfieRegistrationDocument,
  CreateSelfieUploadFormDocument,
  GetSelfiesUploadStatusDocument,
} from './selfieSetUp.generated';

export const SELFIE_FILE_NAME = 'selfieFile.txt';

const TICKER = 'SELFIE_SET_INTERVAL';
const MAX_STATUS_REQUESTS = 5;
const FINAL_STATUSES: readonly unknown[] = [SelfieFileUploadStatus.Processed, SelfieFileUploadStatus.Failed];

export const breadcrumb = (message: string) => Logger.addBreadcrumb({ category: 'SELFIE_SETUP', message });

function required<Data>(data: Data | null | undefined, debugMessage: string): Data {
  if (!data) throw new AppError(OAuthErrorCodes.MissingData, { debugMessage });
  return data;
}

export async function initSelfieRegistration() {
  breadcrumb('Retrieving selfie registration challenge');
  const { data } = await apolloClient.mutate({ mutation: CreateSelfieRegistrationDocument });
  return required(data?.createSelfieRegistration, 'Failed to create selfie registration');
}

export async function fetchUploadFormData(capture: string, registrationChallengeId: string) {
  breadcrumb('Retrieving selfie upload form');
  const bytes = utf8ToBytes(capture);
  const fileData = {
    fileMd5: Array.from(md5(bytes), (byte) => byte.toString(16).padStart(2, '0')).join(''),
    fileName: SELFIE_FILE_NAME,
    fileSize: bytes.length,
    fileType: 'text/plain',
  };
  // From here on, a lost answer would cost the customer another selfie.
  const { data } = await repeatIfUnanswered(() =>
    apolloClient.mutate({
      mutation: CreateSelfieUploadFormDocument,
      variables: { data: { fileData, registrationChallengeId } },
    }),
  );
  return required(data?.createSelfieUploadForm, 'Failed to create selfie upload form');
}

/** The server's verdict on the capture, also when that is a refusal. */
export async function fetchSelfieUploadResult(fileId: string, registrationChallengeId: string) {
  breadcrumb('Retrieving selfie upload status');
  // The app's own timers stand still on Android while the SDK's capture page is in front.
  DaonService.startJsTicker(TICKER);
  try {
    for (let request = 1; ; request += 1) {
      await DaonService.waitForNextTick(TICKER);
      const { data } = await repeatIfUnanswered(() =>
        apolloClient.mutate({
          mutation: GetSelfiesUploadStatusDocument,
          variables: { input: { fileId, registrationChallengeId } },
          fetchPolicy: 'no-cache',
        }),
      );
      const status = data?.selfieUploadStatus;
      if (FINAL_STATUSES.includes(status?.uploadStatus) || request === MAX_STATUS_REQUESTS) {
        const { fidoResponse } = required(status, 'Failed to retrieve selfie upload state');
        return required(fidoResponse, 'Selfie upload process has timed out');
      }
    }
  } finally {
    DaonService.stopJsTicker();
  }
}

export async function submitCompletionConfirmation(
  fidoRegistrationResponse: string,
  fidoRegistrationChallengeId: string,
) {
  const { data } = await repeatIfUnanswered(() =>
    apolloClient.mutate({
      mutation: CompleteSelfieRegistrationDocument,
      variables: { input: { fidoRegistrationResponse, fidoRegistrationChallengeId } },
    }),
  );
  required(data?.completeSelfieRegistration, 'Failed to complete selfie registration');
}
