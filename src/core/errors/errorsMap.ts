import { getFeatures } from '#/core/features/registry';
import { AppErrors } from './codes/AppErrors';
import { AuthAppErrors } from './codes/AuthAppErrors';
import { DocumentUploadErrors } from './codes/DocumentUploadErrors';
import { FileUploadErrors } from './codes/FileUploadErrors';
import { FrontendErrors } from './codes/FrontendErrors';
import type { ErrorDefinition } from './ErrorDefinition';

const coreErrors = {
  ...AppErrors,
  ...AuthAppErrors,
  ...DocumentUploadErrors,
  ...FileUploadErrors,
  ...FrontendErrors,
};

/** Nothing uses it yet. */
export type TKnownErrorKeys = keyof typeof coreErrors;

export const errorsMap = new Map<string, ErrorDefinition>(Object.entries(coreErrors));

/** Joins the features' tables to `errorsMap`. One that does not arrive leaves its codes to the generic alert. */
export async function loadFeatureErrors(features = getFeatures()): Promise<void> {
  await Promise.allSettled(
    features.map(async ({ errors }) => {
      for (const [code, definition] of Object.entries((await errors?.()) ?? {})) errorsMap.set(code, definition);
    }),
  );
}
