import { CardNamePreferences } from '#/core/graphql/schema.generated';
import type { Applicant } from '../frame/withAnswers';

export const nameOnCard = ({ namesOnCard }: Applicant, order: CardNamePreferences): string =>
  order === CardNamePreferences.SurnameFirst ? namesOnCard.surnameFirst : namesOnCard.givenNameFirst;
