import { distinct, knownCountry } from './answerChecks.ts';

const MAX_NATIONALITIES = 4;

export const parseNationalities = (codes: readonly string[]) =>
  distinct(codes.map(knownCountry), 'nationalities', MAX_NATIONALITIES);
