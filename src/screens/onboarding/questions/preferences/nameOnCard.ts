import { CardNamePreferences } from '#/core/graphql/schema.generated';
import type { Applicant } from '../frame/withAnswers';

export function nameOnCard({ firstName, lastName }: Applicant, order: CardNamePreferences): string {
  const names = order === CardNamePreferences.SurnameFirst ? [lastName, firstName] : [firstName, lastName];
  return names.join(' ').trim().toUpperCase();
}
