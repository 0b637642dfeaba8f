import { getFeatures } from '#/core/features/registry';
import { AppErrors } from './codes/AppErrors';
import { AuthAppErrors } from './codes/AuthAppErrors';
import { DocumentUploadErrors } from './codes/DocumentUploadErrors';
import { FileUploadErrors } from './codes/FileUploadErrors';
import { ForeignExchangeErrors } from './codes/ForeignExchangeErrors';
import { FrontendErrors } from './codes/FrontendErrors';
import { IADSErrors } from './codes/IADSErrors';
import { JumioErrors } from './codes/JumioErrors';
import { LendingErrors } from './codes/LendingErrors';
import { OffboardingAppErrors } from './codes/OffboardingAppErrors';
import { PaymentsErrors } from './codes/PaymentsErrors';
import { RebindingAppErrors } from './codes/RebindingAppErrors';
import { TransactionReviewErrors } from './codes/TransactionReviewErrors';
import { VoiceCallAppErrors } from './codes/VoiceCallAppErrors';
import type { ErrorDefinition, TErrorsMap } from './ErrorDefinition';

declare module '#/core/features/feature' {
  interface Feature {
    /** The alerts for the feature's own error codes. */
    errors?: () => Promise<TErrorsMap>;
  }
}

const coreErrors = {
  ...AppErrors,
  ...AuthAppErrors,
  ...DocumentUploadErrors,
  ...FileUploadErrors,
  ...ForeignExchangeErrors,
  ...FrontendErrors,
  ...IADSErrors,
  ...JumioErrors,
  ...LendingErrors,
  ...OffboardingAppErrors,
  ...PaymentsErrors,
  ...RebindingAppErrors,
  ...TransactionReviewErrors,
  ...VoiceCallAppErrors,
};

export type TKnownErrorKeys = keyof typeof coreErrors;

export const errorsMap = new Map<string, ErrorDefinition>(Object.entries(coreErrors));

/** Joins the features' tables to `errorsMap`. One that does not arrive leaves its codes to the generic alert. */
export async function loadFeatureErrors(): Promise<void> {
  await Promise.allSettled(
    getFeatures().map(async ({ errors }) => {
      for (const [code, definition] of Object.entries((await errors?.()) ?? {})) errorsMap.set(code, definition);
    }),
  );
}
