import { GQLError } from '#/core/errors/GQLError';
import { isRecord } from '#/core/errors/isRecord';

/** The first country that a refusal about tax names. */
export function refusedCountryOf(error: unknown): string | undefined {
  const [first] = (error instanceof GQLError && error.validationErrors) || [];
  return isRecord(first) && typeof first.countryId === 'string' ? first.countryId : undefined;
}
