import { ErrorService } from '#/core/errors/ErrorService';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { OnboardingServiceCodes } from './OnboardingErrors';

export const readDocumentsAnew = () => invalidateCacheAndRefetchQueries(['contentfulVersionedDocumentWithSections']);

/** Passes a refusal on. If the text has changed since it was read, the current one is there for the next try. */
export function rereadIfOutdated(error: unknown, refetchVersions?: () => unknown): never {
  if (ErrorService.getErrorCode(error) === OnboardingServiceCodes.outdatedDocument) {
    readDocumentsAnew();
    void refetchVersions?.();
  }
  throw error;
}
